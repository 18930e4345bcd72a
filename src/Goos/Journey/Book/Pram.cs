namespace Pao.Goos.Journey;

/// <summary>How all four of them travel.</summary>
static class Pram
{
    /// <summary>Seconds from one giggle to the next.</summary>
    public const float Quiet = 0.9f;

    public static readonly Animation Rest = new Animation("rest")
        .Move("pram-bouncy", Axis.Y, (0, 0), (0.5f, 0.08f, Ease.OutSine), (1, 0, Ease.InSine), (3, 0))
        .Move("pram-goos", Axis.Y, (0, 0), (1.2f, 0), (1.7f, 0.06f, Ease.OutSine), (2.2f, 0, Ease.InSine), (3, 0))
        .Loop();

    public static readonly Animation Roll = new Animation("roll")
        .At(0.1f, nameof(AudioClipPlayerScript.PlaySound))
        .Rotate("wheel-1", (0, 0), (0.5f, -360, Ease.Linear))
        .Rotate("wheel-2", (0, 0), (0.5f, -360, Ease.Linear))
        .Move("pram-bouncy", Axis.Y, (0, 0), (0.12f, 0.2f, Ease.OutSine), (0.25f, 0, Ease.InSine), (0.5f, 0))
        .Move("pram-goos", Axis.Y, (0, 0), (0.25f, 0), (0.37f, 0.15f, Ease.OutSine), (0.5f, 0, Ease.InSine))
        .Loop();
}
