namespace Pao.Games.TalkBack;

/// <summary>When nobody says anything, the echo does: it calls, asks and hums. The hand turns back from whoever talks.</summary>
public sealed class SmallTalk : Component
{
    const float Patience = 8, AtFirst = 3;

    public required GameKit kit;
    public required PumloController pumlo;
    public required Clip[] lines;

    float quiet = Patience - AtFirst;
    int next;

    protected override void Update()
    {
        if (!pumlo.IsIdle || kit.hand.IsShowing || pumlo.recorder.introVoiceover.IsPlaying)
        {
            if (next > 0) quiet = 0;
            return;
        }
        quiet += Time.Delta;
        if (quiet < Patience) return;
        quiet = 0;
        pumlo.Say(lines[next]);
        next = next + 1 < lines.Length ? next + 1 : 1; // it says hello only once
    }
}
