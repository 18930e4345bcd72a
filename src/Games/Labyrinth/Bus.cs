using Pao.Shell.Bus;

namespace Pao.Games.Labyrinth;

/// <summary>"PlayerReady", "LevelFinished", "ResetPlayer" and "SetSpawnPoint" (with a "position") tell how the round goes.</summary>
public sealed class EventManager : EventManager<EventManager>;

public sealed class AudioManager : AudioManager<EventManager>;
