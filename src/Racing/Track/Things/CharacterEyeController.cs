namespace Pao.Racing;

/// <summary>Lets the pupils of a figure follow the vehicle while it is near.</summary>
public sealed class CharacterEyeController : Component
{
    public CharacterEyeBehaviour[] myEyes = [];
    public float visionRange = 9;

    GameObject? vehicle;

    protected override void OnEnable() => vehicle = World.Scenes.FindTagged("Player");

    protected override void Update()
    {
        if (vehicle == null) return;
        bool isNear = Vector3.Distance(vehicle.Position, Position) < visionRange;
        foreach (CharacterEyeBehaviour eye in myEyes) eye.UpdateEyePosition(isNear ? vehicle : null);
    }
}

/// <summary>A pupil, which never leaves its eye.</summary>
public sealed class CharacterEyeBehaviour : Component
{
    const float ComesAfter = 10;

    public float movementRange = 0.05f;

    Vector3 origin;

    /// <param name="target">Null looks straight ahead.</param>
    public void UpdateEyePosition(GameObject? target)
    {
        Vector3 wanted = origin;
        if (target != null)
        {
            Vector3 way = GameObject.Parent!.ToLocal(target.Position) - origin;
            if (way.LengthSquared() > 1e-6f) wanted += Vector3.Normalize(way with { Z = 0 }) * movementRange;
        }
        LocalPosition = Vector3.Lerp(LocalPosition, wanted, Math.Min(1, ComesAfter * Time.Delta));
    }

    protected override void Awake() => origin = LocalPosition;
}
