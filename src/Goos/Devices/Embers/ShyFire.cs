namespace Pao.Goos;

public static class ShyFireBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>It bars the way, and can't take its eyes off the one whom it fears.</summary>
        /// <param name="mark">A line.</param>
        public void ShyFire(string mark, string afraidOf)
        {
            string gone = mark + " is out";
            level.Riddle.OpenFromSides(mark, gone, afraidOf);

            GameObject fire = level.Thing("fire", mark, isUpright: true), lit = fire.FindAnywhere("fire-lit")!;
            Collider2D solid = level.Bar(fire, 0.8f);
            level.Light(lit, 9);
            GameObject flame = level.Scene.Add("flame", fire), feeler = level.Feeler(fire, 2.5f);
            flame.LocalPosition = feeler.LocalPosition;
            var script = flame.Add(new FlameScript2
            {
                canBeExtinguished = false,
                smoulderTime = 0,
                impediment = solid,
                flame = lit,
                smoulder = fire.FindAnywhere("fire-out"),
                smokeEffect = level.Crumbs(flame, "smoke"),
                extinguishSound = level.Sound("psst"),
            });
            flame.Add(new ConverterScript { target = flame, activationTo = Messages.LightOff });
            level.Riddle.Sign(gone, () => !script.isLit);

            feeler.Add(new ForestFireScript
            {
                flame = flame,
                look = lit,
                laugh = level.Sound("laugh"),
                sturdyCanExtinguish = afraidOf == GooKind.Sturdy,
                stickyCanExtinguish = afraidOf == GooKind.Sticky,
                bouncyCanExtinguish = afraidOf == GooKind.Bouncy,
                gooeyCanExtinguish = afraidOf == GooKind.Gooey,
            });
            fire.FindAnywhere("iris-" + afraidOf.ToLowerInvariant())!.IsActive = true; // he is mirrored in its eyes
            GameObject pupils = fire.FindAnywhere("fire-pupils")!;
            level.WhenGoosAreThere(goos =>
            {
                GameObject feared = goos[GooKind.IndexOf(afraidOf)];
                feeler.Add(new EyeScript { pupil = pupils, pupilMoveRange = 0.11f, target = feared });
                feeler.Add(new ShiverScript { look = lit, feared = feared });
            });
        }
    }
}
