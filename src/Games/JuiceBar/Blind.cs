namespace Pao.Games.JuiceBar;

/// <summary>Closing time: the bar's blind comes down with a sleeping slice of orange on it, and behind it everybody goes home.</summary>
static class Blind
{
    const string Drawing = "blind.svg";

    /// <summary>How high it hangs while only its cord is seen.</summary>
    const float RolledUp = 505;

    public static CurtainController Hang(SceneBuilder scene)
    {
        GameObject canvas = scene.Add<Canvas>(c => (c.Kind, c.SortingOrder) = (CanvasKind.Screen, -1)).GameObject;
        Image cloth = Show(scene, "blind", canvas);
        cloth.GameObject.Tag = "TransitionCurtain";
        cloth.Rect.AnchorMin = cloth.Rect.AnchorMax = new Vector2(0.5f, 1);
        cloth.Rect.AnchoredPosition = new Vector2(0, RolledUp);
        GameObject slice = Show(scene, "slice", cloth.GameObject).GameObject;
        Show(scene, "face", cloth.GameObject);
        var blind = cloth.GameObject.Add<CurtainController>(c => c.loadingAnim = slice);
        slice.Add<PeriodicalEvent>().Event.Add(blind, b => b.RotateLoading());
        return blind;
    }

    /// <summary>A sign to tap.</summary>
    public static void LowerBy(SceneBuilder scene, GameObject sign)
    {
        Hang(scene);
        sign.Add<TouchArea>();
        sign.Add<BoxCollider2D>(box => (box.Size, box.Offset) = (new Vector2(1.4f, 1.5f), new Vector2(0, -1.1f)));
        sign.Add<Transition_PAO>(t => (t.loadingScene, t.transitionScene) = ("JuiceBar", "Hub"));
        sign.AddSound(scene.Sound("blind"));
        sign.AddOnTap<PlayAttachedAudio>(s => s.PlayAudio());
    }

    /// <summary>A cord to pull.</summary>
    public static void LowerByCord(SceneBuilder scene)
    {
        CurtainController blind = Hang(scene);
        GameObject cord = Show(scene, "cord", blind.GameObject).GameObject;
        cord.AddOnTap<PAOBackToMain>(b => b.OnClick(), b => b.transitionCurtain = blind.GameObject);
        cord.AddSound(scene.Sound("blind"));
        cord.AddOnTap<PlayAttachedAudio>(s => s.PlayAudio());
    }

    /// <summary>Where it was drawn on the blind.</summary>
    static Image Show(SceneBuilder scene, string piece, GameObject parent)
    {
        Sprite sprite = scene.Sprite(Drawing, piece);
        Image image = scene.Add(piece, parent).Add<Image>(i => i.Sprite = sprite);
        image.Rect.Pivot = sprite.Pivot;
        image.SetNativeSize();
        image.Rect.AnchoredPosition = Vector2.Zero;
        return image;
    }
}
