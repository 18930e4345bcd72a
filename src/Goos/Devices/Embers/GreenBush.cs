namespace Pao.Goos;

public static class GreenBushBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Burns only while its dryer is switched on.</summary>
        /// <param name="mark">A line that it bars.</param>
        public ForestBossBushScript GreenBush(string mark)
        {
            const float nearby = 2.6f;
            FlameScript2 flame = level.CampBush(mark);
            GameObject bush = flame.GameObject.Parent!, middle = flame.GameObject, dry = bush.Children[0];
            GameObject green = level.Look("greenbush", middle);
            green.LocalScale *= level.Plan.Length(mark) * LevelPlan.Unit / 250;
            middle.Layer = GooLayers.Touchable;
            middle.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (nearby, true));
            GameObject dryer = level.Scene.Add(mark + " dryer");
            dryer.Position = middle.Position;
            var script = middle.Add<ForestBossBushScript>(b =>
            {
                (b.normalBushSprite, b.flammableBushSprite, b.ignitionPoint) = (green, dry, middle.Find(IgniterScript2.Point)!);
                (b.giggle, b.crackle, b.dryer) = (level.Sound("bush"), level.Sound("crack"), dryer);
            });
            // A plain "on" would also set it alight.
            dryer.Add<ConverterScript>(c => (c.target, c.activationTo, c.deactivationTo) =
                (middle, nameof(ForestBossBushScript.BecomeFlammable), nameof(ForestBossBushScript.BecomeInflammable)));
            return script;
        }
    }
}
