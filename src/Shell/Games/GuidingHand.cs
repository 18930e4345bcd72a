namespace Pao.Shell.Games;

/// <summary>
/// An arm that shows how to play, without a word: soon after the start, and again whenever nobody has touched anything for a while.
/// Any touch sends it away.
/// </summary>
public sealed class GuidingHand : Component
{
    const float Size = 1.3f, TracingSpeed = 5;

    /// <summary>Seconds without a touch before it comes for the first time, and from then on.</summary>
    public float first = 2, patience = 9;

    public GameObject arm = null!, ring = null!;
    public GameKit kit = null!;

    Func<Hint?>? next;
    Routine? showing;
    float quiet, wait;
    bool isAwake;

    /// <summary>The move that fits now. A finished level leads on to the next.</summary>
    internal Hint? Next => kit.next.IsActive ? new Hint(kit.next) : next?.Invoke();

    public bool IsShowing => showing is { IsDone: false };

    /// <summary>Tells it how to find a good move each time. Null is no move at present.</summary>
    public void Shows(Func<Hint?> next)
    {
        this.next = next;
        (quiet, wait) = (0, first);
    }

    /// <summary>Before, nobody would see it.</summary>
    internal void Wake() => isAwake = true;

    internal static GuidingHand Build(GameKit kit, Artwork sheet) => kit.GameObject.Add<GuidingHand>(hand =>
        (hand.kit, hand.arm, hand.ring) = (kit, sheet.Piece("hand"), sheet.Piece("ring")));

    protected override void OnEnable() => Gestures.TouchHeld += Leave;

    protected override void OnDisable() => Gestures.TouchHeld -= Leave;

    protected override void Update()
    {
        if (!isAwake || IsShowing) return;
        quiet += Time.Delta;
        if (quiet < wait) return;
        (quiet, wait) = (0, patience);
        if (Next is { IsAnswer: false } hint) showing = StartRoutine(Show(hint));
    }

    void Leave(Gesture gesture)
    {
        quiet = 0;
        wait = patience;
        showing?.Stop();
        arm.IsActive = ring.IsActive = false;
    }

    IEnumerator<Wait> Show(Hint hint)
    {
        Vector3 place = kit.OnScreen(hint.What);
        bool isTap = hint.To is null && hint.Along.Count == 0 && hint.Rest == 0;
        arm.IsActive = true;
        arm.LocalScale = new Vector3(Size);
        arm.LocalAngle = 0;
        arm.Position = place + new Vector3(3, -3, 0);
        arm.Get<SpriteRenderer>()!.Color = Color.White with { A = 0 };
        arm.FadeTo(1, 0.3f, Ease.Linear);
        yield return Wait.For(arm.MoveTo(place + new Vector3(0.35f, -0.35f, 0), 0.9f, Ease.OutCubic));

        for (int taps = isTap ? 2 : 1; taps > 0; taps--)
        {
            yield return Wait.For(arm.MoveTo(place, 0.16f, Ease.InQuad));
            Ripple(place);
            if (!isTap) break;
            yield return Wait.For(arm.MoveTo(place + new Vector3(0.35f, -0.35f, 0), 0.4f, Ease.OutCubic));
        }
        if (!isTap)
        {
            yield return Wait.Seconds(0.2f);
            if (hint.Along.Count > 0) yield return Wait.For(Trace(hint.Along));
            if (hint.To is { } target && target != null) yield return Wait.For(arm.MoveTo(kit.OnScreen(target), 1.1f, Ease.InOutSine));
            yield return Wait.Seconds(hint.Rest);
            Ripple(arm.Position);
        }
        arm.MoveBy(new Vector3(2, -2, 0), 0.6f, Ease.InCubic);
        yield return Wait.For(arm.FadeTo(0, 0.5f, Ease.InQuad));
        arm.IsActive = ring.IsActive = false;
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
        ring.Get<SpriteRenderer>()!.Color = Color.White;
        ring.ScaleTo(1.3f, 0.5f, Ease.OutCubic);
        ring.FadeTo(0, 0.5f, Ease.InQuad);
    }
}
