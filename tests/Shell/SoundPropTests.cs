/*
 * Tries the helpers and components that play, queue and fade sounds or react to them, mostly on
 * one shared speaker in an empty stage. Silence makes clips of a known length, so the tests
 * compare names, times and the state of the source; the beat tests need a real tone from Hearing.
 * Waits often end just before and just after a change is due, which encloses its moment. Expected
 * errors are fetched with TakeErrors.
 */
using Pao.Tests.Audio;

namespace Pao.Tests;

public sealed class SoundPropTests : IDisposable
{
    readonly Stage stage = Stage.Open(_ => { });
    readonly AudioSource source = new GameObject("speaker").Add<AudioSource>();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// A clip is measured in samples, so the seconds are multiplied by the rate of the mixer.
    /// </summary>
    static Clip Silence(string name, float seconds = 1) => new((int)(seconds * Mixer.Rate), name: name);

    [Fact]
    public void A_chosen_clip_plays_with_the_sets_variety()
    {
        // Both ranges begin and end at the same value, which leaves nothing to chance and makes
        // volume 0.5 and pitch 2 certain.
        var numbers = new SimpleAudio(Silence("one"), Silence("two"), Silence("three")) { volume = new(0.5f, 0.5f), pitch = new(2, 2) };
        source.Play(numbers, 2);
        Assert.Equal(("three", 0.5f, 2f, true), (source.Clip!.Name, source.Volume, source.Pitch, source.IsPlaying));
    }

    [Fact]
    public void What_cannot_be_played_is_logged_and_leaves_the_source_alone()
    {
        var one = new SimpleAudio(Silence("one"));
        source.Play(one, 1);
        source.Play(one, -1);
        source.Play(new SimpleAudio(), 0);
        source.Play(null, 0);
        ((AudioSource?)null).Play(one, 0);
        // Five calls give four messages, since 1 and -1 are both outside a set of one clip and
        // share theirs. Play is an extension method, so it can even be called on a null source.
        Assert.False(source.IsPlaying);
        // An error that repeats is written once.
        Assert.Equal(["Index out of bounds!", "Trying to play audio without defined clips!", "SimpleAudio was null!", "Source was null!"],
            stage.TakeErrors());
    }

    [Fact]
    public void A_queue_plays_its_clips_once_with_their_gaps()
    {
        // The null entry is passed over. The first clip fills the time from 0 to 1, the gap lasts
        // until 1.5 and the second clip ends at 3.5, and the waits below stop 0.1 seconds before
        // and after the last two moments.
        var queue = new AudioQueue([Silence("ett"), null, Silence("två", 2)], [0.5f]);
        // Stopping a queue that has not started must not keep it from playing afterwards.
        queue.StopPlaying();
        Routine play = source.StartRoutine(queue.PlayQueue(source));
        stage.Wait(1.4f);
        Assert.Equal(("ett", false), (source.Clip!.Name, source.IsPlaying));
        stage.Wait(0.2f);
        Assert.Equal(("två", true), (source.Clip.Name, source.IsPlaying));
        stage.Wait(1.8f);
        Assert.False(play.IsDone);
        stage.Wait(0.2f);
        Assert.True(play.IsDone);
        // A queue that has been played is used up, so a second run is over at once.
        Assert.True(source.StartRoutine(queue.PlayQueue(source)).IsDone);
    }

    [Fact]
    public void A_sound_fades_out_in_its_time_and_creeps_in_five_times_as_slowly()
    {
        (source.Clip, source.Loop, source.Volume) = (Silence("rain"), true, 0.8f);
        source.Play();
        source.StartRoutine(AudioFade.FadeOut(source, 2));
        stage.Wait(1);
        // Halfway through the 2 seconds, half of the initial 0.8 is left.
        Assert.Equal(0.4f, source.Volume, 0.02f);
        stage.Wait(1.1f);
        Assert.Equal((0f, false), (source.Volume, source.IsPlaying));

        // The fade in takes five times the given 0.4, that is 2 seconds, so the volume is 0.5
        // after one second.
        source.StartRoutine(AudioFade.FadeIn(source, 0.4f));
        stage.Wait(1);
        Assert.Equal(0.5f, source.Volume, 0.02f);
        stage.Wait(1.1f);
        Assert.Equal(1, source.Volume);
    }

