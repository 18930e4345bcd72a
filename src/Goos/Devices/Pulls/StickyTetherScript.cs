/*
 * Ties a thing to the sticky goo with a spring joint once she enters its trigger, and lets go when
 * she is breakDistance away or DisableTether is called. The joint's Enabled flag is itself the
 * held state, so there is no second flag to keep in step. Derived classes can extend Stick and
 * Unstick, through which each change passes. Other goos make it shy away instead.
 */
namespace Pao.Goos;

/// <summary>Hangs a loose thing on the sticky goo until she pulls too hard. All others find it disgusting.</summary>
[Requires(typeof(SpringJoint2D))]
public class StickyTetherScript : Component, ISignals
{
    const float Shove = 500;

    public float breakDistance = 1;

    /// <summary>The thing stands still unless somebody drags it.</summary>
    public bool setParentKinematic = true;

    /// <summary>Hears that it was taken, and that it slipped away.</summary>
    public GameObject? messageTarget;

    public required Clip stickSound, unstickSound;
    public Clip? nudgeSound;

    GameObject? sticky;
    double lastNudge = double.MinValue;
    bool tetherDisabled;

    SpringJoint2D Spring => field ??= Need<SpringJoint2D>();

    public bool IsHeld => Spring.Enabled;

    IEnumerable<Signal> ISignals.Signals => messageTarget is null ? [] : [new Signal(messageTarget, Messages.Stick)];

    /// <summary>She never gets hold of it again.</summary>
    public void DisableTether()
    {
        // Set before letting go, so that nothing set off by Unstick can fasten it again.
        tetherDisabled = true;
        if (IsHeld) Unstick();
    }

    protected virtual void Stick(Collider2D goo)
    {
        // A derived Stick that calls this one can't take for granted that it took hold; it has to
        // look at IsHeld afterwards.
        if (IsHeld || tetherDisabled) return;
        sticky = goo.GameObject;
        Spring.ConnectedBody = goo.Body;
        Spring.Enabled = true;
        messageTarget.Send(Messages.Stick);
        sticky.Send(Messages.PlaySound, "ButtonPressed");
        SetParent(BodyKind.Dynamic);
        Sound.Play(stickSound);
    }

    protected virtual void Unstick()
    {
        Spring.Enabled = false;
        messageTarget.Send(Messages.Unstick, required: false);
        SetParent(BodyKind.Kinematic);
        Sound.Play(unstickSound);
    }

    protected override void Awake() => Spring.Enabled = false;

    protected override void Update()
    {
        // The goo stays stored after letting go, so IsHeld has to be asked too, or Unstick would
        // run each frame while she is far off.
        if (IsHeld && sticky != null && Vector2.Distance(sticky.Position.ToVector2(), Position.ToVector2()) >= breakDistance) Unstick();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        if (other.GameObject.Name == GooKind.Sticky) Stick(other);
        else if (Time.Now - lastNudge > 1) Disgust(other.GameObject);
    }

    void Disgust(GameObject goo)
    {
        lastNudge = Time.Now;
        goo.Send(Messages.PlaySound, "Disgust");
        goo.Send(Messages.PlayAnimation, "spider", required: false);
        Vector2 away = (Position - goo.Position).ToVector2();
        // A goo exactly on the spot gives no direction, and normalizing a zero vector would give
        // NaN.
        if (away != Vector2.Zero) Get<Rigidbody2D>()?.AddForce(Shove * Vector2.Normalize(away));
        Sound.Play(nudgeSound);
    }

    void SetParent(BodyKind kind)
    {
        if (!setParentKinematic || GameObject.Parent?.Get<Rigidbody2D>() is not { } body) return;
        body.Kind = kind;
        // A kinematic body keeps its velocity, so without this the thing would glide on after she
        // let go.
        if (kind == BodyKind.Kinematic) body.Velocity = Vector2.Zero;
    }
}
