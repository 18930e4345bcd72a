namespace Pao.Rooms.Playground;

/// <summary>Its end, in the box. Where a balloon is gone, a new one grows out of there after a while.</summary>
public sealed class BalloonString : Component
{
    const float Pause = 5, Growing = 1.4f;

    /// <summary>A hidden one, to be copied.</summary>
    public required GameObject balloon;

    public required Clip blowing;

    GameObject? present;
    float wait;

    protected override void Start() => present = Grow();

    protected override void Update()
    {
        if (present != null || (wait += Time.Delta) < Pause) return;
        present = Grow();
        present.Need<AudioSource>().PlayOneShot(blowing);
        this.ScaleFrom(0.1f, Growing, Ease.OutBack);
    }

    GameObject Grow()
    {
        wait = 0;
        GameObject grown = balloon.Copy(GameObject, balloon.Position);
        grown.IsActive = true;
        return grown;
    }
}
