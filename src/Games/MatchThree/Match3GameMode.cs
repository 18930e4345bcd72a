namespace Pao.Games.MatchThree;

/// <summary>How long a game lasts. It never ends before the board is at rest.</summary>
[Requires(typeof(AudioSource))]
public sealed class Match3GameMode : Component
{
    public enum Modes { Turns, Time }

    const float Hurry = 5, EmptyingDelay = 0.001f;

    public Modes mode;

    /// <summary>The moves or seconds that are left.</summary>
    public float value;

    public Label? valueText;
    public GameObject? playAgainButton;
    public Clip? runningOutSound, gameEndSound;

    float whole;

    AudioSource Audio => field ??= Need<AudioSource>();
    Match3Manager Board => field ??= Need<Match3Manager>();

    /// <summary>Also for each further game.</summary>
    public SceneEvent OnBegin { get; } = new();

    public SceneEvent OnTurn { get; } = new();

    public SceneEvent OnEnd { get; } = new();

    /// <summary>A swap was accepted.</summary>
    public void CountTurn()
    {
        if (mode == Modes.Turns) value--;
        OnTurn.Invoke();
    }

    public void StopGame()
    {
        Board.DisableAllColliders();
        Board.DeselectAll();
        Board.StartRoutine(Board.EmptyBoard(EmptyingDelay));
        if (playAgainButton != null) playAgainButton.IsActive = true;
        Audio.PlayOneShot(gameEndSound);
        OnEnd.Invoke();
    }

    /// <summary>Begins anew where it stands: nothing has to load.</summary>
    public void PlayAgain()
    {
        if (playAgainButton != null) playAgainButton.IsActive = false;
        value = whole;
        Board.Restart();
        Begin();
    }

    protected override void Start()
    {
        Log.Info($"Selected mode: {mode}", this);
        whole = value;
        Begin();
    }

    void Begin()
    {
        OnBegin.Invoke();
        StartRoutine(mode == Modes.Turns ? CountTurns() : CountSeconds());
    }

    IEnumerator<Wait> CountTurns()
    {
        do
        {
            ShowValue();
            yield return Wait.Frame;
        }
        while (value > 0 || Board.IsShifting);
        ShowValue();
        StopGame();
    }

    IEnumerator<Wait> CountSeconds()
    {
        while (true)
        {
            ShowValue();
            if (value <= Hurry && !Audio.IsPlaying) Audio.PlayOneShot(runningOutSound);
            if (value <= 0 && !Board.IsShifting) break;
            yield return Wait.Seconds(1);
            value = Math.Max(0, value - 1);
        }
        Board.StopAllRoutines();
        StopGame();
    }

    void ShowValue()
    {
        if (valueText != null) valueText.Text = $"{value}";
    }
}
