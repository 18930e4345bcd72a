using Microsoft.Xna.Framework.Input;
using Mox.Kaprio.App;

namespace Pao.Games.Climbing;

/// <summary>
/// Grows a tree: a trunk that wanders over a grid of square cells, from the middle of the lowest row to the middle of the highest,
/// with things to hold on to, apples and bark along the way.
/// </summary>
public sealed partial class StretchyTreeGenerator : Component
{
    public static StretchyTreeGenerator instance = null!;

    /// <summary>Behind whoever climbs.</summary>
    const float Depth = 13;

    const int ApplesInPiece = 2, DecorInPiece = 2;

    const float WindPerRow = 0.2f;

    /// <summary>In cells. The width must be odd, or there is no middle.</summary>
    public int height = 8, width;

    public int grabbingPointsInPiece;

    /// <summary>How far things keep from the edges of their cell.</summary>
    public float straightGrabMargin, cornerGrabMargin;

    public required GameObject straightPiece, cornerPiece, grabbingPoint, apple, treeDecor;

    /// <summary>What stands on the tree's top.</summary>
    public required GameObject endHolder;

    public required Wind wind;
    public float windMinDistOriginal;

    public TreePiece[,] path = new TreePiece[0, 0];
    public Point startPoint, endPoint;
    public List<GameObject> treePieces = [];

    /// <summary>The width of a cell in the world.</summary>
    public float spriteRes;

    GameObject pieces = null!, collectables = null!, bark = null!;

    public enum Direction { left, right, up }

    public sealed class TreePiece
    {
        public bool populated;
        public Vector2 position;

        /// <summary>How many cells the trunk passes before.</summary>
        public int number;

        /// <summary>The moves by which the trunk came here, and went on.</summary>
        public Direction previous = Direction.up, next = Direction.up;
    }

    /// <summary>A new tree stands.</summary>
    public SceneEvent OnGrown { get; } = new();

    public void GenerateTree()
    {
        if (width % 2 == 0)
        {
            LogUtils.LogError("ERROR: maxWidth value must be ODD");
            return;
        }
        foreach (GameObject piece in treePieces) piece.Destroy();
        treePieces.Clear();

        int middle = (width + 1) / 2 - 1;
        (startPoint, endPoint) = (new Point(middle, 0), new Point(middle, height - 1));
        path = new TreePiece[width, height];
        for (int x = 0; x < width; x++)
            for (int y = 0; y < height; y++)
                path[x, y] = new TreePiece { position = new Vector2(x, y) };
        LogUtils.Log($"Inited grid with size X:{width} Y:{height}");

        int number = 0;
        for (Point cell = startPoint; cell != endPoint;)
        {
            (path[cell.X, cell.Y].populated, path[cell.X, cell.Y].number) = (true, number++);
            Point next = MoveToNextRandom(cell);
            SpawnTreeObjects(grabbingPoint, grabbingPointsInPiece, cell, pieces);
            SpawnTreeObjects(apple, ApplesInPiece, cell, collectables);
            SpawnTreeObjects(treeDecor, DecorInPiece, cell, bark);
            cell = next;
        }
        path[endPoint.X, endPoint.Y].number = number;
        MoveToNextRandom(endPoint);

        foreach (GameObject piece in treePieces) piece.Position = piece.Position with { Z = Depth };
        endHolder.Position = new Vector3(PlaceOf(endPoint).X, spriteRes * height - spriteRes / 2, endHolder.Position.Z);
        wind.minDistance = windMinDistOriginal + height * WindPerRow;
        LogUtils.Log("Successfully populated the grid by the rules");
        OnGrown.Invoke();
    }

    /// <summary>The middle of a cell. The trunk starts at x = 0 and rises from there.</summary>
    public Vector2 PlaceOf(Point cell) => new Vector2(cell.X - startPoint.X, cell.Y) * spriteRes;

    protected override void Awake()
    {
        if (instance == null) instance = this;
        windMinDistOriginal = wind.minDistance;
        (pieces, collectables, bark) = (Find("Tree Pieces"), Find("Collectables"), Find("Bark"));

        static GameObject Find(string name) => World.Scenes.Find(name)!;
    }

    protected override void Update()
    {
        if (Engine.Input.IsPressed(Keys.A) && !AppConfig.IsReleaseBuild) GenerateTree();
    }
}
