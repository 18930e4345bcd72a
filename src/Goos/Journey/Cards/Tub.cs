namespace Pao.Goos.Journey;

/// <summary>How all four of them ride on a washing line.</summary>
static class Tub
{
    public static readonly Animation Rest = new Animation("rest")
        .Rotate("tub-box", (0, -1), (1, 1, Ease.InOutSine), (2, -1, Ease.InOutSine))
        .Move("tub-bouncy", Axis.Y, (0, 0), (0.5f, 0.12f, Ease.OutSine), (1, 0, Ease.InSine), (2, 0))
        .Move("tub-goos", Axis.Y, (0, 0), (1.2f, 0), (1.6f, 0.06f, Ease.OutSine), (2, 0, Ease.InSine))
        .Loop();

    public static readonly Animation Roll = new Animation("roll")
        .At(0.1f, nameof(AudioClipPlayerScript.PlaySound))
        .Rotate("tub-wheel-1", (0, 0), (0.5f, -360, Ease.Linear))
        .Rotate("tub-wheel-2", (0, 0), (0.5f, -360, Ease.Linear))
        .Move("tub-bouncy", Axis.Y, (0, 0), (0.12f, 0.2f, Ease.OutSine), (0.25f, 0, Ease.InSine), (0.5f, 0))
        .Move("tub-goos", Axis.Y, (0, 0), (0.25f, 0), (0.37f, 0.12f, Ease.OutSine), (0.5f, 0, Ease.InSine))
        .Loop();
}
