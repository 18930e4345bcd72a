namespace Pao.Goos;

/// <summary>A button that roots have tied up. Once they are gone, whoever comes anew presses it.</summary>
public sealed class Button_Wines : TriggerScript2
{
    public FlameRoots rootsOnButton = null!;

    protected override void TriggerOn()
    {
        if (rootsOnButton.purged) base.TriggerOn();
        else rootsOnButton.Resist();
    }
}

public static class TiedButtonBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Sticky must singe its roots before anybody can press it.</summary>
        /// <param name="mark">A circle.</param>
        public void TiedButton(string mark, GameObject opens)
        {
            string free = mark + " is free";
            level.Riddle.Open(opens.Name, now => now.IsPressed(mark) && now.IsDone(free));
            level.Riddle.When(mark, "StickyGoo", (now, _) => now.IsDone(FireBuilding.Candle) ? now.Do(free) : now);
            var button = level.PlainButton<Button_Wines>(mark, opens);
            FlameRoots roots = button.rootsOnButton = level.Roots(button.GameObject, level.Plan.Reach(mark) + 0.4f);
            level.Riddle.Sign(free, () => roots.purged);
        }
    }
}
