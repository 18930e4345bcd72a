namespace Pao.Games.ChristmasRace;

public enum CameraPreset { None, Low, Medium, High, Extreme }

/// <summary>Where the race is seen from.</summary>
public sealed partial class Game
{
    /// <summary>Degrees by which the view widens at twice the speed: the world rushes by on both sides.</summary>
    const float Haste = 7;

    float view;

    public void SetCamera(Vector3 position, Vector3 rotation, float fieldOfView)
    {
        GameObject eye = Camera.Main!.GameObject;
        (eye.Position, eye.Rotation) = (position, Angles.Euler(rotation.X, rotation.Y, rotation.Z));
        view = fieldOfView;
    }

    /// <summary>None leaves the camera where it is.</summary>
    public void SetCameraToPreset()
    {
        switch (cameraPreset)
        {
            case CameraPreset.Low: SetCamera(new(0, 7, -6.15f), new(30, 0, 0), 75); break;
            case CameraPreset.Medium: SetCamera(new(0, 10, -9), new(30, 0, 0), 65); break;
            case CameraPreset.High: SetCamera(new(0, 11, -7), new(35, 0, 0), 70); break;
            case CameraPreset.Extreme: SetCamera(new(0, 20, -30), new(25, 0, 0), 30); break;
        }
    }
}