    [Fact]
    public void The_newest_fade_of_a_source_wins_and_none_stays_behind()
    {
        // The last argument works as a speed: at 0.5 a second the volume reaches 0.5 after one
        // second. The second fade starts from there and needs one more second to reach 0.
        source.FadeVolume(0, 1, 0.5f);
        stage.Wait(1);
        Assert.Equal(0.5f, source.Volume, 0.02f);
        source.FadeVolume(source.Volume, 0, 0.5f);
        stage.Wait(1.1f);
        Assert.Equal(0, source.Volume);
        stage.Wait(0.6f);
        // The component that does the fading must remove itself once it is done, or fades would
        // pile up on the source.
        Assert.Null(source.Get<FadeVolume>());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Beats_of_a_steady_tone_keep_their_distance_and_rest_with_the_sound(bool global)
    {
        source.Clip = Hearing.Tone(60, 1);
        source.Loop = true;
        var drum = new GameObject("drum").Add(new Drum { _syncGlobal = global, syncSource = source, bias = 10, timeStep = 0.3f });
        stage.Wait(0.5f);
        Assert.Equal(0, drum.Beats);
        source.Play();
        stage.Wait(1.5f);
        // The looped tone never pauses, so the timeStep sets the pace: 1.5 / 0.3 allows 5 beats,
        // or 4 if the first is heard a little late.
        Assert.InRange(drum.Beats, 4, 5);
        source.Stop();
        // Cleared after the stop, so the last check counts only beats heard in silence.
        drum.Beats = 0;
        stage.Wait(1);
        Assert.Equal(0, drum.Beats);
    }

    [Fact]
    public void A_picture_swells_from_its_own_size_with_a_beat_and_sinks_back()
    {
        // The tone lasts only 0.1 seconds, which leaves the rest of the 60 frames for the picture
        // to sink back to its own size.
        source.Clip = Hearing.Tone(60, 0.1);
        var heart = new GameObject("heart");
        RectTransform rect = heart.Add<RectTransform>(r => r.SizeDelta = new Vector2(100, 50));
        heart.Add(new AudioSyncScale
        {
            syncSource = source,
            bias = 10,
            beatScale = new Vector2(2, 1),
            scaleTime = 0.2f,
            restSmoothTime = 0.1f,
        });
        stage.Frame();
        source.Play();
        var largest = new Vector2();
        for (int i = 0; i < 60; i++)
        {
            stage.Frame();
            // Keeps the largest width and height seen, since the peak may fall on any frame.
            largest = Vector2.Max(largest, rect.SizeDelta);
        }
        // The beatScale multiplies the picture's own size: 100 by 50 times (2, 1) gives 200 by 50,
        // and the swelling must not go beyond it.
        Assert.Equal(new Vector2(200, 50), largest);
        Assert.Equal(100, rect.SizeDelta.X, 0.5f);
    }

    [Fact]
    public void Particles_are_heard_coming_and_going_once_a_frame()
    {
        var bubbles = new GameObject("bubbles");
        // At a rate of 0 no particle comes by itself, so Emit is the only cause of a birth sound.
        ParticleSystem particles = bubbles.Add(new ParticleSystem { Rate = 0, Lifetime = 0.2f, Duration = 10 });
        bubbles.Add(new ParticleSound
        {
            useSimpleAudio = true,
            birthSoundSA = new SimpleAudio(Silence("blub")),
            deathSoundSA = new SimpleAudio(Silence("plop")),
        });
        // No AudioSource was added here, so ParticleSound has to bring its own.
        AudioSource voice = bubbles.Need<AudioSource>();
        stage.Frame();
        Assert.Null(voice.Clip);
        particles.Emit(3);
        stage.Frame();
        Assert.Equal("blub", voice.Clip!.Name);
        // Longer than the lifetime of 0.2 seconds, so all three particles are gone and the death
        // sound has replaced the first one.
        stage.Wait(0.3f);
        Assert.Equal("plop", voice.Clip!.Name);
    }

    [Fact]
    public void A_late_sound_waits_and_misses_nothing_but_its_source()
    {
        source.Clip = Silence("cuckoo");
        source.GameObject.Add(new DelayedSound { audioSource = source, delayTime = 0.5f });
        stage.Wait(0.4f);
        Assert.False(source.IsPlaying);
        stage.Wait(0.2f);
        Assert.True(source.IsPlaying);

        // Without a source there is nothing to delay, and this must end in a logged error and not
        // in an exception.
        new GameObject("mute").Add<DelayedSound>();
        stage.Frame();
        Assert.Equal(["No AudioSource to play"], stage.TakeErrors());
    }

    [Fact]
    public void A_stretched_thing_sounds_higher()
    {
        var hand = new GameObject("hand") { Position = new Vector3(30, 0, 0) };
        ChangePitchOnDrag rubber = source.GameObject.Add(new ChangePitchOnDrag
        {
            audioSource = source,
            baseTransform = source.GameObject,
            movingTransform = hand,
        });
        // The hand is 30 units from the speaker, which must give a pitch of 3. The reset returns
        // to 1 although the hand stays where it is.
        rubber.StretchAudio();
        Assert.Equal(3, source.Pitch);
        rubber.ResetAudio();
        Assert.Equal(1, source.Pitch);
    }

    /// <summary>
    /// Counts the beats that AudioSync reports through OnBeat, and calls the base first so that its
    /// own handling of a beat still runs.
    /// </summary>
    sealed class Drum : AudioSync
    {
        public int Beats;

        protected override void OnBeat()
        {
            base.OnBeat();
            Beats++;
        }
    }
}
