namespace Pao.Goos;

/// <summary>A gear that turns and hums while its machine runs.</summary>
public sealed class CogSigilScript : Component
{
    /// <summary>Degrees a second.</summary>
    public float speed = 110;

    public AudioSource? hum;

    bool isOn;

    public void SigilOn()
    {
        if (!isOn) hum?.Play();
        isOn = true;
    }

    public void SigilOff()
    {
        isOn = false;
        hum?.Stop();
    }

    protected override void Update()
    {
        if (isOn) GameObject.LocalAngle += speed * Time.Delta;
    }
}

/// <summary>A gear for show: once it is switched on it turns for ever. A poke gives it a swing.</summary>
[Requires(typeof(CogSigilScript))]
public sealed class SimpleGearActivation : Component
{
    public void Activate() => Need<CogSigilScript>().SigilOn();

    public void Deactivate()
    {
    }
}
