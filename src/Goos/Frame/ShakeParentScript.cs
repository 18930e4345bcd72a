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
    float force, closer;
    double nextThrow;

    /// <summary>Null where it isn't the whole place that shudders.</summary>
    Camera? view;

    public static void ShakeAll() => Camera.Main!.Get<ShakeParentScript>()?.Shake(Heavy);

    public void Shake(float force) => Shake(GameObject, force);

    /// <summary>Takes along all that stands beside it.</summary>
    public void ShakeParent(float force) => Shake(GameObject.Parent!, force);

    void Shake(GameObject what, float force)
    {
        if (!shakeEnabled) return;
        PutBack();
        (shaken, this.force, nextThrow) = (what, force, Time.Now);
    }

    protected override void Awake() => view = Get<Camera>();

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
        if (view is null) return;
        closer = Reach * MathF.Abs(force); // so that nobody sees past the picture's edge
        view.OrthographicSize -= closer;
    }

    /// <summary>It is only thrown aside to be drawn, so that it can glide somewhere meanwhile.</summary>
    protected override void OnAfterRender() => PutBack();

    protected override void OnDisable() => PutBack();

    void PutBack()
    {
        if (thrown == Vector3.Zero) return;
        shaken.LocalPosition -= thrown;
        thrown = Vector3.Zero;
        view?.OrthographicSize += closer;
    }
}
