namespace Pao.Shell.Games;

/// <summary>A move that a child could make now: a tap, or a drag to some other place.</summary>
public readonly record struct Hint(GameObject What, GameObject? To = null);

/// <summary>
/// An arm that shows how to play, without a word: soon after the start, and again whenever nobody has touched anything for a while.
/// Any touch sends it away.
/// </summary>
public sealed class GuidingHand : Component
{
    const float Size = 1.3f;

    /// <summary>Seconds without a touch before it comes for the first time, and from then on.</summary>
    public float first = 2, patience = 9;

    public GameObject arm = null!, ring = null!;
    public GameKit kit = null!;

    Func<Hint?>? next;
    Routine? showing;
    float quiet, wait;
    bool isAwake;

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
        if (!isAwake || IsShowing || next is null) return;
        quiet += Time.Delta;
        if (quiet < wait) return;
        (quiet, wait) = (0, patience);
        if (next() is { } hint) showing = StartRoutine(Show(hint));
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
        Vector3 place = kit.OnScreen(MiddleOf(hint.What));
        arm.IsActive = true;
        arm.LocalScale = new Vector3(Size);
        arm.LocalAngle = 0;
        arm.Position = place + new Vector3(3, -3, 0);
        arm.Get<SpriteRenderer>()!.Color = Color.White with { A = 0 };
        arm.FadeTo(1, 0.3f, Ease.Linear);
        yield return Wait.For(arm.MoveTo(place + new Vector3(0.35f, -0.35f, 0), 0.9f, Ease.OutCubic));

        for (int taps = hint.To is null ? 2 : 1; taps > 0; taps--)
        {
            yield return Wait.For(arm.MoveTo(place, 0.16f, Ease.InQuad));
            Ripple(place);
            if (hint.To is not null) break;
            yield return Wait.For(arm.MoveTo(place + new Vector3(0.35f, -0.35f, 0), 0.4f, Ease.OutCubic));
        }
        if (hint.To is { } target)
        {
            yield return Wait.Seconds(0.2f);
            yield return Wait.For(arm.MoveTo(target == null ? place : kit.OnScreen(MiddleOf(target)), 1.1f, Ease.InOutSine));
            Ripple(arm.Position);
        }
        arm.MoveBy(new Vector3(2, -2, 0), 0.6f, Ease.InCubic);
        yield return Wait.For(arm.FadeTo(0, 0.5f, Ease.InQuad));
        arm.IsActive = ring.IsActive = false;
    }

    /// <summary>A piece stands on its pivot, which may lie at its edge.</summary>
    static Vector3 MiddleOf(GameObject thing)
    {
        if (thing.Get<SpriteRenderer>() is not { Sprite: not null } picture) return thing.Position;
        Vector2 middle = picture.Area.Center;
        return thing.ToWorld(new Vector3(middle, 0));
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
