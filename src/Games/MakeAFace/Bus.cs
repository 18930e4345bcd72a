using Pao.Shell.Bus;

namespace Pao.Games.MakeAFace;

/// <summary>Who puts something on, who wears it and who makes the snow fly know of each other only by these events.</summary>
public sealed class EventManager : EventManager<EventManager>
{
    public const string OnAttach = "OnAttach", ResetAllAttachments = "ResetAllAttachments", EmitParticles = "EmitParticles";
}

public sealed class AudioManager : AudioManager<EventManager>;
