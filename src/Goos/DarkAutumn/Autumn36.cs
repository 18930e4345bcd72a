using static Pao.Goos.CampBushBuilding;

namespace Pao.Goos.DarkAutumn;

/// <summary>These bushes are too green to burn. A button dries them; then the ember cart may come.</summary>
sealed class Autumn36 : Level
{
    const string Push = "cart push";

    static readonly string arrived = StoneBuilding.StoneIsThere("cart");

    public override void Build(LevelBuilder level)
    {
        for (int i = 1; i <= 3; i++) level.PlainButton($"button-{i}", level.GreenBush($"shrub-{i}").dryer);
        level.Riddle.Extras.Add("shrub-3");

        level.Riddle.When(Push, null, (now, _) => now.IsPressed("button-1") ? now.Do(Burnt("shrub-1")) : now);
        level.EmberCart("cart", blockedBy: "shrub-1");
        // Both stand where the cart stops.
        foreach (int i in new[] { 2, 3 })
            foreach (string spot in new[] { Push, $"button-{i}" })
                level.Riddle.When(spot, null, (now, _) =>
                    now.IsDone(arrived) && now.IsPressed($"button-{i}") ? now.Do(Burnt($"shrub-{i}")) : now);
    }
}
