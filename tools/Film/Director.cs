/*
 * Plays a film script as nested routines: Play walks the lines, Do takes a line's words as a
 * command for sound, camera, picture or apple, and Act handles the lines that begin with the name
 * of somebody in the cast. A line holds up the next one until its routine has ended, unless it
 * starts with "and". What the tools outside need is left in IsDone, Stills and Picture, which they
 * read while they advance the world frame by frame. Numbers are parsed with the current culture,
 * so it has to be one with a decimal point before the first line is played.
 */
using Pao.Shell.Characters;

namespace Pao.Tools.Film;

/// <summary>Reads a script line by line and lets it happen. What each line may say stands in <see cref="Do"/>.</summary>
[Requires(typeof(AudioSource))]
sealed class Director : Component
{
    public const float Ground = -3.5f;

    const float Music = 0.25f, Hushed = 0.11f;

    public required string[] script;
    public required Dictionary<string, Character> cast;
    public required Camera camera;
    public required GameObject apple;

    /// <summary>Where the narrator's lines lie.</summary>
    public required string television;

    AudioSource music = null!;
    /// <summary>
    /// Counts the narrator's lines begun so far. Tell raises it before use, so the first "tell"
    /// plays slide-1.ogg, and the files must be numbered in the order in which the script tells
    /// them.
    /// </summary>
    int line;

    /// <summary>
    /// Turns true when the last line that is waited for has ended. Routines started with "and" may
    /// still be running then, so a script that wants to show their end has to wait for it.
    /// </summary>
    public bool IsDone { get; private set; }

    /// <summary>How the picture book shows this moment, if it does.</summary>
    public Shot? Picture { get; set; }

    /// <summary>Moments worth a picture of their own: one for each of the narrator's lines.</summary>
    public List<double> Stills { get; } = [];

    protected override void Start()
    {
        music = Need<AudioSource>();
        music.Loop = true;
        StartRoutine(Play());
    }

    IEnumerator<Wait> Play()
    {
        foreach (string text in script)
        {
            string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // The # must stand alone as a word: "# night falls" is skipped, but "#night" is a word
            // like any other and goes on to Do.
            if (words is [] or ["#", ..]) continue;
            // After "and nuli goes to 3" the next line is read at once, while nuli is still
            // walking.
            if (words[0] == "and") StartRoutine(Do(words[1..]));
            else yield return Wait.For(Do(words));
        }
        IsDone = true;
    }

    IEnumerator<Wait> Do(string[] words)
    {
        // Each pattern fixes the number of words as well as the words themselves, so a "wait"
        // without its number ends in the exception. The fixed commands are tried before the names
        // of the cast.
        switch (words)
        {
            case ["wait", var seconds]: yield return Wait.Seconds(float.Parse(seconds)); break;
            case ["music", var file, ..]: (music.Clip, music.Volume) = (Load(file), Music); music.Play(); break;
            case ["sound", var file]: Sound.Play(Load(file)); break;
            case ["tell"]: yield return Wait.For(Tell()); break;
            // The order counts: Recorder numbers the slides by their place in this list and takes
            // the last one for the preview.
            case ["still"]: Stills.Add(Time.Now); break;
            // Picture holds a single shot until PictureBook has drawn and cleared it. This short
            // form takes what the camera sees after the wait; the longer one names its own view
            // and leaves the camera alone.
            case ["picture", var seconds]:
                yield return Wait.Seconds(float.Parse(seconds));
                Picture = Shot.Of(camera);
                break;
            case ["picture", var seconds, var x, var y, var height]:
                yield return Wait.Seconds(float.Parse(seconds));
                Picture = Shot.At(float.Parse(x), float.Parse(y), float.Parse(height));
                break;
            case ["camera", var x, var y, var height,
                var seconds]: yield return Wait.For(Move(float.Parse(x), float.Parse(y), float.Parse(height), float.Parse(seconds))); break;
            case ["worm", "looks", "out"]: apple.FindAnywhere("worm")!.IsActive = true; break;
            case ["apple", "swings"]: apple.ShakeRotation(18, 1); break;
            case [var who, .. var act] when cast.TryGetValue(who, out Character? actor): yield return Wait.For(Act(actor, act)); break;
            default: throw new FormatException("Nobody knows what this means: " + string.Join(' ', words));
        }
    }

