namespace Pao.Games.Birthday;

/// <summary>Wound up to the end, it throws something else each time until it has run down.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(Animator))]
public sealed class EffectMachine : Component
{
    /// <summary>So many turns of many small steps may be missing.</summary>
    const float AlmostFull = 0.01f;

    /// <summary>Turns at which the lamps go on.</summary>
    static readonly float[] lit = [0.95f, 1.95f, 2.75f];

    public required CircleDrag wheel;
    public required List<ParticleSystem> _effects;

    /// <summary>Lie over the lamps that are off.</summary>
    public required GameObject[] lightbulbs;

    public float _effectTime = 5;

    int _index = -1;
    float fullRate;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public bool IsRunning { get; private set; }

    protected override void Update()
    {
        if (!IsRunning && wheel.Value > wheel.MaxRotations - AlmostFull) ChangeEffect();
        if (IsRunning) Unwind();
        for (int i = 0; i < lightbulbs.Length; i++) lightbulbs[i].IsActive = wheel.Value >= lit[i];
    }

    protected override void OnDisable()
    {
        if (IsRunning) Stop();
    }

    void ChangeEffect()
    {
        _index = (_index + 1) % _effects.Count;
        fullRate = _effects[_index].Rate;
        _effects[_index].Play();
        Audio.Play();
        Animator.Set("Running", true);
        IsRunning = true;
        wheel.CanRotate = false;
    }

    /// <summary>The machine throws less and less, and sounds lower and lower.</summary>
    void Unwind()
    {
        float turned = wheel.MaxRotations / _effectTime * Time.Delta;
        wheel.GameObject.LocalAngle += turned * 360;
        wheel.Value -= turned;
        float power = wheel.Value / wheel.MaxRotations;
        _effects[_index].Rate = fullRate * power;
        Audio.Pitch = (wheel.Value + 1) * 0.5f;
        Animator.Set("Speed", power);
        if (wheel.Value <= 0) Stop();
    }

    void Stop()
    {
        IsRunning = false;
        _effects[_index].Stop();
        _effects[_index].Rate = fullRate;
        Animator.Set("Running", false);
        Audio.Stop();
        wheel.CanRotate = true;
    }
}
