namespace Pao.Goos;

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
