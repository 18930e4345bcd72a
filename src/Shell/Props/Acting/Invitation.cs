namespace Pao.Shell;

/// <summary>When nobody has touched anything for a while, one prop after the other beckons: what moves can be touched.</summary>
public sealed class Invitation : Component, IHearsTouches
{
    public float patience = 5, pause = 2.6f;

    List<Prop> props = [];
    Prop? last;
    float quiet;

    protected override void Start() => props = GameObject.GetAllInChildren<Prop>();

    protected override void Update()
    {
        quiet += Time.Delta;
        if (quiet < patience || props.Count == 0) return;
        quiet -= pause;
        Prop chosen = Chance.Pick(props);
        if (chosen == last || !IsInView(chosen)) return;
        last = chosen;
        chosen.Beckon();
    }

    void IHearsTouches.OnTouchHeld(Gesture gesture)
    {
        if (!gesture.Rests) quiet = 0;
    }

    static bool IsInView(Prop prop) =>
        Camera.Main!.WorldToScreen(prop.Position) is { X: > 0 and < Screen.Width, Y: > 0 and < Screen.Height };
}
