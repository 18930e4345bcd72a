namespace Pao.Rooms.Bathroom;

/// <summary>A lamp shaped like a giraffe sleeps under its shade. Lit, it has to look who it was.</summary>
static class Giraffe
{
    static readonly Animation Doze = new Animation("doze")
        .Rotate("giraffe-neck", (0, 0), (2, 1.2f), (4, 0)).Rotate("giraffe-head", (0, 0), (2.2f, 2), (4, 0)).Loop();

    static readonly Animation LightUp = new Animation("light-up")
        .Show("giraffe-light", (0, true), (0.1f, false), (0.2f, true))
        .Swap("giraffe-eyes-shut", "giraffe-eyes", 0)
        .Move("giraffe-shade", Axis.Y, (0, 0), (0.25f, 0.6f, Ease.OutQuad), (0.45f, 0.3f, Ease.InQuad), (0.6f, 0.38f), (0.75f, 0.34f))
        .Rotate("giraffe-shade", (0, 0), (0.3f, -16, Ease.OutBack), (0.8f, -11))
        .Rotate("giraffe-head", (0, 0), (0.3f, -8, Ease.OutBack), (0.8f, -5))
        .Scale("giraffe-neck", Axis.Y, (0, 1), (0.12f, 0.96f), (0.35f, 1.04f), (0.6f, 1));

    static readonly Animation GoOut = new Animation("go-out")
        .Move("giraffe-shade", Axis.Y, (0, 0.34f), (0.25f, 0, Ease.InQuad), (0.35f, 0.06f), (0.45f, 0))
        .Rotate("giraffe-shade", (0, -11), (0.25f, 0, Ease.InQuad)).Rotate("giraffe-head", (0, -5), (0.3f, 4), (0.5f, 0));

    public static void Teach(Animator giraffe)
    {
        giraffe.State("Dark", Doze).To("Lit").When("giraffeLightOn");
        giraffe.State("Lit", LightUp).To("GoingOut").When("giraffeLightOff");
        AnimatorState goingOut = giraffe.State("GoingOut", GoOut);
        goingOut.To("Lit").When("giraffeLightOn");
        goingOut.To("Dark").AtEnd().Fade(0.2f);
    }
}
