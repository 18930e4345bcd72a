namespace Pao.Shell.Characters;

/// <summary>
/// One of the cast, who can be told what to do in a word:
/// <code>
/// Character nuli = scene.Character("nuli");
/// nuli.Show(Feeling.Joy, 1.5f);
/// nuli.Say(Line.Hello);
/// yield return Wait.For(nuli.WalkTo(4));
/// nuli.Wave();
/// </code>
/// Gestures are made while walking, sitting or dancing, too. Left alone, they breathe, blink and follow fingers with their eyes.
/// </summary>
[Requires(typeof(AudioSource)), Requires(typeof(Animator))]
public sealed partial class Character : Component
{
    /// <summary>With this, somebody who never stops talking and the music are together no louder than all else.</summary>
    public const float VoiceVolume = 0.85f;

    public required Artwork drawing;
    public required Face face;
    public required GameObject facing;
    public required Dictionary<string, Clip> voice;

    Feeling usual;
    float untilUsual;

    AudioSource Audio => field ??= Need<AudioSource>();

    public Feeling Feeling { get; private set; }

    public bool IsTalking => Audio.IsPlaying;

    /// <summary>Or singing: anything but the few sounds that they make of their own accord.</summary>
    public bool IsExplaining => face.Speech is { IsPlaying: true } speech && (speech != Audio || !voice.ContainsValue(speech.Clip!));

    /// <summary>For parameters and states that games add to those of <see cref="Moves"/>.</summary>
    public Animator Animator => field ??= Need<Animator>();

    /// <summary>A part of the drawing: "hand-near" to hold something, "hat" to wear it, "mouth" to feed.</summary>
    public GameObject Piece(string name) => drawing.Piece(name);

    /// <summary>Feels something for some seconds, or from now on.</summary>
    /// <param name="aloud">With the sound that goes with it.</param>
    public void Show(Feeling feeling, float seconds = 0, bool aloud = false)
    {
        if (seconds <= 0) usual = feeling;
        untilUsual = seconds;
        Feel(feeling);
        if (aloud && feeling != Feeling.Calm) Say(NameOf(feeling));
    }

    /// <summary>What <see cref="Show"/> lets them say aloud: nothing while they are calm.</summary>
    public Clip[] SoundsOf(Feeling feeling) => voice.TryGetValue(NameOf(feeling), out Clip? clip) ? [clip] : [];

    public void Say(Line line) => Say(line.ToString().ToLowerInvariant());

    /// <summary>Moves the mouth to any clip, for as long as it sounds. A new one interrupts the one before.</summary>
    public void Say(Clip? clip)
    {
        Audio.Clip = clip;
        Audio.Play();
        face.Speak(Audio);
    }

    public void BeQuiet() => Audio.Stop();

    /// <summary>Follows it with the eyes. Null looks around again, and after fingers.</summary>
    public void LookAt(GameObject? thing) => face.Need<Gaze>().Watch(thing);

    public void LookAt(Vector3 place) => face.Need<Gaze>().Watch(place);

    protected override void Awake() => Audio.Volume = VoiceVolume;

    protected override void Update()
    {
        if (untilUsual <= 0) return;
        untilUsual -= Time.Delta;
        if (untilUsual <= 0) Feel(usual);
    }

    static string NameOf(Feeling feeling) => feeling.ToString().ToLowerInvariant();

    void Say(string name)
    {
        if (voice.TryGetValue(name, out Clip? clip)) Say(clip);
        else Log.Error($"{this} has no sound '{name}', only: {string.Join(", ", voice.Keys)}.", this);
    }

    void Feel(Feeling feeling)
    {
        Feeling = feeling;
        face.Show(feeling);
        Animator.Set("Feeling", (float)feeling);
    }
}
