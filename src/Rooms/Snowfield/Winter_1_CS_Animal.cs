namespace Pao.Rooms.Snowfield;

/// <summary>Somebody who sleeps under a snow pile, and what gives them away.</summary>
public sealed class Winter_1_CS_Animal : Component
{
    /// <summary>The picture that comes up and dives.</summary>
    public GameObject animalGraphics = null!;

    /// <summary>They lead to the pile.</summary>
    public GameObject footprints = null!;

    /// <summary>On the sign.</summary>
    public GameObject footprintsCloseup = null!;

    /// <summary>Played one after another.</summary>
    public SimpleAudio getUpSound = null!;

    public bool isUp;
}
