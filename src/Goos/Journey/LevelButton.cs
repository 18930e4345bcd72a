namespace Pao.Goos.Journey;

/// <summary>A place on a map to which the goos travel: a world, or a level of one.</summary>
public abstract class LevelButton : LinePoint
{
    public required LevelSelectMenuScript menu;

    /// <summary>The larger it is, the larger are the goos on it.</summary>
    public float size = 1;

    /// <summary>Where lines lead from here.</summary>
    public List<LevelButton> connectedButtons = [];

    /// <summary>Lines to these, from the earlier to the later.</summary>
    public List<LevelNumbersLine> levelNumbersLines = [];

    /// <summary>Also its ways to others are open.</summary>
    public abstract bool IsPassed { get; }

    /// <summary>A tap.</summary>
    public virtual void LoadLevel()
    {
        if (levelActive) menu.SelectedButton(this);
        else Refuse();
    }

    /// <summary>What the goos do once they stand here.</summary>
    public abstract IEnumerator<Wait> Enter();

    protected abstract void Refuse();
}
