namespace Pao.Goos.Journey;

/// <summary>He peeps over the stone where the goos met him last, until he has had his bath.</summary>
static class GrumloOnMap
{
    const float Size = 0.4f;

    const string Bathed = "hybrid_chase";

    /// <summary>On the other side stands the pram, which would hide him.</summary>
    static readonly Vector3 behind = new(1.05f, 0.6f, 0);

    static string Drawing => AppFiles.PathOf("Goos", "Grumlo", "grumlo.svg");

    public static void Build(SceneBuilder scene, GameObject stones)
    {
        string place = DataStorage.GetLastGrumloLocation();
        if (DataStorage.IsLevelPassed(Bathed) || stones.Children.FirstOrDefault(s => s.Name == place) is not { } stone) return;
        GameObject grumlo = scene.Add("Grumlo", stone);
        (grumlo.SiblingIndex, grumlo.LocalPosition, grumlo.LocalScale) = (0, behind, new Vector3(Size));
        GameObject look = scene.Draw(Drawing, grumlo).Piece("grumlo");
        look.SetParent(grumlo);
        look.LocalPosition = Vector3.Zero;
        GrumloBuilding.Enliven(grumlo, look);
    }
}
