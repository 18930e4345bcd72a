namespace Pao.Goos;

/// <summary>
/// A revolving door that roots jam: while somebody lies on one of its buttons it only rattles, and gives way to nobody, until they wither.
/// </summary>
public sealed class FreeTurningRevolverRoots : FreeTurningRevolverScript
{
    const float Rattle = 0.1f, Tilt = 2;

    public FlameRootsRevolvingDoor roots = null!;
    public Clip? rattleSound;

    /// <summary>What one sees rattle.</summary>
    public List<GameObject> paddles = [];

    Routine? jam;
    bool isJammed;
    int way;
    float lean;

    /// <summary>It turns for good.</summary>
    public bool IsFree { get; private set; }

    /// <summary>Once it has begun to turn nobody stops it any more.</summary>
    public void Activate()
    {
        if (IsFree) return;
        IsFree = true;
        ActivateCW();
    }

    public void Deactivate()
    {
    }

    protected override bool GivesWay => !isJammed;

    public void JammDoor()
    {
        StopCoroutine();
        isJammed = true;
        jam = StartRoutine(Shake());
    }

    public void ShutDoor()
    {
        StopCoroutine();
        Turn(0);
        GameObject.LocalAngle = 0;
    }

    /// <summary>No more rattling. It turns on as it did last.</summary>
    public void StopCoroutine()
    {
        ForgetButtons();
        if (!isJammed) return;
        jam?.Stop();
        isJammed = false;
        Lean(0);
        Turn(way);
    }

    IEnumerator<Wait> Shake()
    {
        Sound.Play(rattleSound);
        for (way = 1; ; way = -way)
        {
            Turn(way);
            Lean(way * Tilt);
            roots.look.PunchScale(0.06f, Rattle);
            yield return Wait.Seconds(Rattle);
        }
    }

    void Lean(float angle)
    {
        foreach (GameObject paddle in paddles) paddle.LocalAngle += angle - lean; // It may tremble besides.
        lean = angle;
    }
}
