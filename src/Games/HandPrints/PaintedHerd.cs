namespace Pao.Games.HandPrints;

/// <summary>Who paints long enough wakes up what was painted before.</summary>
public sealed class PaintedHerd : Component
{
    const int PrintsToWakeOne = 4;

    public required Prop[] beasts;

    int prints;

    public void Listen()
    {
        if (++prints % PrintsToWakeOne != 0) return;
        Prop beast = beasts[prints / PrintsToWakeOne % beasts.Length];
        // It steps out of the wall, before all hands.
        beast.GameObject.PutAt(1);
        beast.Tap();
    }
}
