namespace Pao.Rooms.Snowfield;

/// <summary>Lets a gramophone come to rest when its animation says so.</summary>
public sealed class GramophonePlayEvents : Component
{
    public required Animator animationController;

    public required ParticleSystem ps;

    public void AnimationEnd()
    {
        animationController.Trigger("Gramophone_stopPlay");
        ps.Stop();
    }
}
