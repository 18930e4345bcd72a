namespace Pao.Engine;

/// <summary>All that is heard, for behaviours that need no <see cref="AudioSource"/> of their own.</summary>
public static class Sound
{
    /// <summary>Groups with effects, named parameters and snapshots.</summary>
    public static Mixer Mixer => World.Current.Mixer;

    /// <summary>0 to 1, for every sound that doesn't ignore it. It stays when scenes change.</summary>
    public static float Volume
    {
        get => Mixer.Volume;
        set => Mixer.Volume = Math.Clamp(value, 0, 1);
    }

    /// <summary>Plays a sound to its end, even when the object that made it is gone.</summary>
    public static void Play(Clip? clip, float volume = 1)
    {
        if (clip != null) Mixer.Play(clip, volume);
    }
}
