namespace Pao.Goos;

/// <summary>An eye whose pupil follows something: what it was told, or with <see cref="trackArea"/> whichever goo comes near.</summary>
public sealed class EyeScript : Component
{
    const float Quick = 0.15f;

    public GameObject? target;
    public required GameObject pupil;

    /// <summary>How far from its middle the pupil can roll.</summary>
    public float pupilMoveRange = 0.2f;

    public bool trackArea;

    Vector3 home;

    protected override void Start() => home = pupil.LocalPosition;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (trackArea && other.GameObject.Tag == "Goo") target = other.GameObject;
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (trackArea && other.GameObject == target) target = null;
    }

    protected override void Update()
    {
        Vector3 way = target != null && pupil.Parent!.FindLocal(target.Position) is { } place ? place - home : Vector3.Zero;
        if (way.Length() > pupilMoveRange) way = Vector3.Normalize(way) * pupilMoveRange;
        pupil.LocalPosition = Vector3.Lerp(pupil.LocalPosition, home + way, Quick);
    }
}
