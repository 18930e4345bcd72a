/*
 * A flower that follows DayNightEventManager between waking and sleeping. Turn changes state,
 * animation and clip together, so that PlayShakeSound plays whatever suits the current state.
 */
namespace Pao.Rooms.Garden;

/// <summary>Goes to sleep with the day, and can be shaken at any time.</summary>
public sealed class RedFlowerController : Component
{
    public required Clip awakeShakeSound, sleepShakeSound;

    bool isSleeping;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void OnFlowerClicked() => Animator.Trigger("Shake");

    public void PlayShakeSound() => Audio.Play();

    public void ToggleSleep(string time)
    {
        Log.Info($"Orvik's flowers starting at {time}");
        // Comparing with isSleeping makes a repeated time harmless: a second "Night" would
        // otherwise trigger "Sleep" again.
        if (time == DayNightEventManager.Day && isSleeping) Turn(false, "WakeUp", awakeShakeSound);
        else if (time == DayNightEventManager.Night && !isSleeping) Turn(true, "Sleep", sleepShakeSound);
    }

    protected override void OnEnable()
    {
        DayNightEventManager.ChangeTimeOfDay += ToggleSleep;
        // Starts out awake before asking for the time. By night ToggleSleep then sees a change and
        // turns it; by day nothing more is needed.
        isSleeping = false;
        Audio.Clip = awakeShakeSound;
        ToggleSleep(DayNightEventManager.TimeOfDay);
    }

    protected override void OnDisable() => DayNightEventManager.ChangeTimeOfDay -= ToggleSleep;

    void Turn(bool asleep, string trigger, Clip? sound)
    {
        isSleeping = asleep;
        Animator.Trigger(trigger);
        Audio.Clip = sound;
    }
}
