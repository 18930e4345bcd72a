using Pao.Games.Letters;

namespace Pao.Tests;

public sealed class LetterSoundsTests : IDisposable
{
    static readonly Clip[] clips = [.. new[] { "thud", "woof", "pop" }.Select(name => Clip.FromSamples(new float[48000], name: name))];

    readonly Stage stage;
    GameObject picture = null!;

    public LetterSoundsTests() => stage = Stage.Open(scene =>
    {
        scene.Add(new Tune { Clip = Clip.FromSamples(new float[480000], name: "tune"), PlayOnAwake = true });
        scene.Add<AudioSources>();
        picture = scene.Add("picture");
        picture.Add(new PlayMeSound { Clips = clips });
        picture.Add(new PlayMeRandomSound { ClipsSet1 = clips[2..] });
        picture.Add(new PlayMeParticle { Particles = [.. "ab".Select(_ => scene.Add(new ParticleSystem { PlaysByItself = false }))] });
    });

    static AudioSources Channels => AudioSources.instance;

    public void Dispose() => stage.Dispose();

    /// <summary>Each step says what sounds after it on channel 2, which holds one sound at a time.</summary>
    [Theory]
    [InlineData("Ruvo_Play:woof=woof", "Ruvo_PlayFirstNoOverlap=woof", "Ruvo_PlayFirst=thud", "Ruvo_StopSecond=thud", "Ruvo_StopFirst=")]
    [InlineData("Ruvo_PlaySecond=woof", "Ruvo_Stop:woof=", "Ruvo_PlaySecondNoOverlap=woof")]
    [InlineData("Ruvo_Sound_Random_PlaySecond=", "Ruvo_Sound_Random_PlayFirstNoOverlap=pop", "Ruvo_Sound_Random_Stop=")]
    public void Animations_play_and_stop_sounds_by_name(params string[] steps)
    {
        foreach (string step in steps)
        {
            string[] parts = step.Split(':', '=');
            picture.SendMessage(parts[0], parts.Length > 2 ? parts[1] : null);
            stage.Frame();
            Assert.Equal(parts[^1], Channels.IsPlayingOn2() ? Channels.audioSources[2].Clip!.Name : "");
        }
    }

    [Fact]
    public void Channels_fall_silent_one_by_one()
    {
        Channels.PlayClip(clips[0]);
        picture.SendMessage(nameof(PlayMeSound.Ruvo_Play), "woof");
        for (int silent = 1; silent <= 3; silent++)
        {
            picture.Add<StopAllSounds>();
            Assert.Equal(3 - silent, Channels.audioSources.Count(channel => channel.IsPlaying));
        }
    }

    [Fact]
    public void Animations_scatter_particles_by_number()
    {
        ParticleSystem[] systems = picture.Need<PlayMeParticle>().Particles;
        picture.SendMessage(nameof(PlayMeParticle.Ruvo_PlaySecondParticle));
        picture.SendMessage(nameof(PlayMeParticle.Ruvo_PlayParticle), 2);
        Assert.Equal([false, true], systems.Select(system => system.IsPlaying));
        picture.SendMessage(nameof(PlayMeParticle.Ruvo_StopParticle), 1);
        Assert.DoesNotContain(systems, system => system.IsPlaying);
    }
}
