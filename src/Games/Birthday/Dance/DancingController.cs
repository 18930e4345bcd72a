namespace Pao.Games.Birthday;

/// <summary>
/// Lets everybody dance to what is heard: the pads choose the steps, the strongest effect a great move, the pitch the speed.
/// </summary>
public sealed class DancingController : MonoSingleReference<DancingController>
{
    /// <summary>So much of an effect makes somebody do a great move, and so far to one side only one turntable counts.</summary>
    const float Much = 0.25f, OneSide = 0.25f;

    const string Dancing = "Dancing", Move = "DanceMove", Speed = "DanceSpeedMultiplier";

    static readonly string[] baseMoves = ["DanceBase0", "DanceBase1", "DanceBase2"];

    public required GameController party;
    public Turntable turntableLeft = null!, turntableRight = null!;

    /// <summary>Echo, flange and distortion.</summary>
    public required SliderWorldspace[] effectSliders;

    public required Animator discoball;
    public ParticleSystem[] particles = [];

    /// <summary>Two beats to each round of a dance.</summary>
    public float danceSpeedMult = 1.93f;

    int danceMove;
    Character[] dancers = [];

    public float DanceSpeed { get; private set; }

    bool IsPlaying => turntableLeft.IsPlaying || turntableRight.IsPlaying;

    /// <summary>Whom a new voice of a turntable must follow: one of its own, or else one of the other's.</summary>
    public AudioSource? FindLeader(Turntable turntable)
    {
        Turntable other = turntable == turntableLeft ? turntableRight : turntableLeft;
        return (turntable.soundPadButtons.Find(pad => pad.audioSource.IsPlaying)
            ?? other.soundPadButtons.Find(pad => pad.audioSource.IsPlaying))?.audioSource;
    }

    public void SetBaseMove()
    {
        float side = turntableRight.volumeSlider.Value;
        for (int i = 0; i < baseMoves.Length; i++)
        {
            bool isLeft = side <= 1 - OneSide && turntableLeft.IsOn(i), isRight = side >= OneSide && turntableRight.IsOn(i);
            foreach (Character dancer in dancers) dancer.Animator.Set(baseMoves[i], isLeft || isRight);
        }
    }

    protected override void OnEnable()
    {
        dancers = [.. party.allCharacters];
        foreach (SliderWorldspace slider in effectSliders) slider.onValueChange += ApplyEffects;
        foreach (SliderWorldspace slider in SpeedSliders) slider.onValueChange += ApplySpeed;
        foreach (Character dancer in dancers) dancer.Expression(0, false, Feeling.Fondness);
        ApplySpeed();
    }

    protected override void OnDisable()
    {
        foreach (SliderWorldspace slider in effectSliders) slider.Reset();
        foreach (SliderWorldspace slider in effectSliders) slider.onValueChange -= ApplyEffects;
        foreach (SliderWorldspace slider in SpeedSliders) slider.onValueChange -= ApplySpeed;
        foreach (Character dancer in dancers)
        {
            if (dancer == null || !dancer.IsActiveAndEnabled) continue;
            dancer.Actor.Rest();
            dancer.Expression(0, false, Feeling.Calm);
            foreach (string part in baseMoves) dancer.Animator.Set(part, false);
        }
    }

    protected override void Update()
    {
        foreach (Character dancer in dancers) dancer.Animator.Set(Dancing, IsPlaying);
    }

    SliderWorldspace[] SpeedSliders => [turntableLeft.pitchSlider, turntableRight.pitchSlider, turntableLeft.volumeSlider];

    void ApplyEffects()
    {
        DiscoSound.Set(effectSliders[0].Value, effectSliders[1].Value, effectSliders[2].Value);
        int strongest = 0;
        for (int i = 1; i < effectSliders.Length; i++)
            if (effectSliders[i].Value >= effectSliders[strongest].Value)
                strongest = i;
        if (effectSliders[strongest].Value < Much) SetMove(0);
        else
        {
            danceMove = strongest + 1;
            if (IsPlaying) SetMove(danceMove);
        }
    }

    void SetMove(int move)
    {
        foreach (Character dancer in dancers) dancer.Animator.Set(Move, move);
    }

    void ApplySpeed()
    {
        float side = turntableRight.volumeSlider.Value;
        DanceSpeed = danceSpeedMult * ((1 - side) * turntableLeft.pitchSlider.Value + side * turntableRight.pitchSlider.Value);
        foreach (Character dancer in dancers) dancer.Animator.Set(Speed, DanceSpeed);
        discoball.Speed = DanceSpeed;
        foreach (ParticleSystem system in particles) system.SimulationSpeed = DanceSpeed;
        SetBaseMove();
    }
}
