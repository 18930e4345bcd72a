namespace Pao.Tools.Sounds;

/// <summary>Four winter songs, cut into the pieces that the candles sing, and the small sounds of a snowy yard at night.</summary>
static class MusicTilesSounds
{
    /// <summary>Each piece rings out for so long, unless the next one comes. The game cuts the recording in the same way.</summary>
    const float Tail = 0.5f;

    /// <summary>A finger wants its answer at once: the singers come in a little after the band, with their consonant on the beat.</summary>
    const float Late = 0.06f;

    static readonly Dictionary<string, string[]> chords = new()
    {
        ["G"] = ["G2", "B3", "D4", "G4"], ["D"] = ["D3", "A3", "C4", "F#4"], ["C"] = ["C3", "C4", "E4", "G4"],
        ["F"] = ["F2", "A3", "C4", "F4"], ["E"] = ["E3", "G3", "B3", "E4"], ["A"] = ["A2", "A3", "C4", "E4"],
    };

    public static readonly RecipeBook Book = new("src/Games/MusicTiles/sounds",
        // A music box in the snow.
        Recording("snowy-night", Repeat("3", 23), "G G G G D D G G C C G G C C G G D D G G G D G", 3, Melody.Bell, """
            violin .16 b+c:3
            pluck  .4  a b c
            """, (0, 6, "nuli", 1), (7, 8, "pytt", 1)),

        // Lucia's waltz. The cow has a voice of her own.
        Recording("lucia-cow", Repeat("3", 32), "C F G C C F G C F F C C C F G C C F G C C F G C F F C C C F G C", 3, Melody.Violin, """
            bass   .8  a:3
            pluck  .45 - b+c b+c
            sleigh .12 - C3 C3
            """, (0, 4, "nuli", 1), (0, 4, "tirra", 1), (5, 5, "älgen", 0.5f), (6, 8, "nuli", 1), (6, 8, "tirra", 1)),

        // Star boys march, one of them an octave deeper.
        Recording("star-boys", Repeat("2 2 4", 7) + " 2 2 2 2 4", "G G C G G G C G G G C G D G G C G", 4, Melody.Marimba, """
            accordion .22 b+c:2 b+c:2
            bass      .9  a - a -
            drum      .5  C3 - C3 C3:.5 C3:.5
            """, (0, 7, "pytt", 1), (0, 7, "eldur", 0.5f)),

        // A sleigh whose horse would rather be a passenger.
        Recording("sleigh-horse", "4 4 2 2 4 2 2 2 2 2 2 2 2 4 4 2 2 4 2 2 2 2 2 2 4",
            "C C C C F C D G C C C C F C G C", 4, Melody.Bell, """
            sleigh    .4  C3 C3 C3 C3
            bass      .9  a - a -
            accordion .2  - b+c - b+c
            """, (0, 5, "tirra", 1), (0, 5, "nuli", 1), (6, 7, "älgen", 0.5f)),

        // A candle that is not the one: wet fingers on a wick, and a puff.
        new("wrong", Effect, () => Mix(Noise(0.25f, 5).Band(Line((0, 3800), (0.25f, 900)), 1.4f).Times(Decay(0.09f)),
            Tone(0.3f, t => 210 - 160 * t).Times(Decay(0.1f)).Times(0.7f))),
        new("counting", Background,
            () => Synth.Repeat(40, i => Mix(Marimba(420 + 13 * i, 0.2f), Wood(900).Times(0.2f)).Times(0.6f).At(0.125f * i))),
        new("great", Effect, () => Synth.Repeat(9, i =>
            Mix(Bell(Hz(((string[])["C5", "E5", "G5", "C6", "G5", "C6", "E6", "G6", "C6"])[i]), 1.2f), SleighBells(0.25f, i).Times(0.5f))
                .At(0.11f * i)).Room(0.3f)),
        new("snore", Background, () => Mix(Throat(1.1f, Always(62), Line((0, 300), (0.8f, 620)), Always(900), 2100, 0.35f, 0.3f)
            .Times(Swell(1.1f)), Whoosh(0.9f, 500, 1100).Times(0.25f).At(1.2f))),
        new("moo", Effect, () => Throat(1.5f, Line((0, 118), (0.4f, 165), (1.1f, 150), (1.5f, 112)),
            Line((0, 290), (0.35f, 560), (1.2f, 480), (1.5f, 300)), Line((0, 700), (0.5f, 950)), 2300, 0.06f, 0.04f)
            .Shape((0, 0), (0.12f, 0.7f), (0.5f, 1), (1.2f, 0.8f), (1.5f, 0)).Room(0.2f)),
        new("cowbell", Effect, () => Mix(Struck(560, 0.7f, (1, 0.7f, 0.12f), (1.48f, 0.6f, 0.09f), (2.6f, 0.25f, 0.05f)),
            Struck(560, 0.5f, (1, 0.5f, 0.1f), (1.48f, 0.5f, 0.08f)).At(0.19f)).Room(0.12f)),
        new("tick", Effect, () => Wood(650)),
        new("fast", Effect, () => Synth.Repeat(6, i => Wood(650 + 60 * i).At(0.07f * i))),
        new("slow", Effect, () => Tone(0.7f, t => 250 + 30 * MathF.Sin(9 * t)).Times(Swell(0.7f))));

