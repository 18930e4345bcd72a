namespace Pao.Engine;

/// <summary>What a routine yields: how long it rests. <c>yield return Wait.Seconds(0.5f);</c></summary>
public readonly struct Wait
{
    internal enum Kind { Frame, FixedStep, EndOfFrame, Seconds, RealSeconds, Completion, Condition, Steps }

    internal readonly Kind What;
    internal readonly float Length;
    internal readonly object? Target;

    Wait(Kind what, float length = 0, object? target = null) => (What, Length, Target) = (what, length, target);

    /// <summary>Until the next frame.</summary>
    public static Wait Frame => new(Kind.Frame);

    public static Wait FixedStep => new(Kind.FixedStep);

    /// <summary>Until this frame has been drawn.</summary>
    public static Wait EndOfFrame => new(Kind.EndOfFrame);

    /// <summary>Game time. 0 and less still mean a later frame.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    /// <summary>Goes on while game time stands still.</summary>
    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds);

    /// <summary>A load, a request, another routine.</summary>
    public static Wait For(ICompletion completion) => new(Kind.Completion, 0, completion);

    /// <summary>Runs these steps as part of the routine.</summary>
    public static Wait For(IEnumerator<Wait> steps) => new(Kind.Steps, 0, steps);

    /// <summary>Asked once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Condition, 0, condition);
}
