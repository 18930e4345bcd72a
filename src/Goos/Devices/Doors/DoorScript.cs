namespace Pao.Goos;

/// <summary>A curtain: enough signals draw it aside.</summary>
public sealed class DoorScript : Component
{
    const float Gathered = 0.16f, Quick = 0.5f;

    public required Collider2D solid;
    public required GameObject look;
    public required Clip sound;

    int activationCount;

    public bool IsOpen => solid.IsTrigger;

    public void Activate() => Count(1);

    public void Deactivate() => Count(-1);

    void Count(int signals)
    {
        activationCount += signals;
        Log.Info($"activation{activationCount}");
        bool toOpen = activationCount >= activationLimit;
        if (IsOpen == toOpen) return;
        solid.IsTrigger = toOpen;
        look.ScaleTo(Axis.X, toOpen ? Gathered : 1, Quick, Ease.OutBack);
        Sound.Play(sound);
    }

    // No scene sets this.
    public int activationLimit = 1;
}
