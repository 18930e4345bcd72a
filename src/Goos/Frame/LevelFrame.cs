using Pao.Goos.Journey;

namespace Pao.Goos;

/// <summary>What lies around every level: the place for its crystal, the pause, and what may follow at the end.</summary>
static class LevelFrame
{
    static readonly string folder = AppFiles.PathOf("Goos", "Frame");

    /// <returns>The pause.</returns>
    public static PauseMenuButtonScript Build(LevelBuilder level, GoalScript goal, GameObject[] goos)
    {
        GameKit kit = level.Kit;
        Artwork sheet = level.Scene.Draw(Path.Combine(folder, "frame.svg"), kit.GameObject);
        sheet.GameObject.SiblingIndex = 0; // the guiding hand reaches over it
        foreach (string hidden in (string[])["blanket", "resume", "to-map", "slot", "gem", "glow"])
            sheet.Piece(hidden).IsActive = false;

        sheet.Piece("side-menu").Add<LevelEndObjectDisabled>();
        if (SideStripeScript.IsShownIn(level.Scene.Scene.Name)) SideStripeScript.Build(level.Scene, kit);
        GameObject eye = Camera(level);
        eye.Add<ShakeParentScript>();
        var frame = eye.Add(new GUIScript { kit = kit, toMap = sheet.Piece("to-map"), crystal = AddCrystal(level, sheet) });
        frame.nextWorld = LevelOpenedEffectScript.Build(level.Scene, kit, level.Scene.Scene.Name);
        (goal.goos, goal.collectable, goal.clock) = (goos, frame.crystal, eye.Add(new LevelClock { goal = goal }));
        kit.again.OnTap(frame, f => f.ReloadLevel());
        kit.next.OnTap(frame, f => f.LoadNextLevel());
        frame.toMap.ShrinkOnPress().OnTap(kit, k => k.Choose()).OnTap(frame, f => f.GoToMap()).Add<OnlyTapped>();
        frame.pauseMenuButton = AddPause(level, sheet, frame, goal, goos);
        SlideMenuScript.Build(sheet, frame.crystal);
        if (level.Scene.Scene.Name.EndsWith("_00", StringComparison.Ordinal)) frame.film = Film.Build(level, sheet, eye);
        return frame.pauseMenuButton;
    }

    static GameObject Camera(LevelBuilder level) => level.Scene.Scene.Roots.First(o => o.Tag == "MainCamera");

    static PauseMenuButtonScript AddPause(LevelBuilder level, Artwork sheet, GUIScript frame, GoalScript goal, GameObject[] goos)
    {
        GameObject menu = sheet.Piece("blanket");
        menu.Add<TouchArea>();
        menu.Add<OnlyTapped>();
        GameObject forest = sheet.Piece("deco-forest"), castle = sheet.Piece("deco-castle");
        foreach (GameObject decoration in (GameObject[])[forest, castle]) decoration.SetParent(menu);
        menu.Add(new ShowDecorations { forestDeco = forest, castleDeco = castle });
        GameObject buttons = level.Scene.Add("buttons", menu);
        Button("resume", 1260).IsActive = true;
        GameObject moon = sheet.Piece("pause").ShrinkOnPress();
        HoldRing ring = level.Scene.Add("hold ring", moon).Add<HoldRing>();
        LineRenderer line = ring.Need<LineRenderer>();
        (line.Width, line.Color, line.HasRoundEnds) = (0.13f, new Color(255, 228, 138), true);
        var pause = moon.Add(new PauseMenuButtonScript
        {
            pauseMenu = menu,
            buttons = buttons,
            goos = goos,
            forestGoalScript = goal,
            hand = level.Kit.hand,
            ring = ring,
            pauseBuildupSound = Sound("evening-comes"),
            pauseSound = Sound("night-falls"),
            wakeSound = Sound("good-morning"),
        });
        moon.OnPress(pause, p => p.Pressed()).OnRelease(pause, p => p.Released());
        sheet.Piece("resume").OnTap(pause, p => p.Resume());
        Copy(level.Kit.again, 960).OnTap(frame, f => f.ReloadLevel());
        Copy(sheet.Piece("to-map"), 660).OnTap(frame, f => f.GoToMap());
        return pause;

        GameObject Button(string piece, float x) => Place(sheet.Piece(piece).ShrinkOnPress(), x);

        GameObject Copy(GameObject button, float x)
        {
            GameObject copy = button.Copy(buttons);
            copy.Get<TouchEvents>()?.OnTap.Clear();
            copy.IsActive = true;
            return Place(copy, x);
        }

        GameObject Place(GameObject button, float x)
        {
            button.SetParent(buttons);
            button.Add<PopupEffect>(); // after what shrinks it under a finger, which must know its full size
            button.LocalPosition = new Vector3((x - 960) / 100, -1, 0);
            return button;
        }
    }

    static CollectableScript? AddCrystal(LevelBuilder level, Artwork sheet)
    {
        const string mark = "crystal";
        if (!level.Plan.Has(mark)) return null;
        sheet.Piece("slot").IsActive = true;
        GameObject kept = sheet.Piece("gem");
        kept.Add<ShakeParentScript>();
        kept.Add(new AudioSource { Clip = Sound("crystal") });
        kept.Add<PlayCrystalCollectionSound>();
        var shine = kept.Add(new AnimateShaderProperty { targetImage = kept.Need<SpriteRenderer>(), propertyName = "Amount" });
        kept.Need<SpriteRenderer>().Material = new Material(Shader.Whiten);
        GameObject crystal = level.Scene.Add(mark);
        (crystal.Position, crystal.Layer) = (new Vector3(level.Plan.Spot(mark), 0), GooLayers.Touchable);
        crystal.Add(new CircleCollider2D { Radius = 0.9f, IsTrigger = true });
        GameObject glow = Show("glow");
        glow.Add(new SimpleRotationScript { rotationSpeed = 40 });
        GameObject twinkle = Show("glow");
        (twinkle.LocalPosition, twinkle.LocalScale) = (new Vector3(0.75f, 0.7f, 0), 0.35f * LevelPlan.Scale);
        twinkle.Add(new SparkleEffectScript { ratio = 0.4f });
        GameObject gem = Show("gem");
        level.Light(crystal, 4);
        var collectable = crystal.Add(new CollectableScript
        {
            glow = glow,
            gem = kept,
            found = Sound("crystal"),
            twinkle = level.Sound("key"),
            shine = shine,
        });
        gem.OnTap(collectable, c => c.Twinkle());
        return collectable;

        GameObject Show(string piece)
        {
            GameObject copy = sheet.Piece(piece).Copy(crystal);
            (copy.LocalPosition, copy.LocalScale, copy.IsActive) = (Vector3.Zero, LevelPlan.Scale, true);
            return copy;
        }
    }

    static Clip Sound(string name) => Clip.Load(Path.Combine(folder, "sounds", name + ".ogg"));
}
