/*
 * A spider is built from three things that know each other: her web, her hole and herself. The
 * first overload takes the nest from the end of a stone's groove and lets the stone's arrival be
 * the deed that shuts it. The second does the building for any nest and deed, and hands web,
 * workplace and nest script to SpiderScript.
 */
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
            level.Stone(groove);
            // The stone is built after her, so she has to be moved to the end again to lie over
            // it.
            spider.GameObject.SiblingIndex = level.Things.Children.Count - 1; // she sits on whatever shuts her hole
            return spider;
        }

        /// <param name="shut">The deed of shutting her hole.</param>
        public SpiderScript Spider(string web, Vector2 nest, string shut)
        {
            WebScript net = level.Web(web, mendedUntil: shut);
            Vector2 door = level.Plan.Spot(web);
            level.MakeRestorable(net);
            GameObject hole = level.Scene.Add("hole", level.Things);
            (hole.Position, hole.Layer) = (new Vector3(nest, 0), GooLayers.Touchable);
            level.Look("hole", hole);
            hole.Add(new CircleCollider2D { Radius = 0.1f, IsTrigger = true });
            GameObject spider = level.Scene.Add("spider", level.Things);
            (spider.Tag, spider.Layer, spider.Position) = ("Spider", GooLayers.Touchable, hole.Position);
            level.Look("spider", spider);
            // Kinematic, so that neither gravity nor a push moves her, only her script.
            spider.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, IsSmooth = true });
            spider.Add(new CircleCollider2D { Radius = 0.8f, IsTrigger = true });
            level.Patter(spider);
            // She works 1.6 from the web's middle, on the side of her nest: with the door at (0,
            // 0) and the nest at (8, 6), that is (1.28, 0.96). The nest mustn't lie right on the
            // door, as there would be no direction to normalize.
            return spider.Add(new SpiderScript
            {
                spiderWeb = net,
                workplace = door + Vector2.Normalize(nest - door) * 1.6f,
                spiderNestScript = hole.Add(new SpiderNestScript { boulderSound = level.Sound("good-night") }),
            });
        }
    }
}
