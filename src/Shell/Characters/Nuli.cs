namespace Pao.Shell.Characters;

/// <summary>The tapir in the striped scarf, who accompanies the child through the app.</summary>
public static class Nuli
{
    /// <summary>For an <see cref="AnimationPlayer"/> on his drawing.</summary>
    public static readonly Animation Run = new Animation("run")
        .Rotate("leg-near", (0, 44), (0.17f, -40), (0.34f, 44))
        .Rotate("leg-far", (0, -40), (0.17f, 44), (0.34f, -40))
        .Rotate("arm-near", (0, -20), (0.17f, 62), (0.34f, -20))
        .Rotate("fore-arm-near", (0, 60), (0.34f, 60))
        .Rotate("arm-far", (0, 70), (0.17f, -10), (0.34f, 70))
        .Rotate("head", (0, -2), (0.085f, 3), (0.17f, -2), (0.255f, 3), (0.34f, -2))
        .Rotate("ear-near", (0, 24), (0.085f, 40), (0.17f, 24), (0.255f, 40), (0.34f, 24))
        .Rotate("ear-far", (0, 18), (0.085f, 34), (0.17f, 18), (0.255f, 34), (0.34f, 18))
        .Rotate("nose", (0, 26), (0.085f, 36), (0.17f, 26), (0.255f, 36), (0.34f, 26))
        .Rotate("scarf-end", (0, -50), (0.17f, -72), (0.34f, -50))
        .Rotate("tail", (0, -30), (0.17f, 10), (0.34f, -30))
        .Rotate("", (0, -7), (0.34f, -7))
        .Move("", Axis.Y, (0, 0), (0.085f, 0.22f, Ease.OutSine), (0.17f, 0, Ease.InSine), (0.255f, 0.22f, Ease.OutSine),
            (0.34f, 0, Ease.InSine))
        .Swap("mouth-smile", "mouth-laugh", 0)
        .Loop();

    /// <summary>Draws him with his middle on the parent's position. He is 9 units tall at full size.</summary>
    public static Artwork Draw(SceneBuilder scene, GameObject? parent = null) =>
        scene.Draw(AppFiles.PathOf("Shell/Characters/nuli.svg"), parent);
}
