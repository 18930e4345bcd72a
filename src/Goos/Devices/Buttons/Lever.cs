namespace Pao.Goos;

public static class LeverBuilding
{
    /// <summary>How far behind the lever a goo stands that shoves it.</summary>
    const float Behind = 2.3f;

    extension(LevelBuilder level)
    {
        /// <param name="mark">Its slot: a line from off to on. To the riddle, "<paramref name="mark"/> is over" then.</param>
        public PullSwitchScript Lever(string mark, params GameObject[] targets)
        {
            Vector2[] slot = level.Plan.Line(mark);
            string isOver = IsOver(mark);
            level.Shove(mark + " push", slot[0], slot[^1], now => now.Do(isOver));
            level.Shove(mark + " back", slot[^1], slot[0], now => now.Undo(isOver));

            level.Thing("slot", mark).SiblingIndex = 0; // under everything else
            GameObject lever = level.Slider(mark, "handle", drag: 8, radius: 0.9f);
            level.Look("lever", lever);
            var script = lever.Add(new PullSwitchScript
            {
                targets = [.. targets],
                start = slot[0],
                end = slot[^1],
                sound = level.Sound("lever"),
            });
            level.Riddle.Sign(isOver, () => script.isActivated);
            return script;
        }

        void Shove(string spot, Vector2 from, Vector2 to, Func<Situation, Situation> then)
        {
            Vector2 way = Vector2.Normalize(to - from);
            level.Plan.AddSpot(spot, from - way * Behind, 0.8f);
            level.Riddle.When(spot, null, (now, _) => then(now));
            level.Riddle.Stroke(spot, to - way * 1.2f);
        }
    }

    /// <summary>What the riddle calls it when a lever has been shoved to its slot's end.</summary>
    public static string IsOver(string mark) => mark + " is over";
}
