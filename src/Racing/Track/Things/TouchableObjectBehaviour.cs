namespace Pao.Racing;

/// <summary>
/// Something beside the road that lives quietly and answers a tap with its act:
/// <code>
/// piece.AddOnTap&lt;TouchableObjectBehaviour&gt;(t => t.Tap(), t => t.Learn(Rest, Spin));
/// </code>
/// </summary>
[Requires(typeof(Animator)), Requires(typeof(Noises))]
public class TouchableObjectBehaviour : Component, IReusable
{
    const string Act = "Tap";

    const float Fade = 0.15f;

    /// <summary>It answers once, until it stands elsewhere.</summary>
    public bool isDepletable;

    public bool IsDepleted { get; private set; }

    /// <summary>Tells the animator what there is.</summary>
    /// <param name="after">How it lives once it has acted; as before unless given.</param>
    public void Learn(Animation? rest, Animation act, Animation? after = null)
    {
        Animator plan = Need<Animator>();
        plan.State("Rest", rest);
        plan.State(Act, act).To(after is null ? "Rest" : "After").Fade(Fade);
        if (after is not null) plan.State("After", after);
    }

    public void Tap()
    {
        if (IsDepleted) return;
        IsDepleted = isDepletable;
        React();
    }

    public void Reset() => IsDepleted = false;

    protected virtual void React() => Perform();

    protected void Perform()
    {
        Need<AudioSource>().Group = TunnelAudioController.Atmosphere;
        Need<Animator>().Play(Act, Fade);
    }
}
