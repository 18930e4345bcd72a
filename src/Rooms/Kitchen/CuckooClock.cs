namespace Pao.Rooms.Kitchen;

/// <summary>Shows the real time, and calls the hour when touched.</summary>
public sealed class CuckooClock : Component
{
    public required GameObject hourHand, minuteHand;

    int calls;
    int shownMinute = -1;

    protected override void Update()
    {
        DateTime now = Calendar.Now;
        if (now.Minute == shownMinute) return;
        shownMinute = now.Minute;
        minuteHand.LocalAngle = now.Minute * -6f;
        hourHand.LocalAngle = now.Hour % 12 * -30 - now.Minute * 0.5f;
    }

    /// <summary>The bird is back in her house.</summary>
    internal void CallAgain()
    {
        int hour = (Calendar.Now.Hour + 11) % 12 + 1;
        if (++calls < hour) Need<Prop>().Tap();
        else calls = 0;
    }
}
