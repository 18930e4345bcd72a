namespace Pao.Goos;

public static class HourglassBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>An hourglass in the level's world, turned by whoever comes to a plate.</summary>
        /// <param name="mark">Where it stands.</param>
        /// <param name="opens">Open while its sand runs.</param>
        public HourglassScript Hourglass(string mark, string plate, params GameObject[] opens)
        {
            GameObject all = level.Thing("hourglass", mark), doors = level.Scene.Add(mark + " doors");
            doors.Add<TriggerGateScript>(g => g.targets.AddRange(opens));
            var script = all.Add<HourglassScript>(h =>
            {
                (h.glass, h.above, h.below) = (all.Children[0], all.FindAnywhere("hourglass-above")!, all.FindAnywhere("hourglass-below")!);
                (h.turnSound, h.tick) = (level.Sound("hourglass"), level.Sound("tick"));
                h.timer = level.Scene.Add(mark + " clock").Add<TimerScript>(t =>
                {
                    t.target = doors;
                    t.startsByItself = false;
                    t.isLoopOnce = true;
                    t.delayActivationBySeconds = 0;
                    t.delayDeactivationBySeconds = h.sandTime;
                });
            });
            all.Children[0].OnTap(script, h => h.glass.ShakeRotation(8, 0.5f));

            string runs = mark + " runs";
            level.PlainButton(plate, all);
            level.SpotBeside(plate);
            // A plate on which somebody lies already isn't pressed anew.
            level.Riddle.When(plate, null, (now, _) => now.IsPressed(plate, 2) ? now : now.Do(runs));
            level.Riddle.Sign(runs, () => script.IsRunning);
            foreach (GameObject door in opens) level.Riddle.Open(door.Name, now => now.IsDone(runs));
            return script;
        }
    }
}
