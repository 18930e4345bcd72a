namespace Pao.Goos;

/// <summary>A flame that catches fire by touch. It burns on as long as another fire touches it.</summary>
public abstract class KindledFlame : Component
{
    public bool isLitOnStart = true, canBeLit = true, canBeExtinguished = true;

    /// <summary>How long it burns once no other fire touches it; 0 is until it is put out.</summary>
    public float burnTime;

    /// <summary>What only the burning flame is: its picture, its light, and what bars the way.</summary>
    public GameObject flameObject = null!;

    public IgniterScript2 igniterScript = null!;
    public ParticleSystem smokePsys = null!;
    public Clip? lightingSound, extinguishSound;

    /// <summary>Crackles for as long as it burns.</summary>
    public AudioSource? burningLoopSound;

    readonly List<int> fireList = [];
    Routine? burnTimer;
    bool isStartup = true;

    public bool isLit { get; private set; }

    public void EnteredFire(int fire)
    {
        if (fireList.Contains(fire)) return;
        fireList.Add(fire);
        ShowContacts();
        burnTimer?.Stop();
        LightOn();
    }

    public void LeftFire(int fire)
    {
        if (!fireList.Remove(fire)) return;
        ShowContacts();
        if (burnTime > 0 && fireList.Count == 0 && IsActiveAndEnabled) burnTimer = StartRoutine(BurnTimer());
    }

    /// <summary>Lights it if a fire touches it.</summary>
    public void Arbitrate()
    {
        if (fireList.Count > 0) LightOn();
    }

    public virtual void LightOff()
    {
        if (!isLit || !canBeExtinguished) return;
        GoOut();
        CallLater(nameof(Arbitrate), reignitionCooldown);
    }

    protected virtual void LightOn()
    {
        if (isLit || !canBeLit) return;
        Show(true);
        igniterScript.EnableIgniter();
        burningLoopSound?.Play();
        if (!isStartup) Sound.Play(lightingSound);
    }

    protected virtual void GoOut()
    {
        Show(false);
        igniterScript.DisableIgniter();
        smokePsys.Emit(9);
        burningLoopSound?.Stop();
        Sound.Play(extinguishSound);
    }

    /// <summary>Alone, it comes to its end.</summary>
    protected abstract IEnumerator<Wait> BurnTimer();

    protected virtual void Show(bool isLit) => this.isLit = flameObject.IsActive = isLit;

    protected override void Start()
    {
        Show(false);
        if (isLitOnStart) LightOn();
        isStartup = false;
    }

    void ShowContacts()
    {
        if (isOnSticky) Log.Info(fireList.Count.ToString(), this);
    }

    // No scene sets these.

    /// <summary>Put out beside another fire it burns again so soon.</summary>
    public float reignitionCooldown = 1.5f;

    /// <summary>Writes into the log how many fires touch it.</summary>
    public bool isOnSticky;
}
