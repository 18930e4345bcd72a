namespace Pao.Shell;

/// <summary>The same with its map in the upper left corner of the screen, to see what is on it.</summary>
public sealed class DrawWithMouse : DrawTracks
{
    const float ViewSize = 256;

    protected override void Start()
    {
        base.Start();
        var view = new GameObject("map", GameObject);
        view.Add<Canvas>(canvas => canvas.Kind = CanvasKind.Screen);
        RawImage picture = new GameObject("picture", view).Add(new RawImage { Picture = _splatMap, IsTouchTarget = false });
        picture.Rect.Pin(0, 1).SizeDelta = new Vector2(ViewSize);
    }
}
