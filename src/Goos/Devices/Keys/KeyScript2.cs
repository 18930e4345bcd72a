namespace Pao.Goos;

/// <summary>A key that floats along on a spring. A goo carries one of a master's keys at most, and a magnet snatches it away.</summary>
public sealed class KeyScript2 : Component, ISignals
{
    const float Above = 1.5f, SpringLength = 0.1f, SnatchTime = 0.3f, GrowTime = 0.25f;
    const string MastersName = "KeyMaster";

    /// <summary>What opens at its touch.</summary>
    public required List<GameObject> targets;

    public required KeyMasterScript master;
    public required Collider2D feeler;
    public required Clip pickupSound, unlockSound, lostSound;

    Vector3 origScale;

    SpringJoint2D Spring => field ??= Need<SpringJoint2D>();

    public GameObject? Host { get; private set; }

    public bool HasBeenSnatched { get; private set; }

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(targets);

    /// <summary>Somebody taps it.</summary>
    public void Glint()
    {
        PlaySound(pickupSound);
        GameObject.Children[0].PunchScale(0.3f, 0.5f);
    }

    /// <summary>It leaves its goo and stays at that place for good.</summary>
    public void GiveTo(Vector3 place)
    {
        (Spring.Enabled, feeler.Enabled) = (false, false);
        GameObject.MoveTo(place, 0.8f, Ease.InOutCubic);
    }

    public void PlaySound(Clip? clip) => KeyScript.Play(clip, this);

    /// <summary>Whoever carries it loses it.</summary>
    public void LoseGrip()
    {
        if (Host is not null) master.KeyLost(Host);
        (Spring.Enabled, Host) = (false, null);
        Need<Rigidbody2D>().Velocity = Vector2.Zero;
    }

    /// <summary>Nobody can take it meanwhile; who already lies there gets it then.</summary>
    public IEnumerator<Wait> PickupCooldown()
    {
        feeler.Enabled = false;
        yield return Wait.Seconds(pickupCooldownTime);
        feeler.Enabled = true;
    }

    protected override void Awake()
    {
        if (GameObject.Parent?.Name.EndsWith(MastersName, StringComparison.Ordinal) != true)
            Log.Info("This key should have a masterkey parent object, but it doesn't. You are doing it wrong!!", this);
        Spring.Enabled = false;
        origScale = LocalScale;
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject met = other.GameObject;
        if (Host is null && met.Tag == "Goo" && !master.ObjectGotKey(met)) PickUp(other);
        else if (Host is not null && targets.Contains(met)) Unlock(met);
        else if (Host is not null && canBeLost && met.Tag == KeysBuilding.Magnetic && met.Parent != GameObject.Parent)
            StartRoutine(TeleportPrep(met));
    }

    void PickUp(Collider2D goo)
    {
        Host = goo.GameObject;
        (Spring.ConnectedBody, Spring.ConnectedAnchor, Spring.Enabled) = (goo.Body, new Vector2(0, Above), true);
        (Spring.Distance, Spring.Frequency, Spring.Damping) = (SpringLength, springFreq, 0.3f);
        Host.Send(Messages.PlaySound, "Collectable");
        Glint();
        master.KeyAcquired(Host);
    }

    void Unlock(GameObject door)
    {
        targets.Remove(door);
        door.Send(Messages.Activate);
        PlaySound(unlockSound);
        if (targets.Count > 0) return;
        feeler.Enabled = false;
        GameObject.ScaleTo(0, GrowTime, Ease.InBack); // it has done its work
    }

    /// <summary>It comes back once it is whole again.</summary>
    IEnumerator<Wait> TeleportPrep(GameObject magnet)
    {
        LoseGrip();
        (feeler.Enabled, HasBeenSnatched) = (false, true);
        PlaySound(lostSound);
        magnet.PunchScale(0.2f, 0.6f);
        GameObject.MoveTo(magnet.Position, SnatchTime, Ease.InCubic);
        GameObject.ScaleTo(0, SnatchTime, Ease.InCubic);
        yield return Wait.Seconds(vortexDrifTime);
        master.GameObject.Parent.Send(Messages.Teleport, GameObject);
        GameObject.ScaleTo(origScale, GrowTime, Ease.OutBack);
        yield return Wait.For(PickupCooldown());
    }

    // No scene sets these.
    public float springFreq = 0.8f;

    /// <summary>Seconds that a magnet keeps it.</summary>
    public float vortexDrifTime = 1;

    /// <summary>Seconds after which it can be taken again.</summary>
    public float pickupCooldownTime = GrowTime;

    public bool canBeLost = true;
}

/// <summary>Stands above its keys, and calls out as soon as enough goos carry one.</summary>
public sealed class KeyMasterScript : Component
{
    readonly List<GameObject> goosWithKeys = [];

    public int KeysCarried => goosWithKeys.Count;

    public bool ObjectGotKey(GameObject goo) => goosWithKeys.Contains(goo);

    public void KeyAcquired(GameObject goo)
    {
        goosWithKeys.Add(goo);
        if (goosWithKeys.Count >= keysRequired) EnableGoal();
    }

    public void EnableGoal()
    {
        Log.Info("enable goal", this);
        GameObject.Send(Messages.Activate, required: false);
    }

    public void KeyLost(GameObject goo) => goosWithKeys.Remove(goo);

    protected override void Awake() => keysRequired += GameObject.Children.Count(key => key.IsActive);

    // No scene sets this.
    public int keysRequired;
}

/// <summary>Where keys come back that a magnet has snatched.</summary>
public sealed class KeyNest : Component
{
    public Dictionary<GameObject, Vector3> places = [];
    public required Clip sound;

    public void Teleport(GameObject key)
    {
        key.Position = places[key];
        Sound.Play(sound);
    }
}
