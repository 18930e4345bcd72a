namespace Pao.Goos;

/// <summary>A gear that turns, hums and steams while its machine runs.</summary>
public sealed class CogSigilScript : Component
{
    const int Notches = 12;
    const float Notch = 360f / Notches;

    /// <summary>Degrees a second.</summary>
    public float speed = 110;

    /// <summary>What it looks like when it runs, and when it rests.</summary>
    public GameObject? machineOn, machineOff;

    public required AudioSource aud;
    public required ParticleSystem psys;

    float startingAngle;
    bool isOn;
    Routine? parking;

    public void SigilOn()
    {
        parking?.Stop();
        if (!isOn) PlayGearSound();
        Show(true);
    }

    public void SigilOff() => Show(false);

    /// <summary>From one to the other.</summary>
    public void SigilActivation() => Show(!isOn);

    public void PlayGearSound() => aud.Play();

    public void StopGearSound() => aud.Stop();

    /// <summary>It comes to rest with its teeth where others fit in.</summary>
    public void ComeToStop()
    {
        SigilOff();
        StopGearSound();
        parking?.Stop();
        parking = StartRoutine(Park(GetBestAngle(GameObject.LocalAngle)));
    }

    /// <summary>The nearest notch, and one back against its turn.</summary>
    public float GetBestAngle(float current)
    {
        current = (current % 360 + 360) % 360;
        int nearest = Enumerable.Range(0, Notches).MinBy(i => MathF.Abs((startingAngle + Notch * i) % 360 - current));
        return startingAngle + Notch * nearest - Notch * MathF.Sign(speed);
    }

    protected override void Start()
    {
        startingAngle = (GameObject.LocalAngle % 360 + 360) % 360;
        Show(isOn);
    }

    protected override void Update()
    {
        if (isOn) GameObject.LocalAngle += speed * Time.Delta;
    }

    IEnumerator<Wait> Park(float angle)
    {
        float Rest() => MathF.IEEERemainder(angle - GameObject.LocalAngle, 360);
        while (MathF.Abs(Rest()) >= 1)
        {
            GameObject.LocalAngle += MathF.Sign(Rest());
            yield return Wait.FixedStep;
        }
        GameObject.LocalAngle = angle;
    }

    void Show(bool runs)
    {
        isOn = runs;
        if (machineOn is not null && machineOff is not null) (machineOn.IsActive, machineOff.IsActive) = (runs, !runs);
        if (runs) psys.Play();
        else psys.Stop();
    }
}

/// <summary>A gear for show: once it is switched on it turns for ever. A poke gives it a swing.</summary>
[Requires(typeof(CogSigilScript))]
public sealed class SimpleGearActivation : Component
{
    public required Clip start;

    public void Activate()
    {
        Need<CogSigilScript>().SigilOn();
        Sound.Play(start);
    }

    public void Deactivate()
    {
    }
}
