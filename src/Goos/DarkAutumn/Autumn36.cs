using static Pao.Goos.CampBushBuilding;

namespace Pao.Goos.DarkAutumn;

/// <summary>These bushes are too green to burn. A button dries them; then the ember cart may come.</summary>
sealed class Autumn36 : Level
{
    const string Push = "cart push";

    static readonly string arrived = StoneBuilding.StoneIsThere("cart");

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        for (int i = 1; i <= 2; i++) level.PlainButton($"button-{i}", level.GreenBush($"shrub-{i}").dryer);
        level.Embers("embers");

        level.Riddle.When(Push, null, (now, _) => now.IsPressed("button-1") ? now.Do(Burnt("shrub-1")) : now);
        level.EmberCart("cart", blockedBy: "shrub-1");
        // The second one stands where the cart stops.
        foreach (string spot in new[] { Push, "button-2" })
            level.Riddle.When(spot, null, (now, _) => now.IsDone(arrived) && now.IsPressed("button-2") ? now.Do(Burnt("shrub-2")) : now);
    }
}
