namespace Pao.Goos;

public static class PopcornPotBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Sticky warms it with her flame until it pops.</summary>
        /// <param name="mark">A circle as wide as it feels the flame.</param>
        /// <param name="breaks">Made with WeakWall.</param>
        public HeaterScript PopcornPot(string mark, WallBreakerScript2 breaks)
        {
            string popped = mark + " popped";
            level.Riddle.When(mark, GooKind.Sticky, (now, _) => now.IsDone(CampfireBuilding.Candle) ? now.Do(popped) : now);
            level.Riddle.Open(breaks.GameObject.Parent!.Name, now => now.IsDone(popped));

            GameObject pot = level.Thing("pot", mark);
            level.Area(pot);
            GameObject body = level.Scene.Add("body", pot);
            body.Layer = GooLayers.Wall;
            body.Add(new CircleCollider2D { Radius = 1.5f });
            GameObject hot = pot.FindAnywhere("pot-hot")!;
            level.Light(pot, 5);
            pot.Add(new PopcornPot
            {
                shut = pot.FindAnywhere("pot-shut")!,
                open = pot.FindAnywhere("pot-open")!,
                fountain = level.Crumbs(pot, "crumb"),
                rain = level.PopcornRain(),
                wall = breaks,
                pops = level.Sound("popcorn"),
            });
            var heater = pot.Add(new HeaterScript
            {
                sprite = hot.Need<SpriteRenderer>(),
                targetObject = pot,
                rattle = level.Sound("rattle"),
            });
            level.Riddle.Sign(popped, () => heater.HasExploded);
            return heater;
        }

        /// <summary>All over the place. It lies there for a while.</summary>
        public ParticleSystem PopcornRain()
        {
            ParticleSystem rain = level.Crumbs(level.Scene.Add("sky"), "flower");
            rain.Area = new Vector2(LevelPlan.Width, LevelPlan.Height) * 0.92f;
            rain.SortingOrder = Darkness.PaintOrder + 1;
            rain.Rate = 70;
            rain.Duration = 1.8f;
            rain.Loops = false;
            rain.Speed = 0;
            rain.Lifetime = (7, 11);
            rain.Size = (0.8f, 1.5f);
            rain.Spin = 0;
            rain.StartDelay = 0.25f;
            (rain.SizeOverLife, rain.AlphaOverLife) =
                ([4, 1.2f, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1], [0, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 0]);
            return rain;
        }
    }
}
