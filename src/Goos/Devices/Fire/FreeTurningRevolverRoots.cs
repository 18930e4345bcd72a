namespace Pao.Goos;

/// <summary>A revolving door that roots jam: while somebody lies on one of its buttons it only rattles, until they wither.</summary>
public sealed class FreeTurningRevolverRoots : FreeTurningRevolverScript
{
    const float Rattle = 0.1f;

    public FlameRootsRevolvingDoor roots = null!;
    public Clip? rattleSound;

    Routine? jam;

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

    public void JammDoor()
    {
        StopCoroutine();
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
        jam?.Stop();
        ForgetButtons();
    }

    IEnumerator<Wait> Shake()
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
