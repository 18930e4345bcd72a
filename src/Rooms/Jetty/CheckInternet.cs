namespace Pao.Rooms.Jetty;

/// <summary>Shows something only while there is a network.</summary>
public sealed class CheckInternet : Component
{
    const float Interval = 5;

    public required GameObject objectToDisable;

    float timePassed;

    protected override void Start() => Check();

    protected override void Update()
    {
        timePassed += Time.Delta;
        if (timePassed <= Interval) return;
        timePassed = 0;
        Check();
    }

    void Check() => objectToDisable.IsActive = Platform.Device.IsOnline;
}
