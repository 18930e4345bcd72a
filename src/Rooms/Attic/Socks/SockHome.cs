namespace Pao.Rooms.Attic;

/// <summary>A peg on the line. Its trigger is where a sock has to be held to hang there.</summary>
public sealed class SockHome : Component
{
    public Sock? SockInPlace { get; set; }
}
