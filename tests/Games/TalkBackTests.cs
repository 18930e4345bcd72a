using Mox.Kaprio.Permissions;
using Pao.Games.TalkBack;
using static Pao.Tests.Audio.Hearing;

namespace Pao.Tests;

public sealed class TalkBackTests : IDisposable
{
    const int Rate = 44100, Silent = -90;
    const float Sentence = 4.5f;

    readonly IPlatform usual = Platform.Device;
    readonly ScriptedPlatform platform = new();
    readonly Stage stage;

    public TalkBackTests()
    {
        Platform.Device = platform;
        stage = Stage.Open<TalkBackScene>();
    }

    static PumloController Echo => World.Scenes.Find<PumloController>()!;

    static PumloMicrophoneController Button => World.Scenes.Find<PumloMicrophoneController>()!;

    static Recorder Listener => World.Scenes.Find<Recorder>(includeInactive: true)!;

    static Microphone Ear => World.Scenes.Find<Microphone>()!;

    static GameKit Kit => World.Scenes.Find<GameKit>()!;

    static string State => Echo.Need<Animator>().CurrentState;

    public void Dispose()
    {
        stage.Dispose();
        Platform.Device = usual;
    }

    /// <summary>
    /// The second half is softer than many a child, and still no silence. A fan is, and a second of it gets into the echo.
    /// </summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(0.12f, 4)]
    public void Whoever_speaks_up_hears_all_of_it_again(float fan, float heard)
    {
        platform.Speech = Speech((12, 0), (0.5f, 0.4f), (2.5f, 0.2f), (2, fan));
        Enter(allowed: true);
        AwaitState(Acts.Listen);
        AwaitState(Acts.Talk);
        AudioSource voice = Listener.Need<AudioSource>();
        Assert.InRange(Singing.FindWords(voice.Clip!).Length / (float)Rate, heard - 0.3f, heard + 0.1f);
        Assert.False(Ear.IsRecording);
        AwaitState(Acts.Idle);
        stage.Wait(1.2f);
        Assert.Equal((true, 1), (Ear.IsRecording, Kit.acorns.Ripe));

        Listener.GameObject.IsActive = false;
        Assert.False(Ear.IsRecording);
    }

    /// <summary>All in dB of the highest peak, with a fan that may change as the sentence ends.</summary>
    [Theory]
    [InlineData(-6, Silent, Silent)]
    [InlineData(-12, Silent, Silent)]
    [InlineData(-18, Silent, Silent)]
    [InlineData(-24, Silent, Silent)]
    [InlineData(-24, -50, -50)]
    [InlineData(-12, -30, -30)]
    [InlineData(-18, Silent, -24)]
    [InlineData(-12, Silent, -6)]
    public void A_sentence_with_a_pause_is_answered_once_and_whole_and_as_loudly_as_the_app_speaks(int voice, int fanBefore, int fanAfter)
    {
        platform.Speech = Recording(voice, fanBefore, fanAfter);
        Enter(allowed: true);
        Clip answer = Assert.Single(AwaitAnswers());
        Assert.InRange(answer.Length, Sentence + 0.8f, Sentence + 1.8f);
        Assert.InRange(LoudestSecond(answer), 0.07f, 0.12f);
    }

    [Theory]
    [InlineData(-30, -30, 0)]
    [InlineData(-10, -10, 0)]
    [InlineData(Silent, -24, 1)]
    [InlineData(Silent, -10, 1)]
    public void A_fan_is_answered_once_at_most_and_no_louder_than_it_is(int before, int after, int answers)
    {
        platform.Speech = Recording(Silent, before, after);
        Enter(allowed: true);
        List<Clip> heard = AwaitAnswers();
        Assert.Equal(answers, heard.Count);
        Assert.All(heard, answer => Assert.InRange(LoudestSecond(answer), 0, OfDecibels(after)));
    }

