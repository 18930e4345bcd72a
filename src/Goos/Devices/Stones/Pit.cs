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
            var rim = pit.Add(new CircleCollider2D { Radius = level.Plan.Reach(mark) });
            return pit.Add(new FillDitch
            {
                myCollider = rim,
                spriteOpen = pit.FindAnywhere("pit-open")!,
                spriteFull = pit.FindAnywhere("pit-full")!,
                puffEffect = level.Crumbs(pit, "breath"),
                fillSound = level.Sound("fill"),
            });
        }

        /// <summary>Round, and free to roll wherever goos push it.</summary>
        /// <param name="mark">A circle as large as it is.</param>
        internal GameObject LooseStone(string mark, string look, float mass = 2)
        {
            GameObject stone = level.Thing(look, mark);
            (stone.Tag, stone.Layer) = ("Boulder", GooLayers.Boulder);
            stone.Add(new Rigidbody2D
            {
                Mass = mass,
                Drag = 1.5f,
                AngularDrag = 2,
                IsSmooth = true,
            });
            stone.Add(new CircleCollider2D { Radius = level.Plan.Reach(mark) });
            return stone;
        }
    }
}
