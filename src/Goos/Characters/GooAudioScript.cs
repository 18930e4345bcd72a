namespace Pao.Goos;

/// <summary>A goo's voice: says something of what it is asked for, unless it is still talking or has just done so.</summary>
public sealed class GooAudioScript : Component
{
    /// <param name="Set">The clips' name on the shelf.</param>
    /// <param name="Chance">How often it says anything, in a hundred times.</param>
    readonly record struct Line(string Set, int Chance = 100, bool MayInterrupt = true);

    static readonly Dictionary<string, Line> lines = new()
    {
        ["Touch"] = new("touch", MayInterrupt: false),
        ["GoalWait"] = new("goalwait", 35, false),
        ["Wall"] = new("wall", 30, false),
        ["Boulder"] = new("boulder", MayInterrupt: false),
        ["Goo"] = new("goo", MayInterrupt: false),
        ["ButtonPressed"] = new("button", 50),
        ["Disgust"] = new("disgust"),
        ["Collectable"] = new("crystal"),
        ["Narrow"] = new("narrow"),
        ["Stun"] = new("stun"),
        ["LevelStart"] = new("start"),
        ["StickyFireOut"] = new("fireout"),
        ["Web"] = new("web"),
        ["PutFireOut"] = new("putout"),
        ["StickyIgnite"] = new("ignite"),
        ["WallCracked"] = new("button"),
        ["WallDestroyed"] = new("broken"),
        // What it does of its own accord
        ["Giggle"] = new("giggle"),
        ["Laugh"] = new("laugh"),
        ["Surprise"] = new("surprise"),
        ["Hello"] = new("hello", MayInterrupt: false),
        ["Yawn"] = new("yawn"),
        ["Snore"] = new("snore", MayInterrupt: false),
    };

    const int FadeSteps = 10;

    /// <summary>What it says, and the sounds that it makes besides.</summary>
    public required AudioSource voice, effects;

    /// <summary>By the names of their sets.</summary>
    public required ILookup<string, Clip> clips;

    double lastVoiceTime = double.MinValue, lastSFXTime = double.MinValue;
    bool isDelaying = true;

    /// <summary>Every name that <see cref="PlaySound"/> knows.</summary>
    public static IEnumerable<string> Sounds => lines.Keys;

    public bool IsTalking => voice.IsPlaying;

    public void PlaySound(string sound)
    {
        if (!lines.TryGetValue(sound, out Line line) || !clips.Contains(line.Set) || !voice.IsActiveAndEnabled) return;
        if (voice.IsPlaying && !line.MayInterrupt) return;
        bool isRested = Time.Now > lastVoiceTime + voiceCooldown;
        if (isRested) lastVoiceTime = Time.Now;
        else if (!line.MayInterrupt) return;
        if (line.Chance < 100 && Chance.Next(100) > line.Chance) return;
        voice.Clip = Chance.Pick<Clip>([.. clips[line.Set]]);
        voice.Play();
    }

    /// <summary>Unless it has made one just now.</summary>
    public void PlayEffect(Clip clip, float volume)
    {
        if (effects.IsPlaying || Time.Now <= lastSFXTime + sfxCooldown || !effects.IsActiveAndEnabled) return;
        lastSFXTime = Time.Now;
        effects.PlayOneShot(clip, volume);
    }

    /// <summary>Its sounds get lost in the distance, until <see cref="RestoreVolumes"/>.</summary>
    public void FadeInSeconds(float seconds) => StartRoutine(Fade(seconds));

    public void RestoreVolumes() => voice.Volume = effects.Volume = 1;

    IEnumerator<Wait> Fade(float seconds)
    {
        for (int step = 1; step <= FadeSteps; step++)
        {
            voice.Volume = effects.Volume = 1 - (float)step / FadeSteps;
            yield return Wait.Seconds(seconds / FadeSteps);
        }
    }

    protected override void Awake() => voice.Group = effects.Group = GooEcho.Group;

    /// <summary>What lies around it at first is no news.</summary>
    protected override void Start() => CallLater(nameof(Listen), 1);

    void Listen() => isDelaying = false;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!isDelaying) PlaySound(other.GameObject.Tag);
    }

    // No scene sets these.
    public float voiceCooldown = 1, sfxCooldown = 0.5f;
}
