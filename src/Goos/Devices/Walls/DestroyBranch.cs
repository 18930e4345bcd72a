namespace Pao.Goos;

/// <summary>A branch that takes its twigs along when it breaks.</summary>
public sealed class DestroyBranch : BreakableWallScript
{
    public GameObject walls = null!;

    protected override IEnumerator<Wait> BreakUtil(GameObject sturdy)
    {
        yield return Wait.For(base.BreakUtil(sturdy));
        walls.IsActive = false;
    }
}
