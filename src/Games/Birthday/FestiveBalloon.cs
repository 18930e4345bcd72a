namespace Pao.Games.Birthday;

/// <summary>Bounces, bursts, or flies off as it loses its air. Soon there is another one.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class FestiveBalloon : Component
{
    const string Idle = "Idle";

    public required Clip popAudio, deflateAudio, bounceAudio;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void Tap()
    {
        if (Animator.CurrentState != Idle) return;
        (string trigger, Audio.Clip) = Chance.Next(3) switch
        {
            0 => ("Pop", popAudio),
            1 => ("Deflate", deflateAudio),
            _ => ("Bounce", bounceAudio),
        };
        Animator.Trigger(trigger);
    }

    public void PlayAudio() => Audio.Play();

    /// <param name="skin">The piece that the air is in.</param>
    /// <param name="poppedSprite">What is left of it.</param>
    public void Learn(GameObject skin, Sprite? poppedSprite)
    {
        Animator plan = Need<Animator>();
        float sway = Chance.Float(2.4f, 3.2f);
        plan.State(Idle, new Animation(Idle).Rotate("", (0, -3), (sway, 3), (2 * sway, -3))
            .Move("", Axis.Y, (0, 0), (sway, 0.12f), (2 * sway, 0)).Loop());
        Sprite? whole = skin.Need<SpriteRenderer>().Sprite;
        Animation[] ends =
        [
            new Animation("Pop").At(0, nameof(PlayAudio)).Swap(skin.Name, (0, poppedSprite), (1.6f, whole))
                .Move("", Axis.Y, (0, 0), (0.9f, -4, Ease.InQuad), (1.6f, -4), (1.61f, 4), (2.6f, 0, Ease.OutBack))
                .Fade("", (0.6f, 1), (0.9f, 0), (1.6f, 0), (1.61f, 1))
                .Fade(skin.Name, (0.6f, 1), (0.9f, 0), (1.6f, 0), (1.61f, 1)),
            new Animation("Deflate").At(0, nameof(PlayAudio))
                .Move("", (0, 0, 0), (0.3f, -1.5f, -0.8f), (0.6f, 0.9f, -1.6f), (0.9f, -0.7f, 0.4f), (1.3f, 0.6f, 5), (1.8f, 0, 5),
                    (2.8f, 0, 0, Ease.OutBack))
                .Rotate("", (0, 0), (0.3f, 130), (0.6f, -100), (0.9f, 220), (1.3f, 0))
                .Scale("", (0, 1), (1.2f, 0.4f), (1.8f, 0.4f), (1.81f, 1)),
            new Animation("Bounce").At(0, nameof(PlayAudio))
                .Scale("", Axis.Y, (0, 1), (0.12f, 0.76f), (0.3f, 1.14f), (0.5f, 0.94f), (0.7f, 1))
                .Scale("", Axis.X, (0, 1), (0.12f, 1.2f), (0.3f, 0.92f), (0.7f, 1))
                .Move("", Axis.Y, (0, 0), (0.35f, 0.9f, Ease.OutQuad), (0.8f, 0, Ease.InQuad)),
        ];
        foreach (Animation end in ends)
        {
            plan.State(end.Name, end).To(Idle).Fade(0.2f);
            plan.FromAnyTo(end.Name).When(end.Name);
        }
    }
}
