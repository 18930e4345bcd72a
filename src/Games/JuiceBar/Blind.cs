using Mox.Kaprio.Easings;
using Mox.Kaprio.TweenIT;

namespace Pao.Games.JuiceBar;

/// <summary>
/// Closing time: whoever taps the bar's sign can reach a cord for a moment. When that is let go, however far it was pulled, the blind
/// comes down with a sleeping slice of orange on it, and behind it everybody goes home.
/// </summary>
static class Blind
{
    const string Drawing = "blind.svg";

    /// <summary>How high it hangs while nobody sees it.</summary>
    const float RolledUp = 505;

    /// <summary>Where the cord hangs, from the left edge to the right one.</summary>
    const float CordPlace = 0.93f;

    public static void HangBehind(SceneBuilder scene, GameObject sign)
    {
        CurtainController blind = Hang(scene);
        Image picture = Show(scene, "cord", blind.GameObject.Parent!);
        GameObject cord = picture.GameObject;
        picture.Rect.AnchorMin = picture.Rect.AnchorMax = new Vector2(CordPlace, 1);
        picture.Rect.Pivot = new Vector2(0.5f, 0);
        var easing = new EasingDefinition(EEasingType.ExpoOut);
        var way = cord.Add(new MoveInScreenTween
        {
            _destionationAnchor = new Vector2(CordPlace, 1),
            _destionationPivot = new Vector2(0.5f, 1),
            _varyingDuration = 2.5f,
            _startWhenActivated = false,
            _easing = easing,
            _loopingType = ELoopingType.PingPong,
            _pingPongEndAfterOneLoop = true,
            _pingPongEasingBackCurve = easing,
        });
        sign.OnTap(way, w => w.Show());
        cord.OnRelease(cord.Add(new PAOBackToMain { transitionCurtain = blind.GameObject }), b => b.OnClick());
        FallAsleep(scene, cord, blind);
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
        var blind = cloth.GameObject.Add(new CurtainController { loadingAnim = slice });
        slice.Add<PeriodicalEvent>().Event.Add(blind, b => b.RotateLoading());
        return blind;
    }

    /// <summary>It snores until it is fast asleep.</summary>
    static void FallAsleep(SceneBuilder scene, GameObject handle, CurtainController blind)
    {
        GameObject snoring = Show(scene, "snoring", blind.GameObject).GameObject;
        snoring.Add<CanvasGroup>();
        var fade = snoring.Add(new CanvasGroupFadeOutTween
        {
            _varyingDelay = 0.3f,
            _varyingDuration = 1,
            _startWhenActivated = false,
            _easing = new EasingDefinition(EEasingType.CubicIn),
        });
        handle.AddSound(scene.Sound("blind"));
        handle.OnRelease(handle.Add<PlayAttachedAudio>(), h => h.PlayAudio());
        handle.OnRelease(fade, f => f.Run());
    }

    /// <summary>Where it was drawn on the blind.</summary>
    static Image Show(SceneBuilder scene, string piece, GameObject parent)
    {
        Sprite sprite = scene.Sprite(Drawing, piece);
        Image image = scene.Add(piece, parent).Add(new Image { Sprite = sprite });
        image.Rect.Pivot = sprite.Pivot;
        image.SetNativeSize();
        image.Rect.AnchoredPosition = Vector2.Zero;
        return image;
    }
}
