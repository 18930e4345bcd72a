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
            feeler.Add<BoxCollider2D>(c => (c.Size, c.Offset, c.IsTrigger) = (new Vector2(length, 2), new Vector2(length / 2, 0), true));
            // It leans towards whoever clings to its resin.
            Vector2 place = feeler.ToLocal(new Vector3(level.Plan.Spot(knot), 0)).ToVector2();
            feeler.Add<CircleCollider2D>(c => (c.Radius, c.Offset, c.IsTrigger) = (level.Plan.Reach(knot), place, true));
            var script = feeler.Add<BendingBranch>(b =>
            {
                (b.look, b.solid, b.length) = (branch.Children[0], solid, length + slack);
                (b.stickSound, b.twang) = (level.Sound("stick"), level.Sound("twang"));
            });
            branch.Children[0].OnTap(script, b => b.Rustle());
        }
    }
}
