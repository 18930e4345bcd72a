namespace Pao.Goos;

public static class CampBushBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A dry bush that sparks, carts of embers and sticky's flame burn away.</summary>
        /// <param name="mark">A line that it bars. Who lights it is said to the riddle by whoever asks for it.</param>
        public FlameScript2 CampBush(string mark)
        {
            float length = level.Plan.Length(mark);
            GameObject bush = level.Thing("drybush", mark, isUpright: true);
            Collider2D solid = level.Bar(bush, 1.2f);
            GameObject middle = level.Scene.Add("middle", bush);
            middle.Tag = "Bush";
            (middle.LocalPosition, middle.LocalAngle) = (new Vector3(length / 2, 0, 0), -bush.LocalAngle);
            level.AddPoint(middle, new Vector2(2.4f, length));
            GameObject flames = level.Look("flames", middle);
            flames.LocalScale *= length * LevelPlan.Unit / 250;
            level.Light(bush, 6);
            level.Light(flames, 9);
            var script = middle.Add(new FlameScript2
            {
                isLitByDefault = false,
                canBeExtinguished = false,
                isDestroyedAfterBurntime = true,
                burnTime = 1.8f,
                flame = flames,
                igniter = level.Igniter<IgniterScript>(middle, 2),
                smokeEffect = level.Crumbs(middle, "smoke"),
                whole = bush.Children[0],
                impediment = solid,
                lightingSound = level.Sound("crackle"),
            });
            level.Riddle.Sign(Burnt(mark), () => script.IsBurnt);
            level.Riddle.Open(mark, now => now.IsDone(Burnt(mark)));
            return script;
        }
    }

    /// <summary>What the riddle calls it when a bush is gone.</summary>
    public static string Burnt(string mark) => mark + " burnt";
}
