namespace Pao.Rooms.Snowfield;

/// <summary>Somebody who sleeps under a snow pile, and what gives them away.</summary>
public sealed class Winter_1_CS_Animal : Component
{
    /// <summary>The picture that comes up and dives.</summary>
    public required GameObject animalGraphics;

    /// <summary>They lead to the pile.</summary>
    public required GameObject footprints;

    /// <summary>On the sign.</summary>
    public required GameObject footprintsCloseup;

    /// <summary>Played one after another.</summary>
    public required SimpleAudio getUpSound;

    public bool isUp;
}
