namespace Pao.Games.Letters;

/// <summary>Shows on a button which letter it leads to. Without one the button isn't there.</summary>
public sealed class ButtonLabel : Component
{
    const float Height = 0.8f;

    static readonly Color ink = new(255, 247, 230);

    public required GameObject label;

    /// <summary>Whether this is where to go next.</summary>
    public bool IsSelected { get; private set; }

    public void Select()
    {
        IsSelected = true;
        if (GameObject.IsActive) GameObject.PunchScale(0.25f, 1);
    }

    public void Deselect() => IsSelected = false;

    public void UpdateLabelsTracing(Letter? group)
    {
        GameObject.IsActive = group is not null;
        foreach (GameObject old in label.Children.ToArray()) old.Destroy();
        if (group is not null) Letter.Write(group.Sign.ToString(), label, Height, ink);
    }
}
