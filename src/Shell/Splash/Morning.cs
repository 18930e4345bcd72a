/*
 * Holds the three animations of the intro, which SplashScene chains as states: Break, then RunOff,
 * then Day, which loops. Break is built for each scene, because it needs the clip and the pieces
 * of the drawing, while the other two are shared. Tracks find their pieces by name, so a renamed
 * piece must be renamed here too. A tap can cut from the middle of Break to RunOff, so RunOff sets
 * the awake sun, the clear sky and the hidden notes itself.
 */
namespace Pao.Shell.Splash;

/// <summary>How the day begins. Times follow the sound "morning": two short toots, a long one, and the answer.</summary>
static class Morning
{
    /// <summary>
    /// Seconds. The first three are the toots, Up is when the sun reaches its place, and End must
    /// stay behind the last key, which is the arms coming down at 2.75.
    /// </summary>
    const float First = 0.6f, Second = 0.8f, Long = 1, Up = 1.45f, End = 2.8f;

    /// <summary>How far he has to run to be gone.</summary>
    const float Away = 16;

    /// <summary>
    /// Tint of land and musician until the long toot. It turns to white by 1.7, in step with the
    /// fading night.
    /// </summary>
    static readonly Color nightColor = new(120, 122, 178);

    /// <summary>
    /// Begins where RunOff stops: he is out of sight at Away and the nightcap hangs at -14. The
    /// moving tracks return to their first value at 1.2, so the loop shows no seam.
    /// </summary>
    public static readonly Animation Day = new Animation("day")
        .Rotate("nightcap", (0, -14), (0.6f, -20), (1.2f, -14))
        .Scale("sun", (0, 1), (0.6f, 1.03f), (1.2f, 1))
        .Move("nuli", Axis.X, (0, Away))
        .Swap("sun-sleepy", "sun-awake", 0)
        .Fade("night", (0, 0)).Fade("note-1", (0, 0)).Fade("note-2", (0, 0)).Fade("note-3", (0, 0))
        .Loop();

    /// <summary>Off to the rest of the app: he comes back with the loading screen.</summary>
    public static readonly Animation RunOff = new Animation("run off")
        .Move("nuli", Axis.X, (0, 0), (0.48f, Away, Ease.InQuad))
        .Rotate("nuli", (0, 0), (0.12f, -9))
        .Rotate("leg-near", (0, 0), (0.08f, 44), (0.2f, -40), (0.32f, 44), (0.44f, -40))
        .Rotate("leg-far", (0, 0), (0.08f, -40), (0.2f, 44), (0.32f, -40), (0.44f, 44))
        .Rotate("arm-near", (0, 0), (0.08f, -30), (0.2f, 60), (0.32f, -30), (0.44f, 60))
        .Swap("mouth-smile", "mouth-laugh", 0)
        .Swap("sun-sleepy", "sun-awake", 0)
        .Rotate("nightcap", (0, -14))
        .Fade("night", (0, 0)).Fade("note-1", (0, 0)).Fade("note-2", (0, 0)).Fade("note-3", (0, 0));

    /// <summary>
    /// Needs the finished drawing of the musician, since it walks through his pieces to tint them.
    /// </summary>
    public static Animation Break(Artwork nuli, Clip music)
    {
        // Both calls go by method name to components beside the Animator, so its object needs an
        // AudioSource and a MorningPlay.
        Animation morning = new Animation("wake the sun")
            .At(First, nameof(AudioSource.PlayOneShot), music)
            .At(End, nameof(MorningPlay.End))
            .Fade("night", (0, 1), (Long, 1), (1.7f, 0))
            .Tint("hills", (0, nightColor), (Long, nightColor), (1.7f, Color.White))
            .Tint("molehill", (0, nightColor), (Long, nightColor), (1.7f, Color.White))
            // The sun is thrown out of bed.
            .Move("sun", Axis.Y, (0, -6.6f), (Long, -6.6f), (Up, 0, Ease.OutBack))
            .Scale("sun", Axis.Y, (0, 1), (Long, 1.1f), (Up, 0.94f), (1.6f, 1.03f), (1.75f, 1))
            .Swap("sun-sleepy", "sun-awake", 1.65f)
            .Move("nightcap", Axis.Y, (0, 0), (1.3f, 0), (1.6f, 0.9f, Ease.OutSine), (1.85f, 0, Ease.InSine))
            .Rotate("nightcap", (0, 0), (1.3f, 0), (1.6f, 14), (1.85f, -14));
        // Both helpers add their tracks to this same animation and share its clock.
        PlayTrumpet(morning);
        Cheer(morning);
        string[] tulips = ["tulip-1", "tulip-2", "tulip-3", "tulip-4"];
        // Each tulip opens 0.12 seconds after the one before: the first grows from 1.5 to 1.8, the
        // fourth from 1.86 to 2.16.
        for (int i = 0; i < tulips.Length; i++)
            morning.Scale(tulips[i], (0, 0), (1.5f + 0.12f * i, 0), (1.8f + 0.12f * i, 1, Ease.OutBack));
        // The mole stays 2.1 below its place until 2, when the tulips are nearly done.
        morning.Move("mole", Axis.Y, (0, -2.1f), (2, -2.1f), (2.3f, 0, Ease.OutBack));
        // Only pieces with a picture of their own get a tint track; those that merely group others
        // are passed over.
        foreach (GameObject piece in nuli.GameObject.SelfAndDescendants())
            if (piece.Get<SpriteRenderer>() is not null)
                morning.Tint(piece.Name, (0, nightColor), (Long, nightColor), (1.7f, Color.White));
        return morning;
    }

