namespace Pao.Goos;

public static class SpiderBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="web">A line that she keeps barred with her net.</param>
        /// <param name="groove">A line from a stone to her hole.</param>
        public SpiderScript Spider(string web, string groove)
        {
            SpiderScript spider = level.Spider(web, level.Plan.Line(groove)[^1], StoneBuilding.StoneIsThere(groove));
            level.Stone(groove).Need<StoneScript>().OnArrival.Add(spider, s => s.ShutNest());
            spider.GameObject.SiblingIndex = level.Things.Children.Count - 1; // she sits on whatever shuts her hole
            return spider;
        }

        /// <param name="shut">The deed of shutting her hole.</param>
        public SpiderScript Spider(string web, Vector2 nest, string shut)
        {
            WebScript net = level.Web(web, mendedUntil: shut);
            Vector2 door = level.Plan.Spot(web);
            GameObject hole = level.Scene.Add("hole", level.Things);
            hole.Position = new Vector3(nest, 0);
            level.Look("hole", hole);
            GameObject spider = level.Scene.Add("spider", level.Things);
            spider.Position = hole.Position;
            level.Look("spider", spider);
            return spider.Add<SpiderScript>(s =>
            {
                (s.spiderWeb, s.nest, s.workplace) = (net, nest, door + Vector2.Normalize(nest - door) * 1.6f);
                (s.patter, s.goodNight) = (level.Sound("patter"), level.Sound("good-night"));
            });
        }
    }
}
