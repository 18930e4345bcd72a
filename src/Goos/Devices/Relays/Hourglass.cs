/*
 * Builds an hourglass twice over: as working objects in the scene and as rules for the riddle. A
 * press on the plate reaches HourglassScript, which starts a one-round timer; the timer signals
 * the doors object, whose gate script holds everything in opens. For the riddle, the same press
 * does one deed, and that deed opens each of them.
 */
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
            // TimerScript has a single target, so this one object stands in for however many opens
            // there are.
            doors.Add(new TriggerGateScript { targets = [.. opens] });
            var clock = level.Scene.Add(mark + " clock").Add(new TimerScript
            {
                target = doors,
                startsByItself = false,
                isLoopOnce = true,
                delayActivationBySeconds = 0,
            });
            var script = all.Add(new HourglassScript
            {
                timer = clock,
                glass = all.Children[0],
                above = all.FindAnywhere("hourglass-above")!,
                below = all.FindAnywhere("hourglass-below")!,
                turnSound = level.Sound("hourglass"),
                tick = level.Sound("tick"),
            });
            // The clock had to exist before the script, so its delay is filled in afterwards. With
            // 9 seconds, the turn takes 0.5 and the sand 8.5, so glass and doors finish together;
            // a later change to sandTime won't reach the clock.
            clock.delayDeactivationBySeconds = script.sandTime;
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
