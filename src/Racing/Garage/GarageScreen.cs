namespace Pao.Racing;

/// <summary>The inside of the garage's mouth, with teeth for shelves.</summary>
static class GarageScreen
{
    public static void Build(SceneBuilder scene, SceneBehaviour screen)
    {
        screen.savePlayerPrefsAtEnd = true;
        Artwork mouth = scene.Draw("Garage/garage.svg", screen.GameObject);
        mouth.GameObject.Add<Noises>();
        mouth.Prop("uvula", null, new Animation("swing").Sound(0, "gulp").Swing("", 14, 2.4f));
        GameObject pedal = mouth.Piece("pedal");
        pedal.ShrinkOnPress().OnTap(pedal.Add<Noises>(), (n, sound) => n.Play(sound), "pedal").OnTap(screen, s => s.PressButton());
        screen.myUIButtons.Add(pedal.Get<TouchEvents>()!);
    }
}
