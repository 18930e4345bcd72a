namespace Pao.Racing;

/// <summary>For grown-ups: how much was earned, a sum, and the way to begin anew, or back.</summary>
static class ResetScreen
{
    static readonly Color ink = new(0x3A, 0x2A, 0x44);

    public static void Build(SceneBuilder scene, SceneBehaviour screen, ParentsGate gate, GameObject splash)
    {
        Artwork room = scene.Draw("Progress/Reset/reset.svg", screen.GameObject, isSeenLater: true);
        GameObject anew = room.Piece("anew"), back = room.Piece("back");
        anew.Add<Dozing>(d => d.face = room.Piece("anew-asleep"));
        anew.AddOnTap<ResetProgressButton>(b => b.Press(), b =>
            (b.targetScene, b.pressAudio, b.pressEffectPrefab) = (splash, scene.Sound("locked"), new VehicleEffects(scene).Sparks));
        back.ShrinkOnPress().OnTap(screen, s => s.PressButton());
        screen.myUIButtons.AddRange([back.Need<TouchEvents>(), anew.Need<TouchEvents>()]);
        screen.GameObject.Add<ProgressionResetController>(c =>
        {
            (c.gate, c.resetButton) = (gate, anew.Need<Dozing>());
            c.candyAmountLabel = scene.Number(room.Piece("jar"), new Vector3(0, -0.1f, 0), 84);
            c.questionLabel = scene.Number(room.Piece("bubble"), Vector3.Zero, 46);
            (c.questionLabel.Rect.Size, c.questionLabel.Color, c.questionLabel.Outline) = (new Vector2(780, 150), ink, 0);
        });
    }
}
