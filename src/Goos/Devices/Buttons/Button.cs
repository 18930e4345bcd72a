namespace Pao.Goos;

public static class ButtonBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle.</param>
        /// <param name="limit">How many must lie on it.</param>
        /// <param name="needs">A deed without which nothing happens.</param>
        public TriggerScript2 Button(string mark, GameObject opens, int limit = 1, string? needs = null)
        {
            level.Riddle.Open(opens.Name, now => now.IsPressed(mark, limit) && (needs is null || now.IsDone(needs)));
            return level.PlainButton(mark, opens, limit);
        }

        /// <summary>What it does is said to the riddle by whoever asks for it.</summary>
        public TriggerScript2 PlainButton(string mark, GameObject target, int limit = 1) =>
            level.PlainButton(mark, target, new TriggerScript2 { activationLimit = limit });

        /// <summary>Where whoever lies on a button can step off, so that it can be pressed again.</summary>
        internal void SpotBeside(string mark) =>
            level.Riddle.AddSpot(level.Plan.AddSpot("beside " + mark, level.Plan.Spot(mark) - new Vector2(0, 2.4f)));

        /// <summary>Around something that waits for somebody.</summary>
        internal GameObject Glow(GameObject thing, string name)
        {
            GameObject glow = level.Scene.Add(name, thing);
            glow.Add(new SpriteRenderer { Sprite = level.Scene.Sprite(GooSoul.Effects, "glow"), Color = new Color(255, 228, 138, 150) });
            return glow;
        }

        internal T PlainButton<T>(string mark, GameObject target, T trigger) where T : TriggerScript2
        {
            level.Riddle.AddSpot(mark);
            string look = level.Stage.Has(mark) ? mark : "button";
            GameObject button = level.Thing("button", mark);
            level.Area(button);
            level.Light(button, 4);
            trigger.targets = [target];
            trigger.indicators = level.Indicators(button, trigger);
            (trigger.onSprite, trigger.offSprite) = (button.FindAnywhere(look + "-on"), button.FindAnywhere(look + "-off"));
            trigger.passiveGlow = level.Glow(button, "PassiveGlow");
            trigger.passiveGlow.IsActive = false;
            (trigger.onSound, trigger.offSound) = (level.Sound("button-on"), level.Sound("button-off"));
            return button.Add(trigger);
        }
    }
}
