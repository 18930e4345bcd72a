namespace Pao.Engine;

public enum Permission { SavePictures, Camera, Microphone }

/// <summary>What the machine offers besides a window, sound and files. App code asks here and never which machine it is.</summary>
public interface IPlatform
{
    /// <summary>Whether it has what the permission is about. Asks the machine anew, which takes a while: not for every frame.</summary>
    bool Has(Permission permission);

    bool IsAllowed(Permission permission);

    /// <summary>Asks the user where that is needed. The answer comes on the main thread, perhaps within this call.</summary>
    void Ask(Permission permission, Action<bool> answered);

    ICameras Cameras { get; }

    /// <summary>Null where there is none of that name. Without a name it is the usual one.</summary>
    IMicrophone? OpenMicrophone(string name = "");

    /// <summary>Whether it has what it takes for all kinds of films. Finding that out may take a blink.</summary>
    bool PlaysFilms { get; }

    bool IsInstalled(string app);

    /// <summary>Opens another app; false when it can't.</summary>
    bool Launch(string app);

    void Vibrate();

    /// <summary>Whether there is a network at all, not whether a certain address answers.</summary>
    bool IsOnline { get; }

    bool IsMuted { get; }

    event Action<bool>? MutedChanged;

    /// <summary>Keeps the screen on. Set by <see cref="Platform.StayAwake"/>, for there may be several who need that.</summary>
    bool KeepAwake { get; set; }

    /// <summary>Keeps the picture from turning with the device.</summary>
    bool IsOrientationLocked { get; set; }

    float DotsPerInch { get; }
}
