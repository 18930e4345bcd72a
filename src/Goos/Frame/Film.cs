namespace Pao.Goos;

/// <summary>
/// How a world's first level begins: close to those who splash already, then to whoever is still outside, and back until all is seen.
/// </summary>
static class Film
{
    /// <summary>Half the height that the camera sees when it is close.</summary>
    const float CloseView = 4.5f;

    const string Pause = "Wait_1000";

    static readonly string drawing = AppFiles.PathOf("Goos", "Frame", "film.svg");

    static readonly Animation[] bars =
    [
        new Animation(LevelCameraAnimator.CinemaModeIn)
            .Move("bar-above", (0, 0, 1.2f), (0.5f, 0, 0, Ease.OutCubic)).Move("bar-below", (0, 0, -1.2f), (0.5f, 0, 0, Ease.OutCubic)),
        new Animation(LevelCameraAnimator.CinemaModeOut)
            .Move("bar-above", (0, 0, 0), (0.6f, 0, 1.2f, Ease.InCubic)).Move("bar-below", (0, 0, 0), (0.6f, 0, -1.2f, Ease.InCubic)),
    ];

    public static LevelCameraAnimator Build(LevelBuilder level, Artwork sheet, GameObject eye)
    {
        var player = DrawBars(level.Scene, sheet.GameObject).Add(new AnimationPlayer { PlaysByItself = false }).Add(bars);
        Vector3 all = level.Plan.View;
        string late = GooKind.All.Select(kind => kind.Name).First(level.Plan.Has);
        var film = eye.Add(new LevelCameraAnimator
        {
            cameraPositions = [Close(LevelBuilder.Bath), Stop(Pause), Close(late), Stop(Pause), Stop("look at all", all)],
            startPos = all.ToVector2(),
            startSize = all.Z,
            cameraSpeed = 0.07f,
            zoomSpeed = 0.018f,
            sideMenu = [sheet.Piece("side-menu")],
            bars = player,
            hand = level.Kit.hand,
        });
        level.Kit.OnSeen.Add(film, f => f.Begin());
        return film;

        GameObject Close(string mark) => Stop("look at " + mark, new Vector3(NearestView(level.Plan.Spot(mark), all), CloseView));

        GameObject Stop(string name, Vector3 place = default)
        {
            GameObject waypoint = level.Scene.Add(name, level.Things);
            waypoint.Position = place;
            return waypoint;
        }
    }

    /// <summary>Above and below the picture.</summary>
    public static GameObject DrawBars(SceneBuilder scene, GameObject parent) => scene.Draw(drawing, parent).GameObject;

    /// <summary>As near as the picture's edge allows.</summary>
    static Vector2 NearestView(Vector2 place, Vector3 all)
    {
        Vector2 edge = (all.Z - CloseView) * new Vector2(LevelPlan.Width / LevelPlan.Height, 1);
        return Vector2.Clamp(place, all.ToVector2() - edge, all.ToVector2() + edge);
    }
}
