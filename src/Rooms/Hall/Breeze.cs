namespace Pao.Rooms.Hall;

/// <summary>A gust that runs through the room and rocks what hangs there, one after the other.</summary>
public sealed class Breeze : Component
{
    const float Pace = 0.14f;

    public required GameObject[] hanging;

    internal void Blow()
    {
        for (int i = 0; i < hanging.Length; i++) hanging[i].PunchRotation(16 - 2 * i, 2.4f).Delay(i * Pace);
    }
}
