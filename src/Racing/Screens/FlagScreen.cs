namespace Pao.Racing;

/// <summary>Nuli waves a tea towel from a chair, far too early, and falls off.</summary>
static class FlagScreen
{
    const float Duration = 2.6f;

    public static void Build(SceneBuilder scene, SceneBehaviour screen)
    {
        (screen.isTimedScene, screen.sceneDuration) = (true, Duration);
        Artwork start = scene.Draw("Screens/flag.svg", screen.GameObject);
        GameObject place = scene.Add("starter", start.GameObject);
        place.LocalPosition = start.Piece("chair").LocalPosition + new Vector3(0, 2.95f, 0);
        Character nuli = scene.Character("nuli", place);
        GameObject towel = start.Piece("towel");
        towel.SetParent(nuli.Piece("fore-arm-near"));
        screen.GameObject.Add(new Starter { nuli = nuli, towel = towel, call = scene.Sound("racing-go") });
        start.GameObject.Add<Noises>();
        start.GameObject.Add<AnimationPlayer>().Add(TopplingOver());
        start.Alive("bunting", new Animation("flutter").Move("", Axis.Y, (0, 0), (0.4f, 0.06f, Ease.InOutSine), (0.8f, 0, Ease.InOutSine)));
    }

    static Animation TopplingOver() => new Animation("topple over")
        .Rotate("chair", (0, 0), (0.5f, 2), (0.9f, -3), (1.3f, 4), (1.6f, -5), (1.85f, 3), (2.1f, -2), (2.3f, 0))
        .Rotate("starter", (0, 0), (0.5f, -3), (0.9f, 5), (1.3f, -8), (1.6f, 12), (2.1f, -105, Ease.InQuad))
        .Move("starter", (1.6f, 0, 0), (1.8f, 0.8f, 0.5f, Ease.OutQuad), (2.15f, 2.9f, -2.7f, Ease.InQuad))
        .At(1.7f, nameof(Noises.Play), "slip").At(2.12f, nameof(Noises.Play), "bump");
}
