/*
 * Holds the animations of the moles and their concert. Some are built once and shared, while Chirp
 * and Glow make a new one for each note. The song and the listening are put together in loops over
 * the singers, and their names also serve as state names in the choir's animator.
 */
namespace Pao.Games.Moles;

static class Acts
{
    /// <summary>
    /// The drawing needs a singer and a mouth for each number from 1 to this. Concert also uses the
    /// number as the singer's note.
    /// </summary>
    public const int Singers = 7;

    /// <summary>Somebody with a flower pot on the head tries to shake it off.</summary>
    public static readonly Animation Struggle = new Animation("struggle")
        .Rotate("sufferer-mole", (0, 0), (0.3f, 4), (0.6f, -4), (0.9f, 4), (1.2f, 0), (2.4f, 0))
        .Rotate("sufferer-hat", (0, 0), (0.35f, -7), (0.65f, 7), (0.95f, -7), (1.3f, 0), (2.4f, 0))
        .Scale("sufferer-mole", Axis.Y, (1.2f, 1), (1.5f, 0.94f), (1.7f, 1.03f), (1.9f, 1), (2.4f, 1)).Loop();

    /// <summary>Away with it, and out comes a note.</summary>
    public static readonly Animation Relief = new Animation("relief")
        .Sound(0.1f, "hat").Sound(0.45f, "note-4").Sound(1.15f, "note-6")
        .Scale("sufferer-mole", Axis.Y, (0, 1), (0.12f, 0.86f), (0.4f, 1.1f, Ease.OutBack), (0.7f, 1), (1.1f, 1), (1.25f, 1.08f), (1.5f, 1),
            (2, 1))
        .Move("sufferer-hat", (0.1f, 0, 0), (0.5f, 3, 4, Ease.OutQuad), (1, 11, -2, Ease.InQuad))
        .Rotate("sufferer-hat", (0.1f, 0), (1, -420))
        .Show("sufferer-song", (0, false), (0.4f, true))
        .Move("", Axis.Y, (1.9f, 0), (2.5f, -9, Ease.InQuad));

    /// <summary>All sway together, and open their mouths in turn.</summary>
    public static readonly Animation Sing = MakeSong();

    /// <summary>Heads to the one who speaks.</summary>
    public static readonly Animation Listen = MakeListening();

    public static readonly Animation Smile = new Animation("smile").Sound(0, "giggle").Swing("", 9, 1).Squash("", 0, 0.08f);

    /// <summary>
    /// Soil is heard and the squash begins at the same 0.5 seconds, like a landing.
    /// </summary>
    public static readonly Animation Tumble = new Animation("tumble").Sound(0, "hat").Sound(0.5f, "soil").Swing("", 7, 1.2f)
        .Squash("", 0.5f, 0.06f);

    public static readonly Animation Billow = new Animation("billow").Sound(0, "hat").Squash("", 0, 0.05f).Swing("", 1, 1.4f);

    public static readonly Animation Sway = new Animation("sway").Sound(0, "count").Swing("", 5, 1.2f);

    /// <summary>
    /// The number picks the sound, so a clip called note-1, note-2 and so on must exist for it.
    /// </summary>
    public static Animation Chirp(int note) => new Animation("chirp").Sound(0, $"note-{note}").Squash("", 0, 0.12f);

    public static Animation Glow(int note) => new Animation("glow").Sound(0, $"note-{note}").Swing("", 22, 1.8f);

    static Animation MakeSong()
    {
        var song = new Animation("sing");
        for (int i = 1; i <= Singers; i++)
        {
            // Odd singers come 0.12 later. Singer 2 shuts its mouth at 0.3 and opens it at 0.42
            // and 0.88; singer 1 shuts at 0.42 and opens at 0.54 and 0.94.
            float late = i % 2 * 0.12f;
            song.Rotate($"singer-{i}", (0, -5), (0.5f, 5), (1, -5))
                .Show($"mouth-{i}", (0, true), (0.3f + late, false), (0.42f + late, true), (0.8f, false), (0.88f + late / 2, true));
        }
        // One second is when the sway is back at -5 and every mouth is open again, as at the
        // start, so the loop joins smoothly.
        return song.Lasts(1).Loop();
    }

    /// <summary>
    /// Everyone leans between 6 and 8 degrees with a closed mouth, and the last key equals the
    /// first for the loop.
    /// </summary>
    static Animation MakeListening()
    {
        var listening = new Animation("listen");
        for (int i = 1; i <= Singers; i++) listening.Rotate($"singer-{i}", (0, 6), (0.8f, 8), (1.6f, 6)).Show($"mouth-{i}", (0, false));
        return listening.Loop();
    }
}