    /// <summary>
    /// Only "goes", "flies", "hops" and "falls" keep the script waiting. Everything else is set
    /// going and the next line follows at once, even if its movement takes time, as with "tilts" or
    /// "takes apple".
    /// </summary>
    IEnumerator<Wait> Act(Character who, string[] act)
    {
        switch (act)
        {
            case ["stands", "at", var x]: who.Position = new Vector3(float.Parse(x), Ground, 0); break;
            case ["goes", "to", var x]: yield return Wait.For(who.WalkTo(float.Parse(x))); break;
            case ["flies", "to", var x,
                var y]: yield return Wait.For(Leap(who, new Vector3(float.Parse(x), float.Parse(y), 0), 0.3f, 2.4f)); break;
            case ["hops", "onto", var whom, var height]:
                // The target is worked out once, at the start of the leap, so whoever is hopped
                // onto should stand still meanwhile. The new parent is set only after landing, and
                // from then on carries the rider along.
                yield return Wait.For(Leap(who, cast[whom].Position + new Vector3(0, float.Parse(height), 0), 1.2f, 0.6f));
                who.GameObject.Parent = cast[whom].GameObject;
                break;
            case ["falls", "to", var x]:
                // Let go before the leap, or the former carrier's movements would still act on the
                // one who falls.
                who.GameObject.Parent = null;
                yield return Wait.For(Leap(who, new Vector3(float.Parse(x), Ground, 0), 0.8f, 0.7f));
                who.GameObject.PunchScale(new Vector3(0.12f, -0.12f, 0), 0.5f);
                break;
            case ["tilts", var degrees, var seconds]: who.GameObject.RotateTo(float.Parse(degrees), float.Parse(seconds),
                Ease.InOutSine); break;
            case ["feels", var feeling]: who.Show(Enum.Parse<Feeling>(feeling, ignoreCase: true), aloud: true); break;
            // Has to come before the next case, which would look for "apple" in the cast.
            case ["looks", "at", "apple"]: who.LookAt(apple); break;
            case ["looks", "at", var whom]: who.LookAt(cast[whom].Piece("head")); break;
            case ["turns", var side]: who.Turn(right: side == "right"); break;
            case ["points"]: who.PointAt(apple.Position); break;
            case ["says", var text]: who.Say(Enum.Parse<Line>(text, ignoreCase: true)); break;
            case ["sings", var song]: who.Say(Load(song)); break;
            case ["takes", "apple"]:
                // The hand becomes the parent first, because the move is in local space: the apple
                // ends 0.4 above the hand's own origin and follows the hand on the way.
                apple.Parent = who.Piece("hand-near");
                apple.MoveTo(new Vector3(0, 0.4f, 0), 0.3f, space: Space.Local);
                break;
            case ["puts", "apple", "at", var x]:
                apple.Parent = null;
                apple.MoveTo(new Vector3(float.Parse(x), Ground + 1.25f, 0), 0.5f, Ease.OutBounce);
                break;
            case ["jumps"]: who.Jump(); break;
            case ["waves"]: who.Wave(); break;
            case ["claps"]: who.Clap(); break;
            case ["cheers"]: who.Cheer(); break;
            case ["nods"]: who.Nod(); break;
            case ["sits"]: who.Sit(); break;
            case ["sleeps"]: who.Sleep(); break;
            case ["dances"]: who.Dance(); break;
            case ["rests"]: who.Rest(); break;
            case ["eats"]: who.Eat(); break;
            default: throw new FormatException($"{who.Name} can't do this: {string.Join(' ', act)}");
        }
    }

    /// <summary>The narrator's next line.</summary>
    IEnumerator<Wait> Tell()
    {
        Clip words = Clip.Load(Path.Combine(television, "sounds", $"slide-{++line}.ogg"));
        // The music is hushed for exactly the length of the clip, and then set to Music rather
        // than to whatever it was before.
        music.Volume = Hushed;
        Sound.Play(words);
        yield return Wait.Seconds(words.Length);
        music.Volume = Music;
    }

    IEnumerator<Wait> Move(float x, float y, float height, float seconds)
    {
        // The start is read once, and Shot.At has already pulled the end back into the meadow.
        // SmoothStep eases both ends: after a quarter of the time the camera has gone only about
        // 0.16 of the way.
        Shot from = Shot.Of(camera), to = Shot.At(x, y, height);
        for (float time = 0; time < seconds; time += Time.Delta)
        {
            Shot.Between(from, to, MathHelper.SmoothStep(0, 1, time / seconds)).Show(camera);
            yield return Wait.Frame;
        }
    }

    static IEnumerator<Wait> Leap(Character who, Vector3 to, float height, float seconds)
    {
        Vector3 from = who.Position;
        who.TurnTo(to.X);
        for (float time = 0; time < seconds; time += Time.Delta)
        {
            float way = time / seconds;
            // The arc 4 * way * (1 - way) is 0 at both ends and 1 in the middle: a height of 1.2
            // lifts by 0.9 after a quarter of the time and by 1.2 halfway, on top of the straight
            // line.
            who.Position = Vector3.Lerp(from, to, way) + new Vector3(0, height * 4 * way * (1 - way), 0);
            yield return Wait.Frame;
        }
        // The loop ends before way is sure to reach 1, so the exact place is set here.
        who.Position = to;
    }

    /// <summary>Any sound of the app, by its place below the program: <c>Rooms/Hub/music/stroll</c></summary>
    static Clip Load(string sound) => Clip.Load(AppFiles.PathOf(sound + ".ogg"));
}
