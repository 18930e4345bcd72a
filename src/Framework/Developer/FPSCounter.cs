namespace Mox.Kaprio;

/// <summary>Shows how many pictures a second reach the screen.</summary>
public sealed class FPSCounter : Component
{
    public Label? _fpsText;

    /// <summary>Seconds between two readings.</summary>
    public float fpsLapse = 0.5f;

    int picturesBefore;
    double timer;
    bool forceUpdate;

    protected override void OnEnable() => (picturesBefore, timer, forceUpdate) = (Graphics.PicturesDrawn, 0, true);

    protected override void Update()
    {
        timer += Time.UnscaledDelta;
        if (!forceUpdate && timer <= fpsLapse) return;
        _fpsText!.Text = Math.Round((Graphics.PicturesDrawn - picturesBefore) / timer).ToString("0");
        (picturesBefore, timer, forceUpdate) = (Graphics.PicturesDrawn, 0, false);
    }
}
