namespace Pao.Goos;

public static class BellsBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>
        /// Bells "bell-1", "bell-2" and so on, each with a button "buoy-1" beside it. One rings until somebody finds its button, and
        /// then the next. The last one opens the door.
        /// </summary>
        public void Bells(int count, GameObject door)
        {
            SequencerScript row = level.Scene.Add("row of bells").Add(new SequencerScript { isTurnaround = false });
            for (int i = 1; i <= count; i++)
            {
                string mark = $"buoy-{i}", isFound = mark + " is found", before = $"buoy-{i - 1} is found";
                GameObject bell = level.Thing("bell", $"bell-{i}");
                float side = level.Plan.Spot(bell.Name).X / LevelPlan.Width;
                bell.Add(new AudioSource { Clip = level.Sound("bell"), Loop = true, Volume = 0.7f, Pan = side * 1.6f });
                bell.Add<MuteScript>();
                GameObject waves = bell.FindAnywhere("bell-waves")!;
                waves.Add<SqueezeEffect>();
                waves.Need<SpriteRenderer>().SortingOrder = 1; // seen through the fog
                bell.Add(new EnablingScript { target = waves, isPermanent = false });

                TriggerScript2 button = level.PlainButton(mark,
                    Wire(row.GameObject, Messages.Activate, at: i < count ? $"bell-{i + 1}" : door.Name));
                bell.Add(new EnablingScript { target = button.GameObject });
                button.targets.AddRange([Wire(bell, Messages.Deactivate, at: mark),
                    Wire(button.GameObject, nameof(TriggerScript2.ActivateAndLock), at: mark)]);
                button.GameObject.IsActive = false;
                row.sequenceArray.Add(bell);
                bool isFirst = i == 1;
                level.Riddle.When(mark, null, (now, _) => isFirst || now.IsDone(before) ? now.Do(isFound) : now);
                level.Riddle.Sign(isFound, () => button.isActivated);
                if (i == count) level.Riddle.Open(door.Name, now => now.IsDone(isFound));
            }
            row.sequenceArray.Add(door);
            level.Scene.Add("first bell").Add(new TimerScript { target = row.GameObject, isLoopOnce = true });

            // The button's sparks fly to where the wire lies.
            GameObject Wire(GameObject target, string message, string at)
            {
                GameObject wire = level.Scene.Add("wire");
                wire.Position = new Vector3(level.Plan.Spot(at), 0);
                wire.Add(new ConverterScript { target = target, activationTo = message });
                return wire;
            }
        }
    }
}
