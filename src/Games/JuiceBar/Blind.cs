using Mox.Kaprio.Easings;
using Mox.Kaprio.TweenIT;

namespace Pao.Games.JuiceBar;

/// <summary>Closing time: the bar's blind comes down with a sleeping slice of orange on it, and behind it everybody goes home.</summary>
static class Blind
{
    const string Drawing = "blind.svg";

    /// <summary>How high it hangs while nobody sees it.</summary>
    const float RolledUp = 505;

    /// <summary>Where the cord hangs, from the left edge to the right one.</summary>
    const float CordPlace = 0.83f;

    /// <summary>A sign to tap.</summary>
    public static void LowerBy(SceneBuilder scene, GameObject sign)
    {
        CurtainController blind = Hang(scene);
        sign.Add<TouchArea>();
        sign.Add<BoxCollider2D>(box => (box.Size, box.Offset) = (new Vector2(1.4f, 1.5f), new Vector2(0, -1.1f)));
        sign.Add<Transition_PAO>(t => (t.loadingScene, t.transitionScene) = ("JuiceBar", "Hub"));
        FallAsleep(scene, sign, blind);
    }

    /// <summary>A cord that comes within reach when somebody calls it.</summary>
    public static MoveInScreenTween LowerByCord(SceneBuilder scene)
    {
        CurtainController blind = Hang(scene);
        Image picture = Show(scene, "cord", blind.GameObject.Parent!);
        GameObject cord = picture.GameObject;
        picture.Rect.AnchorMin = picture.Rect.AnchorMax = new Vector2(CordPlace, 1);
        picture.Rect.Pivot = new Vector2(0.5f, 0);
        var way = cord.Add<MoveInScreenTween>(m =>
        {
            (m._destionationAnchor, m._destionationPivot) = (new Vector2(CordPlace, 1), new Vector2(0.5f, 1));
            (m._varyingDuration, m._startWhenActivated, m._easing) = (0.7f, false, new EasingDefinition(EEasingType.QuadInOut));
        });
        cord.AddOnTap<PAOBackToMain>(b => b.OnClick(), b => b.transitionCurtain = blind.GameObject);
        cord.OnTap(way, w => w.Hide());
        FallAsleep(scene, cord, blind);
        return way;
    }

    static CurtainController Hang(SceneBuilder scene)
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

    /// <summary>It snores until it is fast asleep.</summary>
    static void FallAsleep(SceneBuilder scene, GameObject handle, CurtainController blind)
    {
        GameObject snoring = Show(scene, "snoring", blind.GameObject).GameObject;
        snoring.Add<CanvasGroup>();
        var fade = snoring.Add<CanvasGroupFadeOutTween>(f =>
        {
            (f._varyingDelay, f._varyingDuration, f._startWhenActivated) = (0.6f, 2.5f, false);
            f._easing = new EasingDefinition(EEasingType.CubicIn);
        });
        handle.AddSound(scene.Sound("blind"));
        handle.AddOnTap<PlayAttachedAudio>(h => h.PlayAudio());
        handle.OnTap(fade, f => f.Run());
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
