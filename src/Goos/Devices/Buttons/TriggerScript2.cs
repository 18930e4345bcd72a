namespace Pao.Goos;

/// <summary>A button: it is on while enough goos or stones lie on it and no leaf covers it, and tells its targets.</summary>
public class TriggerScript2 : Component, ISignals
{
    public List<GameObject> targets = [];
    public int activationLimit = 1;

    /// <summary>The targets are machines that want to know their buttons.</summary>
    public bool controlsGears;

    public GameObject? onSprite, offSprite, passiveGlow;
    public Clip? onSound, offSound;
    public TriggerTargetIndicatorParentScript? indicators;

    readonly List<Collider2D> colliders = [];
    int leafCount;
    bool isLocked;

    public bool isActivated { get; private set; }

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(targets);

    bool IsPressed => colliders.Count >= activationLimit && leafCount <= 0;

    public void LeafEnter()
    {
        leafCount++;
        Arbitrate();
    }

    public void LeafExit()
    {
        leafCount--;
        Arbitrate();
    }

    /// <summary>It stays as it is, whatever lies on it.</summary>
    public void Lock() => isLocked = true;

    public void Unlock()
    {
        isLocked = false;
        Arbitrate();
    }

    /// <summary>Pressed for ever.</summary>
    public void ActivateAndLock()
    {
        if (!isActivated) TriggerOn();
        Lock();
    }

    /// <summary>It glows: now it can be used.</summary>
    public void EnableButton()
    {
        if (passiveGlow is not null) passiveGlow.IsActive = true;
        Sound.Play(offSound);
    }

    protected virtual void TriggerOn()
    {
        Turn(true, onSound);
        indicators?.SeekOn();
        foreach (Collider2D collider in colliders.ToArray()) collider.GameObject.Send(Messages.PlaySound, "ButtonPressed", required: false);
    }

    protected virtual void TriggerOff() => Turn(false, offSound);

    protected override void Start()
    {
        if (controlsGears) targets.Send(Messages.RegisterTrigger, GameObject);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag is "Goo" or "Boulder" && !colliders.Contains(other)) colliders.Add(other);
        Arbitrate();
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        colliders.Remove(other);
        if (IsActiveAndEnabled) Arbitrate(); // else the level is being left
    }

    void Arbitrate()
    {
        if (isLocked || IsPressed == isActivated) return;
        if (IsPressed) TriggerOn();
        else TriggerOff();
    }

    void Turn(bool isOn, Clip? sound)
    {
        isActivated = isOn;
        if (onSprite is not null && offSprite is not null) (onSprite.IsActive, offSprite.IsActive) = (isOn, !isOn);
        Sound.Play(sound);
        TellTargets(isOn);
    }

    protected virtual void TellTargets(bool isOn) => targets.Send(isOn ? Messages.Activate : Messages.Deactivate, required: isOn);
}
