namespace Pao.Engine;

public sealed partial class ParticleSystem
{
    const float PrewarmStep = 0.05f;

    Particle[] particles = new Particle[16];
    int count;
    float time, owed;
    bool hasBurst;

    /// <summary>Emitting, or about to. The living ones may outlast it: see <see cref="IsAlive"/>.</summary>
    public bool IsPlaying { get; private set; }

    public bool IsPaused { get; private set; }

    public bool IsAlive => IsPlaying || count > 0;

    /// <summary>Off: time goes on and no new ones come.</summary>
    public bool IsEmitting { get; set; } = true;

    public int Count => count;

    /// <summary>The living ones, to read and to change. Good until the next frame.</summary>
    public Span<Particle> Particles => particles.AsSpan(0, count);

    /// <summary>Plays from the start, or goes on after a pause.</summary>
    public void Play(bool withChildren = true)
    {
        if (withChildren) ForChildren(static system => system.Play(withChildren: false));
        if (IsPaused || IsPlaying)
        {
            IsPaused = false;
            return;
        }
        IsPlaying = true;
        time = 0;
        owed = 0;
        hasBurst = false;
        if (!StartsFull) return;
        for (float done = 0; done < Lifetime.Max; done += PrewarmStep) Advance(PrewarmStep);
    }

    public void Pause(bool withChildren = true)
    {
        if (withChildren) ForChildren(static system => system.Pause(withChildren: false));
        IsPaused = IsPlaying || count > 0;
    }

    /// <summary>No new ones come; the living ones finish.</summary>
    public void Stop(bool withChildren = true)
    {
        if (withChildren) ForChildren(static system => system.Stop(withChildren: false));
        IsPlaying = IsPaused = false;
    }

    /// <summary>Removes the living ones.</summary>
    public void Clear(bool withChildren = true)
    {
        if (withChildren) ForChildren(static system => system.Clear(withChildren: false));
        count = 0;
    }

    /// <summary>Some at once, whether it plays or not.</summary>
    public void Emit(int number)
    {
        for (int i = 0; i < number; i++) Emit(Make());
    }

    public void Emit(in Particle particle)
    {
        if (count >= MaxCount) return;
        if (count == particles.Length) Array.Resize(ref particles, count * 2);
        particles[count++] = particle;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (PlaysByItself) Play(withChildren: false);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Stop(withChildren: false);
        Clear(withChildren: false);
    }

    private protected override void Simulate()
    {
        if (!IsPaused) Advance(Time.Delta * SimulationSpeed);
    }

    void Advance(float seconds)
    {
        // What they hit may add and clear particles.
        for (int i = 0; i < count; i++) Move(ref particles[i], seconds);
        int kept = 0;
        for (int i = 0; i < count; i++)
            if (particles[i].Age < particles[i].Lifetime)
                particles[kept++] = particles[i];
        count = kept;
        if (IsPlaying) EmitOver(seconds);
        MeasureBounds();
    }

    void EmitOver(float seconds)
    {
        time += seconds;
        if (time < StartDelay) return;
        if (!hasBurst && IsEmitting) Emit(Burst);
        hasBurst = true;
        if (IsEmitting) owed += Rate * seconds;
        Emit((int)owed);
        owed -= (int)owed;
        if (time - StartDelay < Duration) return;
        if (Loops) (time, hasBurst) = (StartDelay, false);
        else IsPlaying = false;
    }

    void Move(ref Particle particle, float seconds)
    {
        particle.Age += seconds;
        particle.Velocity.Y -= Gravity * seconds;
        if (Drag > 0) particle.Velocity *= MathF.Exp(-Drag * seconds);
        particle.Angle += particle.Spin * seconds;
        Vector3 way = particle.Velocity * seconds;
        // Lifetimes differ, so they don't swing in step.
        if (Sway != 0) way.X += Sway * MathF.Cos(particle.Age * 2 + particle.Lifetime * 50) * seconds;
        if (CollidesWith == 0) particle.Position += way;
        else Collide(ref particle, way);
    }

    void ForChildren(Action<ParticleSystem> action)
    {
        foreach (ParticleSystem system in GameObject.GetAllInChildren<ParticleSystem>())
            if (system != this)
                action(system);
    }
}