    [Fact]
    public void The_button_listens_until_it_is_let_go_or_five_seconds_are_over()
    {
        platform.Speech = Speech((0.8f, 0.09f), (0.2f, 0));
        Enter(allowed: true);
        stage.Tap(Button.StartButton);
        stage.Wait(0.3f);
        Assert.Equal((Acts.Listen, false), (State, Button.StopButton.IsActive));
        stage.Wait(1);
        stage.Tap(Button.StopButton);
        stage.Wait(0.3f);
        Assert.Equal((Acts.Talk, true, false), (State, Button.StartButton.IsActive, Ear.IsRecording));
        stage.Wait(2.5f);
        Assert.Equal((Acts.Idle, 1), (State, Kit.acorns.Ripe));

        stage.Tap(Button.StartButton);
        stage.Wait(5.3f);
        Assert.Equal((Acts.Talk, false), (State, Button.recording));
    }

    [Fact]
    public void It_neither_answers_silence_nor_itself()
    {
        platform.Speech = Speech((1, 0));
        Enter(allowed: true);
        stage.Tap(Button.StartButton);
        stage.Wait(7);
        Assert.Equal(0, Kit.acorns.Ripe);

        // A microphone that hears the loudspeaker, while the echo giggles.
        platform.Speech = Speech((1, 0.5f));
        Echo.Say(Button.noPermissionsVO);
        Listener.Reset();
        stage.Wait(4);
        Assert.False(Listener.recording);
        AwaitState(Acts.Listen);
    }

    [Fact]
    public void A_microphone_that_was_unplugged_is_heard_again_once_it_is_back()
    {
        platform.Speech = Speech((3, 0));
        Enter(allowed: true);
        stage.Wait(15);
        Assert.True(Ear.IsRecording);
        platform.Speech = null;
        platform.Ear!.IsLost = true;
        stage.Wait(4);
        Assert.False(Ear.IsRecording);
        Assert.All(stage.TakeErrors(), error => Assert.Contains("Failed to start recording.", error));

        platform.Speech = Speech((3, 0), (1, 0.3f));
        AwaitState(Acts.Listen);
    }

    [Fact]
    public void Nobody_listens_before_the_answer_or_after_a_no()
    {
        platform.Speech = Speech((1, 0.5f));
        Permissions.AWInit();
        stage.Wait(6);
        Assert.False(Ear.IsRecording || Button.RecButtonHolder.IsActive);
        platform.Answer(Permission.Microphone, false);
        stage.Wait(3);
        Assert.Equal((false, true), (Ear.IsRecording, Button.AccessButton.IsActive));
    }

    [Fact]
    public void It_lets_the_hand_show_what_to_do_before_it_talks_on()
    {
        Enter(allowed: false);
        foreach (string poked in (string[])["cheek-left", "figure", "mouth-area"])
        {
            stage.Wait(5);
            stage.Tap(World.Scenes.Find(poked)!);
            for (int frame = 0; frame < 900; frame++, stage.Frame()) Assert.False(Kit.hand.IsShowing && State == Acts.Talk);
        }
    }

    [Fact]
    public void Without_a_microphone_it_talks_by_itself_and_sings_after_some_pokes()
    {
        platform.Missing.Add(Permission.Microphone);
        Enter(allowed: false);
        AwaitState(Acts.Talk);
        AwaitState(Acts.Idle);
        foreach (string place in (string[])["nose", "mouth-area", "cheek-left", "horn", "nose"])
        {
            stage.Tap(World.Scenes.Find(place)!);
            stage.Wait(2.5f);
        }
        Assert.True(World.Scenes.Find<EchoSong>()!.IsSinging);
        stage.Wait(12);
        Assert.True(Kit.IsOver);
        stage.Tap(Kit.again);
        stage.Frame(2);
        Assert.Equal((false, 0), (Kit.IsOver, Kit.acorns.Ripe));
    }

    [Fact]
    public void Marks_of_kisses_stay_after_the_last_one_and_hair_is_another_each_time()
    {
        stage.Wait(1);
        stage.Tap(World.Scenes.Find("cheek-right")!);
        stage.Wait(1.2f);
        stage.Tap(World.Scenes.Find("cheek-right")!);
        stage.Wait(1.3f);
        Assert.All(Echo.kisses, kiss => Assert.True(kiss.IsActive));
        stage.Wait(0.5f);
        Assert.All(Echo.kisses, kiss => Assert.False(kiss.IsActive));

        SpriteRenderer hair = World.Scenes.Find("hair")!.Need<SpriteRenderer>();
        var worn = new HashSet<Sprite?>();
        for (int i = 0; i < 40; i++)
        {
            (Sprite? Sprite, bool) before = (hair.Sprite, hair.Enabled);
            stage.Tap(hair.GameObject);
            stage.Wait(0.6f);
            Assert.NotEqual(before, (hair.Sprite, hair.Enabled));
            worn.Add(hair.Enabled ? hair.Sprite : null);
        }
        Assert.Equal(6, worn.Count);
    }

