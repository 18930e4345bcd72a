namespace Pao.Rooms.Party;

/// <summary>Switches all the lamps, whatever each of them shows.</summary>
[Requires(typeof(AudioSource))]
public sealed class BearLightSwitch : Component
{
    public Sprite? switchOn, switchOff;

    /// <summary>Each has a <see cref="PartyLamp"/>.</summary>
    public required List<GameObject> lights;

    public bool lightsOn;

    public void ToggleAllLights()
    {
        if (lightsOn) SwitchOffLamps();
        else SwitchOnLamps();
        Need<AudioSource>().Play();
    }

    public void SwitchOnLamps()
    {
        Show(switchOn, true);
        foreach (GameObject light in lights) light.Need<PartyLamp>().SwitchOn();
    }

    public void SwitchOffLamps()
    {
        Show(switchOff, false);
        foreach (GameObject light in lights) light.Need<PartyLamp>().SwitchOff();
    }

    protected override void Start() => lightsOn = true;

    void Show(Sprite? picture, bool on)
    {
        lightsOn = on;
        Need<IPictured>().Sprite = picture;
    }
}
