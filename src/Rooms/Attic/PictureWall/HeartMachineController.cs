using Mox.Kaprio.Analytics;

namespace Pao.Rooms.Attic;

/// <summary>A machine with a heart for pictures. Five of them fill it, and then somebody comes to say thanks.</summary>
public sealed class HeartMachineController : Component
{
    const string Key = "HeartMachineLevel";

    /// <summary>Its height is how full the heart is.</summary>
    public required GameObject heartFillLevel;

    public required ParticleSystem heartFillEffect;
    public required ParticleSystem[] heartFullEffects;

    /// <summary>One for each level.</summary>
    public required Clip[] heartFillSfx;

    public required Clip heartFullFanfare;
    public required AudioSource heartMachineHum, heartMachineSfx;
    public required Animator tilkku;
    public required GameObject indicatorLightHolder;

    /// <summary>Chews.</summary>
    public required Prop face;

    public int ItemsToFullHeart = 5;

    int currentLevel, heartsFilled;

    public int CurrentLevel => currentLevel;

    public void IncreaseEnergylevel()
    {
        face.Tap();
        if (currentLevel < ItemsToFullHeart)
        {
            SetLevel(currentLevel + 1, 0.3f);
            heartFillEffect.Play();
            heartMachineSfx.PlayOneShot(heartFillSfx[currentLevel - 1]);
            if (currentLevel < ItemsToFullHeart) return;
        }
        CallLater(nameof(HeartFullEvent), 0.3f);
        heartsFilled++;
    }

    public void SetIndicatorLightGreen()
    {
        heartMachineHum.Play();
        indicatorLightHolder.IsActive = true;
    }

    public void SetIndicatorLightRed()
    {
        heartMachineHum.Stop();
        indicatorLightHolder.IsActive = false;
    }

    public void OnSequenceLeaveView() => SendAnalyticEvents();

    protected override void Awake() => currentLevel = Math.Clamp(Preferences.GetInt(Key), 0, ItemsToFullHeart);

    protected override void OnEnable()
    {
        heartFillLevel.LocalScale = new Vector3(1, (float)currentLevel / ItemsToFullHeart, 1);
        SetIndicatorLightRed();
    }

    /// <summary>The way to a game doesn't lead out of view.</summary>
    protected override void OnDisable() => SendAnalyticEvents();

    protected override void OnApplicationPause(bool paused)
    {
        if (paused) SendAnalyticEvents();
    }

    protected override void OnApplicationQuit() => SendAnalyticEvents();

    void SetLevel(int level, float seconds)
    {
        currentLevel = level;
        heartFillLevel.ScaleTo(Axis.Y, (float)level / ItemsToFullHeart, seconds);
        Preferences.SetInt(Key, level);
    }

    void HeartFullEvent()
    {
        SetLevel(0, 2);
        Chance.Pick(heartFullEffects).Play();
        heartMachineSfx.PlayOneShot(heartFullFanfare);
        CallLater(nameof(TilkkuAnimations), 4);
    }

    void TilkkuAnimations() => tilkku.Play("Tilkku_heart_full");

    void SendAnalyticEvents()
    {
        if (heartsFilled > 0) Analytics.Event("sequenceCompleted", ("contentName", "seq_pao2_1"), ("scoreNumber", heartsFilled));
        heartsFilled = 0;
    }
}
