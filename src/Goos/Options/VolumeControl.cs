namespace Pao.Goos;

/// <summary>A snail on a blade of grass. The further a child pushes it, the louder is the music.</summary>
public sealed class VolumeControl : Component
{
    static readonly Vector3 root = new(-7.15f, -4.82f, 0), tip = new(-4.5f, -4.5f, 0);

    public float value { get; private set; }

    public void Push(Gesture finger) => MoveTo(value + finger.Delta.X / Screen.UnitsPerWorldUnit / (tip.X - root.X));

    public void Tickle()
    {
        GameObject.PunchRotation(8, 0.6f);
        GameObject.PunchScale(0.15f, 0.6f);
    }

    protected override void Start() => MoveTo(Preferences.GetFloat(MusicControl.Volume, 1));

    void MoveTo(float place)
    {
        value = Math.Clamp(place, 0, 1);
        GameObject.LocalPosition = Vector3.Lerp(root, tip, value);
        Preferences.SetFloat(MusicControl.Volume, value);
    }
}
