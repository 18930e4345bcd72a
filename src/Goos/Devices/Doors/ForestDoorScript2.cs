namespace Pao.Goos;

/// <summary>
/// A vine that a bush sends out across the way. Its head pulls it out, its tail draws it in again as soon as enough signals say so.
/// </summary>
public class ForestDoorScript2 : Component, ISignals
{
    const float Nothing = 1, BushFadeTime = 0.28f, QuieterEachTime = 0.15f, QuieterEvery = 0.1f, Strength = 300;

    /// <summary>How far the head must be from the bush for each of the leaves on the vine to have room.</summary>
    static readonly float[] roomForLeaves = [3.4f, 3, 2.4f, 1.8f, 1.2f];

    public GameObject headObject = null!, bushObject = null!, glowObject = null!;

    /// <summary>The flowers of the bush.</summary>
    public SpriteRenderer bloom = null!;

    public SliderJoint2D headSlider = null!, tailSlider = null!;
    public VanishingScript vanisher = null!;

    /// <summary>From its head to the bush.</summary>
    public List<GameObject> leafs = [];

    public ParticleSystem leafPsys = null!, magisPsys = null!;
    public AudioSource aud1 = null!, aud2 = null!;
    public Clip? movementSound, closingSound, openingSound;

    int triggerCount;
    float aud1StartingVolume;
    bool isActivated, isCheckingOpening, isCheckingClosing;
    Routine? soundFade;

    /// <summary>Its head has arrived at the other side.</summary>
    public bool isClosed { get; private set; } = true;

    IEnumerable<Signal> ISignals.Signals => [new(vanisher.GameObject, Messages.Vanish), new(vanisher.GameObject, Messages.Unvanish)];

    public void Activate()
    {
        triggerCount++;
        bushObject.PunchScale(0.16f, 0.7f);
        magisPsys.Emit(10);
        if (isActivated || triggerCount < triggerLimit) return;
        isActivated = glowObject.IsActive = true;
        glowObject.PunchScale(0.3f, 0.8f);
        if (openAtStart) Close();
        else Open();
    }

    public void Deactivate()
    {
        triggerCount--;
        if (!isActivated || triggerCount >= triggerLimit) return;
        isActivated = glowObject.IsActive = false;
        if (openAtStart) Open();
        else Close();
    }

    public virtual void Open()
    {
        if (isClosed) aud2.PlayOneShot(openingSound);
        (isClosed, isCheckingClosing, isCheckingOpening) = (false, false, true);
        FadeBush(isIn: !openAtStart);
        StartEffects();
        vanisher.GameObject.Send(Messages.Vanish);
        (headSlider.UsesMotor, tailSlider.UsesMotor) = (false, true);
    }

    public virtual void Close()
    {
        (isCheckingClosing, isCheckingOpening) = (true, false);
        FadeBush(isIn: openAtStart);
        StartEffects();
        vanisher.GameObject.Send(Messages.Unvanish);
        (headSlider.UsesMotor, tailSlider.UsesMotor) = (true, false);
    }

    protected override void Awake()
    {
        aud1StartingVolume = aud1.Volume;
        tailSlider.Motor = new JointMotor2D(openingSpeed, Strength);
        headSlider.Motor = new JointMotor2D(-closingSpeed, Strength);
        headSlider.UsesMotor = true;
        float headToBushDistance = Vector2.Distance(bushObject.Position.ToVector2(), headObject.Position.ToVector2());
        for (int i = 0; i < roomForLeaves.Length && i < leafs.Count; i++)
            if (headToBushDistance < roomForLeaves[i]) Crush(leafs[i]);
        SetRange(headSlider.Limits!.Value.Upper, headToBushDistance);
        bloom.Color = Color.White with { A = 0 };
    }

    protected override void Update()
    {
        if (isCheckingOpening && tailSlider.IsAtUpperLimit)
        {
            isCheckingOpening = false;
            StopEffects();
        }
        if (!isCheckingClosing || !headSlider.IsAtLowerLimit) return;
        (isCheckingClosing, isClosed) = (false, true);
        aud2.PlayOneShot(closingSound);
        StopEffects();
    }

    static void Crush(GameObject leaf)
    {
        foreach (SpriteRenderer picture in leaf.GetAllInChildren<SpriteRenderer>()) picture.Enabled = false;
        foreach (Collider2D solid in leaf.GetAll<Collider2D>()) solid.IsTrigger = true;
    }

    void SetRange(float drawn, float headToBushDistance)
    {
        openAtStart |= overrideLimitLength < 0 || overrideLimitLength == 0 && headToBushDistance < Nothing;
        isClosed = !openAtStart;
        headSlider.Limits = tailSlider.Limits = overrideLimitLength switch
        {
            > 0 => (0, overrideLimitLength),
            < 0 => (overrideLimitLength, 0),
            _ when openAtStart => (-drawn, 0),
            _ => (0, drawn - (standardDistanceBetweenHeadandBush - headToBushDistance)),
        };
        if (openAtStart) (headSlider.UsesMotor, tailSlider.UsesMotor) = (false, overrideLimitLength < 0);
    }

    void FadeBush(bool isIn) => bloom.FadeTo(isIn ? 1 : 0, BushFadeTime, Ease.Linear);

    void StartEffects()
    {
        leafPsys.Play();
        soundFade?.Stop();
        (aud1.Volume, aud1.Clip, aud1.Loop) = (aud1StartingVolume, movementSound, true);
        aud1.Play();
    }

    void StopEffects()
    {
        leafPsys.Stop();
        soundFade = StartRoutine(FadeSound());
    }

    IEnumerator<Wait> FadeSound()
    {
        while (aud1.Volume > 0)
        {
            aud1.Volume = MathF.Max(0, aud1.Volume - QuieterEachTime);
            yield return Wait.Seconds(QuieterEvery);
        }
        aud1.Stop();
    }

    // No scene sets these.
    public float openingSpeed = 5, closingSpeed = 7;
    public int triggerLimit = 1;

    /// <summary>How far it slides, other than it was drawn. Below 0 it starts open, too.</summary>
    public float overrideLimitLength;

    /// <summary>Signals shut it, and it opens when they end.</summary>
    public bool openAtStart;

    /// <summary>From the bush to the head, as <see cref="headSlider"/> was set for.</summary>
    public float standardDistanceBetweenHeadandBush = 4.95f;
}

/// <summary>A vine full of springs: while it is shut it kicks the bouncy goo away.</summary>
public sealed class ForestDoorWithSpring : ForestDoorScript2
{
    public required List<SpringStuff> springColliders;

    public override void Open()
    {
        base.Open();
        foreach (SpringStuff spring in springColliders) spring.closed = false;
    }

    public override void Close()
    {
        base.Close();
        foreach (SpringStuff spring in springColliders) spring.closed = true;
    }
}
