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

    readonly float[] heard = new float[512];
    GameObject[] eyes = [], mouths = [];
    Expression expression = Expression.Of(Feeling.Calm);

    /// <summary>What the lips move with, at least until it ends.</summary>
    public AudioSource? Speech { get; private set; }

    public void Show(Feeling feeling)
    {
        expression = Expression.Of(feeling);
        Need<Animator>().Play(expression.Bearing.Name, Fade);
        Choose(eyes, expression.Eyes);
        Choose(mouths, expression.Mouth).LocalScale = Vector3.One; // The last word may have left it nearly shut.
        Need<Blink>().Enabled = Need<Gaze>().IsAwake = expression.Eyes != "eyes-shut";
    }

    /// <summary>Moves the lips for as long as it sounds.</summary>
    public void Speak(AudioSource source) => Speech = source;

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
        if (Speech.IsPlaying)
        {
            Speech.GetOutput(heard);
            float loudness = 0;
            foreach (float sample in heard) loudness = Math.Max(loudness, MathF.Abs(sample));
            Say(loudness);
            return;
        }
        Speech = null;
        Choose(mouths, expression.Mouth).LocalScale = Vector3.One;
    }

    void Say(float loudness)
    {
        bool isGlum = expression.Mouth is "mouth-sad" or "mouth-oh" or "mouth-chew";
        string closed = isGlum ? expression.Mouth : "mouth-smile", open = isGlum ? "mouth-oh" : "mouth-laugh";
        GameObject lips = Choose(mouths, loudness < Silence ? closed : open);
        lips.LocalScale = new Vector3(1, loudness < Silence ? 1 : Math.Clamp(0.3f + 2.4f * loudness, 0.3f, 1.1f), 1);
    }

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
