namespace Pao.Games.PresentRunner;

/// <summary>A village so deep in snow that one runs over its roofs. Who sleeps below wakes up when somebody does.</summary>
static class Village
{
    public const int GroundLayer = 8;

    const int Bank = 0, Bear = 1, Mice = 2, Snowman = 3, Red = 4, Yellow = 5, Hall = 6, Hill = 7, Half = 8, Chimney = 9, Stall = 10,
        Lane = 11;

    /// <summary>What flies about over everything.</summary>
    public const int Front = 20;

    const int Behind = -8, Ground = 10;

    /// <summary>Nobody gets there: a floor far under the lanes, for whoever measures how deep they are.</summary>
    const float Abyss = -9;

    const float Length = 20, LaneWidth = 2.5f, HighHill = 1.3f, Roof = 0.6f, ChimneyTop = 0.92f, StallRoof = 2.5f;

    /// <summary>How wide the tiles are, and how high they rise in their middle.</summary>
    static readonly (float Width, float Rise)[] ground =
        [(5, 0), (5, 0), (5, 0), (5, 0), (5, Roof), (5, Roof), (10, HighHill), (10, HighHill), (2.5f, 0)];

    /// <summary>What the pieces of track consist of, from left to right. Chimneys and stalls stand on the tile before them.</summary>
    static readonly int[][] kinds =
    [
        [Bank, Bear, Mice, Snowman],
        [Mice, Hill, Bank],
        [Red, Yellow, Bear, Red],
        [Snowman, Stall, Hall, Bank],
        [Bank, Chimney, Bear, Yellow, Mice],
        [Red, Lane, Yellow, Half, Snowman],
        [Bank, Lane, Red, Lane, Yellow],
        [Hall, Chimney, Lane, Half, Mice],
        [Yellow, Lane, Half, Lane, Red, Half],
    ];

    public static GenericMultiPrefabPool Build(SceneBuilder scene, Artwork tiles, GameObject track, GameObject player, Platform end)
    {
        Inhabitants.MoveIn(tiles, player);
        GameObject templates = scene.Add("templates", track);
        templates.IsActive = false;
        List<Platform> pieces = [.. kinds.Select((row, kind) => AddPiece(scene, tiles, templates, kind, row)), end];
        Fill(scene, tiles, end.GameObject, [Bank, Bear, Mice, Bank]);
        end.Index = pieces.Count;
        return scene.Add("pool", track).Add(new GenericMultiPrefabPool
        {
            _objectPrefabList = pieces,
            _shouldGrow = true,
            _tiles = [.. Enumerable.Range(0, Lane + 1).Select(n => tiles.Piece($"Tileset-{n}").Need<SpriteRenderer>().Sprite!)],
        });
    }

    /// <summary>Shows a piece of the sheets, which all lie there unseen, and sets the order in which it is painted.</summary>
    public static GameObject BringOut(this GameObject thing, int order)
    {
        thing.IsActive = true;
        return thing.PutAt(order);
    }

    static Platform AddPiece(SceneBuilder scene, Artwork tiles, GameObject templates, int kind, int[] row)
    {
        GameObject piece = scene.Add($"piece {kind}", templates);
        Fill(scene, tiles, piece, row);
        if (kind == 0) piece.Add<Neighbourhood>();
        return piece.Add(new Platform { Index = kind });
    }

    static void Fill(SceneBuilder scene, Artwork tiles, GameObject piece, int[] row)
    {
        AddGround(scene, piece, [new(-Length / 2, Abyss), new(Length / 2, Abyss)]);
        (float x, float middle, float top) = (-Length / 2, 0, 0);
        // Until somebody has reached the goal once, planks lie between the houses, and no chimney stands on a roof.
        bool isEasy = !GameFlow.IsFinished<PresentRunnerScene>(0);
        foreach (int tile in row)
        {
            if (isEasy && tile == Chimney && top > 0) continue;
            GameObject thing = tiles.Piece($"Tileset-{tile}").Copy(piece);
            switch (tile)
            {
                case Chimney:
                    thing.BringOut(Ground).LocalPosition = new Vector3(middle, top, 0);
                    AddGround(scene, thing, [new(-0.5f, 0), new(-0.5f, ChimneyTop), new(0.5f, ChimneyTop), new(0.5f, 0)]);
                    break;
                case Stall:
                    thing.BringOut(Behind).LocalPosition = new Vector3(middle, top + StallRoof, 0);
                    AddGround(scene, thing, [new(-2.4f, 0), new(2.4f, 0)]);
                    break;
                case Lane:
                    thing.BringOut(Behind - 1).LocalPosition = new Vector3(x + LaneWidth / 2, 0, 0);
                    if (isEasy) AddPlank(scene, tiles, thing);
                    x += LaneWidth;
                    break;
                default:
                    (float width, float rise) = ground[tile];
                    (middle, top) = (x + width / 2, rise);
                    thing.BringOut(Ground).LocalPosition = new Vector3(middle, 0, 0);
                    AddGround(scene, thing, Outline(width, rise));
                    x += width;
                    break;
            }
        }
    }

    static void AddPlank(SceneBuilder scene, Artwork tiles, GameObject lane)
    {
        GameObject plank = tiles.Piece("plank").Copy(lane);
        plank.BringOut(Ground).LocalPosition = Vector3.Zero;
        AddGround(scene, plank, [new(-LaneWidth / 2, 0), new(LaneWidth / 2, 0)]);
    }

    static void AddGround(SceneBuilder scene, GameObject under, Vector2[] outline)
    {
        GameObject ground = scene.Add("ground", under);
        ground.Layer = GroundLayer;
        ground.Add(new EdgeCollider2D { Points = outline });
    }

    static Vector2[] Outline(float width, float rise)
    {
        int steps = rise > 0 ? 16 : 1;
        IEnumerable<Vector2> top = Enumerable.Range(0, steps + 1).Select(i => (float)i / steps)
            .Select(share => new Vector2((share - 0.5f) * width, rise * (1 - MathF.Cos(share * MathF.Tau)) / 2));
        return [new(-width / 2, Abyss), .. top, new(width / 2, Abyss)];
    }
}

/// <summary>Everybody may live anywhere: each time the piece is used they have moved.</summary>
public sealed class Neighbourhood : Component
{
    protected override void OnEnable()
    {
        GameObject[] homes = [.. GameObject.Children.Where(child => child.Get<SpriteRenderer>() is not null)];
        float[] places = [.. homes.Select(home => home.LocalPosition.X)];
        Chance.Shuffle<float>(places);
        foreach ((int i, GameObject home) in homes.Index()) home.LocalPosition = home.LocalPosition with { X = places[i] };
    }
}
