namespace Pao.Shell;

/// <summary>
/// Calls the child back, by a sound and a buzz, when nobody has touched the screen for three minutes. Not who listens to a story.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class IdleNotifier : Component
{
    /// <summary>Whether it goes on in the scenes that follow.</summary>
    public bool dontDestroyOnLoad = true;

    /// <summary>At least one.</summary>
    public Clip[] notificationSounds = [];

    /// <summary>Seconds.</summary>
    public float time = 180;

    float currentTime;
    AudioSource audioSource = null!;

    protected override void Awake()
    {
        if (World.Scenes.FindAll<IdleNotifier>().Count > 1)
        {
            GameObject.Destroy();
            return;
        }
        if (dontDestroyOnLoad) GameObject.SurviveLoads();
        audioSource = Need<AudioSource>();
        StartRoutine(Counter(time));
    }

    protected override void Update()
    {
        if (Input.Touches.Length > 0 || Platform.Device.KeepAwake) currentTime = time;
    }

    IEnumerator<Wait> Counter(float maxTime)
    {
        for (currentTime = maxTime; ; currentTime--)
        {
            if (currentTime <= 0)
            {
                audioSource.PlayOneShot(Chance.Pick(notificationSounds));
                currentTime = maxTime;
                Platform.Device.Vibrate();
                Log.Info("Idle notification");
            }
            yield return Wait.RealSeconds(1);
        }
    }
}
