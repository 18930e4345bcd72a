namespace Pao.Games.PresentRunner;

/// <summary>The end of the track: a ribbon to run through, and the fir where presents sleep.</summary>
static class Goal
{
    const int Far = -7, Near = 12;

    const float FirSize = 0.62f;

    static readonly Animation shine = new Animation("shine").Rotate("", (0, -6), (1, 6), (2, -6))
        .Scale("", (0, 1), (0.5f, 1.08f), (1, 1), (1.5f, 1.08f), (2, 1)).Loop();

    static readonly Animation twinkle = new Animation("twinkle").Sound(0, "star").Rotate("", (0, 0), (0.5f, 360));

    public static Platform Build(SceneBuilder scene, Artwork finish, Artwork presents, GameObject track, PresentManager caught)
    {
        GameObject templates = scene.Add("goal templates", track);
        templates.IsActive = false;
        GameObject piece = scene.Add("end piece", templates);

        GameObject fir = Stand(finish.Piece("fir"), 4.2f, Far);
        fir.LocalScale = new Vector3(FirSize);
        finish.Prop("fir-star", shine, twinkle);
        Stand(finish.Piece("lantern"), -8.4f, Far);
        Stand(finish.Piece("lantern").Copy(piece), 8.3f, Far);

        GameObject line = scene.Add("End", piece);
        line.LocalPosition = new Vector3(-6, 3, 0);
        line.Add(new BoxCollider2D { Size = new Vector2(0.5f, 12), IsTrigger = true });
        line.Add(new Homecoming
        {
            caught = caught,
            fir = fir,
            beds = Array.ConvertAll(Homecoming.Colors, color => presents.Piece(color + "-1")),
        });
        AddRibbon(scene, finish, piece, templates);
        return piece.Add<Platform>();

        GameObject Stand(GameObject thing, float x, int order)
        {
            thing.BringOut(order).SetParent(piece);
            thing.LocalPosition = new Vector3(x, 0, 0);
            return thing;
        }
    }

    /// <summary>Two balloons hold it. When it tears, they are free.</summary>
    static void AddRibbon(SceneBuilder scene, Artwork finish, GameObject piece, GameObject templates)
    {
        GameObject torn = scene.Add("torn ribbon", templates), free = finish.Piece("balloon").BringOut(Near);
        free.SetParent(torn);
        free.LocalPosition = Vector3.Zero;
        free.Add<SpiderWeb>();
        torn.IsActive = false;

        GameObject ribbon = finish.Piece("ribbon").BringOut(Near);
        ribbon.SetParent(piece);
        ribbon.LocalPosition = new Vector3(-6.6f, 0, 0);
        ribbon.Add(new BoxCollider2D { Size = new Vector2(0.4f, 8), Offset = new Vector2(0, 4), IsTrigger = true });
        ribbon.Add(new SpiderNet { hingeString = torn });
    }
}
