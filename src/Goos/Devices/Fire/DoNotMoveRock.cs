namespace Pao.Goos;

/// <summary>A round stone that only roots hold. Without them it rolls off, and bowls over whoever sleeps in its way.</summary>
public sealed class DoNotMoveRock : Component
{
    const float RollTime = 1.4f, Turns = 540;

    public required FlameRoots rootsOnButton;
    public required GameObject look, knot;
    public Vector2 end;
    public required GameObject[] skittles;
    public required Collider2D solid;
    public required Clip rollSound, hitSound, yawn;

    bool isFree;

    /// <summary>All skittles lie, and the way is open.</summary>
    public bool HasBowled => solid.IsTrigger;

    protected override void Update()
    {
        if (isFree || !rootsOnButton.purged) return;
        isFree = true;
        StartRoutine(Roll());
    }

    IEnumerator<Wait> Roll()
    {
        knot.FadeTo(0, 0.8f);
        yield return Wait.Seconds(0.8f);
        Sound.Play(rollSound);
        look.RotateBy(Turns, RollTime, Ease.InQuad);
        GameObject.MoveBy(new Vector3(end, 0) - Position, RollTime, Ease.InQuad);
        yield return Wait.Seconds(RollTime * 0.7f);
        Sound.Play(hitSound);
        Sound.Play(yawn);
        foreach (GameObject skittle in skittles)
        {
            Vector2 place = (skittle.Position - solid.GameObject.Position).ToVector2();
            Vector2 away = Vector2.Normalize(place + new Vector2(Chance.Float(-1, 1), -0.5f));
            skittle.MoveBy(new Vector3(away * Chance.Float(2, 4), 0), 0.9f, Ease.OutQuad);
            skittle.RotateBy(Chance.Float(-300, 300), 0.9f, Ease.OutQuad);
            skittle.Children[0].FadeTo(0, 1.1f, Ease.InCubic);
        }
        yield return Wait.Seconds(RollTime * 0.3f);
        solid.IsTrigger = true;
        Sound.Play(rollSound);
        look.PunchScale(0.12f, 0.5f);
    }
}
