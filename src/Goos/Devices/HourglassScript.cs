namespace Pao.Goos;

/// <summary>A step turns it over. Its targets are on while the sand runs.</summary>
public sealed class HourglassScript : Component
{
    const float TurnTime = 0.5f;

    public float sandTime = 9;
    public TimerScript timer = null!;

    /// <summary>The sand above and below; each stands on its own end of the glass.</summary>
    public GameObject glass = null!, above = null!, below = null!;

    public Clip? turnSound, tick;

    public bool IsRunning { get; private set; }

    public void Activate()
    {
        if (!IsRunning) StartRoutine(Run());
    }

    /// <summary>The sand runs on.</summary>
    public void Deactivate()
    {
    }

    protected override void Start() => Fill(0);

    IEnumerator<Wait> Run()
    {
        IsRunning = true;
        Sound.Play(turnSound);
        timer.Activate();
        glass.RotateTo(180, TurnTime, Ease.OutBack);
        yield return Wait.Seconds(TurnTime);
        glass.RotateTo(0, 0); // it looks the same from both ends
        for (float rest = sandTime - TurnTime, wait = 0; rest > 0; rest -= Time.Delta, wait -= Time.Delta)
        {
            if (wait <= 0)
            {
                Sound.Play(tick);
                wait = 1;
            }
            Fill(rest / (sandTime - TurnTime));
            yield return Wait.Frame;
        }
        Fill(0);
        IsRunning = false;
    }

    void Fill(float share) =>
        (above.LocalScale, below.LocalScale) = (new Vector3(1, share, 1), new Vector3(1, 1 - share, 1));
}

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
                h.timer = level.Scene.Add(mark + " clock").Add<TimerScript>(t => (t.target, t.isActive, t.isLoopOnce,
                    t.delayActivationBySeconds, t.delayDeactivationBySeconds) = (doors, false, true, 0, h.sandTime));
            });
            all.Children[0].OnTap(script, h => h.glass.ShakeRotation(8, 0.5f));

            string runs = mark + " runs";
            level.PlainButton(plate, all);
            level.Riddle.When(plate, null, (now, _) => now.Do(runs));
            level.Riddle.Sign(runs, () => script.IsRunning);
            foreach (GameObject door in opens) level.Riddle.Open(door.Name, now => now.IsDone(runs));
            return script;
        }
    }
}
