namespace Pao.Racing;

/// <summary>Lets everything echo in a tunnel, and changes the music.</summary>
public sealed class TunnelAudioController : Component
{
    const string Group = "Tunnel";

    const float TunnelMusicVolume = 0.5f;

    public required AudioSource tunnelMusicSource;
    public AudioSource? musicAudioSource;

    bool isInTunnel;
    float musicVolume;

    static Bus tunnelAudio
    {
        get
        {
            if (Sound.Mixer.FindBus(Group) is { } known) return known;
            Bus bus = Sound.Mixer.AddBus(Group);
            bus.Effects = [new Echo { Delay = 0.17f, Feedback = 0.45f, Amount = 0.4f }];
            return bus;
        }
    }

    /// <summary>The group that new sounds of the race belong to; null outside of tunnels.</summary>
    public Bus? GetCurrentAudioAtmosphere() => isInTunnel ? tunnelAudio : null;

    public void EnterTunnel() => SetInTunnel(true);

    public void ExitTunnel() => SetInTunnel(false);

    void SetInTunnel(bool isInside)
    {
        if (isInTunnel == isInside) return;
        isInTunnel = isInside;
        foreach (AudioSource source in Need<GameController>().currentPlayerVehicle.GetAllInChildren<AudioSource>(includeInactive: true))
            source.Group = GetCurrentAudioAtmosphere();
        if (musicAudioSource == null) return;
        if (isInside) musicVolume = musicAudioSource.Volume;
        musicAudioSource.Volume = isInside ? 0 : musicVolume;
        tunnelMusicSource.Volume = isInside ? TunnelMusicVolume : 0;
    }
}
