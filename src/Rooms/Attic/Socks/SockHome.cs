namespace Pao.Rooms.Attic;

/// <summary>A peg on the line. Its trigger is where a sock has to be held to hang there.</summary>
public sealed class SockHome : HungPlace
{
    public Sock? SockInPlace { get => (Sock?)Holder; set => Holder = value; }
}
