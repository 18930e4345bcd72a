namespace Pao.Games.TalkBack;

/// <summary>Lets its source sound out of the horn: smaller than a child, and from far away once more.</summary>
[Requires(typeof(AudioSource))]
public sealed class BentVoice : Component
{
    const string Group = "Horn";

    protected override void Awake() => Need<AudioSource>().Group = Sound.Mixer.FindBus(Group) ?? AddGroup();

    static Bus AddGroup()
    {
        Bus bus = Sound.Mixer.AddBus(Group);
        bus.Effects = [new PitchShift { Ratio = 1.4f }, new Echo { Delay = 0.27f, Feedback = 0.3f, Amount = 0.35f }];
        return bus;
    }
}
