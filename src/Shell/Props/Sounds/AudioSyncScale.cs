namespace Pao.Shell;

/// <summary>A piece of a canvas that swells with each beat and sinks back.</summary>
public sealed class AudioSyncScale : AudioSync
{
    /// <summary>Seconds that the swelling takes.</summary>
    public float scaleTime = 0.5f;

    /// <summary>The higher, the more slowly it sinks back.</summary>
    public float restSmoothTime = 5;

    /// <summary>How large it gets, in times of its size.</summary>
    public Vector2 beatScale;

    RectTransform _trans = null!;
    Vector2 _originalScale;

    protected override void Start()
    {
        base.Start();
        _trans = GameObject.Rect!;
        _originalScale = _trans.SizeDelta;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!isBeat) _trans.SizeDelta = Vector2.Lerp(_trans.SizeDelta, _originalScale, Math.Clamp(Time.Delta / restSmoothTime, 0, 1));
    }

    protected override void OnBeat()
    {
        base.OnBeat();
        StopRoutine(nameof(ScaleTo));
        StartRoutine(nameof(ScaleTo), _originalScale * beatScale);
    }

    /// <summary>The swelling ends with the object's being on; it must not wait for it afterwards.</summary>
    protected override void OnDisable() => isBeat = false;

    IEnumerator<Wait> ScaleTo(Vector2 target)
    {
        for (float time = 0; Vector2.DistanceSquared(_trans.SizeDelta, target) >= 1e-10f; time += Time.Delta)
        {
            _trans.SizeDelta = Vector2.Lerp(_originalScale, target, Math.Clamp(time / scaleTime, 0, 1));
            yield return Wait.Frame;
        }
        isBeat = false;
    }
}
