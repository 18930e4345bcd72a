namespace Pao.Rooms.Playground;

/// <summary>Brings the parcel to the pipe's beginning whenever the place is entered, and wraps it up.</summary>
[Requires(typeof(AudioSource))]
public sealed class PipeItemPath : Component
{
    public required PathFollower spline;
    public required Clip spawnSound;

    protected override void OnEnable() => StartRoutine(Arrive());

    IEnumerator<Wait> Arrive()
    {
        spline.Fraction = 0;
        yield return Wait.Seconds(1);
        this.ScaleTo(1, 0.8f).Delay(1);
        yield return Wait.Seconds(1);
        Need<AudioSource>().PlayOneShot(spawnSound);
    }
}
