using Mox.Kaprio.Cheats;

namespace Mox.Kaprio;

/// <summary>What developers find at a game's upper edge: a button that opens its cheats, and how many pictures a second it shows.</summary>
public static class DeveloperCorner
{
    static readonly Vector2 plate = new(300, 48);

    public static void Build<T>(SceneBuilder scene, T cheats) where T : CheatsWindow
    {
        GameObject screen = scene.Add<Canvas>(c => (c.Kind, c.SortingOrder) = (CanvasKind.Screen, short.MaxValue)).GameObject;
        screen.Name = "Developer";
        screen.Add<RemoveFromRelease>();

        GameObject opener = DeveloperButton.Add(screen, "Cheats", plate).GameObject;
        opener.Rect!.Pin(0.5f, 1);
        Image used = new GameObject("used", opener).Add(new Image { Color = new Color(0xDE, 0x5B, 0x47), IsTouchTarget = false });
        used.Rect.Pin(0, 0.5f).SizeDelta = new Vector2(12, plate.Y);
        used.GameObject.IsActive = false;
        opener.Add(new CheatsOpenButton { cheatsUsedIndicator = used });
        cheats.statusText = opener.GetInChildren<Label>();
        screen.Add(cheats);

        GameObject counter = DeveloperButton.Add(screen, "FPS", new Vector2(90, plate.Y)).GameObject;
        counter.Rect!.Pin(0.5f, 1, new Vector2(plate.X / 2 + 60, 0));
        counter.Add(new FPSCounter { _fpsText = counter.GetInChildren<Label>() });
        counter.IsActive = false;
    }
}
