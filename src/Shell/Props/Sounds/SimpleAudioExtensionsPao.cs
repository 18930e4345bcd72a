/*
 * Starts one clip of a set on a source, chosen by its index from 0, or logs an error and leaves
 * the source as it was.
 */
namespace Pao.Shell;

public static class SimpleAudioExtensionsPao
{
    /// <summary>Plays a chosen clip of a set: <c>source.Play(numbers, 2)</c></summary>
    public static void Play(this AudioSource? source, SimpleAudio? audioAsset, int index)
    {
        // The order counts: the set must be known to exist before its clips are counted.
        if (source == null) Log.Error("Source was null!");
        else if (audioAsset == null) Log.Error("SimpleAudio was null!", source);
        else if (audioAsset.audioClips.Count == 0) Log.Error("Trying to play audio without defined clips!", source);
        else if (index < 0 || index >= audioAsset.audioClips.Count) Log.Error("Index out of bounds!", source);
        else
        {
            // Overwrites the source's own clip, volume, pitch and looping, and nothing here puts
            // them back afterwards.
            source.Clip = audioAsset.audioClips[index];
            source.Volume = audioAsset.volume.Value;
            source.Pitch = audioAsset.pitch.Value;
            source.Loop = audioAsset.looping;
            source.Play();
        }
    }
}
