namespace Pao.Shell.Characters;

/// <summary>The face of a <see cref="Character"/>: feelings, blinking and talk. It sits on the drawing's piece "neck".</summary>
[Requires(typeof(Animator)), Requires(typeof(Blink)), Requires(typeof(Gaze))]
public sealed class Face : Component
{
    const float Fade = 0.15f;

    /// <summary>Quieter than this the lips close.</summary>
    const float Silence = 0.02f;

    static readonly string[] eyeNames = [.. Enum.GetValues<Feeling>().Select(f => Expression.Of(f).Eyes).Distinct()];
    static readonly string[] mouthNames = [.. Enum.GetValues<Feeling>().Select(f => Expression.Of(f).Mouth).Distinct()];

    GameObject[] eyes = [], mouths = [];
    Expression expression = Expression.Of(Feeling.Calm);
    Clip? words;

    /// <summary>What the lips move with, at least until it ends.</summary>
    public AudioSource? Speech { get; private set; }

    public void Show(Feeling feeling)
    {
        expression = Expression.Of(feeling);
        Need<Animator>().Play(expression.Bearing.Name, Fade);
        Choose(eyes, expression.Eyes);
        ShowMouth(expression.Mouth);
        Need<Blink>().Enabled = Need<Gaze>().IsAwake = expression.Eyes != "eyes-shut";
    }

    /// <summary>Moves the lips for as long as its clip sounds. The next one may be somebody else's.</summary>
    public void Speak(AudioSource source) => (Speech, words) = (source, source.Clip);

    internal void Learn(Animation[] manners)
    {
        Animator animator = Need<Animator>();
        foreach (Feeling feeling in Enum.GetValues<Feeling>())
        {
            Animation usual = Expression.Of(feeling).Bearing;
            animator.State(usual.Name, Array.Find(manners, own => own.Name == usual.Name) ?? usual);
        }
    }

    protected override void Awake()
    {
        eyes = Array.ConvertAll(eyeNames, Find);
        mouths = Array.ConvertAll(mouthNames, Find);
    }

    protected override void Update()
    {
        if (Speech is null) return;
        if (Speech.IsPlaying && Speech.Clip == words)
        {
            Say(Speech.GetPeak(512));
            return;
        }
        Speech = null;
        ShowMouth(expression.Mouth);
    }

    void Say(float loudness)
    {
        bool isGlum = expression.Mouth is "mouth-sad" or "mouth-oh" or "mouth-chew";
        string closed = isGlum ? expression.Mouth : "mouth-smile", open = isGlum ? "mouth-oh" : "mouth-laugh";
        if (loudness < Silence) ShowMouth(closed);
        else ShowMouth(open, Math.Clamp(0.3f + 2.4f * loudness, 0.3f, 1.1f));
    }

    void ShowMouth(string name, float height = 1) => Choose(mouths, name).LocalScale = new Vector3(1, height, 1);

    static GameObject Choose(GameObject[] pieces, string name)
    {
        GameObject chosen = pieces[0];
        foreach (GameObject piece in pieces)
        {
            piece.IsActive = piece.Name == name;
            if (piece.IsActive) chosen = piece;
        }
        return chosen;
    }

    GameObject Find(string piece) => GameObject.FindAnywhere(piece)!;
}
