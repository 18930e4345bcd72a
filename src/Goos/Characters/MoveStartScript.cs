namespace Pao.Goos;

/// <summary>
/// Says without words that a goo can be moved: a halo until it was, and while it is, sparks when it begins, and after a while a small sun.
/// </summary>
public sealed class MoveStartScript : Component
{
    const float Turn = 24, HeartBeat = 0.9f, HeldAlpha = 0.9f;
    const int WorldsParticles = 5;

    public required GameObject halo, sun;

    /// <summary>Around whoever is held.</summary>
    public required GameObject moveHalo;

    public required ParticleSystem sparks;

    /// <summary>Those of the level's world, if it has any.</summary>
    public ParticleSystem? pSys;

    /// <summary>Where one learns it, the halo beats like a heart.</summary>
    public bool tutorial;

    /// <summary>Nobody has to be shown any more.</summary>
    public bool hasMoved;

    public void GooTouched()
    {
        sparks.Emit(8);
        pSys?.Emit(WorldsParticles);
        moveHalo.IsActive = true;
        moveHalo.FadeTo(HeldAlpha, 0.15f);
        StopShowing();
    }

    public void StopShowing()
    {
        if (hasMoved) return;
        hasMoved = true;
        CancelCalls();
        halo.StopTweens();
        foreach (GameObject hint in (GameObject[])[halo, sun])
        {
            hint.ScaleTo(1.5f * hint.LocalScale.X, 0.4f);
            hint.FadeTo(0, 0.4f);
        }
    }

    public void GooTouchEnd()
    {
        sparks.Emit(3);
        moveHalo.FadeTo(0, 0.3f);
    }

    protected override void Start()
    {
        sun.IsActive = moveHalo.IsActive = false;
        moveHalo.FadeTo(0, 0);
        halo.IsActive = !hasMoved;
        if (hasMoved) return;
        if (tutorial) halo.Add(new SimpleResizeScript { targetScale = 1.3f, loopDuration = HeartBeat });
        CallLater(nameof(StartSun), waitTime);
    }

    void StartSun()
    {
        sun.IsActive = true;
        sun.FadeTo(0, 0);
        sun.FadeTo(0.9f, 1.5f);
    }

    protected override void Update() => halo.LocalAngle = moveHalo.LocalAngle = sun.LocalAngle = (float)(Time.Now * Turn % 360);

    // No scene sets this.

    /// <summary>Seconds until the sun comes up behind one that nobody has touched.</summary>
    public float waitTime = 15;
}
