namespace Pao.Goos;

public static class RockBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line that it bars.</param>
        /// <param name="kind">Looks like this thing of the world; it has the parts "-whole", "-cracked" and "-crumbs".</param>
        /// <param name="isTooHard">For all but Grumlo.</param>
        /// <param name="leadsToBath">Otherwise the riddle needn't know it.</param>
        public BreakableWallScript Rock(string mark, string kind = "rock", bool isTooHard = false, bool leadsToBath = true) =>
            level.Rock<BreakableWallScript>(mark, kind, isTooHard, leadsToBath);

        internal T Rock<T>(string mark, string kind, bool isTooHard = false, bool leadsToBath = true) where T : BreakableWallScript, new()
        {
            string broken = IsBroken(mark);
            if (leadsToBath) level.Riddle.Open(mark, now => now.IsDone(broken));
            if (!isTooHard)
                foreach (string side in level.Plan.AddSides(mark)) level.Riddle.When(side, GooKind.Sturdy, (now, _) => now.Do(broken));

            GameObject rock = level.Thing(kind, mark, isUpright: true);
            Collider2D solid = level.Bar(rock);
            GameObject feeler = level.Scene.Add("feeler", rock);
            feeler.Layer = GooLayers.Touchable;
            feeler.Add(new BoxCollider2D { Size = new Vector2(level.Plan.Length(mark), 2), Offset = solid.Offset, IsTrigger = true });
            ParticleSystem crumbs = level.Crumbs(rock, "crumb");
            crumbs.Direction = (20, 160);
            T wall = feeler.Add(new T
            {
                solid = solid,
                isTooHard = isTooHard,
                stage1_Object = rock.FindAnywhere(kind + "-whole")!,
                stage2_Object = rock.FindAnywhere(kind + "-cracked")!,
                stage3_Object = rock.FindAnywhere(kind + "-crumbs")!,
                crackingSound = level.Sound("crack"),
                breakingSound = level.Sound("break"),
                crumbs = crumbs,
                flipEffectsBasedOnDirection = true,
            });
            level.Riddle.Sign(broken, () => wall.IsBroken);
            return wall;
        }
    }

    /// <summary>What the riddle calls it when a wall has come down.</summary>
    public static string IsBroken(string mark) => mark + " broken";
}