    enum Melody { Bell, Violin, Marimba }

    static string Repeat(string tiles, int times) => string.Join(' ', Enumerable.Repeat(tiles, times));

    /// <param name="tiles">The beats of each piece.</param>
    /// <param name="harmony">A chord for each bar.</param>
    /// <param name="band">A bar of each instrument; a, b and c are notes of the chord.</param>
    /// <param name="singers">The lines that each of them sings, and how high.</param>
    static Recipe Recording(string name, string tiles, string harmony, int beatsPerBar, Melody melody, string band,
        params (int From, int To, string Who, float Pitch)[] singers) =>
        new(name, Effect with { IsShort = false, Quality = "2" }, () =>
        {
            Song song = Song.FindAll().Single(song => song.Name == name);
            string[] bars = harmony.Split(' ');
            string parts =
                string.Join('\n', band.Split('\n').Select(part => Play(part.Split(' ', 3, StringSplitOptions.RemoveEmptyEntries), bars)));
            float start = song.Lines[0].Start;
            float[] music = [.. Tune(song.BeatsPerMinute, bars.Length * beatsPerBar, parts).Full().Times(0.5f), .. new float[Rate]];
            foreach (SungLine line in song.Lines)
            {
                float beat = line.Start - start;
                foreach (SungNote note in line.Notes)
                {
                    Lay(music, Strike(melody, note.Hertz * 2, song.Seconds(note.Beats)), song.Seconds(beat), 0.3f);
                    beat += note.Beats;
                }
            }
            foreach (var part in singers)
            {
                SungLine[] lines = [.. song.Lines[part.From..(part.To + 1)].Select(line =>
                    line with { Notes = [.. line.Notes.Select(n => n with { Hertz = n.Hertz * part.Pitch })] })];
                Lay(music, Singer.Sing(song with { Character = part.Who, Lines = lines }).Full().Doubled(),
                    Late - song.Seconds(start), 0.8f);
            }
            return Cut(music, [.. tiles.Split(' ').Select(beats => song.Seconds(float.Parse(beats)))]);
        });

    static string Play(string[] part, string[] bars) => $"{part[0]} {part[1]} " + string.Join(" | ", bars.Select(bar =>
        string.Concat(part[2].Select(sign => sign is >= 'a' and <= 'c' ? chords[bar][sign - 'a'] : sign.ToString()))));

    static float[] Strike(Melody melody, float pitch, float seconds) => melody switch
    {
        Melody.Bell => Bell(pitch, 1.6f),
        Melody.Violin => Violin(pitch / 2, seconds).Times(0.5f),
        _ => Marimba(pitch, 1),
    };

    static void Lay(float[] music, float[] sound, float seconds, float loudness)
    {
        int start = (int)MathF.Round(seconds * Rate);
        for (int i = Math.Max(0, -start); i < sound.Length && start + i < music.Length; i++) music[start + i] += sound[i] * loudness;
    }

    /// <summary>One piece after the other, each with the echo that is heard when nobody goes on.</summary>
    static float[] Cut(float[] music, float[] lengths)
    {
        List<float> pieces = [];
        float at = 0, place = 0;
        foreach (float length in lengths)
        {
            float[] piece = music[(int)MathF.Round(at * Rate)..(int)MathF.Round((at + length) * Rate)];
            for (int i = 0; i < Rate / 50; i++) piece[^(i + 1)] *= i / (Rate / 50f);
            place += length + Tail;
            int end = (int)MathF.Round(place * Rate);
            float[] ringing = piece.Room(0.35f).Times(t => MathF.Min(1, (length + Tail - t) * 12));
            pieces.AddRange(ringing.Take(end - pieces.Count));
            while (pieces.Count < end) pieces.Add(0);
            at += length;
        }
        return [.. pieces];
    }
}
