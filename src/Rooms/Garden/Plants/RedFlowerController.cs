namespace Pao.Rooms.Garden;

/// <summary>Goes to sleep with the day, and can be shaken at any time.</summary>
public sealed class RedFlowerController : Component
{
    public Clip? awakeShakeSound, sleepShakeSound;

    Animator animator = null!;
    AudioSource audioSource = null!;
    bool isSleeping;

    public void OnFlowerClicked() => animator.Trigger("Shake");

    public void PlayShakeSound() => audioSource.Play();

    public void ToggleSleep(string time)
    {
        Log.Info($"Orvik's flowers starting at {time}");
        if (time == DayNightEventManager.Day && isSleeping) Turn(false, "WakeUp", awakeShakeSound);
        else if (time == DayNightEventManager.Night && !isSleeping) Turn(true, "Sleep", sleepShakeSound);
    }

    protected override void Awake()
    {
        animator = Need<Animator>();
        audioSource = Need<AudioSource>();
    }

    protected override void OnEnable()
    {
        DayNightEventManager.ChangeTimeOfDay += ToggleSleep;
        isSleeping = false;
        audioSource.Clip = awakeShakeSound;
        ToggleSleep(DayNightEventManager.TimeOfDay);
    }

    protected override void OnDisable() => DayNightEventManager.ChangeTimeOfDay -= ToggleSleep;

    void Turn(bool asleep, string trigger, Clip? sound)
    {
        isSleeping = asleep;
        animator.Trigger(trigger);
        audioSource.Clip = sound;
    }
}
