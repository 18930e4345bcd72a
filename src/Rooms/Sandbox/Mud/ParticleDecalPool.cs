namespace Pao.Rooms.Sandbox;

/// <summary>What a drop has left.</summary>
public struct ParticleDecalData
{
    public Vector3 position;
    public float size, rotation;
    public Color color;
}

/// <summary>All splats of mud. There is only room for so many; then the oldest goes.</summary>
[Requires(typeof(ParticleSystem))]
public sealed class ParticleDecalPool : Component
{
    public const int maxDecals = 100;

    const float decalSizeMin = 0.5f, decalSizeMax = 1.5f, washRate = 0.85f, twinkleTime = 7;

    public required ParticleSystem twinkleParticles;

    readonly ParticleDecalData[] particleData = new ParticleDecalData[maxDecals];
    int particleDecalDataIndex;
    bool isTwinkling;

    ParticleSystem Particles => field ??= Need<ParticleSystem>();

    public bool isWashing { get; private set; }

    public void ParticleHit(ParticleHit hit, Color color)
    {
        if (particleDecalDataIndex >= maxDecals) particleDecalDataIndex = 0;
        particleData[particleDecalDataIndex++] = new ParticleDecalData
        {
            position = GameObject.ToLocal(hit.Point) with { Z = 0 },
            rotation = Chance.Next(360),
            size = Chance.Float(decalSizeMin, decalSizeMax),
            color = color,
        };
        Show();
        if (isTwinkling) StopTwinkle();
    }

    public void WashDecals() => isWashing = true;

    public void ClearDecals()
    {
        isWashing = false;
        Particles.Clear(withChildren: false);
        Array.Clear(particleData);
        if (isTwinkling) return;
        isTwinkling = true;
        twinkleParticles.Play();
        CallLater(nameof(StopTwinkle), twinkleTime);
    }

    protected override void FixedUpdate()
    {
        if (!isWashing) return;
        foreach (ref Particle splat in Particles.Particles) splat.Size *= washRate;
    }

    protected override void OnDisable()
    {
        Array.Clear(particleData);
        isWashing = false;
        if (isTwinkling) StopTwinkle();
    }

    void StopTwinkle()
    {
        CancelCalls(nameof(StopTwinkle));
        isTwinkling = false;
        twinkleParticles.Stop();
    }

    void Show()
    {
        Particles.Clear(withChildren: false);
        foreach (ParticleDecalData splat in particleData)
            if (splat.size > 0)
                Particles.Emit(new Particle
                {
                    Position = splat.position,
                    Angle = splat.rotation,
                    Size = splat.size,
                    Color = splat.color,
                    Lifetime = float.PositiveInfinity,
                });
    }
}
