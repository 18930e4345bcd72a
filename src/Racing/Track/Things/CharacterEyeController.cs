namespace Pao.Racing;

/// <summary>Lets the pupils of a figure follow the vehicle while it is near.</summary>
public sealed class CharacterEyeController : ScreenPart
{
    public required CharacterEyeBehaviour[] myEyes;
    public float visionRange = 9;

    /// <summary>Off, the eyes stay as they are.</summary>
    public bool isEyeControlActive = true;

    GameObject? myTarget;

    public void EnableEyeControl() => SetEyeControl(true);

    public void DisableEyeControl() => SetEyeControl(false);

    public void UpdateTarget() => myTarget = Race?.currentPlayerVehicle;

    protected override void OnEnable() => UpdateTarget();

    protected override void Update()
    {
        if (!isEyeControlActive || myTarget == null) return;
        bool isNear = Vector3.Distance(myTarget.Position, Position) < visionRange;
        foreach (CharacterEyeBehaviour eye in myEyes) eye.UpdateEyePosition(isNear ? myTarget : null);
    }

    void SetEyeControl(bool isActive)
    {
        Log.Info($"EYES: automatic eye movement {(isActive ? "enabled" : "disabled")}.");
        isEyeControlActive = isActive;
    }
}

/// <summary>A pupil, which never leaves its eye.</summary>
public sealed class CharacterEyeBehaviour : Component
{
    public float movementRange = 0.05f;

    /// <summary>The share of the way that it catches up in a second.</summary>
    public float movementSpeed = 10;

    /// <summary>What it looks at while nobody comes by; straight ahead without one.</summary>
    public GameObject? myDefaultTarget;

    Vector3 myOrigin;

    /// <param name="target">Null looks at <see cref="myDefaultTarget"/>.</param>
    public void UpdateEyePosition(GameObject? target)
    {
        Vector3 wanted = myOrigin;
        if (target == null) target = myDefaultTarget;
        if (target != null)
        {
            Vector3 way = GameObject.Parent!.ToLocal(target.Position) - myOrigin;
            if (way.LengthSquared() > 1e-6f) wanted += Vector3.Normalize(way with { Z = 0 }) * movementRange;
        }
        LocalPosition = Vector3.Lerp(LocalPosition, wanted, Math.Min(1, movementSpeed * Time.Delta));
    }

    protected override void Awake() => myOrigin = LocalPosition;
}
