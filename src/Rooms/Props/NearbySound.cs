namespace Pao.Rooms.Props;

/// <summary>Sounds while its room is on, the louder the nearer the view is to the room's middle: neighbours don't mix.</summary>
[Requires(typeof(AudioSource))]
public sealed class NearbySound : Component
{
    const float StepBackTime = 0.5f;

    /// <summary>Of the room's width: one hears a little beyond its border.</summary>
    const float UsualReach = 0.55f;

    /// <summary>In world units: how far beyond the screen what leads falls silent.</summary>
    const float FadeAway = 1.2f;

    static readonly List<NearbySound> enabled = [];

    public float volume = 0.6f;

    /// <summary>In world units: silent from here on. Usually the next room begins there, and what leads is out of sight.</summary>
    public float? reach;

    /// <summary>Else something else starts it, and this only keeps its loudness.</summary>
    public bool playsByItself = true;

    /// <summary>While it is heard, all that plays by itself is silent. Of those who lead only the newest plays.</summary>
    public bool leads;

    public bool loops = true;

    /// <summary>A long one is in memory only while its room is on.</summary>
    public string file = "";

    float nearness, presence = 1;
    bool hasToRead, wasPlaying;

    float Reach => reach ??= UsualReach * Room.Need<Artwork>().Area.Width;

    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>Its middle counts: what lies in the sky moves with the view.</summary>
    GameObject Room => field ??= GameObject.GetInParents<Artwork>()?.GameObject ?? GameObject;

    /// <summary>Something else that leads begins.</summary>
    public SceneEvent OnMakeWay { get; } = new();

    /// <summary>From 0, none can be heard, to 1, one of them is at its loudest.</summary>
    public static float Loudest
    {
        get
        {
            float loudest = 0;
            foreach (NearbySound sound in enabled)
                if (sound.Audio.IsPlaying)
                    loudest = Math.Max(loudest, sound.nearness);
            return loudest;
        }
    }

    protected override void Awake() => (Audio.Loop, Audio.Volume) = (loops, 0);

    protected override void OnEnable()
    {
        enabled.Add(this);
        hasToRead = file != "";
        if (playsByItself && !hasToRead) Audio.Play();
    }

    protected override void OnDisable()
    {
        enabled.Remove(this);
        nearness = 0;
        if (file != "") Audio.Clip = null;
    }

    protected override void Update()
    {
        if (hasToRead) Read();
        if (leads && Audio.IsPlaying && !wasPlaying) AskOthersToMakeWay();
        wasPlaying = Audio.IsPlaying;
        if (Camera.Main is not { } camera) return;
        nearness = Math.Clamp(leads && reach is null ? NearnessWhileSeen(camera) : Nearness(camera), 0, 1);
        bool isLed = playsByItself && enabled.Exists(other => other.leads && other.Audio.IsPlaying && other.nearness > 0);
        float step = Time.Delta / StepBackTime;
        presence = Math.Clamp(isLed ? 0 : 1, presence - step, presence + step);
        Audio.Volume = volume * nearness * presence;
    }

    float Nearness(Camera camera) => 2.5f * (1 - Math.Abs(camera.Position.X - Room.Position.X) / Reach);

    float NearnessWhileSeen(Camera camera)
    {
        float beyond = Math.Abs(camera.Position.X - Position.X) - camera.OrthographicSize * camera.Aspect;
        return 1 - beyond / FadeAway;
    }

    void AskOthersToMakeWay()
    {
        foreach (NearbySound other in enabled)
            if (other != this) other.OnMakeWay.Invoke();
    }

    /// <summary>Not before the first frame: when the hub opens, all its rooms are on for a moment.</summary>
    void Read()
    {
        hasToRead = false;
        Audio.Clip = Clip.LoadWhilePlaying(File.OpenRead(file), file);
        Audio.Play();
    }
}
