namespace Pao.Goos;

/// <summary>What rolls or slides is heard, and dies away when it stops.</summary>
[Requires(typeof(AudioSource))]
public sealed class AudioLoopFadeScript : Component
{
    const float Step = 0.2f, StepTime = 0.06f;

    public required Clip loopClip;

    public bool isActive = true;

    /// <summary>Dust that it raises meanwhile.</summary>
    public required List<ParticleSystem> pSys;

    Routine? fade;
    float startVolume;
    bool isLooping;

    AudioSource Audio => field ??= Need<AudioSource>();
    Rigidbody2D Body => field ??= GameObject.GetInParents<Rigidbody2D>()!;

    public void Enable() => isActive = true;

    /// <summary>It has come to its place.</summary>
    public void Disable()
    {
        (isActive, isLooping) = (false, false);
        fade?.Stop();
        Silence();
        foreach (ParticleSystem dust in pSys) dust.Stop();
    }

    protected override void Start() => (startVolume, Audio.Clip) = (Audio.Volume, loopClip);

    protected override void Update()
    {
        bool isMoving = Body.Velocity.Length() > thresholdV;
        if (!isActive || isMoving == isLooping) return;
        isLooping = Audio.Loop = isMoving;
        fade?.Stop();
        if (!isMoving)
        {
            fade = StartRoutine(Fade());
            foreach (ParticleSystem dust in pSys) dust.Stop();
            return;
        }
        Audio.Volume = startVolume;
        Audio.Play();
        foreach (ParticleSystem dust in pSys) dust.Play();
    }

    IEnumerator<Wait> Fade()
    {
        for (float lost = 0; lost < 5 * Step; lost += Step)
        {
            Audio.Volume = startVolume - lost;
            yield return Wait.RealSeconds(StepTime);
        }
        Silence();
    }

    void Silence()
    {
        Audio.Stop();
        (Audio.Volume, Audio.Loop) = (startVolume, false);
    }

    // No scene sets this.

    /// <summary>Slower than this is standing still.</summary>
    public float thresholdV = 0.1f;
}
