namespace Pao.Rooms;

/// <summary>The hub's switch between day and night. All rooms follow it, and it remembers.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(TouchArea))]
public sealed class DayNightEventManager : Component, IPointerDown
{
    public const string Day = "day", Night = "night";

    const string Key = "tod";

    static string? timeOfDay;

    public delegate void ChangeTime(string time);

    public required Clip click, switchToDayEffect, switchToNightEffect;

    public static event ChangeTime? ChangeTimeOfDay;

    /// <summary>"day" or "night", as the child left it.</summary>
    public static string TimeOfDay
    {
        get
        {
            if (timeOfDay is null or "") timeOfDay = PrefsManager.LoadString(Key) is { Length: > 0 } stored ? stored : Day;
            return timeOfDay;
        }
    }

    public static bool IsNight => TimeOfDay == Night;

    public void OnPointerDown(Gesture gesture)
    {
        if (gesture.Repeats) return;
        Flip();
        AudioSource audioSource = Need<AudioSource>();
        audioSource.PlayOneShot(click);
        audioSource.PlayOneShot(IsNight ? switchToNightEffect : switchToDayEffect);
    }

    /// <summary>Forgets what it knows, so that the next question reads what is stored.</summary>
    public static void Reset() => timeOfDay = null;

    protected override void Awake() => Reset();

    static void Flip()
    {
        timeOfDay = IsNight ? Day : Night;
        PrefsManager.SaveString(Key, timeOfDay);
        ChangeTimeOfDay?.Invoke(timeOfDay);
    }
}
