/*
 * Turns a camp bush into one that catches fire only while dried. CampBush supplies the flame, the
 * dry look and the riddle's entry; ForestBossBushScript then swaps the dry look with a green one
 * and switches the ignition point along with it. A separate dryer object passes its on and off to
 * that script.
 */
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
            // Rests on how CampBush builds: the flame sits on the middle, whose parent is the
            // bush, and the bush's first child is the look that burns away.
            GameObject bush = flame.GameObject.Parent!, middle = flame.GameObject, dry = bush.Children[0];
            GameObject green = level.Look("greenbush", middle);
            green.LocalScale *= level.Plan.Length(mark) * LevelPlan.Unit / 250;
            middle.Layer = GooLayers.Touchable;
            // Entering this circle makes the green bush giggle; the flame on the same object
            // ignores it, since CampBush sets canBeExtinguished to false.
            middle.Add(new CircleCollider2D { Radius = nearby, IsTrigger = true });
            GameObject dryer = level.Scene.Add(mark + " dryer");
            dryer.Position = middle.Position;
            var script = middle.Add(new ForestBossBushScript
            {
                normalBushSprite = green,
                flammableBushSprite = dry,
                ignitionPoint = middle.Find(IgniterScript2.Point)!,
                giggle = level.Sound("bush"),
                crackle = level.Sound("crack"),
                dryer = dryer,
            });
            middle.OnTap(script, b => b.Giggle());
            // A plain "on" would also set it alight.
            dryer.Add(new ConverterScript
            {
                target = middle,
                activationTo = nameof(ForestBossBushScript.BecomeFlammable),
                deactivationTo = nameof(ForestBossBushScript.BecomeInflammable),
            });
            return script;
        }
    }
}
