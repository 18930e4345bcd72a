namespace Pao.Goos;

public static class GrumloBuilding
{
    /// <summary>Of his drawing, beside goos; and how far his fur reaches from his middle.</summary>
    const float Size = 0.66f, Fur = 2;

    /// <summary>How far off he sees a goo come, and how far his pupils roll, in units of the drawing.</summary>
    const float Sight = 6, Roll = 0.13f;

    static readonly string folder = AppFiles.PathOf("Goos", "Grumlo");

    extension(LevelBuilder level)
    {
        /// <summary>To devices he is no goo: he presses nothing and bathes nowhere.</summary>
        /// <param name="mark">Where his middle is.</param>
        public GrumloScript Grumlo(string mark, bool sleeps = false)
        {
            GameObject grumlo = level.Scene.Add("Grumlo", level.Things);
            (grumlo.Tag, grumlo.Layer, grumlo.Position) = ("Grumlo", GooLayers.Characters, new Vector3(level.Plan.Spot(mark), 0));
            GameObject look = level.Scene.Draw(FileOf("grumlo.svg"), grumlo).Piece("grumlo");
            look.SetParent(grumlo);
            (look.LocalPosition, look.LocalScale) = (Vector3.Zero, LevelPlan.Scale * Size);

            grumlo.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, IsSmooth = true });
            grumlo.Add(new CircleCollider2D { Radius = Fur * 0.7f, IsTrigger = true });
            GameObject fur = level.Scene.Add("fur", grumlo);
            fur.Layer = GooLayers.Touchable;
            fur.Add(new CircleCollider2D { Radius = Fur, IsTrigger = true });
            fur.Add(new RepulsionScript { forceMultiplier = 14 });

            GameObject sight = level.Scene.Add("sight", grumlo);
            sight.Layer = GooLayers.Touchable;
            sight.Add(new CircleCollider2D { Radius = Sight, IsTrigger = true });
            sight.Add(new EyeScript { pupil = look.FindAnywhere("pupils")!, pupilMoveRange = Roll, trackArea = true });

            return Enliven(grumlo, look, sleeps);
        }
    }

    /// <summary>His moves, his voice, and the goo on his head.</summary>
    internal static GrumloScript Enliven(GameObject grumlo, GameObject look, bool sleeps = false)
    {
        grumlo.Add<AudioSource>();
        grumlo.Add(new AnimationPlayer { PlaysByItself = false }).Add(GrumloMoves.Own);
        GameObject goo = look.FindAnywhere("FifthGoo")!, eyes = look.FindAnywhere("eyes")!;
        var rider = goo.Add<AnimationPlayer>().Add(GrumloMoves.OfTheFifthGoo);
        eyes.Add(new AnimationPlayer { PlaysByItself = false }).Add(GrumloMoves.OfHisEyes);
        var gaze = eyes.Add(new GrumloEyeScript
        {
            defaultEyes = look.FindAnywhere("eyes-open")!,
            angryEyes = look.FindAnywhere("eyes-angry")!,
        });
        var script = grumlo.Add(new GrumloScript
        {
            eyes = gaze,
            sleeps = sleeps,
            reactionAnimation = rider,
            belly = look.FindAnywhere("belly")!,
            smile = look.FindAnywhere("mouth-smile")!,
            growling = look.FindAnywhere("mouth-growl")!,
            growlSounds = [Sound("growl-1"), Sound("growl-2"), Sound("growl-3")],
            giggle = Sound("giggle"),
            step = Sound("step"),
            snore = Sound("snore"),
        });
        goo.Add(new GrumloRelayScript { grumloScript = script });
        look.OnTap(script, g => g.Growl());
        return script;
    }

    internal static string FileOf(string name) => Path.Combine(folder, name);

    static Clip Sound(string name) => Clip.Load(FileOf(Path.Combine("sounds", name + ".ogg")));
}
