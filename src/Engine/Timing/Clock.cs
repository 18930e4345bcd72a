namespace Pao.Engine;

/// <summary>The world's time. Game time stands still at scale 0; real time never does.</summary>
public sealed class Clock
{
    /// <summary>After a stall play goes on from where it was, instead of leaping.</summary>
    const float LongestFrame = 0.1f;

    double unstepped;

    public Clock() => ResetRules();

    public int Frame { get; private set; }
    public float Delta { get; private set; }
    public double Now { get; private set; }
    public float UnscaledDelta { get; private set; }
    public double UnscaledNow { get; private set; }
    public float Scale { get; set; }
    public float FixedStep { get; set; }

    /// <summary>Between physics steps, the time that they see.</summary>
    public double FixedNow { get; private set; }

    /// <summary>How much of the next physics step has already gone by, 0 to 1.</summary>
    internal float PartOfStep => (float)(unstepped / FixedStep);

    internal void ResetRules() => (Scale, FixedStep) = (1, 0.02f);

    internal void Advance(float seconds)
    {
        Frame++;
        UnscaledDelta = Math.Min(seconds, LongestFrame);
        Delta = UnscaledDelta * Scale;
        UnscaledNow += UnscaledDelta;
        Now += Delta;
        unstepped += Delta;
    }

    /// <summary>True while another physics step is due in this frame.</summary>
    internal bool TakeFixedStep()
    {
        // The margin keeps a frame of exactly one step from missing it by a rounding error.
        if (unstepped < FixedStep - 1e-6) return false;
        unstepped -= FixedStep;
        FixedNow += FixedStep;
        return true;
    }
}

/// <summary>The time of the running world.</summary>
public static class Time
{
    /// <summary>Seconds of game time since the last frame.</summary>
    public static float Delta => World.Current.Clock.Delta;

    /// <summary>Game time since the start, in seconds.</summary>
    public static double Now => World.Current.Clock.Now;

    public static float UnscaledDelta => World.Current.Clock.UnscaledDelta;

    public static double UnscaledNow => World.Current.Clock.UnscaledNow;

    /// <summary>Seconds from one physics step to the next; 0.02 again when the active scene ends.</summary>
    public static float FixedStep
    {
        get => World.Current.Clock.FixedStep;
        set => World.Current.Clock.FixedStep = value;
    }

    /// <summary>1 is normal; at 0 physics and game time stand still while frames go on. 1 again when the active scene ends.</summary>
    public static float Scale
    {
        get => World.Current.Clock.Scale;
        set => World.Current.Clock.Scale = value;
    }

    public static int Frame => World.Current.Clock.Frame;
}
