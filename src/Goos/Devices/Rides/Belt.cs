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
            Clip jerk = level.Sound("belt");
            var conveyor = belt.Add(new ConveyorScript2
            {
                dir = Vector2.Normalize(line[^1] - line[0]),
                belt = area,
                maxVelocity = speed,
                turnSound = jerk,
                haltSound = jerk,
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
                carrier.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, IsSmooth = true });
                BarrelScript script = level.Fizz(barrel, radius, bump);
                carrier.Add(new BeltCargo
                {
                    conveyor = belt,
                    barrel = script,
                    start = level.Plan.Line(mark)[0],
                    length = length,
                    at = length * (i + 0.5f) / count,
                });
                return script;
            })];
        }
    }
}
