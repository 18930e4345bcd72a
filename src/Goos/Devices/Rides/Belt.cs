namespace Pao.Goos;

public static class BeltBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line along its middle, in the way it runs.</param>
        /// <param name="width">As wide as the world's "belt" is drawn.</param>
        /// <param name="rider">A piece of the level's drawing that goes round with it.</param>
        public ConveyorScript2 Belt(string mark, float speed = 2, float width = 3.85f, GameObject? rider = null)
        {
            BoxCollider2D area = level.BeltArea(mark, width);
            GameObject belt = area.GameObject;
            Vector2[] line = level.Plan.Line(mark);
            var conveyor = belt.Add<ConveyorScript2>(c =>
            {
                (c.dir, c.belt, c.maxVelocity) = (Vector2.Normalize(line[^1] - line[0]), area, speed);
                c.turnSound = c.haltSound = level.Sound("belt");
            });
            level.Ribs(belt, conveyor, level.Plan.Length(mark), rider);
            return conveyor;
        }

        /// <summary>They come for ever: what has popped or dived is followed by another one.</summary>
        public BarrelScript[] Barrels(ConveyorScript2 belt, int count)
        {
            const float radius = 0.95f, bump = 2;
            string mark = belt.GameObject.Name;
            float length = level.Plan.Length(mark);
            return [.. Enumerable.Range(0, count).Select(i =>
            {
                GameObject carrier = level.Scene.Add($"cargo {i + 1}", level.Things), barrel = level.Scene.Add("barrel", carrier);
                level.Look("barrel", barrel);
                carrier.Add<Rigidbody2D>(b => (b.Kind, b.IsSmooth) = (BodyKind.Kinematic, true));
                BarrelScript script = level.Fizz(barrel, radius, bump);
                carrier.Add<BeltCargo>(c =>
                {
                    c.conveyor = belt;
                    c.barrel = script;
                    c.start = level.Plan.Line(mark)[0];
                    c.length = length;
                    c.at = length * (i + 0.5f) / count;
                });
                return script;
            })];
        }
    }
}
