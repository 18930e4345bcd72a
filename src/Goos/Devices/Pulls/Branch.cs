namespace Pao.Goos;

public static class BranchBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line from its stem across the way.</param>
        /// <param name="knot">A circle behind it, where sticky can cling and hold it aside.</param>
        public void Branch(string mark, string knot)
        {
            const float slack = 0.6f;
            level.Riddle.AddSpot(knot);
            level.Riddle.AddGate(mark, letsThrough: GooKind.Sticky);
            level.Riddle.Open(mark, now => now.Has(knot, GooKind.Sticky));

            level.Thing("resin", knot);
            GameObject branch = level.Thing("branch", mark), feeler = level.Scene.Add("feeler", branch);
            Collider2D solid = level.Bar(branch, 0.6f);
            float length = level.Plan.Length(mark);
            feeler.Layer = GooLayers.Touchable;
            feeler.Add(new BoxCollider2D { Size = new Vector2(length, 2), Offset = new Vector2(length / 2, 0), IsTrigger = true });
            // It leans towards whoever clings to its resin.
            Vector2 place = feeler.ToLocal(new Vector3(level.Plan.Spot(knot), 0)).ToVector2();
            feeler.Add(new CircleCollider2D { Radius = level.Plan.Reach(knot), Offset = place, IsTrigger = true });
            var script = feeler.Add(new BendingBranch
            {
                look = branch.Children[0],
                solid = solid,
                length = length + slack,
                stickSound = level.Sound("stick"),
                twang = level.Sound("twang"),
            });
            branch.Children[0].OnTap(script, b => b.Rustle());
        }
    }
}
