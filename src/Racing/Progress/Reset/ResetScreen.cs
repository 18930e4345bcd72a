namespace Pao.Racing;

/// <summary>For grown-ups: how much was earned, a sum, and the way to begin anew, or back.</summary>
static class ResetScreen
{
    static readonly Color ink = new(0x3A, 0x2A, 0x44);

    public static void Build(SceneBuilder scene, SceneBehaviour screen, ParentsGate gate, GameObject splash)
    {
        Artwork room = scene.Draw("Progress/Reset/reset.svg", screen.GameObject, isSeenLater: true);
        room.GameObject.Add<OnlyTapped>();
        GameObject anew = room.Piece("anew"), back = room.Piece("back");
        anew.Add(new Dozing { face = room.Piece("anew-asleep") });
        anew.AddOnTap(new ResetProgressButton
        {
            targetScene = splash,
            pressAudio = scene.Sound("locked"),
            pressEffectPrefab = new VehicleEffects(scene).Sparks,
        }, b => b.Press());
        back.ShrinkOnPress().OnTap(screen, s => s.PressButton());
        screen.myUIButtons.AddRange([back.Need<TouchEvents>(), anew.Need<TouchEvents>()]);
        Label question = scene.Number(room.Piece("bubble"), Vector3.Zero, 46);
        (question.Rect.Size, question.Color, question.Outline) = (new Vector2(780, 150), ink, 0);
        screen.GameObject.Add(new ProgressionResetController
        {
            gate = gate,
            resetButton = anew.Need<Dozing>(),
            candyAmountLabel = scene.Number(room.Piece("jar"), new Vector3(0, -0.1f, 0), 84),
            questionLabel = question,
        });
    }
}
