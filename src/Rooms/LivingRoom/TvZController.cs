namespace Pao.Rooms.LivingRoom;

/// <summary>Marks the television's snoring.</summary>
public sealed class TvZController : Component;
