namespace Pao.Goos;

/// <summary>Passes the first signal on and never takes it back.</summary>
public sealed class LatchScript : Component, ISignals
{
    public required GameObject target;

    public bool IsOn { get; private set; }

    IEnumerable<Signal> ISignals.Signals => [new Signal(target, Messages.Activate)];

    public void Activate()
    {
        if (IsOn) return;
        IsOn = true;
        target.Send(Messages.Activate);
    }

    public void Deactivate()
    {
    }
}

public static class LatchBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A button that opens gates for good, also such as others only open while they are pressed.</summary>
        public void LastingButton(string mark, params GameObject[] opens)
        {
            string pressed = WasPressed(mark);
            level.Riddle.When(mark, null, (now, _) => now.Do(pressed));
            TriggerScript2? button = null;
            foreach (GameObject gate in opens)
            {
                GameObject wire = level.Scene.Add($"{mark} wire to {gate.Name}");
                wire.Position = gate.Position; // the button's sparks fly there
                var latch = wire.Add(new LatchScript { target = gate });
                if (button is null) button = level.PlainButton(mark, wire);
                else button.targets.Add(wire);
                level.Riddle.Open(gate.Name, now => now.IsDone(pressed));
                level.Riddle.Sign(pressed, () => latch.IsOn);
            }
        }
    }

    /// <summary>What the riddle calls it when somebody has lain on such a button.</summary>
    internal static string WasPressed(string button) => button + " was pressed";
}
