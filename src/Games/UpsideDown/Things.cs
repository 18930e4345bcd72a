namespace Pao.Games.UpsideDown;

/// <summary>What lies about in the hall.</summary>
sealed class Things
{
    /// <summary>In what may be picked up, the middle of it floats so far above the ground. A near miss is a catch.</summary>
    const float Hover = 2.1f, Reach = 1.45f;

    static readonly (string Name, Vector2 Size)[] obstacles =
        [("jelly", new(1.5f, 1.1f)), ("tree", new(1, 1.5f)), ("cat", new(1.9f, 0.9f)), ("porridge", new(1.5f, 1.2f))];

    readonly SceneBuilder scene;
    readonly Artwork sheet;

    public Things(SceneBuilder scene, GameKit kit)
    {
        (this.scene, sheet) = (scene, scene.Draw("things.svg"));
        foreach (GameObject piece in sheet.GameObject.Children) piece.IsActive = false;
        Obstacles = [.. obstacles.Select(row => AddObstacle(row.Name, row.Size))];
        Pickables =
        [
            .. new[] { "parcel", "cracker", "heart" }.Select(name => AddPickable(name, EndlessRunnerObject.Pickable, kit)),
            AddPickable("snowglobe", EndlessRunnerObject.Pickable + EndlessRunnerObject.Power, kit),
        ];
    }

    public GameObject[] Obstacles { get; }

    public GameObject[] Pickables { get; }

    public Sprite Picture(string name) => sheet.Piece(name).Need<SpriteRenderer>().Sprite!;

    /// <summary>Gives a piece away, still hidden.</summary>
    public GameObject Take(string name, GameObject to)
    {
        sheet.Piece(name).SetParent(to);
        return sheet.Piece(name);
    }

    GameObject AddObstacle(string name, Vector2 size)
    {
        (GameObject thing, GameObject shape) = Add(EndlessRunnerObject.Obstacle, name);
        GameObject figure = scene.Add("figure", shape);
        figure.Add(new SpriteRenderer { Sprite = Picture(name) });
        figure.Add(new Sway { Degrees = 2, Stretch = 0.05f, Seconds = 0.9f });
        shape.Add(new BoxCollider2D { Size = size, Offset = new Vector2(0, size.Y / 2) });
        shape.Add(new Startled { figure = figure });
        return thing;
    }

    GameObject AddPickable(string name, string kind, GameKit kit)
    {
        (GameObject thing, GameObject shape) = Add(kind, name);
        shape.Add(new SpriteRenderer { Sprite = Picture(name) });
        shape.Add(new Sway { Degrees = 5, Stretch = 0.04f, Seconds = 1.6f });
        shape.Add(new CircleCollider2D { Radius = Reach, Offset = new Vector2(0, Hover), IsTrigger = true });
        shape.Add(new Found { kit = kit });
        return thing;
    }

    (GameObject Thing, GameObject Shape) Add(string kind, string name)
    {
        GameObject thing = scene.Add($"{kind} {name}");
        thing.IsActive = false;
        thing.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, IsSmooth = true });
        thing.Add<EndlessRunnerObject>();
        return (thing, scene.Add("shape", thing));
    }
}
