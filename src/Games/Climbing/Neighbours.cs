namespace Pao.Games.Climbing;

/// <summary>Who lives along the trunk. They move into each new tree, greet whoever climbs by, and answer taps.</summary>
public sealed class Neighbours : Component
{
    /// <summary>Where leaves are drawn: behind all that can be climbed.</summary>
    public const int Leaves = -8;

    const float Edge = 1.15f, Depth = 12, GreetsWithin = 1.5f;

    static readonly (string Piece, Animation? Life, Animation Act, Vector2 Place)[] all =
    [
        ("bird-1", null, Sing(1), new(2.3f, 0.55f)),
        ("bat", Acts.Doze, Acts.Wake, new(2, 1)),
        ("bird-2", null, Sing(2), new(2.3f, 0.55f)),
        ("pecker", null, Acts.Knock, new(2.15f, 0.2f)),
        ("bird-3", null, Sing(3), new(2.3f, 0.55f)),
        ("snail", null, Acts.Heat, new(2.6f, 0.75f)),
        ("bird-4", null, Sing(4), new(2.3f, 0.55f)),
    ];

    public required StretchyTreeGenerator tree;
    public required StretchyCharacterController climber;
    public required GameObject leaves;
    public List<GameObject> homes = [];

    /// <summary>All that sits on the trunk now: they and their leaves.</summary>
    public List<GameObject> settled = [];

    readonly HashSet<GameObject> greeted = [];
    int next;

    static class Acts
    {
        public static readonly Animation Doze = new Animation("doze").Rotate("", (0, -3), (1.4f, 3), (2.8f, -3)).Loop();

        public static readonly Animation Wake = new Animation("wake").Sound(0, "bat").Swing("", 16)
            .Swap("bat-eyes", "bat-eyes-shut", 1.3f);

        public static readonly Animation Knock = new Animation("knock").Sound(0, "pecker")
            .Rotate("pecker-head", [(0, 0), .. Enumerable.Range(1, 12).Select(i => new Key<float>(0.07f * i, i % 2 * 24)), (1, 0)]);

        public static readonly Animation Heat = new Animation("heat").Sound(0, "snail").Squash("snail-house", 0, 0.16f)
            .Show("smoke", (0, true), (1.2f, false)).Move("smoke", Axis.Y, (0, 0), (1.2f, 1.1f)).Scale("smoke", (0, 0.4f), (1.2f, 1.5f))
            .Fade("smoke", (0, 1), (0.6f, 1), (1.2f, 0));
    }

    public void MoveInto(Artwork parts)
    {
        foreach ((string piece, Animation? rest, Animation act, Vector2 place) in all)
        {
            var home = new GameObject($"home of {piece}", GameObject) { IsActive = false };
            GameObject tenant = parts.Prop(piece, rest, act).GameObject;
            tenant.SetParent(home);
            tenant.LocalPosition = new Vector3(place, 0);
            tenant.IsActive = true;
            homes.Add(home);
        }
    }

    /// <summary>One at each piece of the trunk; the next tree begins with those who found no place.</summary>
    public void MoveIn()
    {
        foreach (GameObject thing in settled)
            if (!homes.Contains(thing))
                thing.Destroy();
        settled.Clear();
        greeted.Clear();
        foreach (GameObject home in homes) home.IsActive = false;
        int side = 1, free = homes.Count;
        foreach (StretchyTreeGenerator.TreePiece piece in tree.path)
        {
            var cell = new Point((int)piece.position.X, (int)piece.position.Y);
            if (!piece.populated || piece.previous != StretchyTreeGenerator.Direction.up
                || piece.next != StretchyTreeGenerator.Direction.up) continue;
            side = -side;
            var place = new Vector3(tree.PlaceOf(cell), Depth);
            Settle(leaves.Copy(GameObject), place + new Vector3(side * Edge, 0, 0), side);
            Settle(leaves.Copy(GameObject), place + new Vector3(-side * Edge, -1.9f, 0), -side);
            if (cell == tree.startPoint || free-- <= 0) continue;
            Settle(homes[next++ % homes.Count], place, side);
        }
    }

    protected override void Update()
    {
        foreach (GameObject home in homes)
            if (home.IsActive && MathF.Abs(home.Position.Y - climber.Position.Y) < GreetsWithin && greeted.Add(home))
                home.GetInChildren<Prop>()!.Tap();
    }

    void Settle(GameObject thing, Vector3 place, int side)
    {
        thing.Position = place;
        thing.LocalScale = new Vector3(side, 1, 1);
        thing.IsActive = true;
        settled.Add(thing);
    }

    static Animation Sing(int bird) => new Animation("sing").Sound(0, $"bird-{bird}")
        .Squash("", 0, 0.12f).Rotate($"bird-{bird}-wing", (0, 0), (0.1f, 50), (0.2f, 0), (0.3f, 50), (0.4f, 0), (0.5f, 50), (0.6f, 0))
        .Scale($"bird-{bird}-beak", Axis.Y, (0, 1), (0.1f, 1.6f), (0.25f, 1), (0.35f, 1.6f), (0.6f, 1));
}
