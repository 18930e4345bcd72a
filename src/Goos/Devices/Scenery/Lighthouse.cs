namespace Pao.Goos;

public static class LighthouseBuilding
{
    /// <summary>As wide as a wall.</summary>
    const float Water = 80 / LevelPlan.Unit;

    extension(LevelBuilder level)
    {
        /// <param name="mark">A piece of the level's drawing with the parts "mark-on" and "mark-off". It is off at first.</param>
        public SetActiveOnMouseScript Lighthouse(string mark)
        {
            GameObject lamp = level.Thing("lighthouse", mark);
            lamp.Add(new AudioSource { Clip = level.Sound("lamp") });
            GameObject light = lamp.FindAnywhere(mark + "-on")!;
            var script = lamp.Add(new SetActiveOnMouseScript { toggle = true, targetObjects = [light, lamp.FindAnywhere(mark + "-off")!] });
            lamp.Children[0].OnPress(script, s => s.Press());
            level.Riddle.Tap(mark, now => now.IsDone(IsLit(mark)) ? now.Undo(IsLit(mark)) : now.Do(IsLit(mark)));
            level.Riddle.Sign(IsLit(mark), () => light.IsActive);
            return script;
        }
    }

    extension(SetActiveOnMouseScript lamp)
    {
        /// <summary>Where it isn't, there is water.</summary>
        /// <param name="mark">A line along the water, as long as the bridge is wide.</param>
        /// <param name="ofLight">It is there while the lamp is lit, or else while it isn't.</param>
        /// <param name="leadsToBath">Otherwise the riddle needn't know it.</param>
        public void Bridge(LevelBuilder level, string mark, bool ofLight, bool leadsToBath = true)
        {
            GameObject bridge = level.Thing(ofLight ? "light-bridge" : "shadow-bridge", mark), water = level.Scene.Add(mark, level.Things);
            (water.Position, water.LocalAngle, water.Tag) = (bridge.Position, bridge.LocalAngle, "Wall");
            level.Bar(water, Water);
            (bridge.IsActive, water.IsActive) = (!ofLight, ofLight);
            lamp.targetObjects.AddRange([bridge, water]);
            string isLit = IsLit(lamp.GameObject.Name);
            if (leadsToBath) level.Riddle.Open(mark, now => now.IsDone(isLit) == ofLight);
        }
    }

    internal static string IsLit(string lamp) => lamp + " is lit";
}
