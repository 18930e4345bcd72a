namespace Pao.Goos;

public static class PitBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle as large as the hole. The world's look has the parts "-open" and "-full".</param>
        public FillDitch Pit(string mark)
        {
            GameObject pit = level.Thing("pit", mark);
            pit.Layer = GooLayers.Wall;
            var rim = pit.Add<CircleCollider2D>(c => c.Radius = level.Plan.Reach(mark));
            return pit.Add<FillDitch>(f =>
            {
                (f.myCollider, f.spriteOpen, f.spriteFull) = (rim, pit.FindAnywhere("pit-open")!, pit.FindAnywhere("pit-full")!);
                (f.puffEffect, f.fillSound) = (level.Crumbs(pit, "breath"), level.Sound("fill"));
            });
        }

        /// <summary>Round, and free to roll wherever goos push it.</summary>
        /// <param name="mark">A circle as large as it is.</param>
        internal GameObject LooseStone(string mark, string look, float mass = 2)
        {
            GameObject stone = level.Thing(look, mark);
            (stone.Tag, stone.Layer) = ("Boulder", GooLayers.Boulder);
            stone.Add<Rigidbody2D>(b =>
            {
                b.Mass = mass;
                b.Drag = 1.5f;
                b.AngularDrag = 2;
                b.IsSmooth = true;
            });
            stone.Add<CircleCollider2D>(c => c.Radius = level.Plan.Reach(mark));
            return stone;
        }
    }
}
