namespace Pao.Rooms.Attic;

/// <summary>The line: as many socks as pegs.</summary>
public sealed class SockController : Component
{
    public List<Sock> sockList = [];

    /// <summary>The first sock hangs in the first place at first, and so on.</summary>
    public List<SockHome> sockHomeList = [];

    public required SockMachineController sockMachineHolder;

    /// <summary>The mouth of the machine.</summary>
    public required Collider2D sockMachineHit;

    /// <summary>Cheers when a sock is fed to the machine.</summary>
    public required Animator characterSompa;

    /// <summary>Never the last free place while there is another one. False when all are taken.</summary>
    public bool RandomizeNewHome(Sock sock)
    {
        List<SockHome> free = sockHomeList.FindAll(home => home.SockInPlace is null);
        if (free.Count == 0) return false;
        sock.Take(free[Chance.Next(Math.Max(1, free.Count - 1))]);
        return true;
    }

    protected override void Awake()
    {
        foreach ((SockHome home, Sock sock) in sockHomeList.Zip(sockList)) sock.Take(home);
    }
}
