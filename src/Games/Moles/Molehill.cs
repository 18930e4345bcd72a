namespace Pao.Games.Moles;

/// <summary>Small fingers often hit the hill below a mole. That counts as well.</summary>
public sealed class Molehill : Component
{
    public required Mole mole;

    public void Tap()
    {
        GameObject.PunchScale(new Vector3(0.08f, -0.12f, 0), 0.5f);
        if (!mole.GameObject.IsActiveInHierarchy) return;
        if (mole.IsDown) mole.TapMiss();
        else mole.GoUnderground();
    }
}
