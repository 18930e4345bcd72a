namespace Pao.Racing;

/// <summary>
/// Something beside the road that lives quietly and answers a tap with its act:
/// <code>
/// piece.AddOnTap&lt;TouchableObjectBehaviour&gt;(t => t.Tap()).Learn(rest, spin);
/// </code>
/// Without an act of its own it can shake or swing, push what hangs on it, or throw something.
/// </summary>
[Requires(typeof(Animator)), Requires(typeof(Noises))]
public class TouchableObjectBehaviour : ScreenPart, IReusable
{
    const string Act = "Tap", Shake = "Shake", Swing = "Swing";

    const float Fade = 0.15f;

    static readonly Animation shake = new Animation("shake")
        .Rotate("", (0, 0), (0.05f, 3), (0.12f, -3), (0.19f, 2.5f), (0.26f, -2), (0.33f, 1), (0.4f, 0));

    static readonly Animation swing = new Animation("swing").Swing("", 9, 1.3f);

    /// <summary>It answers once, until it stands elsewhere.</summary>
    public bool isDepletable;

    /// <summary>Moves as a whole in place of its act.</summary>
    public bool useShake, useSwing;

    public Clip? tapAudio;

    /// <summary>Its sound echoes while the vehicle is in a tunnel.</summary>
    public bool useTunnelAudioGroup = true;

    /// <summary>A tap turns all bodies of it by an impulse.</summary>
    public bool useForce;

    public float forceAmount;

    /// <summary>A tap makes some more of something.</summary>
    public bool isSpawner;

    public int spawnAmount = 1;

    /// <summary>A template.</summary>
    public GameObject? spawnPrefab;

    public bool isDepleted { get; private set; }

    /// <summary>Tells the animator what there is.</summary>
    /// <param name="after">How it lives once it has acted; as before unless given.</param>
    public void Learn(Animation? rest, Animation? act, Animation? after = null)
    {
        Animator plan = Need<Animator>();
        string then = after is null ? "Rest" : "After";
        plan.State("Rest", rest);
        plan.State(Act, act).To(then).Fade(Fade);
        plan.State(Shake, shake).To(then).Fade(Fade);
        plan.State(Swing, swing).To(then).Fade(Fade);
        if (after is not null) plan.State("After", after);
    }

    public void Tap()
    {
        if (isDepleted) return;
        isDepleted = isDepletable;
        React();
    }

    public virtual void Reset() => isDepleted = false;

    protected virtual void React() => Perform();

    protected void Perform()
    {
        MakeNoise();
        Need<Animator>().Play(useShake ? Shake : useSwing ? Swing : Act, Fade);
        if (useForce)
            foreach (Rigidbody2D body in GameObject.GetAllInChildren<Rigidbody2D>()) body.AddAngularImpulse(forceAmount);
        if (isSpawner)
            for (int i = 0; i < spawnAmount; i++) spawnPrefab!.Copy(GameObject, Position).IsActive = true;
    }

    protected void MakeNoise()
    {
        AudioSource source = Need<AudioSource>();
        source.Group = useTunnelAudioGroup ? Race?.Atmosphere : null;
        source.PlayOneShot(tapAudio);
    }
}
