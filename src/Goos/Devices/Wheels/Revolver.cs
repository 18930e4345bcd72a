namespace Pao.Goos;

public static class RevolverBuilding
{
    /// <summary>Degrees that one piece of a round wall covers at most.</summary>
    const float Piece = 12;

    /// <summary>Half of the way between the ends of its middle line at a doorway.</summary>
    const float Doorway = 115 / LevelPlan.Unit;

    /// <summary>How far its round ends reach into a doorway.</summary>
    const float Rounding = 30 / LevelPlan.Unit;

    extension(LevelBuilder level)
    {
        /// <summary>
        /// A round wall that turns: a piece of the level's drawing, with lamps "mark-lamps" that burn meanwhile, and "mark-rest" that is
        /// seen otherwise.
        /// </summary>
        /// <param name="mark">A circle along the middle of the wall.</param>
        /// <param name="doorways">Where they are at first, in degrees from the right, against the clock.</param>
        public RevolverScript Revolver(string mark, params float[] doorways) => level.Revolver(mark, doorways, 80);

        /// <param name="width">Of the wall, in units of the drawing.</param>
        public RevolverScript Revolver(string mark, float[] doorways, float width)
        {
            GameObject wall = level.RoundWall(mark, doorways, width);
            return wall.Add(new RevolverScript
            {
                isPendulum = false,
                turnSound = level.Sound("turn"),
                machineOn = wall.FindAnywhere(mark + "-lamps"),
                machineOff = wall.FindAnywhere(mark + "-rest"),
            });
        }

        internal GameObject RoundWall(string mark, float[] doorways, float width = 80)
        {
            GameObject wall = level.Thing("revolver", mark);
            wall.Layer = GooLayers.Wall;
            wall.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, IsSmooth = true });
            float radius = level.Plan.Reach(mark), half = HalfDoorway(radius, Doorway - Rounding);
            for (int i = 0; i < doorways.Length; i++)
            {
                float end = i + 1 < doorways.Length ? doorways[i + 1] : doorways[0] + 360;
                Vector2[] arc = Arc(radius, doorways[i] + half, end - half);
                for (int k = 1; k < arc.Length; k++)
                    wall.Add(new PolygonCollider2D { Points = Bar(arc[k - 1], arc[k], width / 2 / LevelPlan.Unit / radius) });
            }
            return wall;
        }
    }

    extension(RevolverScript revolver)
    {
        /// <summary>Each press turns it by a quarter. It has two doorways, so each second time one of them is there.</summary>
        /// <param name="towards">Where the goos come from, in degrees, against the clock. At first there is wall.</param>
        public void TurnedBy(LevelBuilder level, string button, params float[] towards)
        {
            string mark = revolver.GameObject.Name, isOpen = mark + " is open";
            GameObject wire = level.Scene.Add(button + " wire");
            wire.Add(new ConverterScript
            {
                target = revolver.GameObject,
                activationTo = nameof(RevolverScript.TurnCW),
                deactivationTo = Messages.Deactivate,
            });
            level.PlainButton(button, wire);
            level.Riddle.AddSpot(level.Plan.AddSpot(button + " beside",
                level.Plan.Spot(button) - new Vector2(0, 2.6f * MathF.Sign(level.Plan.Spot(button).Y))));
            level.Riddle.When(button, null, (now, _) =>
                now.IsPressed(button, 2) ? now : now.IsDone(isOpen) ? now.Undo(isOpen) : now.Do(isOpen));
            level.Riddle.Sign(isOpen, () => revolver.targetAngle % 180 != 0);

            float radius = level.Plan.Reach(mark), half = HalfDoorway(radius, Doorway);
            Vector2 middle = level.Plan.Spot(mark);
            for (int i = 0; i < towards.Length; i++)
            {
                string wall = $"{mark} wall {i + 1}", doorway = $"{mark} doorway {i + 1}";
                float next = i + 1 < towards.Length ? towards[i + 1] : towards[0] + 360;
                level.Plan.AddOutline(wall, [.. Arc(radius, towards[i] + half, next - half).Select(p => p + middle)]);
                level.Plan.AddOutline(doorway, [.. Arc(radius, towards[i] - half, towards[i] + half).Select(p => p + middle)]);
                level.Riddle.AddGate(wall);
                level.Riddle.Open(doorway, now => now.IsDone(isOpen));
                if (towards.Length > 1) level.Riddle.Extras.UnionWith([wall, doorway]); // they turn together
            }
        }
    }

    static float HalfDoorway(float radius, float width) => MathHelper.ToDegrees(MathF.Asin(width / radius));

    internal static Vector2[] Arc(float radius, float from, float to)
    {
        int pieces = (int)MathF.Ceiling((to - from) / Piece);
        return [.. Enumerable.Range(0, pieces + 1).Select(i =>
        {
            (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(from + (to - from) * i / pieces));
            return radius * new Vector2(cos, sin);
        })];
    }

    /// <param name="half">Of its width, as a part of the radius.</param>
    static Vector2[] Bar(Vector2 from, Vector2 to, float half)
    {
        float inner = 1 - half, outer = 1 + half;
        return [from * inner, from * outer, to * outer, to * inner];
    }
}
