namespace Pao.Goos;

public static class SingerBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Sleeps until it is switched on, and then sings one voice of the world's music.</summary>
        public GameObject Singer(string mark, string voice)
        {
            GameObject singer = level.Thing("singer", mark);
            singer.Add(new AudioSource { Clip = level.Sound(voice), Loop = true });
            singer.Add<MuteScript>();
            GameObject mouth = singer.FindAnywhere("singer-awake")!;
            mouth.Add<SqueezeEffect>();
            singer.Add(new EnablingScript { target = mouth, isPermanent = false });
            return singer;
        }
    }
}
