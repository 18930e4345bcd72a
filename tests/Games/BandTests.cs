using Pao.Games.Band;

namespace Pao.Tests;

public sealed class BandTests : IDisposable
{
    readonly Stage stage = Stage.Open<BandScene>();

    static BandGameManager Band => World.Scenes.Find<BandGameManager>()!;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Any_instrument_joins_the_song_with_the_part_of_whoever_gets_it()
    {
        (int Musician, string Instrument)[] gifts = [(1, "violin"), (2, "accordion"), (3, "accordion"), (2, "ukulele")];
        foreach ((int musician, string instrument) in gifts)
        {
            stage.Wait(0.37f);
            Give(instrument, musician);
            stage.Frame(2);
            AudioSource source = SourceOf(musician);
            Assert.Equal($"{instrument}-{musician}", source.Clip!.Name);
            AssertInStep(source);
        }
        stage.Wait(20);
        for (int musician = 1; musician <= 3; musician++) AssertInStep(SourceOf(musician));
        Assert.Single(Enumerable.Range(1, 3).SelectMany(i => Parts(i).Select(part => part.Frames))
            .Append(Band.master.Clip!.Frames).Distinct());
    }

    [Fact]
    public void A_tap_pauses_a_musician_and_the_next_one_finds_the_place_of_the_others()
    {
        Give("ukulele", 2);
        GameObject laugh = Band.musicians[1].character.Piece("mouth-laugh");
        Assert.True(laugh.IsActive);
        stage.Finger().Tap(MusicianAt(2));
        Assert.False(SourceOf(2).IsPlaying);
        Assert.False(laugh.IsActive, "All would seem to play.");
        Assert.Equal(0, Band.musicians[1].Animator.Speed);
        stage.Wait(1.3f);
        stage.Finger().Tap(MusicianAt(2));
        stage.Frame(2);
        AssertInStep(SourceOf(2));
        Assert.True(laugh.IsActive);
        Assert.Equal(1, Band.musicians[1].Animator.Speed);
    }

    [Fact]
    public void An_instrument_can_be_taken_away_and_given_to_another_whatever_other_fingers_do()
    {
        Give("violin", 1);
        stage.Finger().Press(MusicianAt(1));
        stage.Finger().MoveTo(MusicianAt(3), 0.5f);
        stage.Finger(1).Drag(new Vector2(960, 1020), MusicianAt(2), 0.3f);
        Assert.Equal(0, Band.Playing);
        stage.Release();
        stage.Frame(2);
        Assert.False(SourceOf(1).IsPlaying);
        Assert.Equal(MusicianManager.Nothing, Band.musicians[0].myInstrumentId);
        Assert.Equal("violin-3", SourceOf(3).Clip!.Name);
        AssertInStep(SourceOf(3));
        Assert.Null(World.Scenes.Find<DraggableInstrumentManager>());

        stage.Drag(MusicianAt(3), new Vector2(960, 1020));
        Assert.Equal(0, Band.Playing);
    }

    [Fact]
    public void A_hand_on_a_musician_keeps_nobody_from_taking_the_instrument_away()
    {
        ScriptedFinger hand = stage.Finger(1);
        hand.Press(MusicianAt(1));
        hand.MoveTo(MusicianAt(1) + new Vector2(0, 80), 0.2f);
        Give("violin", 1);
        Assert.Equal(1, Band.Playing);
        stage.Drag(MusicianAt(1), MusicianAt(3));
        Assert.Equal("violin-3", SourceOf(3).Clip?.Name);
        Assert.Equal(MusicianManager.Nothing, Band.musicians[0].myInstrumentId);
    }

    [Fact]
    public void Of_two_fingers_on_an_instrument_the_newest_gives_it_away()
    {
        GameObject violin = World.Scenes.FindAll<InstrumentManager>().MaxBy(instrument => instrument.Position.X)!.GameObject;
        stage.Finger().Press(ScriptedFinger.PlaceOf(violin));
        stage.Finger().MoveTo(MusicianAt(1), 0.3f);
        stage.Finger(1).Press(MusicianAt(1));
        stage.Finger(1).MoveTo(MusicianAt(3), 0.3f);
        stage.Finger().Release();
        Assert.Equal(0, Band.Playing);
        stage.Finger(1).Release();
        Assert.Equal((1, "violin-3"), (Band.Playing, SourceOf(3).Clip!.Name));
    }

    [Fact]
    public void Every_part_is_heard_in_step_to_the_sample()
    {
        foreach (string instrument in (string[])["violin", "accordion", "ukulele"])
            for (int musician = 1; musician <= 3; musician++)
            {
                Give(instrument, musician);
                AudioSource part = SourceOf(musician);
                stage.Wait(2.3f);
                foreach (AudioSource source in World.Scenes.FindAll<AudioSource>()) source.Volume = source == part ? 1 : 0;
                stage.Wait(0.2f);
                Assert.Equal(0, Lateness(part.Clip!, Band.master.SamplePosition));
            }
    }

    /// <summary>By how many samples what was just heard lags behind the clip, if it has now reached a place.</summary>
    static int Lateness(Clip clip, int place)
    {
        const int furthest = 300;
        var heard = new float[6000];
        Sound.Mixer.GetOutput(heard);
        var written = new float[(heard.Length + 2 * furthest) * clip.Channels];
        clip.Read(place - heard.Length - furthest, written);
        return Enumerable.Range(-furthest, 2 * furthest + 1).MaxBy(late =>
        {
            double alike = 0, loudness = 0;
            for (int i = 0; i < heard.Length; i++)
            {
                float sample = written[(i + furthest - late) * clip.Channels];
                alike += heard[i] * sample;
                loudness += sample * sample;
            }
            return alike / Math.Sqrt(loudness);
        });
    }

    void Give(string instrument, int musician) =>
        stage.Drag(new Vector2(instrument switch { "ukulele" => 600, "accordion" => 960, _ => 1330 }, 80), MusicianAt(musician));

    static Vector2 MusicianAt(int number) => new(40 + 455 * number, 380);

    static AudioSource SourceOf(int musician) => Band.SourceOf(Band.musicians[musician - 1]);

    static List<Clip> Parts(int instrument) =>
        instrument switch { 1 => Band.instrument1_Clips, 2 => Band.instrument2_Clips, _ => Band.instrument3_Clips };

    static void AssertInStep(AudioSource source)
    {
        Assert.True(source.IsPlaying);
        Assert.Equal(Band.master.SamplePosition, source.SamplePosition);
    }
}
