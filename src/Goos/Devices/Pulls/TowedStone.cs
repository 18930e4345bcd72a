namespace Pao.Goos;

public static class TowedStoneBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A stone in a nook, where nobody gets behind it: sticky touches it and draws it along its groove.</summary>
        /// <param name="mark">The groove: a line from where it lies to where it belongs.</param>
        /// <param name="looks">What slides there, if it isn't the world's stone: a piece of the level's drawing.</param>
        public GameObject TowedStone(string mark, GameObject? looks = null)
        {
            const float near = 2.1f;
            Vector2[] groove = level.Plan.Line(mark);
            Vector2 way = Vector2.Normalize(groove[^1] - groove[0]);
            string before = level.Plan.AddSpot(mark + " pull", groove[0] + way * near, 0.8f);
            level.Riddle.When(before, GooKind.Sticky, (now, _) => now.Do(StoneBuilding.StoneIsThere(mark)));
            level.Riddle.Stroke(before, groove[^1] + way * (near + 0.5f));

            GameObject stone = level.StoneInGroove(mark, looks), feeler = level.Scene.Add("feeler", stone);
            feeler.Layer = GooLayers.Touchable;
            feeler.Add(new CircleCollider2D { Radius = 1.9f, IsTrigger = true });
            stone.Add(new SpringJoint2D { Frequency = 4, Damping = 0.8f });
            var tether = stone.Add(new StickyTetherScript
            {
                breakDistance = 4.5f,
                setParentKinematic = false,
                stickSound = level.Sound("stick"),
                unstickSound = level.Sound("unstick"),
            });
            stone.Need<StoneScript>().rolls = looks is null;
            stone.Need<StoneScript>().OnArrival.Add(tether, t => t.DisableTether());
            return stone;
        }
    }
}
