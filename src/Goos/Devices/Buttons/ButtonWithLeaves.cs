/*
 * Rings a button with seven leaves that keep it from being pressed until the bouncy goo has
 * knocked off the last one. In the scene each leaf counts itself on the button. The riddle keeps
 * its own account, a deed that the opening needs.
 */
namespace Pao.Goos;

public static class ButtonWithLeavesBuilding
{
    const int Count = 7;
    const float Around = 0.7f;

    extension(LevelBuilder level)
    {
        /// <summary>A button under leaves.</summary>
        public TriggerScript2 ButtonWithLeaves(string mark, GameObject opens)
        {
            string cleared = mark + " cleared";
            level.Riddle.When(mark, GooKind.Bouncy, (now, _) => now.Do(cleared));
            TriggerScript2 button = level.Button(mark, opens, needs: cleared);
            LeafCollision[] leaves = [.. Enumerable.Range(0, Count).Select(Leaf)];
            // A leaf goes inactive 0.8 seconds after its hit, so this comes true later than the
            // button's own count reaches 0.
            level.Riddle.Sign(cleared, () => leaves.All(leaf => !leaf.GameObject.IsActive));
            return button;

            LeafCollision Leaf(int i)
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * i / Count);
                GameObject leaf = level.Scene.Add("leaf", level.Things);
                (leaf.Tag, leaf.Layer, leaf.Position) = ("Leaf", GooLayers.Touchable, button.Position + Around * new Vector3(cos, sin, 0));
                // Leaf 4 gets 205.7 + 70 + 50, about 326 degrees.
                leaf.LocalAngle = 360f * i / Count + 70 + 50 * (i % 3);
                level.Look("leaf", leaf);
                leaf.Add(new CircleCollider2D { Radius = 0.5f, IsTrigger = true });
                return leaf.Add(new LeafCollision { targetTrigger = button, rustle = level.Sound("leaf") });
            }
        }
    }
}
