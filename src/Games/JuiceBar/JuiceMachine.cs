using static Pao.Games.JuiceBar.JuiceBarController;

namespace Pao.Games.JuiceBar;

/// <summary>
/// An elephant that keeps fruit in its cheeks, one in each. At the pull of its lever it squeezes them, and out comes the juice, once there
/// is a glass to catch it.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class JuiceMachine : Component
{
    const float Pull = -80, TimeToPull = 1.5f;

    public static JuiceMachine? instance;

    /// <summary>The first fruit, the second, and the juice that they give.</summary>
    public static colors color1, color2, colorResult;

    /// <summary>What an empty cheek looks like.</summary>
    public static readonly Color empty = new(0.22f, 0.17f, 0.12f);

    /// <summary>The one that stands in its place.</summary>
    public JuiceGlass? glassConnected;

    public bool isFull, squeezing;

    /// <summary>Seconds.</summary>
    public float timeToSqueeze = 3;

    public required Clip squeezingSound, leverSound, pourSound, addFruitSound, isFullSound;
    public required GameObject lever;
    public required SpriteRenderer color1render, color2render, pourRender;
    public required GameObject pipeGlow, glassposGlow, leverGlow;

    bool isSqueezed;

    AudioSource Audio => field ??= Need<AudioSource>();
    Animator Animator => field ??= Need<Animator>();

    /// <summary>What the fruits inside would give.</summary>
    public static colors ColorToSqueeze() => Mix(color1, color2);

    public static colors Mix(colors first, colors second) => (first, second) switch
    {
        (colors.red, colors.blue) or (colors.blue, colors.red) => colors.violet,
        (colors.red, colors.yellow) or (colors.yellow, colors.red) => colors.orange,
        (colors.blue, colors.yellow) or (colors.yellow, colors.blue) => colors.green,
        (colors.red or colors.blue or colors.yellow, _) => first,
        _ => colors.nothing,
    };

    public void AssignColor(colors color)
    {
        if (isFull)
        {
            Animator.Trigger("IsFull");
            Audio.PlayOneShot(isFullSound);
            return;
        }
        Audio.PlayOneShot(addFruitSound);
        if (color1 == colors.nothing)
        {
            color1 = color;
            color1render.Color = ColorToScenaColor(color);
        }
        else
        {
            color2 = color;
            color1render.Color = color2render.Color = ColorToScenaColor(ColorToSqueeze());
            isFull = true;
        }
        colorResult = ColorToSqueeze();
        isSqueezed = false;
        Log.Info($"Color to squeeze: {colorResult}");
    }

    public void StartSqueezing()
    {
        if (squeezing) return;
        Audio.PlayOneShot(leverSound);
        if (color1 == colors.nothing || isSqueezed) lever.PunchRotation(Pull / 5, 0.4f);
        else StartRoutine(Squeeze());
    }

    public void PourJuice()
    {
        if (glassConnected != null && !glassConnected.isFilled) glassConnected.Fill(colorResult);
        EmptyColors();
        Audio.PlayOneShot(pourSound);
    }

    public void EmptyColors()
    {
        color1 = color2 = colorResult = colors.nothing;
        color1render.Color = color2render.Color = empty;
        isFull = isSqueezed = false;
    }

    protected override void Awake() => instance = this;

    protected override void Start()
    {
        EmptyColors();
        foreach (GameObject glow in (GameObject[])[pipeGlow, glassposGlow, leverGlow]) glow.IsActive = false;
    }

    protected override void Update()
    {
        bool hasGlass = glassConnected != null;
        if (isSqueezed && hasGlass && !glassConnected!.isFilled) Pour();
        bool hasFruit = color1 != colors.nothing;
        pipeGlow.IsActive = !hasFruit;
        glassposGlow.IsActive = hasFruit && (!hasGlass || isSqueezed);
        if (!hasFruit || squeezing || isSqueezed) leverGlow.IsActive = false;
        else if (hasGlass) leverGlow.IsActive = true;
    }

    IEnumerator<Wait> Squeeze()
    {
        lever.PunchRotation(Pull, TimeToPull);
        Animator.Set("Squeezing", true);
        squeezing = true;
        for (float left = timeToSqueeze; left > 0;)
        {
            left--;
            if (!Audio.IsPlaying) Audio.PlayOneShot(squeezingSound);
            yield return Wait.RealSeconds(1);
        }
        squeezing = false;
        isSqueezed = true;
        Animator.Set("Squeezing", false);
    }

    void Pour()
    {
        pourRender.Color = ColorToScenaColor(colorResult);
        PourJuice();
        Animator.Trigger("Pour");
    }
}
