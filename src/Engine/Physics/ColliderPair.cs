namespace Pao.Engine;

/// <summary>Two colliders, whichever found the other.</summary>
readonly record struct ColliderPair(Collider2D A, Collider2D B)
{
    public static ColliderPair Of(Collider2D a, Collider2D b) => a.InstanceId < b.InstanceId ? new(a, b) : new(b, a);

    public bool IsOn => A.IsOn && B.IsOn;

    /// <summary>True when one of them went off and is not to be reported as leaving.</summary>
    public bool PartedSilently => !A.IsInSpace && !A.ReportsSwitchingOff || !B.IsInSpace && !B.ReportsSwitchingOff;

    /// <summary>Tells the objects of both colliders and of their bodies.</summary>
    public void Tell(ContactCall<Collider2D> call)
    {
        Tell(call, A, B);
        Tell(call, B, A);
    }

    static void Tell(ContactCall<Collider2D> call, Collider2D side, Collider2D other)
    {
        call.Send(side.GameObject, other);
        if (side.BodyObject is { } body) call.Send(body, other);
    }
}
