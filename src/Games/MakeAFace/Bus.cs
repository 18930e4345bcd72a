using Pao.Shell.Bus;

namespace Pao.Games.MakeAFace;

/// <summary>Who puts something on, who wears it and who makes the snow fly know of each other only by these events.</summary>
public sealed class EventManager : EventManager<EventManager>
{
    public const string OnAttach = "OnAttach", ResetAllAttachments = "ResetAllAttachments", EmitParticles = "EmitParticles";

    public static void PlayAudio(string title) => TriggerEvent("PlayAudio", new() { ["title"] = title });

    public static void PlayRandomAudio(string pool) => TriggerEvent("PlayRandomAudio", new() { ["randomPool"] = pool });
}

public sealed class AudioManager : AudioManager<EventManager>;
