using Mox.Kaprio;

namespace Pao.Goos;

/// <summary>
/// Puts a level's things on the marks of its drawing. Each kind of thing adds its own method to it, beside its class:
/// <code>
/// var door = level.Door("door");
/// level.Button("button-1", opens: door);
/// </code>
/// </summary>
public sealed class LevelBuilder
{
    /// <summary>The mark that every level has, and where all want to go.</summary>
    public const string Bath = "bath";

    /// <summary>Where a child first finds several goos outside the bath.</summary>
    const string Tutorial = "forest_01";

    /// <summary>A piece of the drawing that shines through the dark.</summary>
    const string Glow = "glow";

    /// <summary>How long things are drawn that reach from a line's start to its end.</summary>
    const float DrawnLength = 250 / LevelPlan.Unit;

    static readonly string worlds = AppFiles.PathOf("Goos");

    readonly Color lampLight;
    readonly Artwork[] looks;
    readonly List<Action<GameObject[]>> later = [];

    /// <param name="guests">Other worlds, whose things stand here, too.</param>
    internal LevelBuilder(
        SceneBuilder scene, Artwork stage, GameKit kit, Darkness? darkness, Color lampLight, params IEnumerable<string> guests)
    {
        (Night, this.lampLight) = (darkness, lampLight);
        (Scene, Stage, Kit) = (scene, stage, kit);
        Plan = new LevelPlan(scene.File(stage.GameObject.Name + ".svg"));
        Stage.GameObject.LocalPosition = new Vector3(LevelPlan.ToGame(Plan.Seen * new Vector2(Plan.Screens, 1) / 2), 0);
        Riddle = new Riddle(Plan);
        Things = scene.Add("things");
        looks = [scene.Draw("world.svg"), .. guests.Select(world => scene.Draw(Path.Combine(worlds, world, "world.svg")))];
        foreach (Artwork sheet in looks) sheet.GameObject.IsActive = false;
    }

    public SceneBuilder Scene { get; }

    /// <summary>Null by day.</summary>
    public Darkness? Night { get; }

    /// <summary>The level's own drawing: what only this level has is a piece of it.</summary>
    public Artwork Stage { get; }

    public GameKit Kit { get; }

    public LevelPlan Plan { get; }

    public Riddle Riddle { get; }

    /// <summary>They hang here, below the goos.</summary>
    public GameObject Things { get; }

