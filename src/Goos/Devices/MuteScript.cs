namespace Pao.Goos;

/// <summary>Its voice goes on all the time, and is heard while this is switched on.</summary>
[Requires(typeof(AudioSource))]
public sealed class MuteScript : Component
{
    AudioSource voice = null!;

    public void Activate() => voice.Mute = false;

    public void Deactivate() => voice.Mute = true;

    /// <summary>Joins in with the level's music.</summary>
    protected override void Start()
    {
        voice = Need<AudioSource>();
        voice.Mute = true;
        if (World.Scenes.Find<MusicControl>() is { } music) voice.PlayInStepWith(music.Need<AudioSource>());
        else voice.Play();
    }
}

public static class SingerBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Sleeps until it is switched on, and then sings one voice of the world's music.</summary>
        public GameObject Singer(string mark, string voice)
        {
            GameObject singer = level.Thing("singer", mark);
            singer.Add<AudioSource>(a => (a.Clip, a.Loop) = (level.Sound(voice), true));
            singer.Add<MuteScript>();
            GameObject mouth = singer.FindAnywhere("singer-awake")!;
            mouth.Add<SqueezeEffect>();
            singer.Add<EnablingScript>(e => (e.target, e.isPermanent) = (mouth, false));
            return singer;
        }
    }
}
