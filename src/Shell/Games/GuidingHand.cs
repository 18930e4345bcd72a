namespace Pao.Shell.Games;

/// <summary>
/// An arm that shows how to play, without a word: soon after the start, and again whenever nobody has touched anything for a while.
/// Any touch sends it away, unless it insists.
/// </summary>
public sealed class GuidingHand : Component, IHearsTouches
{
    /// <summary>How it taps, and how long it holds a thing before it carries it.</summary>
    internal const int Taps = 2;
    internal const float BetweenTaps = Reach + Back, Pause = 0.2f;

    const float Size = 1.3f, TracingSpeed = 5, Reach = 0.16f, Back = 0.4f;

    /// <summary>While there is nothing to show, it looks again after so many seconds.</summary>
    const float Glance = 0.1f;

    /// <summary>Seconds without a touch before it comes for the first time, and from then on.</summary>
    public float first = 2, patience = 9;

    public required GameObject arm, ring;
    public required GameKit kit;

    static readonly Vector3 beside = new(0.35f, -0.35f, 0);

    Func<Hint?>? next, example;
    Hint? insistedOn;
    GameObject? aim;
    Vector3 away;
    Routine? showing;
    float quiet, wait;
    bool isAwake;

    /// <summary>The move that fits now. A finished level leads on to the next, and a finished game begins anew.</summary>
    internal Hint? Next => kit.next.IsActive ? new Hint(kit.next) : next?.Invoke() ?? (kit.Offered is { } button ? new Hint(button) : null);

    /// <summary>The answer stays with whoever asked for it.</summary>
    internal Hint? Shown => insistedOn ?? (Next is { IsAnswer: true } ? example?.Invoke() : Next);

    public bool IsShowing => showing is { IsDone: false };

    /// <summary>Tells it how to find a good move each time. Null is no move at present.</summary>
    /// <param name="example">What it shows instead while the next move is an answer: how one plays, not what is right.</param>
    public void Shows(Func<Hint?> next, Func<Hint?>? example = null)
    {
        (this.next, this.example) = (next, example);
        (quiet, wait) = (0, first);
    }

    /// <summary>Shows a move at once, also to a child whose finger is busy with something else.</summary>
    public void Insist(Hint hint)
    {
        Vanish();
        (insistedOn, quiet, wait) = (hint, 0, patience);
        showing = StartRoutine(Show(hint));
    }

    /// <summary>The loading screen has gone: from now on a child can see it.</summary>
    internal void Wake() => isAwake = true;

    internal static GuidingHand Build(GameKit kit, Artwork sheet) => kit.GameObject.Add(new GuidingHand
    {
        kit = kit,
        arm = sheet.Piece("hand"),
        ring = sheet.Piece("ring"),
    });

    protected override void Update()
    {
        if (!isAwake || IsShowing) return;
        quiet += Time.Delta;
        if (quiet < wait) return;
        if (Shown is not { } hint)
        {
            quiet = wait - Glance;
            return;
        }
        (quiet, wait) = (0, patience);
        showing = StartRoutine(Show(hint));
    }

    /// <summary>What it points at may fly about.</summary>
    protected override void LateUpdate()
    {
        if (aim is null) return;
        if (aim == null || !aim.IsActiveInHierarchy) Vanish();
        else arm.Position = kit.OnScreen(aim) + away;
    }

    void IHearsTouches.OnTouchHeld(Gesture gesture)
    {
        if (gesture.Rests) return;
        quiet = 0;
        wait = patience;
        if (insistedOn is null) Vanish();
    }

    /// <summary>At once, also when it insists.</summary>
    public void Vanish()
    {
        showing?.Stop();
        arm.StopTweens();
        aim = null;
        insistedOn = null;
        arm.IsActive = ring.IsActive = false;
    }

    IEnumerator<Wait> Show(Hint hint)
    {
        arm.IsActive = true;
        float side = hint.IsFromLeft ? -1 : 1;
        arm.LocalScale = new Vector3(Size * side, Size, Size);
        arm.LocalAngle = 0;
        arm.Position = kit.OnScreen(hint.What) + new Vector3(3 * side, -3, 0);
        arm.Need<SpriteRenderer>().Color = Color.White with { A = 0 };
        arm.FadeTo(1, 0.3f, Ease.Linear);
        yield return Wait.For(GoTo(hint.What, beside, 0.9f, Ease.OutCubic));
        yield return Wait.For(hint.IsTap ? TapTwice() : Carry(hint));
        aim = null;
        arm.MoveBy(new Vector3(2 * side, -2, 0), 0.6f, Ease.InCubic);
        yield return Wait.For(arm.FadeTo(0, 0.5f, Ease.InQuad));
        insistedOn = null;
        arm.IsActive = ring.IsActive = false;
    }

    IEnumerator<Wait> TapTwice()
    {
        for (int taps = Taps; taps > 0; taps--)
        {
            // Meanwhile it may have hidden, and another one come out.
            if (Shown is not { IsTap: true } now) yield break;
            if (now.What != aim) yield return Wait.For(GoTo(now.What, beside, 0.5f, Ease.OutCubic));
            yield return Wait.For(GoTo(now.What, Vector3.Zero, Reach, Ease.InQuad));
            Ripple(arm.Position);
            yield return Wait.For(GoTo(now.What, beside, Back, Ease.OutCubic));
        }
    }

    IEnumerator<Wait> Carry(Hint hint)
    {
        yield return Wait.For(GoTo(hint.What, Vector3.Zero, Reach, Ease.InQuad));
        Ripple(arm.Position);
        yield return Wait.Seconds(Pause);
        if (hint.Along.Count > 0)
        {
            aim = null;
            yield return Wait.For(Trace(hint.Along));
        }
        if (hint.To is { } target && target != null) yield return Wait.For(GoTo(target, Vector3.Zero, 1.1f, Ease.InOutSine));
        yield return Wait.Seconds(hint.Rest);
        Ripple(arm.Position);
    }

    /// <summary>Stays with it from then on.</summary>
    Tween GoTo(GameObject goal, Vector3 besideIt, float seconds, Ease ease)
    {
        (aim, away) = (goal, arm.Position - kit.OnScreen(goal));
        return arm.TweenValue(away, besideIt, seconds, way => away = way, ease);
    }

    Tween Trace(IReadOnlyList<Vector3> line)
    {
        Vector3[] places = [.. line.Select(kit.OnScreen)];
        float length = places.Zip(places.Skip(1), Vector3.Distance).Sum();
        return arm.MoveAlong(places, 0.6f + length / TracingSpeed, Ease.InOutSine);
    }

    void Ripple(Vector3 place)
    {
        ring.IsActive = true;
        ring.Position = place;
        ring.LocalScale = new Vector3(0.4f);
        ring.Need<SpriteRenderer>().Color = Color.White;
        ring.ScaleTo(1.3f, 0.5f, Ease.OutCubic);
        ring.FadeTo(0, 0.5f, Ease.InQuad);
    }
}
