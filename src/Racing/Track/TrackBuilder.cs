namespace Pao.Racing;

/// <summary>Puts the country of one track into the screen of its race.</summary>
public static class TrackBuilder
{
    /// <summary>Where vehicles start; the road begins at 0 and the garage lies behind them.</summary>
    public const float StartX = -6;

    const float YardStart = -24;

    static readonly string[] countries = ["quilt", "toast", "laundry", "cheese", "pillows"];

    /// <param name="screen">Stands at the world's middle.</param>
    public static void Build(SceneBuilder scene, GameObject screen, int track)
    {
        string drawing = $"Track/{countries[track]}.svg";
        FarLayer.AddSky(screen, scene.Sprite(drawing, "sky"));
        FarLayer.Add(screen, scene.Pattern(drawing, "far"), top: 2.4f, nearness: 0.1f, PaintOrders.Sky + 1);
        FarLayer.Add(screen, scene.Pattern(drawing, "near"), top: 1, nearness: 0.3f, PaintOrders.Sky + 2);

        GameObject goal = scene.Add("goal", screen);
        goal.IsActive = false;
        goal.Add<BoxCollider2D>(c => (c.Size, c.IsTrigger) = (new Vector2(1, 30), true));
        goal.Add<FinishLineBehaviour>();
        var settings = new Settings
        {
            RaceFinishPrefab = goal,
            Rules = Tracks.Rules(track),
            Front = { Height = 12, Picture = scene.Pattern(drawing, "road"), SortingOrder = PaintOrders.Road },
            Detail = { Height = 1, Raised = 0.25f, Picture = scene.Pattern(drawing, "hem"), SortingOrder = PaintOrders.Road + 1 },
        };
        Vector2[] yard = [new(YardStart, 6), new(YardStart, 0), new(0, 0)];
        scene.Add("track", screen).Add<TerrainDisplayer>(d => d.settings = settings);
        scene.Add("MeshPiece", screen).Add<EdgeCollider2D>(c => (c.Points, c.Material) = (yard, settings.ColliderMaterial));
        Lay(settings.Front);
        Lay(settings.Detail);

        void Lay(TrackPlane plane) => scene.Add("yard", screen).Add<MeshRenderer>(r => (r.Mesh, r.Texture, r.SortingOrder) =
            (MeshPiece.Lay(yard[1..], [-Vector2.UnitY, -Vector2.UnitY], plane), plane.Picture!.Texture, plane.SortingOrder));
    }
}
