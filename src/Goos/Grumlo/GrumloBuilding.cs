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

            grumlo.Add<Rigidbody2D>(b => (b.Kind, b.IsSmooth) = (BodyKind.Kinematic, true));
            grumlo.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (Fur * 0.7f, true));
            GameObject fur = level.Scene.Add("fur", grumlo);
            fur.Layer = GooLayers.Touchable;
            fur.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (Fur, true));
            fur.Add<RepulsionScript>(r => r.forceMultiplier = 14);

            GameObject sight = level.Scene.Add("sight", grumlo);
            sight.Layer = GooLayers.Touchable;
            sight.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (Sight, true));
            sight.Add<EyeScript>(e => (e.pupil, e.pupilMoveRange, e.trackArea) = (look.FindAnywhere("pupils")!, Roll, true));

            return Enliven(grumlo, look, sleeps);
        }
    }

    /// <summary>His moves, his voice, and the goo on his head.</summary>
    internal static GrumloScript Enliven(GameObject grumlo, GameObject look, bool sleeps = false)
    {
        grumlo.Add<AudioSource>();
        grumlo.Add<AnimationPlayer>(a => a.PlaysByItself = false).Add(GrumloMoves.Own);
        GameObject goo = look.FindAnywhere("FifthGoo")!, eyes = look.FindAnywhere("eyes")!;
        var rider = goo.Add<AnimationPlayer>().Add(GrumloMoves.OfTheFifthGoo);
        eyes.Add<AnimationPlayer>(a => a.PlaysByItself = false).Add(GrumloMoves.OfHisEyes);
        var gaze = eyes.Add<GrumloEyeScript>(e =>
            (e.defaultEyes, e.angryEyes) = (look.FindAnywhere("eyes-open")!, look.FindAnywhere("eyes-angry")!));
        var script = grumlo.Add<GrumloScript>(g =>
        {
            g.eyes = gaze;
            (g.sleeps, g.reactionAnimation, g.belly) = (sleeps, rider, look.FindAnywhere("belly")!);
            (g.smile, g.growling) = (look.FindAnywhere("mouth-smile")!, look.FindAnywhere("mouth-growl")!);
            (g.growlSounds, g.giggle) = ([Sound("growl-1"), Sound("growl-2"), Sound("growl-3")], Sound("giggle"));
            (g.step, g.snore) = (Sound("step"), Sound("snore"));
        });
        goo.Add<GrumloRelayScript>(r => r.grumloScript = script);
        look.OnTap(script, g => g.Growl());
        return script;
    }

    internal static string FileOf(string name) => Path.Combine(folder, name);

    static Clip Sound(string name) => Clip.Load(FileOf(Path.Combine("sounds", name + ".ogg")));
}
