namespace Pao.Goos.DarkAutumn;

/// <summary>
/// Push the ember cart along a row of lanterns. Each wakes as it passes; the last opens the gate. Somebody has left his loaf on the rails.
/// </summary>
sealed class Autumn20 : Level
{
    const int Lanterns = 4;

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        GameObject gate = level.Door("gate", staysOpen: true);
        var all = level.Scene.Add(new TriggerGateScript { targets = [gate], activationThreshold = Lanterns });
        for (int i = 1; i <= Lanterns; i++) level.PlainLantern($"lantern-{i}", all.GameObject);
        level.Rock("loaf", "loaf");
        level.EmberCart("cart", blockedBy: "loaf");
        level.Riddle.Open("gate", now => now.IsDone(StoneBuilding.StoneIsThere("cart")));
        level.Embers("embers");
    }
}
