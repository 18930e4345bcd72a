namespace Pao.Engine;

/// <summary>Two colliders, whichever found the other.</summary>
readonly record struct ColliderPair<T>(T A, T B) where T : ColliderBase
{
    public static ColliderPair<T> Of(T a, T b) => a.InstanceId < b.InstanceId ? new(a, b) : new(b, a);

    public bool IsOn => A.IsOn && B.IsOn;

    /// <summary>True when one of them went off and is not to be reported as leaving.</summary>
    public bool PartedSilently => !A.IsInSpace && !A.ReportsSwitchingOff || !B.IsInSpace && !B.ReportsSwitchingOff;

    /// <summary>Tells the objects of both colliders and of their bodies, the older one first.</summary>
    public void Tell(ContactCall<T> call)
    {
        Tell(call, A, B);
        Tell(call, B, A);
    }

    static void Tell(ContactCall<T> call, T side, T other)
    {
        call.Send(side.GameObject, other);
        if (side.BodyObject is { } body) call.Send(body, other);
    }
}
