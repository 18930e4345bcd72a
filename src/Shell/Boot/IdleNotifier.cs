namespace Pao.Shell;

/// <summary>
/// Calls the child back, by a sound and a buzz, when nobody has touched anything for three minutes. Not who listens to a story, or is
/// listened to.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class IdleNotifier : Component
{
    /// <summary>So often it calls. Then nobody is there, and a computer may stay on all night.</summary>
    const int MostCalls = 5;

    /// <summary>A device that lies still trembles less.</summary>
    const float Lean = 0.1f;

    /// <summary>Whether it goes on in the scenes that follow.</summary>
    public bool dontDestroyOnLoad = true;

    /// <summary>At least one.</summary>
    public required Clip[] notificationSounds;

    /// <summary>Seconds.</summary>
    public float time = 180;

    float currentTime;
    int calls;
    Vector2 tilt;

    AudioSource Audio => field ??= Need<AudioSource>();

    protected override void Awake()
    {
        if (World.Scenes.FindAll<IdleNotifier>().Count > 1)
        {
            GameObject.Destroy();
            return;
        }
        if (dontDestroyOnLoad) GameObject.SurviveLoads();
        StartRoutine(Counter(time));
    }

    protected override void Update()
    {
        if (Input.IsAnythingHeld || Platform.Device.KeepAwake || HasTilted()) (currentTime, calls) = (time, 0);
    }

    bool HasTilted()
    {
        if (Vector2.Distance(Input.Tilt, tilt) < Lean) return false;
        tilt = Input.Tilt;
        return true;
    }

    IEnumerator<Wait> Counter(float maxTime)
    {
        for (currentTime = maxTime; ; currentTime--)
        {
            if (currentTime <= 0 && calls < MostCalls)
            {
                calls++;
                Audio.PlayOneShot(Chance.Pick(notificationSounds));
                currentTime = maxTime;
                Platform.Device.Vibrate();
                Log.Info("Idle notification");
            }
            yield return Wait.RealSeconds(1);
        }
    }
}
