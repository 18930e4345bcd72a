namespace Pao.Rooms.Garden;

static class Butterflies
{
    /// <summary>Slowly at rest, fast while it flies.</summary>
    public static void Flap(Animator butterfly, int number, string isFlying)
    {
        string near = $"butterfly-{number}-wing", far = $"butterfly-{number}-wing-far";
        Animation rest = new Animation("rest")
            .Scale(near, Axis.Y, (0, 1), (1.2f, 0.55f), (1.7f, 0.6f), (2.6f, 1), (4 + number, 1))
            .Scale(far, Axis.Y, (0, 1), (1.3f, 0.7f), (2.6f, 1), (4 + number, 1))
            .Loop();
        Animation fly = new Animation("fly")
            .Scale(near, Axis.Y, (0, 1), (0.08f, -0.35f), (0.16f, 1))
            .Scale(far, Axis.Y, (0, 1), (0.08f, -0.2f), (0.16f, 1))
            .Loop();
        butterfly.State("Rest", rest).To("Fly").When(isFlying).Fade(0.1f);
        butterfly.State("Fly", fly).To("Rest").Unless(isFlying).Fade(0.2f);
    }
}
