/*
 * Passes clips on as "PlayAudio" events under the key "audioClip", and drops null ones, so that
 * callers may hand over optional clips unchecked.
 */
using Pao.Shell.Bus;

namespace Pao.Games.GuessTheCharacter;

public sealed class EventManager : EventManager<EventManager>
{
    /// <summary>The machine has put its character away.</summary>
    public const string ResetSheet = "GTC_ResetSheet";

    public static void PlayAudio(Clip? clip)
    {
        if (clip is not null) TriggerEvent("PlayAudio", new() { ["audioClip"] = clip });
    }
}

public sealed class AudioManager : AudioManager<EventManager>;
