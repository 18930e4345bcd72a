using static Pao.Tests.Audio.Hearing;

namespace Pao.Tests.Audio;

public sealed class AudioSourceTests : IDisposable
{
    readonly Stage stage = new();
    readonly AudioSource source;

    public AudioSourceTests()
    {
        AudioSource? made = null;
        stage.Load(scene => made = scene.Add(new AudioSource { Clip = Tone(440, 1) }));
        source = made!;
    }

    public void Dispose() => stage.Dispose();

    float[] Heard(float seconds)
    {
        stage.Wait(seconds);
        return Sound.Mixer.Newest(seconds / 2);
    }

    [Fact]
    public void Plays_in_real_time_whatever_the_game_time_does()
    {
        Time.Scale = 0;
        source.PlayDelayed(0.5f);
        stage.Frame(45);
        Assert.Equal(0.25f, source.Time);
        stage.Frame(44);
        Assert.True(source.IsPlaying);
        stage.Frame();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Falls_silent_when_switched_off_and_plays_on_awake_each_time()
    {
        source.PlayOnAwake = true;
        source.PlayOneShot(Tone(300, 5));
        source.GameObject.IsActive = false;
        source.Play();
        source.PlayOneShot(Tone(300, 5));
        Assert.False(source.IsPlaying);
        Assert.Equal(0, Heard(0.2f).Loudness());

        source.GameObject.IsActive = true;
        Assert.Equal(440, Heard(0.2f).Pitch(), 10.0);
        source.Enabled = false;
        Assert.False(source.IsPlaying);
        source.Enabled = true;
        Assert.True(source.IsPlaying);
        source.DestroyNow();
        Assert.Equal(0, Heard(0.2f).Loudness());
    }

    [Fact]
    public void What_rings_out_is_heard_when_its_object_has_gone()
    {
        source.RingsOut = true;
        source.Play();
        source.GameObject.DestroyNow();
        Assert.Equal(440, Heard(0.2f).Pitch(), 10.0);
        stage.Wait(1);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_copy_sounds_like_its_original_but_on_its_own()
    {
        (source.Pitch, source.Loop) = (2, true);
        source.Group = Sound.Mixer.AddBus("Music");
        var copy = source.GameObject.Copy().Need<AudioSource>();
        copy.Play();
        Assert.Equal(880, Heard(0.2f).Pitch(), 10.0);
        Assert.False(source.IsPlaying);
        source.Group.Pitch = 0.5f;
        Assert.Equal(440, Heard(0.2f).Pitch(), 10.0);
        source.Group.Volume = 0;
        Assert.Equal(0, Heard(0.2f).Loudness());
    }

    [Fact]
    public void Mute_and_volume_are_heard_and_position_goes_on()
    {
        source.Play();
        source.Volume = 7;
        float full = Heard(0.2f).Loudness();
        source.Volume = 0.5f;
        Assert.Equal(full / 2, Heard(0.2f).Loudness(), 0.01f);
        source.Mute = true;
        Assert.Equal(0, Heard(0.2f).Loudness());
        Assert.Equal(0.6f, source.Time, 0.001f);
    }

    [Fact]
    public void Writing_nearly_the_same_position_changes_nothing()
    {
        source.Play();
        stage.Wait(0.5f);
        source.SamplePosition += 100;
        Assert.Equal(24000, source.SamplePosition);
        source.Time = 0.1f;
        stage.Wait(0.1f);
        Assert.Equal(0.2f, source.Time);
    }

    [Fact]
    public void A_free_sound_outlives_the_scene_and_rests_while_the_app_is_away()
    {
        Sound.Play(Tone(500, 1));
        stage.Load(_ => { });
        stage.World.Pause(true);
        stage.Wait(5);
        stage.World.Pause(false);
        Assert.Equal(500, Heard(0.2f).Pitch(), 10.0);
    }
}
