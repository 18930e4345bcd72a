namespace Pao.Goos;

/// <summary>A puff with a sound when somebody comes by, when it is told to, or by itself now and then.</summary>
public sealed class ParticleEmissionScript : Component
{
    public required ParticleSystem pSys;
    public int emissionCount = 10;

    /// <summary>Above 0 it also puffs by itself: so many seconds apart, and up to <see cref="maxDeviation"/> more.</summary>
    public float standardInterval;

    public float maxDeviation;
    public Clip[] audClips = [];

    double lastTime = double.MinValue;

    public void Emit() => Emit(emissionCount);

    public void Emit(int count)
    {
        if (audClips.Length > 0) Sound.Play(Chance.Pick<Clip>(audClips), 0.4f);
        pSys.Emit(count);
    }

    protected override void Start()
    {
        if (standardInterval > 0) StartRoutine(PuffNowAndThen());
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (Time.Now < lastTime + cooldownTime || requiredName != "" && other.GameObject.Name != requiredName) return;
        if (Chance.Next(100) > probability) return;
        lastTime = Time.Now;
        Emit();
    }

    IEnumerator<Wait> PuffNowAndThen()
    {
        while (true)
        {
            Emit();
            yield return Wait.Seconds(standardInterval + Chance.Float(0, maxDeviation));
        }
    }

    // No scene sets these.

    /// <summary>Only for this one; empty is for everybody.</summary>
    public string requiredName = "";

    public float cooldownTime;

    /// <summary>In a hundred visits.</summary>
    public float probability = 100;
}
