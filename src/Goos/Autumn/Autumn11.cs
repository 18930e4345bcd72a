namespace Pao.Goos.Autumn;

/// <summary>Seven cobwebs in the orchard. Burst them all before the knitting spider has mended the first.</summary>
sealed class Autumn11 : Level
{
    const int Webs = 7;

    public override void Build(LevelBuilder level)
    {
        GameObject geese = level.Door("geese", staysOpen: true);
        WebScript[] webs = [.. Enumerable.Range(1, Webs).Select(i => level.Net($"web-{i}"))];
        GameObject spider = level.Thing("spider", "chair");
        spider.Layer = GooLayers.Wall;
        spider.HideWhatLiesBelow(); // she sits on the crystal
        var solid = spider.Add(new CircleCollider2D { Radius = level.Plan.Reach("chair") });
        spider.Add(new KnittingSpider
        {
            webs = webs,
            look = spider.Children[0],
            solid = solid,
            opens = geese,
            bed = level.Plan.Spot("bed"),
            goodNight = level.Sound("good-night"),
        });
        level.Patter(spider);

        // A thinking child bursts them in pairs.
        for (int i = 0; i < Webs; i++)
        {
            WebScript web = webs[i];
            (string torn, string before) = (Torn(i), Torn(Math.Max(0, i - 1)));
            bool isFirst = i % 2 == 0;
            string spot = level.Plan.AddSpot($"web-{i + 1} middle", level.Plan.Spot($"web-{i + 1}"));
            level.Riddle.When(spot, GooKind.Bouncy, (now, _) => isFirst || now.IsDone(before) ? now.Do(torn) : now);
            level.Riddle.Sign(torn, () => web.IsTorn);
        }
        level.Riddle.Open("geese", now => Enumerable.Range(0, Webs).All(i => now.IsDone(Torn(i))));
    }

    static string Torn(int web) => $"web {web} torn";
}