    [Fact]
    public void What_was_said_is_sung_on_the_notes_of_a_tune()
    {
        Clip song = Singing.Sing(Singing.FindWords(Speech((0.3f, 0), (0.4f, 0.5f), (1, 0))), Rate);
        int[] pitches = [.. Enumerable.Range(0, 4).Select(SemitonesOf)];
        Assert.Equal([0, 2, 4, 0], pitches);

        int SemitonesOf(int beat)
        {
            var note = new float[(int)(0.25f * Rate)];
            song.Read((int)((beat * Singing.Beat + 0.03f) * Rate), note);
            return (int)Math.Round(12 * Math.Log2(note.Pitch() * Rate / Mixer.Rate / 440));
        }
    }

    /// <summary>A hum of so many seconds and such loudness after the other.</summary>
    static Clip Speech(params (float Seconds, float Loudness)[] parts) => Clip.FromSamples(
        [.. parts.SelectMany(part =>
            Enumerable.Range(0, (int)(part.Seconds * Rate)).Select(i => part.Loudness * MathF.Sin(MathF.Tau * 440 * i / Rate)))],
        rate: Rate);

    /// <summary>12 seconds of a room, a sentence with half a second's pause, 20 seconds of the room and 10 of silence.</summary>
    static Clip Recording(int voice, int fanBefore, int fanAfter)
    {
        Clip words = Button.noPermissionsVO;
        int rate = words.Rate, begin = 12 * rate, end = begin + (int)(Sentence * rate);
        var said = new float[(int)((Sentence - 0.5f) * rate)];
        words.Read(0, said);
        Scale(said, voice);
        var recording = new float[end + 30 * rate];
        var chance = new Random(1);
        for (int i = 1; i < recording.Length; i++) recording[i] = 0.95f * recording[i - 1] + chance.NextSingle() - 0.5f;
        Scale(recording.AsSpan(0, end), fanBefore);
        Scale(recording.AsSpan(end), fanAfter);
        recording.AsSpan(end + 20 * rate).Clear();
        for (int i = 0; i < said.Length; i++) recording[begin + i + (i < 2 * rate ? 0 : rate / 2)] += said[i];
        return Clip.FromSamples(recording, rate: rate);
    }

    static void Scale(Span<float> samples, int decibels)
    {
        float peak = 0;
        foreach (float sample in samples) peak = MathF.Max(peak, MathF.Abs(sample));
        foreach (ref float sample in samples) sample *= OfDecibels(decibels) / peak;
    }

    static float OfDecibels(int decibels) => MathF.Pow(10, decibels / 20f);

    static float LoudestSecond(Clip clip)
    {
        var samples = new float[clip.Frames];
        clip.Read(0, samples);
        return samples.Chunk(clip.Rate).Max(second => second.Loudness());
    }

    /// <summary>What the echo says again until shortly before the recording begins anew.</summary>
    List<Clip> AwaitAnswers()
    {
        var answers = new List<Clip>();
        for (float time = 0; time < 44; time += Stage.FrameTime)
        {
            bool wasPlaying = Listener.playing;
            stage.Frame();
            if (Listener.playing && !wasPlaying) answers.Add(Listener.Need<AudioSource>().Clip!);
        }
        return answers;
    }

    void Enter(bool allowed)
    {
        if (allowed) platform.Answer(Permission.Microphone, true);
        Permissions.AWInit();
        stage.Wait(0.5f);
    }

    void AwaitState(string state)
    {
        for (int frame = 0; State != state; frame++)
        {
            Assert.True(frame < 1500, $"It never came to {state}, but was in {State}.");
            stage.Frame();
        }
    }
}
