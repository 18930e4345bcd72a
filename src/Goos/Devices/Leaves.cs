namespace Pao.Goos;

/// <summary>A leaf that lies on a button. Only the bouncy goo romps it off.</summary>
public sealed class LeafCollision : Component
{
    public TriggerScript2 targetTrigger = null!;
    public Clip? rustle;

    bool isHit;

    protected override void Start() => targetTrigger.LeafEnter();

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (isHit || other.GameObject.Name != "BouncyGoo") return;
        isHit = true;
        Sound.Play(rustle);
        Vector3 away = Vector3.Normalize(Position - other.GameObject.Position);
        GameObject.MoveBy(away * 2.2f, 0.8f, Ease.OutCubic);
        GameObject.RotateBy(200, 0.8f, Ease.OutCubic);
        GameObject.Children[0].FadeTo(0, 0.8f, Ease.InQuad);
        targetTrigger.LeafExit();
        CallLater(nameof(KillMe), 0.8f);
    }

    void KillMe() => GameObject.IsActive = false;
}

public static class LeavesBuilding
{
    const int Count = 7;
    const float Around = 0.7f;

    extension(LevelBuilder level)
    {
        /// <summary>A button under leaves.</summary>
        public TriggerScript2 ButtonWithLeaves(string mark, GameObject opens)
        {
            string cleared = mark + " cleared";
            level.Riddle.When(mark, "BouncyGoo", (now, _) => now.Do(cleared));
            TriggerScript2 button = level.Button(mark, opens, needs: cleared);
            LeafCollision[] leaves = [.. Enumerable.Range(0, Count).Select(Leaf)];
            level.Riddle.Sign(cleared, () => leaves.All(leaf => !leaf.GameObject.IsActive));
            return button;

            LeafCollision Leaf(int i)
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * i / Count);
                GameObject leaf = level.Scene.Add("leaf", level.Things);
                (leaf.Layer, leaf.Position) = (GooLayers.Touchable, button.Position + Around * new Vector3(cos, sin, 0));
                leaf.LocalAngle = 360f * i / Count + 70 + 50 * (i % 3);
                level.Look("leaf", leaf);
                leaf.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (0.5f, true));
                return leaf.Add<LeafCollision>(l => (l.targetTrigger, l.rustle) = (button, level.Sound("leaf")));
            }
        }
    }
}
