namespace Pao.Goos;

/// <summary>A revolving door that roots jam: while somebody lies on its button it only rattles, until they wither.</summary>
public sealed class FreeTurningRevolverRoots : FreeTurningRevolverScript
{
    const float Rattle = 0.1f;

    public FlameRootsRevolvingDoor roots = null!;
    public Clip? rattleSound;

    Routine? jam;

    /// <summary>It turns for good.</summary>
    public bool IsFree { get; private set; }

    public void Activate()
    {
        if (IsFree) return;
        if (roots.purged) SetFree();
        else jam = StartRoutine(JammDoor());
    }

    public void Deactivate()
    {
        if (!IsFree) ShutDoor();
    }

    public void SetFree()
    {
        ShutDoor();
        IsFree = true;
        roots.look.FadeTo(0, 0.3f);
        Turn(1);
    }

    void ShutDoor()
    {
        if (jam is not null) StopRoutine(jam);
        Turn(0);
        GameObject.LocalAngle = 0;
    }

    IEnumerator<Wait> JammDoor()
    {
        Sound.Play(rattleSound);
        for (int way = 1; ; way = -way)
        {
            Turn(way);
            roots.look.PunchScale(0.06f, Rattle);
            yield return Wait.Seconds(Rattle);
        }
    }
}
