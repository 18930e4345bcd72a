namespace Pao.Games.Disco;

/// <summary>A snowman who plays records where it is too warm for him.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(Animator))]
public sealed class DiscJockey : Component
{
    /// <summary>Pictures of the sheets, counted from 1: eyes, a row of mouths, and hands.</summary>
    public const int Open = 1, Glad = 2, Dizzy = 3, Shut = 4, Laughing = 2, OnRecord = 1, Fist = 2, Pointing = 3;

    /// <summary>All of him that is behind the desk.</summary>
    public required GameObject body;

    public required List<Clip> complaints;
    public required Clip scratch;

    float top;

    public bool IsTalking => Need<AudioSource>().IsPlaying;

    public void Sink(float depth) => body.MoveTo(Axis.Y, top - depth, 0.6f, Ease.OutSine, Space.Local);

    public void Complain(int number)
    {
        AudioSource mouth = Need<AudioSource>();
        mouth.Clip = complaints[number];
        mouth.Play();
    }

    public void Scratch()
    {
        Need<Animator>().Trigger("Scratch");
        Sound.Play(scratch);
    }

    protected override void Awake() => top = body.LocalPosition.Y;
}
