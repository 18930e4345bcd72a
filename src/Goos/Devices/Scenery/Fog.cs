namespace Pao.Goos;

public static class FogBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>It hides what has been built before.</summary>
        public void Fog(string mark)
        {
            GameObject fog = level.Thing("fog", mark);
            level.Area(fog);
            FogScript script = fog.Add(new FogScript { breath = level.Sound("fog") });
            fog.Children[0].OnTap(script, f => f.GameObject.SendMessage("Touch"));
        }
    }
}
