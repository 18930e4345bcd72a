using Pao.Shell.Games;

namespace Pao.Shell;

/// <summary>Red velvet before a game that plays on a stage. It opens when somebody sits there to see it.</summary>
public static class StageCurtains
{
    /// <summary>How far from the middle a curtain's inner edge hangs while it is open: beyond the screen.</summary>
    const float Open = 1000;

    /// <summary>Closed, they overlap a little.</summary>
    const float Closed = 30;

    static string Folder => AppFiles.PathOf("Shell", "Curtains");

    public static MinigameCurtainController Hang(SceneBuilder scene, GameKit kit)
    {
        // Whoever is too curious to wait may touch through them. The way home hangs before them.
        GameObject canvas = scene.Add<Canvas>(c => (c.Kind, c.TakesTouches, c.SortingOrder) = (CanvasKind.Screen, false, -1)).GameObject;
        canvas.Name = "stage curtains";
        var curtains = canvas.Add(new MinigameCurtainController
        {
            lCurtain = Cloth("left", -Open),
            rCurtain = Cloth("right", Open),
            curtainSound = Clip.Load(Path.Combine(Folder, "sounds", "velvet.ogg")),
            xEndValue = Closed,
            animTime = 1.7f,
        });
        curtains.rCurtain.GameObject.LocalScale = new Vector3(-1, 1, 1);
        canvas.Add<GameObjectEvents>(events =>
        {
            events.start.Add(curtains, (c, x) => c.RollCurtainL(new Vector2(x, 0)), Closed);
            events.start.Add(curtains, (c, x) => c.RollCurtainR(new Vector2(x, 0)), -Closed);
        });
        kit.OnSeen.Add(curtains, c => c.OpenCurtains());
        return curtains;

        RectTransform Cloth(string name, float x)
        {
            Sprite velvet = scene.Sprite(Path.Combine(Folder, "stage.svg"), "curtain");
            Image cloth = scene.Add(name, canvas).Add(new Image { Sprite = velvet });
            cloth.Rect.Pivot = velvet.Pivot;
            cloth.SetNativeSize();
            cloth.Rect.AnchoredPosition = new Vector2(x, 0);
            return cloth.Rect;
        }
    }
}
