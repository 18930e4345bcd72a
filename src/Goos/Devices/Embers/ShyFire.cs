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
            var script = flame.Add<FlameScript2>(f =>
            {
                (f.canBeExtinguished, f.smoulderTime, f.impediment) = (false, 0, solid);
                (f.flame, f.smoulder, f.smokeEffect) = (lit, fire.FindAnywhere("fire-out"), level.Crumbs(flame, "smoke"));
                f.extinguishSound = level.Sound("psst");
            });
            flame.Add<ConverterScript>(c => (c.target, c.activationTo) = (flame, Messages.LightOff));
            level.Riddle.Sign(gone, () => !script.isLit);

            feeler.Add<ForestFireScript>(f =>
            {
                (f.flame, f.look, f.laugh) = (flame, lit, level.Sound("laugh"));
                (f.sturdyCanExtinguish, f.stickyCanExtinguish) = (afraidOf == GooKind.Sturdy, afraidOf == GooKind.Sticky);
                (f.bouncyCanExtinguish, f.gooeyCanExtinguish) = (afraidOf == GooKind.Bouncy, afraidOf == GooKind.Gooey);
            });
            fire.FindAnywhere("iris-" + afraidOf.ToLowerInvariant())!.IsActive = true; // he is mirrored in its eyes
            GameObject pupils = fire.FindAnywhere("fire-pupils")!;
            level.WhenGoosAreThere(goos =>
            {
                GameObject feared = goos[GooKind.IndexOf(afraidOf)];
                feeler.Add<EyeScript>(e => (e.pupil, e.pupilMoveRange, e.target) = (pupils, 0.11f, feared));
                feeler.Add<ShiverScript>(s => (s.look, s.feared) = (lit, feared));
            });
        }
    }
}
