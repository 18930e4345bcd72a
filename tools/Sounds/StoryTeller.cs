/*
 * Works in two passes over one timeline. Tell hands each script line to Read, which notes voices,
 * sounds and music with their start times and moves the cursor "now" on. Mix runs only when the
 * whole script is read, because the music must know when somebody speaks. It lays everything into
 * one buffer and evens out the loudness, and lame encodes the result.
 */
namespace Pao.Tools.Sounds;

/// <summary>Tells a story from its script, with voices, sounds and music, into an MP3 file beside it.</summary>
sealed class StoryTeller
{
    /// <summary>
    /// In seconds: after a spoken line or a sound that is waited for; for each blank line; for
    /// music to come or go, and for the story's tail.
    /// </summary>
    const float Gap = 0.4f, Breath = 0.8f, Fade = 1.5f;

    /// <summary>How loud music is, and while somebody speaks.</summary>
    const float Music = 0.5f, Ducked = 0.2f;

    /// <summary>
    /// Loud is the level in decibels that the whole mix is brought to. Samples approach HighestPeak
    /// but never pass it: one at 0.89 comes out near 0.68.
    /// </summary>
    const float Loud = -21, HighestPeak = 0.89f;

    /// <summary>
    /// Kept apart because only voices make the music sink.
    /// </summary>
    readonly List<(float Start, float[] Sound)> voices = [], sounds = [];
    readonly List<(float Start, float End, string Tune)> music = [];
    (float Start, string Tune)? playing;
    /// <summary>
    /// Seconds from the story's beginning at which the next thing starts.
    /// </summary>
    float now;

    static readonly string script = Path.Combine(SourceFiles.Root, "src/Shell/Media/Programme/story.txt");

    /// <summary>All that is spoken in it.</summary>
    public static IEnumerable<SpokenLine> Lines =>
        from line in TextTable.Read(script, ':')
        where line.Length == 2
        select new SpokenLine("", "", line[0], line[1]);

    public static void Tell()
    {
        var teller = new StoryTeller();
        foreach (string line in File.ReadLines(script)) teller.Read(line.Trim());
        string raw = Path.GetTempFileName();
        try
        {
            WavFile.Write(raw, teller.Mix(), Synth.Rate);
            string story = Path.ChangeExtension(script, ".mp3");
            Programs.Run("lame", "--quiet", "--noreplaygain", "-m", "m", "-b", "192", "--cbr", raw, story);
            Console.WriteLine($"{story}: {teller.now:f0} s, {new FileInfo(story).Length / 1024} KB");
        }
        finally
        {
            File.Delete(raw);
        }
    }

    void Read(string line)
    {
        switch (line)
        {
            case "": now += Breath; break;
            case ['#', ..]: break;
            case ['~', .. var tune]: ChangeMusic(tune.Trim()); break;
            // Square brackets wait: a sound of 2 s moves the cursor by 2.4 s. Round ones leave it,
            // so the next line is heard over the sound.
            case ['[', .. var sound, ']']: now += Add(sounds, Find(sound)) + Gap; break;
            case ['(', .. var sound, ')']: Add(sounds, Find(sound)); break;
            // Splits at the first colon only, so the text may contain more of them.
            default: Speak(line.Split(':', 2, StringSplitOptions.TrimEntries)); break;
        }
    }

    void Speak(string[] line)
    {
        float[] speech = Mastering.Finish(Speech.Say(line[0], Pronunciation.Of(line[1])), Speech.Rate, SoundKind.Voice);
        now += Add(voices, speech.Doubled()) + Gap;
    }

    void ChangeMusic(string tune)
    {
        // The old tune runs on for Fade seconds while the new one starts now, so they cross: after
        // a change at 20 s both are at half their level at 20.75 s.
        if (playing is { } old) music.Add((old.Start, now + Fade, old.Tune));
        playing = tune == "" ? null : (now, tune);
    }

    float Add(List<(float, float[])> track, float[] sound)
    {
        track.Add((now, sound));
        return (float)sound.Length / Synth.Rate;
    }

    /// <summary>A sound or song made for stories, or one that some place of the app has.</summary>
    float[] Find(string name)
    {
        // The first match wins: a story sound hides a song of the same name, and a song hides an
        // OGG file.
        if (Array.Find(StorySounds.All, recipe => recipe.Name == name) is { } own)
            return Mastering.Finish(own.Make(), Synth.Rate, own.Kind);
        if (Song.FindAll().FirstOrDefault(song => song.Name == name) is { } song)
            return Mastering.Finish(Singer.Sing(song), Speech.Rate, SoundKind.Voice).Doubled();
        string file = SourceFiles.Find(name + ".ogg").FirstOrDefault() ?? throw new FileNotFoundException($"No sound is called '{name}'");
        return OggFile.Read(file).Samples;
    }

    float[] Mix()
    {
        // Music still playing is closed here, or it would be missing from the list; its fade then
        // fills the tail.
        if (playing is not null) ChangeMusic("");
        var story = new float[(int)((now + Fade) * Synth.Rate)];
        foreach (var (start, end, tune) in music) AddMusic(story, start, end, Find(tune));
        foreach (var (start, sound) in voices.Concat(sounds)) Lay(story, start, sound);
        // Decibels to a factor: a mix measured at -27 needs 6 dB more, about twice the amplitude.
        float gain = MathF.Pow(10, (Loud - Loudness.Measure(story, Synth.Rate, false)) / 20);
        // What sticks out is bent, not cut.
        return [.. story.Select(sample => HighestPeak * MathF.Tanh(sample * gain / HighestPeak))];
    }

    void AddMusic(float[] story, float start, float end, float[] tune)
    {
        float level = Music;
        int first = (int)(start * Synth.Rate), last = Math.Min(story.Length, (int)(end * Synth.Rate));
        for (int i = first; i < last; i++)
        {
            float time = (float)i / Synth.Rate;
            // Looks 0.2 s ahead, so that the music is already sinking when the voice begins.
            bool isSpoken =
                voices.Exists(voice => time > voice.Start - 0.2f && time < voice.Start + (float)voice.Sound.Length / Synth.Rate);
            // Glides towards the target, covering about 63% of the way in 0.15 s, since a sudden
            // step could click.
            level += ((isSpoken ? Ducked : Music) - level) / (0.15f * Synth.Rate);
            story[i] += tune[(i - first) % tune.Length] * level * Math.Min(1, Math.Min(time - start, end - time) / Fade);
        }
    }

    static void Lay(float[] story, float start, float[] sound)
    {
        int first = (int)(start * Synth.Rate);
        // What lasts beyond the story's end is dropped.
        for (int i = 0; i < sound.Length && first + i < story.Length; i++) story[first + i] += sound[i];
    }
}
