namespace Pao.Games.FruitCatch;

/// <summary>Where the last core fell, a tree grows within a few breaths, and the worm has a new house.</summary>
public sealed class CoreTree : Component
{
    /// <summary>Until the last core lies still.</summary>
    const float TimeToLand = 1.4f;

    /// <summary>How far from the middle it may stand, so that all of it is seen.</summary>
    const float Room = 4.5f;

    public required GameKit kit;
    public required FruityEndController harvest;
    public required GameObject tree;
    public required Clip grows, aTree;
    public required Character guest;

    public void Begin()
    {
        harvest.GameObject.IsActive = true;
        StartRoutine(Grow());
    }

    IEnumerator<Wait> Grow()
    {
        while (harvest.textCount == 0 || harvest.count > 0) yield return Wait.Frame;
        yield return Wait.Seconds(TimeToLand);
        GameObject core = harvest.Last!;
        tree.LocalPosition = tree.LocalPosition with { X = Math.Clamp(core.Position.X, -Room, Room) };
        yield return Wait.For(core.ScaleTo(0, 0.3f, Ease.InBack));
        core.Destroy();

        Sound.Play(grows);
        tree.IsActive = true;
        tree.Need<Animator>().Play(Prop.Rest);
        yield return Wait.Seconds(GladeActs.Grow.Length);
        kit.Celebrate();
        guest.Say(aTree);
        guest.Cheer();
        harvest.OfferRestart();
    }
}
