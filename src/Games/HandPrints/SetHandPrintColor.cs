namespace Pao.Games.HandPrints;

/// <summary>A bowl of paint. Its mouse shows a hand as long as the bowl is chosen.</summary>
[Requires(typeof(AudioSource))]
public sealed class SetHandPrintColor : Component, IPointerUp
{
    public Color color;
    public required DrawHandprints drawHandprints;
    public required GameObject myHandle;

    public void SetColor()
    {
        drawHandprints.SelectPaintBucket(this);
        myHandle.LocalScale = new Vector3(1, 0.5f, 1);
        myHandle.ScaleTo(1, 0.35f, Ease.OutBack);
        Need<AudioSource>().Play();
    }

    /// <summary>A finger that was dipped in and goes to the wall has paint on it.</summary>
    void IPointerUp.OnPointerUp(Gesture gesture)
    {
        if (gesture is { HasLeft: true, Swipe.Y: > 0 } && gesture.UnderFinger == drawHandprints.GameObject) drawHandprints.Print(gesture, color);
    }

    public void MarkSelected(bool isSelected) => myHandle.IsActive = isSelected;
}
