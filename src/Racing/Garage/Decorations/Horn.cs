namespace Pao.Racing;

/// <summary>Each tap toots the next note of the tune.</summary>
[Requires(typeof(AudioSource))]
public sealed class Horn : Component
{
    /// <summary>In half tones.</summary>
    static readonly int[] tune = [0, 4, 7, 7, 9, 9, 7, 5, 5, 4, 4, 2, 2, 0];

    public required Clip toot;

    int next;

    public void Toot()
    {
        AudioSource source = Need<AudioSource>();
        source.Pitch = MathF.Pow(2, tune[next++ % tune.Length] / 12f);
        source.PlayOneShot(toot);
        GameObject.StopTweens();
        LocalScale = Vector3.One;
        GameObject.PunchScale(0.25f, 0.4f);
    }
}
