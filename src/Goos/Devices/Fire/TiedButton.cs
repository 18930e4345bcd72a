/*
 * Builds a button bound by roots: the riddle opens the target only when the button is both freed
 * and pressed.
 */
namespace Pao.Goos;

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
            level.Riddle.When(mark, GooKind.Sticky, (now, _) => now.IsDone(CampfireBuilding.Candle) ? now.Do(free) : now);
            var button = level.PlainButton(mark, opens, new Button_Wines());
            // The roots hang on the button and reach 0.4 past its circle: a reach of 1 gives a
            // point 2.8 wide.
            FlameRoots roots = button.rootsOnButton = level.Roots(button.GameObject, level.Plan.Reach(mark) + 0.4f);
            level.Riddle.Sign(free, () => roots.purged);
        }
    }
}
