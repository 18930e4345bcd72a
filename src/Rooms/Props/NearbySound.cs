namespace Pao.Rooms.Props;

/// <summary>Loops while its room is on, the louder the nearer the view is to the room's middle: neighbours don't mix.</summary>
[Requires(typeof(AudioSource))]
public sealed class NearbySound : Component
{
    public float volume = 0.4f;

    /// <summary>In world units: silent from here on.</summary>
    public float reach;

    /// <summary>Else something else starts it, and this only keeps its loudness.</summary>
    public bool playsByItself = true;

    AudioSource source = null!;

    protected override void Awake()
    {
        source = Get<AudioSource>()!;
        (source.Loop, source.Volume) = (true, 0);
    }

    protected override void OnEnable()
    {
        if (playsByItself) source.Play();
    }

    protected override void Update()
    {
        if (Camera.Main is not { } camera) return;
        float distance = Math.Abs(camera.Position.X - Position.X);
        source.Volume = volume * Math.Clamp(1.5f * (1 - distance / reach), 0, 1);
    }
}
