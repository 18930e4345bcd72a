namespace Pao.Racing;

/// <summary>
/// Something to choose. While too few candies were gathered a beetle sleeps on it:
/// <code>
/// locked → (enough candies, and its turn after a race) → the beetle wakes and flies off → open for ever
/// </code>
/// </summary>
[Requires(typeof(AudioSource))]
public abstract class SelectButtonBehaviour : Component
{
    const float ScaleDelay = 0.15f, StatusDelay = 0.25f, RevealTime = 2, HopPause = 1.1f;

    public required UnlockCategory category;

    public string itemName = "";

    /// <summary>Its place among its kind.</summary>
    public required int index;

    public float unlockRequirement;

    /// <summary>It shows itself when it opens also to those who had an older edition.</summary>
    public bool isDLCContent;

    public GameObject picture = null!;

    /// <summary>Lets it fade into the wall while it is locked, so that what is open stands out.</summary>
    public Material lockedMaterial = null!;

    /// <summary>The beetle.</summary>
    public Beetle myLock = null!;

    /// <summary>Glitters on what is new, until it is touched.</summary>
    public GameObject mySparkleEffect = null!;

    /// <summary>A template of what flies up as it opens.</summary>
    public GameObject? unlockEffectPrefab;

    public Clip? unlockAudio, lockedAudio, chosenAudio;

    public bool isLocked = true, isOpening;

    /// <summary>Refuses with a yawn while it is locked.</summary>
    public void PressButton()
    {
        if (isLocked)
        {
            Need<AudioSource>().PlayOneShot(lockedAudio);
            if (!isOpening) myLock.Grumble();
            return;
        }
        if (Get<UIDragDropBehaviour>() is { IsHeld: true }) return; // Another child carries it.
        mySparkleEffect.IsActive = false;
        Need<AudioSource>().PlayOneShot(chosenAudio);
        Select();
    }

    protected abstract void Select();

    /// <summary>With all that is on it: the picture itself may be flying home just now.</summary>
    protected void Hop() => this.MoveBy(new Vector3(0, 0.25f, 0), 0.16f, Ease.OutQuad).PingPong(1);

    protected override void Start()
    {
        SetLocked(true);
        CallLater(nameof(RefreshUnlockValue), ScaleDelay);
        CallLater(nameof(RefreshLockedStatus), StatusDelay);
    }

    /// <summary>What was open before there were flags opens without being shown.</summary>
    void HandleForceOpen()
    {
        if (GeneralSettings.hasVersionChanged && !isDLCContent) category.Flags()[index] = true;
    }

    internal void RefreshUnlockValue() => unlockRequirement = UnlockController.GetMultipliedUnlockValue(unlockRequirement);

    internal void RefreshLockedStatus()
    {
        if (unlockRequirement > GeneralSettings.playerExperience)
        {
            SetLocked(true);
            return;
        }
        HandleForceOpen();
        if (!CheckFirstTimeUnlock()) SetLocked(!category.Flags()[index]);
    }

    bool CanUnlock() => category.MayReveal() && category.Next() == index;

    /// <returns>Whether it opens now, before everybody's eyes.</returns>
    bool CheckFirstTimeUnlock()
    {
        if (category.Flags()[index]) return false;
        if (GeneralSettings.limitUnlockToOne)
        {
            if (!CanUnlock()) return false;
            category.MayReveal() = false;
        }
        category.Flags()[index] = isOpening = true;
        if (category != UnlockCategory.Difficulty) AnalyticsController.RecordUnlock(itemName, category.ToString().ToLowerInvariant());
        CallLater(nameof(Unlock), Chance.Float(0.5f, 1));
        return true;
    }

    void Unlock()
    {
        myLock.FlyOff();
        CallLater(nameof(FinishUnlock), RevealTime);
    }

    void FinishUnlock()
    {
        isOpening = false;
        SetLocked(false);
        mySparkleEffect.IsActive = true;
        Need<AudioSource>().PlayOneShot(unlockAudio);
        unlockEffectPrefab.ShowEffect(picture.Position, GameObject);
        picture.PunchScale(1.1f, 1.6f);
        StartRoutine(CallForAFinger());
    }

    /// <summary>One small thing among many: it hops until somebody touches it.</summary>
    IEnumerator<Wait> CallForAFinger()
    {
        yield return Wait.Seconds(HopPause);
        while (mySparkleEffect.IsActive)
        {
            Hop();
            yield return Wait.Seconds(HopPause);
        }
    }

    void SetLocked(bool locked)
    {
        if (isOpening) return;
        isLocked = locked;
        myLock.GameObject.IsActive = locked;
        foreach (SpriteRenderer part in picture.GetAllInChildren<SpriteRenderer>(includeInactive: true))
            part.Material = locked ? lockedMaterial : null;
    }
}
