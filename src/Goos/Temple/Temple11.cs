namespace Pao.Goos.Temple;

/// <summary>Turn the hourglass: the slit stays open while the sand runs. Bouncy makes it, and opens the gate from inside.</summary>
sealed class Temple11 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Hourglass("hourglass", "plate", level.Door("slit"));
        level.Button("latch", level.Door("gate", staysOpen: true));
        // The latch fills the passage behind the slit: nobody comes by without lying down on it.
        level.Riddle.When(LevelBuilder.Bath, GooKind.Bouncy, (now, _) => now.Do(Riddle.OpenedFor("gate")));
    }
}
