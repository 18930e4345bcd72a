namespace Pao.Rooms.Props;

/// <summary>Much in a room giggles, creaks and rattles by itself. Nobody hears it from where the room is out of sight.</summary>
/// <remarks>What has a <see cref="NearbySound"/> is heard as far as that says.</remarks>
[Requires(typeof(Artwork))]
public sealed class Earshot : Component
{
    /// <summary>In world units: a narrower strip of the room at the edge of the view is heard more softly.</summary>
    const float Glimpse = 1;

    Artwork Room => field ??= Need<Artwork>();

    Bus Sounds => field ??= Sound.Mixer.FindBus(GameObject.Scene.Path) ?? Sound.Mixer.AddBus(GameObject.Scene.Path);

    protected override void Awake()
    {
        foreach (AudioSource source in GameObject.GetAllInChildren<AudioSource>(includeInactive: true))
            if (source.Get<NearbySound>() == null) source.Group ??= Sounds;
    }

    protected override void Update()
    {
        if (Camera.Main is not { } camera) return;
        float reach = Room.Area.Width / 2 + camera.OrthographicSize * camera.Aspect;
        Sounds.Volume = Math.Clamp((reach - Math.Abs(camera.Position.X - Position.X)) / Glimpse, 0, 1);
    }
}