    /// <summary>
    /// An object that stands on a mark and looks as this kind of thing does in the level's world, or as the level's own piece with the
    /// mark's name does. On a line it stands at the start and reaches to the end.
    /// </summary>
    /// <param name="isUpright">It has a face and is drawn as tall as lines are long: it stays upright on a line's middle.</param>
    public GameObject Thing(string kind, string mark, bool isUpright = false)
    {
        GameObject thing = Scene.Add(mark, Things);
        Vector2 way = Plan.Line(mark)[^1] - Plan.Line(mark)[0];
        (thing.Position, thing.LocalAngle) = (new Vector3(Plan.Line(mark)[0], 0), MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X)));
        if (Stage.Has(mark))
        {
            Stage.Piece(mark).SetParent(thing);
            return thing;
        }
        GameObject look = Look(kind, thing);
        if (Plan.Length(mark) == 0) return thing;
        float stretch = Plan.Length(mark) / DrawnLength;
        look.LocalScale *= new Vector3(stretch, isUpright ? stretch : 1, 1);
        if (isUpright) (look.LocalAngle, look.LocalPosition) = (-thing.LocalAngle, new Vector3(Plan.Length(mark) / 2, 0, 0));
        return thing;
    }

    /// <summary>For what goos carry: they are put together last.</summary>
    public void WhenGoosAreThere(Action<GameObject[]> add) => later.Add(add);

    public bool HasThing(string kind) => Array.Exists(looks, sheet => sheet.Has(kind));

    /// <summary>A copy of one of the world's things.</summary>
    public GameObject Look(string kind, GameObject on)
    {
        GameObject look = Drawn(kind).Copy(on);
        (look.Name, look.LocalPosition, look.LocalScale) = (kind, Vector3.Zero, LevelPlan.Scale);
        return look;
    }

    /// <summary>The world's own, or else the one that all worlds share. What is on a visit sounds as it does at home.</summary>
    public Clip Sound(string name)
    {
        string file = Path.Combine("sounds", name + ".ogg"), shared = Path.Combine(worlds, "Devices", file);
        IEnumerable<string> atHome = Directory.GetDirectories(worlds).Order().Select(world => Path.Combine(world, file));
        return Clip.Load(new[] { Scene.File(file), shared }.Concat(atHome).FirstOrDefault(File.Exists) ?? shared);
    }

    /// <summary>A trigger as large as the mark's circle.</summary>
    public CircleCollider2D Area(GameObject thing)
    {
        thing.Layer = GooLayers.Touchable;
        return thing.Add(new CircleCollider2D { Radius = Plan.Reach(thing.Name), IsTrigger = true });
    }

    /// <summary>Stands in the middle of the thing's line, and is a trigger as long as that.</summary>
    /// <param name="width">So that it feels what comes near on either side.</param>
    public GameObject Feeler(GameObject thing, float width)
    {
        GameObject feeler = Scene.Add("feeler", thing);
        float length = Plan.Length(thing.Name);
        (feeler.Layer, feeler.LocalPosition) = (GooLayers.Touchable, new Vector3(length / 2, 0, 0));
        feeler.Add(new BoxCollider2D { Size = new Vector2(length, width), IsTrigger = true });
        return feeler;
    }

    /// <summary>Solid along the mark's line.</summary>
    public BoxCollider2D Bar(GameObject thing, float thickness = 0.9f)
    {
        thing.Layer = GooLayers.Wall;
        float length = Plan.Length(thing.Name);
        return thing.Add(new BoxCollider2D { Size = new Vector2(length, thickness), Offset = new Vector2(length / 2, 0) });
    }

    /// <summary>Shines through the night; by day it does nothing.</summary>
    /// <param name="size">How wide, in units of the game.</param>
    public void Light(GameObject lamp, float size, Color? color = null) =>
        Night?.Light(lamp, Scene.Sprite(GooSoul.Effects, "glow"), size / lamp.WorldMatrix.Right.Length(), color ?? lampLight);

    /// <summary>A goo that is touched throws up some of what lies about in its world.</summary>
    void AddHints(GameObject[] goos)
    {
        foreach (GameObject goo in goos)
        {
            var hints = goo.Find("MoveStart")!.Need<MoveStartScript>();
            hints.pSys = this.Litter(goo);
            hints.tutorial = Scene.Scene.Name == Tutorial;
        }
    }

    internal void Build(Level level)
    {
        GoalScript goal = this.Goal();
        GameObject[] goos = Furnish(level.Build);
        Light(goal.GameObject, 11);
        PauseMenuButtonScript pause = LevelFrame.Build(this, goal, goos);
        DeveloperCorner.Build(Scene, new DevScript { forestGoalScript = goal, goalSound = Sound("clink") });
        Scene.Add(new LevelPlay
        {
            kit = Kit,
            plan = Plan,
            riddle = Riddle,
            goos = goos,
            goal = goal,
            pause = pause,
        });
        foreach (string mark in Plan.UnusedMarks.Except(Riddle.Spots).Except(Riddle.Gates))
            Log.Error($"Nothing stands on the mark '{mark}' of {level.Name}.svg: it is misspelt, or {level.GetType().Name}.cs forgets it.");
    }

    /// <summary>Walls, things and goos: all that can be played with.</summary>
    internal GameObject[] Furnish(Action<LevelBuilder> build)
    {
        GameObject walls = Scene.Add("walls");
        (walls.Tag, walls.Layer, walls.SiblingIndex) = ("Wall", GooLayers.Wall, 0); // so that fingers meet first what hangs on them
        foreach (Vector2[] bar in Plan.Bars()) walls.Add(new PolygonCollider2D { Points = bar });

        if (Stage.Has(Glow)) ShineByItself(Stage.Piece(Glow));

        foreach (string mark in Plan.Marks) Decorations.Build(this, mark);
        build(this);
        PokedScript.AddWhereNothingAnswers(this);
        GameObject[] goos = GooBuilder.BuildAll(Scene, Plan);
        foreach (GameObject lit in goos) Light(lit, 9);
        AddHints(goos);
        foreach (Action<GameObject[]> add in later) add(goos);
        return goos;
    }

    /// <summary>As bright as drawn in any dark, and yet under all that stands before it.</summary>
    void ShineByItself(GameObject piece)
    {
        Sprite shape = piece.Need<SpriteRenderer>().Sprite!;
        Night!.Light(piece, shape, shape.Size.X, Color.White);
    }

    internal GameObject Drawn(string piece) => (Array.Find(looks, sheet => sheet.Has(piece)) ?? looks[0]).Piece(piece);
}
