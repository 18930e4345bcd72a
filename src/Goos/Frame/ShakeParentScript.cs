namespace Pao.Goos;

/// <summary>Makes something shudder: on the camera the whole place, when something heavy breaks.</summary>
public sealed class ShakeParentScript : Component
{
    public const float Heavy = 1.5f;

    /// <summary>How far a force of 1 throws it at most, to either side.</summary>
    const float Reach = 0.06f;

    const float Rest = 0.1f, Fading = -0.75f, Beat = 0.02f;

    public bool shakeEnabled = true;

    GameObject shaken = null!;
    Vector3 thrown;
    float force;
    double nextThrow;
    float fullView;

    public static void ShakeAll()
    {
        Camera view = Camera.Main!;
        if (view.Get<ShakeParentScript>() is not { } script) return;
        script.Shake(Heavy);
        // A little closer meanwhile, so that nobody sees past the picture's edge.
        script.TweenValue(Reach * Heavy, 0, 0.3f, closer => view.OrthographicSize = script.fullView - closer, Ease.Linear);
    }

    public void Shake(float force) => Shake(GameObject, force);

    /// <summary>Takes along all that stands beside it.</summary>
    public void ShakeParent(float force) => Shake(GameObject.Parent!, force);

    void Shake(GameObject what, float force)
    {
        if (!shakeEnabled) return;
        PutBack();
        (shaken, this.force, nextThrow) = (what, force, Time.Now);
    }

    protected override void Awake() => fullView = Get<Camera>()?.OrthographicSize ?? 0;

    /// <summary>It is only thrown aside to be drawn, so that it can glide somewhere meanwhile.</summary>
    protected override void Update() => PutBack();

    protected override void LateUpdate()
    {
        if (MathF.Abs(force) <= Rest) return;
        if (Time.Now >= nextThrow)
        {
            force *= Fading;
            nextThrow = Time.Now + Beat;
        }
        thrown = Reach * force * new Vector3(Chance.Float(-1, 1), Chance.Float(-1, 1), 0);
        shaken.LocalPosition += thrown;
    }

    protected override void OnDisable() => PutBack();

    void PutBack()
    {
        if (thrown == Vector3.Zero) return;
        shaken.LocalPosition -= thrown;
        thrown = Vector3.Zero;
    }
}
