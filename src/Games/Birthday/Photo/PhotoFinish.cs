namespace Pao.Games.Birthday;

/// <summary>Light, music and scraps of paper for a photo that will be kept.</summary>
[Requires(typeof(AudioSource))]
public sealed class PhotoFinish : Component
{
    const int Scraps = 70;

    public required GameController party;
    public required GameObject flash;
    public required ParticleSystem confetti;

    /// <summary>What each guest says of their picture.</summary>
    public required Dictionary<Character, Clip> words;

    protected override void Start() => PhotoCapture.OnCapture += Celebrate;

    protected override void OnDisable() => flash.IsActive = false;

    protected override void OnDestroy() => PhotoCapture.OnCapture -= Celebrate;

    void Celebrate() => StartRoutine(Shine());

    IEnumerator<Wait> Shine()
    {
        flash.IsActive = true;
        flash.Need<SpriteRenderer>().Color = Color.White;
        flash.FadeTo(0, 0.5f, Ease.OutQuad);
        yield return Wait.Seconds(0.5f);
        flash.IsActive = false;
        Need<AudioSource>().Play();
        confetti.Emit(Scraps);
        party.Guest.Actor.Clap();
        yield return Wait.Seconds(1.2f);
        party.Guest.Expression(2, [words[party.Guest]], Feeling.Joy);
    }
}
