namespace Pao.Rooms.Hub;

/// <summary>The tune of the whole hub, low in the background. It steps back for rooms that have music of their own.</summary>
[Requires(typeof(AudioSource))]
public sealed class HubMusic : Component
{
    const float Volume = 0.45f;

    AudioSource Audio => field ??= Need<AudioSource>();

    protected override void Update() => Audio.Volume = Volume * (1 - NearbySound.Loudest);
}
