/*
 * Decides when a finger lifts whether it meant this prop, and if so rolls down the curtain that
 * Awake found by its tag. StartTransition may also be called directly; its flag is never cleared,
 * so later calls do nothing.
 */
namespace Pao.Shell;

/// <summary>A prop that lets the curtain fall when it is tapped, once. A finger that lands just beside it counts too.</summary>
[Requires(typeof(Collider2D))]
public sealed class Transition_PAO : Component, IHearsTouches
{
    const string CurtainTag = "TransitionCurtain";
    const float Beside = 0.25f;

    public string loadingScene = "", transitionScene = "";

    GameObject? transitionCurtain;
    bool inTransition;

    public void StartTransition()
    {
        if (inTransition) return;
        inTransition = true;
        if (loadingScene != "" && transitionScene != "")
            transitionCurtain?.Need<CurtainController>().RollDownCurtain(loadingScene, transitionScene);
    }

    protected override void Awake() => transitionCurtain = World.Scenes.FindTagged(CurtainTag);

    void IHearsTouches.OnTouchUp(Gesture gesture)
    {
        // Where the finger came down counts, not where it lifted.
        Vector3 start = (gesture with { Position = gesture.StartPosition }).WorldPoint(0);
        RectF area = Need<Collider2D>().Bounds;
        // Widened on every side: an area of 2 by 1 becomes 2.5 by 1.5.
        var around = new RectF(area.X - Beside, area.Y - Beside, area.Width + 2 * Beside, area.Height + 2 * Beside);
        bool isOnIt = gesture.Picked == GameObject;
        if (!isOnIt && !around.Contains(new Vector2(start.X, start.Y))) return;
        bool wasDragged = isOnIt && gesture.Swipe.Length() > Gestures.Wobble;
        if (!wasDragged) StartTransition();
    }
}
