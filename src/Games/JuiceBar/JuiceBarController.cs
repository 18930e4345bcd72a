#pragma warning disable CS8981 // The kinds have small names, as in colors.red.
namespace Pao.Games.JuiceBar;

/// <summary>One game of the juice bar, from the first guest until the clock has run out.</summary>
public sealed class JuiceBarController : Component
{
    public enum colors { nothing, red, blue, yellow, green, violet, orange, gray }

    /// <summary>Of glasses.</summary>
    public enum shapes { small, medium, large }

    public enum decorations { nothing, umbarella, straw, star }

    public static JuiceBarController? instance;

    static int lastScore;

    public int maxDragableObjects = 30;
    public required FillingClock clock;
    public required SceneReference endScene;
    public required Sprite decorUmbarella, decorStraw, decorStar;
    public Sprite? decorNothing;
    public bool gameStarted;
    public int score;
    public List<GameObject?> dragablesInScene = [];

    public static Color ColorToScenaColor(colors color) => color switch
    {
        colors.red => new Color(0xDE, 0x5B, 0x47),
        colors.blue => new Color(0x41, 0x70, 0x9B),
        colors.yellow => new Color(0xFF, 0xE0, 0x8F),
        colors.green => new Color(0x7D, 0xAA, 0x57),
        colors.violet => new Color(0x75, 0x60, 0x9A),
        colors.orange => new Color(0xF0, 0x91, 0x3C),
        colors.gray => new Color(0xDC, 0xCB, 0xE0),
        _ => Color.Transparent,
    };

    public Sprite? DecorToSprite(decorations decoration) => decoration switch
    {
        decorations.umbarella => decorUmbarella,
        decorations.straw => decorStraw,
        decorations.star => decorStar,
        _ => decorNothing,
    };

    /// <summary>What the game that was just played has brought in: the next scene counts it, once.</summary>
    public static int TakeScore()
    {
        int taken = lastScore;
        lastScore = 0;
        return taken;
    }

    public void StartGame()
    {
        World.Scenes.Find<OrderGenerator>()!.StartGenerating();
        clock.StartClock();
        gameStarted = true;
    }

    protected override void Awake() => instance = this;

    protected override void Update()
    {
        if (!gameStarted || clock.CurrentGameTime > 0 || clock.Need<AudioSource>().IsPlaying) return;
        gameStarted = false;
        clock.StopAllRoutines(); // It would burp a second later, and go with the scene in the middle of it.
        Sound.Play(clock.timeoutSound);
        if (score > 0) GameFlow.NoteFinished();
        lastScore = score;
        GameFlow.GoTo(endScene, GameFlow.Level);
    }
}