    /// <summary>
    /// Head and nose swing up 0.06 after a toot begins and fall back 0.04 before the next. Toots
    /// must therefore lie more than 0.1 apart, or the keys would run out of order; now they come at
    /// 0.66, 0.76, 0.86, 0.96 and 1.1. The shut eyes go at 1.55, just when Cheer shows the happy
    /// ones.
    /// </summary>
    static void PlayTrumpet(Animation morning)
    {
        morning
            .Rotate("head", (0, -12), (0.3f, -12), (0.52f, -16), (First + 0.06f, 10), (Second - 0.04f, 0), (Second + 0.06f, 12),
                (Long - 0.04f, -4), (Long + 0.1f, 18, Ease.OutBack), (1.5f, 18), (1.7f, 4))
            .Rotate("nose", (0, -14), (0.3f, -14), (0.52f, -18), (First + 0.06f, 40), (Second - 0.04f, 20), (Second + 0.06f, 42),
                (Long - 0.04f, 10), (Long + 0.1f, 52, Ease.OutBack), (1.5f, 52), (1.7f, 30))
            .Scale("nose", (0, 1), (0.52f, 0.92f), (First + 0.06f, 1.15f), (Second - 0.04f, 1), (Second + 0.06f, 1.15f), (Long - 0.04f, 1),
                (Long + 0.1f, 1.3f), (1.2f, 1.22f), (1.3f, 1.3f), (1.4f, 1.22f), (1.5f, 1.3f), (1.7f, 1))
            .Scale("body", Axis.X, (0, 1), (0.52f, 1.1f), (First + 0.06f, 0.98f), (Long - 0.04f, 1.08f), (1.5f, 0.95f), (1.7f, 1))
            .Rotate("ear-near", (0, 22), (0.4f, 22), (0.5f, -8), (Long, -8), (Long + 0.1f, 26), (1.5f, 26), (1.7f, 0))
            .Rotate("ear-far", (0, -22), (0.4f, -22), (0.5f, 8), (Long, 8), (Long + 0.1f, -26), (1.5f, -26), (1.7f, 0))
            .Show("eyes-shut", (0, true), (0.4f, false), (0.52f, true), (1.55f, false))
            .Show("eyes-open", (0, false), (0.4f, true), (0.52f, false));
        Note("note-1", First, 1.6f, 2.2f);
        Note("note-2", Second, 2.6f, 1.2f);
        Note("note-3", Long + 0.05f, 2.2f, 3);

        // x and y are how far the note flies from (-1.6, -1), not where it lands: note-1 with 1.6
        // and 2.2 ends at (0, 1.2). It pops up within 0.01 seconds of its start, begins to fade
        // after 0.5 and is gone after 0.8, as the flight ends.
        void Note(string note, float start, float x, float y) => morning
            .Fade(note, (0, 0), (start, 0), (start + 0.01f, 1), (start + 0.5f, 1), (start + 0.8f, 0))
            .Scale(note, (0, 0.2f), (start, 0.2f), (start + 0.3f, 1.2f, Ease.OutBack), (start + 0.8f, 1.2f))
            .Move(note, (0, -1.6f, -1), (start, -1.6f, -1), (start + 0.8f, x - 1.6f, y - 1, Ease.OutSine))
            .Rotate(note, (0, 20), (start, 20), (start + 0.3f, -16), (start + 0.6f, 14));
    }

    /// <summary>
    /// Two jumps, 0.9 and then 0.7 high, land at 2.05 and 2.45. The shadow uses the same times and
    /// shrinks more for the higher one, so change both tracks together.
    /// </summary>
    static void Cheer(Animation morning) => morning
        .Show("eyes-happy", (0, false), (1.55f, true), (2.7f, false))
        .Show("mouth-laugh", (0, false), (1.55f, true)).Show("mouth-smile", (0, true), (First, false))
        .Rotate("arm-near", (0, 0), (1.5f, 0), (1.75f, -120, Ease.OutBack), (2.5f, -120), (2.75f, 0))
        .Rotate("arm-far", (0, 0), (1.5f, 0), (1.75f, 110, Ease.OutBack), (2.5f, 110), (2.75f, 0))
        .Move("nuli", Axis.Y, (0, 0), (1.65f, 0), (1.85f, 0.9f, Ease.OutSine), (2.05f, 0, Ease.InSine), (2.25f, 0.7f, Ease.OutSine),
            (2.45f, 0, Ease.InSine))
        .Scale("shadow", (0, 1), (1.65f, 1), (1.85f, 0.7f), (2.05f, 1), (2.25f, 0.75f), (2.45f, 1));
}
