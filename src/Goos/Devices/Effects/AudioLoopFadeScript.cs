namespace Pao.Goos;

/// <summary>What rolls or slides is heard, and dies away when it stops.</summary>
[Requires(typeof(AudioSource))]
public sealed class AudioLoopFadeScript : Component
{
    const float Step = 0.2f, StepTime = 0.06f;

    public Clip? loopClip;

    public bool isActive = true;

    /// <summary>Dust that it raises meanwhile.</summary>
    public List<ParticleSystem> pSys = [];

    AudioSource aud = null!;
    Rigidbody2D body = null!;
    Routine? fade;
    float startVolume;
    bool isLooping;

    public void Enable() => isActive = true;

    /// <summary>It has come to its place.</summary>
    public void Disable()
    {
        (isActive, isLooping) = (false, false);
        fade?.Stop();
        Silence();
        foreach (ParticleSystem dust in pSys) dust.Stop();
    }

    protected override void Start()
    {
        (aud, body) = (Need<AudioSource>(), GameObject.GetInParents<Rigidbody2D>()!);
        (startVolume, aud.Clip) = (aud.Volume, loopClip);
    }

    protected override void Update()
    {
        bool isMoving = body.Velocity.Length() > thresholdV;
        if (!isActive || isMoving == isLooping) return;
        isLooping = aud.Loop = isMoving;
        fade?.Stop();
        if (!isMoving)
        {
            fade = StartRoutine(Fade());
            foreach (ParticleSystem dust in pSys) dust.Stop();
            return;
        }
        aud.Volume = startVolume;
        aud.Play();
        foreach (ParticleSystem dust in pSys) dust.Play();
    }

    IEnumerator<Wait> Fade()
    {
        for (float lost = 0; lost < 5 * Step; lost += Step)
        {
            aud.Volume = startVolume - lost;
            yield return Wait.RealSeconds(StepTime);
        }
        Silence();
    }

    void Silence()
    {
        aud.Stop();
        (aud.Volume, aud.Loop) = (startVolume, false);
    }

    // No scene sets this.

    /// <summary>Slower than this is standing still.</summary>
    public float thresholdV = 0.1f;
}
