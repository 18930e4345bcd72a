namespace Pao.Goos;

/// <summary>One end of a pipe that only the gooey goo fits into. Which feeler he touches first tells whether he crawls in or out.</summary>
public sealed class CastlePipeEndScript : Component
{
    enum Feeler { None, Outer, Inner }

    public required GameObject gooey, look;
    public required ParticleSystem psys;
    public Clip? entrySound, exitSound;

    Feeler previousTripped;

    public void OuterColliderTripped()
    {
        if (previousTripped == Feeler.Inner)
        {
            SendExitMessage(pauseTime);
            look.PunchScale(0.12f, 0.5f);
            CallLater(nameof(PopOut), pauseTime);
        }
        previousTripped = Feeler.Outer;
    }

    public void InnerColliderTripped()
    {
        if (previousTripped == Feeler.Outer)
        {
            SendEnterMessage(pauseTime);
            look.PunchScale(0.06f, 0.5f);
            CallLater(nameof(SlipIn), pauseTime);
        }
        previousTripped = Feeler.Inner;
    }

    /// <summary>He is well inside: what he did at this end is over.</summary>
    public void NullifierTripped() => previousTripped = Feeler.None;

    public void SendEnterMessage(float delay) => gooey.Send(Messages.GooeyEnterPipe, delay);

    public void SendExitMessage(float delay) => gooey.Send(Messages.GooeyExitPipe, delay);

    void SlipIn()
    {
        Sound.Play(entrySound);
        GooEcho.MoveTo(echoes: true);
    }

    void PopOut()
    {
        GooEcho.MoveTo(MusicConfig.Of(GameObject.Scene.Name).echoes);
        Sound.Play(exitSound);
        psys.Emit(10);
    }

    // No scene sets this.

    /// <summary>He is held so long before one hears him.</summary>
    public float pauseTime = 0.3f;
}
