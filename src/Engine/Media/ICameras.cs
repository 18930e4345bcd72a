namespace Pao.Engine;

/// <param name="IsFront">Whether it looks at the user. Its pictures come as in a mirror.</param>
/// <param name="Rotation">Degrees by which its pictures must be turned clockwise to stand upright.</param>
/// <param name="IsMirrored">Whether its pictures come upside down.</param>
public sealed record CameraDevice(string Id, string Name, bool IsFront, int Rotation = 0, bool IsMirrored = false);

/// <summary>The cameras of this machine.</summary>
public interface ICameras
{
    /// <summary>Asks the machine anew, which takes a while: not for every frame.</summary>
    IReadOnlyList<CameraDevice> List();

    /// <summary>The camera gives the nearest that it can to what is asked for.</summary>
    ICamera Open(CameraDevice device, int width, int height, int rate);
}

/// <summary>One open camera. Disposing switches it off.</summary>
public interface ICamera : IDisposable
{
    void Play();

    void Pause();

    /// <summary>Exchanges <paramref name="rgba"/> for the newest picture, if there is one since the last call.</summary>
    bool TakeFrame(ref byte[] rgba, out Point size);
}
