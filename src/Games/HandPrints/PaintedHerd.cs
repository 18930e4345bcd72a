namespace Pao.Games.HandPrints;

/// <summary>Who paints long enough wakes up what was painted before.</summary>
public sealed class PaintedHerd : Component
{
    const int PrintsToWakeOne = 4;

    public Prop[] beasts = [];

    int prints;

    public void Listen()
    {
        if (++prints % PrintsToWakeOne == 0) beasts[prints / PrintsToWakeOne % beasts.Length].Tap();
    }
}
