namespace Pao.Engine;

/// <summary>Marks from where a scene is heard. Sounds have no place in space here, so they are heard without one too.</summary>
public sealed class AudioListener : Component;
