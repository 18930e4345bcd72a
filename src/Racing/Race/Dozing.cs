namespace Pao.Racing;

/// <summary>A control that falls asleep while it can't be used.</summary>
public sealed class Dozing : Component
{
    static readonly Color dusk = new(188, 178, 206);

    /// <summary>Closed eyes, which are only seen then.</summary>
    public required GameObject face;

    public bool isDisabled;

    public void EnableButton() => Change(false, Color.White);

    public void DisableButton() => Change(true, dusk);

    void Change(bool sleeps, Color color)
    {
        if (isDisabled == sleeps) return;
        isDisabled = face.IsActive = sleeps;
        foreach (SpriteRenderer part in GameObject.GetAllInChildren<SpriteRenderer>(includeInactive: true))
            if (!part.GameObject.IsWithin(face))
                part.Color = color;
    }
}
