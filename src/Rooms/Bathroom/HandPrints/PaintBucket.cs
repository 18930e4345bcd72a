namespace Pao.Rooms.Bathroom;

/// <summary>Gives the wall its colour. Whoever holds the brush looks out of the bucket that is chosen.</summary>
[Requires(typeof(AudioSource))]
public sealed class PaintBucket : Component
{
    public required HandPrintWallController handPrintWallController;
    public string paintColor = "";
    public required GameObject brush;

    public void On_TouchStart() => ActivateColor();

    public void DeactivateColor() => HideBrush();

    public void ShowBrush()
    {
        brush.IsActive = true;
        brush.LocalScale = new Vector3(1, 0.4f, 1);
        brush.ScaleTo(1, 0.35f, Ease.OutBack);
    }

    public void HideBrush() => brush.IsActive = false;

    void ActivateColor()
    {
        ShowBrush();
        Need<AudioSource>().Play();
        handPrintWallController.ChangeColor(paintColor);
    }
}
