namespace Pao.Rooms.Bathroom;

/// <summary>Sends its sparks on their way, one after the other.</summary>
public sealed class LightsAndWiresController : Component
{
    const float pauseTime = 0.4f;

    public required ElectricZap[] zapList;

    public void OnTouchStart()
    {
        for (int i = 0; i < zapList.Length; i++) StartRoutine(Zap(zapList[i], i * pauseTime));
    }

    static IEnumerator<Wait> Zap(ElectricZap zap, float pause)
    {
        yield return Wait.Seconds(pause);
        zap.AnimateZap();
    }
}
