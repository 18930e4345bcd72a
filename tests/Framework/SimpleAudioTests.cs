namespace Pao.Tests;

public sealed class SimpleAudioTests
{
    static Clip Beep(string name) => new(4410, name: name);

    [Fact]
    public void It_varies_clip_volume_and_pitch_within_their_ranges()
    {
        using Stage stage = Stage.Open(scene => scene.Add<AudioSource>());
        AudioSource source = World.Scenes.Find<AudioSource>()!;
        var pop = new SimpleAudio(Beep("a"), Beep("b"), Beep("c")) { volume = new(0.5f, 0.5f), pitch = new(0.9f, 1.1f), looping = true };
        var played = new List<string>();
        SimpleAudio.OnPlay = played.Add;
        var pitches = new HashSet<float>();
        for (int i = 0; i < 100; i++)
        {
            source.Play(pop);
            Assert.Equal((0.5f, played[^1]), (source.Volume, source.Clip!.Name));
            Assert.InRange(source.Pitch, 0.9f, 1.1f);
            pitches.Add(source.Pitch);
        }
        SimpleAudio.OnPlay = null;
        Assert.Equal(["a", "b", "c"], played.Distinct().Order());
        Assert.True(pitches.Count > 50);
        stage.Wait(1);
        Assert.True(source.IsPlaying);
    }

    [Fact]
    public void What_is_missing_is_named_and_the_source_keeps_playing()
    {
        using Stage stage = Stage.Open(scene => scene.Add<AudioSource>());
        AudioSource source = World.Scenes.Find<AudioSource>()!;
        source.Play(new SimpleAudio(Beep("tick")) { looping = true });
        source.Play((SimpleAudio?)null);
        source.Play(new SimpleAudio());
        Assert.True(source.IsPlaying);
        source.DestroyNow();
        source.Play(new SimpleAudio(Beep("tock")));
        Assert.Equal(["SimpleAudio was null!", "Trying to play audio without defined clips!", "Source was null!"],
            stage.TakeErrors().Select(error => error.Split('\n')[0]));
    }

    [Fact]
    public void The_component_brings_a_source_of_its_own()
    {
        using Stage stage = Stage.Open(scene => scene.Add(new SimpleAudioComponent { asset = new SimpleAudio(Beep("tick")) }));
        AudioSource source = World.Scenes.Find<AudioSource>()!;
        Assert.False(source.IsPlaying);
        World.Scenes.Find<SimpleAudioComponent>()!.PlaySimpleAudio();
        Assert.True(source.IsPlaying);
    }
}
