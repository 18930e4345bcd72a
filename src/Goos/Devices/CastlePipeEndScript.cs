namespace Pao.Goos;

/// <summary>One end of a pipe that only the gooey goo fits into. Which feeler he touches first tells whether he crawls in or out.</summary>
public sealed class CastlePipeEndScript : Component
{
    enum Feeler { None, Outer, Inner }

    const float PauseTime = 0.25f;

    public GameObject gooey = null!, look = null!;
    public ParticleSystem steam = null!;
    public Clip? entrySound, exitSound;

    Feeler previousTripped;

    public void OuterColliderTripped()
    {
        if (previousTripped == Feeler.Inner)
        {
            gooey.Send(Messages.GooeyExitPipe, PauseTime);
            Sound.Play(exitSound);
            steam.Emit(10);
            look.PunchScale(0.12f, 0.5f);
        }
        previousTripped = Feeler.Outer;
    }

    public void InnerColliderTripped()
    {
        if (previousTripped == Feeler.Outer)
        {
            gooey.Send(Messages.GooeyEnterPipe, PauseTime);
            Sound.Play(entrySound);
            look.PunchScale(0.06f, 0.5f);
        }
        previousTripped = Feeler.Inner;
    }
}
