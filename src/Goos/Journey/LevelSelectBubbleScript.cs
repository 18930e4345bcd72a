namespace Pao.Goos.Journey;

/// <summary>Tells about a place on a map.</summary>
public abstract class LevelSelectBubbleScript : Component
{
    protected static Color White => new(0xFF, 0xF7, 0xE6);

    public void MoveBubble(LevelButton button)
    {
        GameObject.IsActive = true;
        UpdateBubble(button);
        this.ScaleFrom(0.6f, 0.5f, Ease.OutBack);
    }

    protected abstract void UpdateBubble(LevelButton button);
}
