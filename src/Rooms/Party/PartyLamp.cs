namespace Pao.Rooms.Party;

/// <summary>One of the lamps under the ceiling. It can be switched by itself.</summary>
[Requires(typeof(AudioSource))]
public sealed class PartyLamp : Component
{
    public Sprite? lampOff, lampOn;
    public bool isLit;

    public void ToggleLampLight()
    {
        if (isLit) SwitchOff();
        else SwitchOn();
        Need<AudioSource>().Play();
    }

    public void SwitchOn()
    {
        isLit = true;
        SetLampLight(lampOn);
    }

    public void SwitchOff()
    {
        isLit = false;
        SetLampLight(lampOff);
    }

    public void SetLampLight(Sprite? picture) => Need<IPictured>().Sprite = picture;
}
