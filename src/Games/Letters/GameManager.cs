namespace Pao.Games.Letters;

/// <summary>One page of the book for each letter: trace it, hear its word, see it come to life, and turn to the next.</summary>
public sealed partial class GameManager : Component
{
    public enum GameState { Tracing, Reward }

    /// <summary>In world units and seconds: a new letter comes in from the side.</summary>
    const float NextShapeOffset = 5, TransitionTime = 1, Side = 5.25f;

    /// <summary>At a new letter, before the hand shows how it is written.</summary>
    const float TimeToLook = 0.2f;

    /// <summary>After so many wrong moves at one letter, a finger may stray as it likes.</summary>
    const int Patience = 3;

    const float WordHeight = 0.72f, Large = 1.12f;

    /// <summary>How far a finger takes the page along, in screen points. One that only strays across the fold wants to write.</summary>
    const float PullOver = 400;

    static readonly Color[] pencils =
        [new(222, 91, 71), new(65, 112, 155), new(212, 135, 58), new(78, 156, 148), new(181, 96, 122), new(79, 127, 78)];
    static readonly Color ink = new(117, 96, 154);

    public required GameKit kit;
    public required PathTracer pathTracer;
    public required LetterPronouncer pronouncer;
    public required Progress progress;
    public required Snail snail;
    public required Cake cake;
    public required GameObject shapeParent, RewardContainer, writeText, shelf, beam;

    /// <summary>To the letters before and after this one.</summary>
    public required ButtonLabel prevBtn, nextBtn;

    public required SpriteRenderer area;

    /// <summary>Stars from all over a letter that is done.</summary>
    public required ParticleSystem CompleteSFX;
    public required Clip turningSFX, wrongSFX, lockedSFX;

    /// <summary>A cake after so many new letters.</summary>
    public int cakeRewardThreshold = 6;

    GameObject? page;
    Reward? reward;
    Routine? rewarding;
    int index, completedShapesCount, mistakes;
    bool needToTransition, wasLastPoemLocked;

    /// <summary>A new letter lies there to be traced.</summary>
    public SceneEvent OnShapeTransitionEnds { get; } = new();

    public GameState currentGameState { get; private set; }

    public Letter Letter => Alphabet.Letters[index];

    int Id => index + 1;

    public void NextShape() => MoveToNextShape(1);

    /// <summary>
    /// As in any book: the right page is pulled over to the left, but not away from somebody who writes. A picture in colour is played with
    /// instead.
    /// </summary>
    public void TurnPage(Gesture gesture)
    {
        Vector2 way = gesture.Swipe;
        if (pathTracer.IsTracing || gesture.Position.X > Screen.Width / 2f || -way.X < Math.Max(PullOver, 2 * MathF.Abs(way.Y))) return;
        if (Tickle == null || gesture.Picked != RewardContainer) NextShape();
    }

    public void PreviousShape() => MoveToNextShape(-1);

    /// <summary>From a reward to its letter, and from there to the tray of all letters.</summary>
    public void BackForTracing()
    {
        if (currentGameState == GameState.Reward) ResetShape();
        else GameFlow.GoTo<LettersPickScene>();
    }

    /// <summary>Begins with the letter that was chosen.</summary>
    public void Begin()
    {
        index = Math.Clamp(GameFlow.Level, 0, Alphabet.Letters.Length - 1);
        CreateShape(0);
    }

    /// <summary>What a child could do now.</summary>
    public Hint? NextMove()
    {
        if (cake.IsCakeRewardPlaying) return new Hint(cake.plate);
        if (needToTransition || currentGameState == GameState.Reward || pathTracer.shape is not { completed: false } shape) return null;
        if (nextBtn.IsSelected && WayOn is { } button) return new Hint(button);
        Path path = shape.CurrentPath!;
        return new Hint(path.starter) { Along = path.Way };
    }

    /// <summary>The finger has left a letter: the hand shows at once how the stroke goes.</summary>
    public void ShowStroke() => kit.hand.Shows(NextMove);

    /// <summary>Whoever begins a letter again doesn't want the next one yet.</summary>
    public void PathTracingStarted() => nextBtn.Deselect();

    public void PathFailed() => pathTracer.AllowTraceOutsideShape |= ++mistakes >= Patience;

    /// <summary>"Here, here!"</summary>
    public void PlayWrongSFX() => AudioSources.PlayOneShotClipAt(wrongSFX);

    /// <summary>To a letter that has no star yet. Those that were skipped wait on the tray.</summary>
    GameObject? WayOn => Enumerable.Range(1, Alphabet.Letters.Length).Where(DataManager.IsPoemLocked).ToArray() switch
    {
        [.., var last] when last > Id => nextBtn.GameObject,
        [_, ..] => shelf,
        _ => nextBtn.GameObject.IsActive ? nextBtn.GameObject : null,
    };

    protected override void Start()
    {
        kit.hand.first = TimeToLook;
        completedShapesCount = DataManager.UnlockedCount;
        progress.SetProgress(completedShapesCount, animate: false);
    }

    void MoveToNextShape(int direction)
    {
        if (needToTransition || cake.IsCakeRewardPlaying || index + direction < 0 || index + direction >= Alphabet.Letters.Length) return;
        rewarding?.Stop();
        pronouncer.BeQuiet();
        index += direction;
        CreateShape(direction);
    }

    void CreateShape(int direction)
    {
        ShowArea(false);
        beam.IsActive = false;
        currentGameState = GameState.Tracing;
        nextBtn.Deselect();
        needToTransition = true;
        mistakes = 0;
        pathTracer.AllowTraceOutsideShape = false;
        RewardContainer.LocalScale = Vector3.One;
        GameObject? old = page;
        if (reward != null) reward!.GameObject.Destroy();
        page = new GameObject($"Shape container for {Letter.Code}", shapeParent);
        Shape shape = Shape.Build(Letter, page, Side, pencils[index % pencils.Length]);
        snail.Paint(pencils[index % pencils.Length]);
        pathTracer.SetShape(null);
        foreach (GameObject before in writeText.Children.ToArray()) before.Destroy();
        Letter.Write(Letter.Word, writeText, WordHeight, ink, Letter.Sign, pencils[index % pencils.Length]);
        UpdateNextPrevButton();
        if (direction == 0)
        {
            page.ScaleFrom(0.3f, 0.5f, Ease.OutBack);
            StartRoutine(Settle(shape, old, 0.5f));
            return;
        }
        AudioSources.PlayOneShotAt2(turningSFX);
        page.LocalPosition = new Vector3(NextShapeOffset * direction, 0, 0);
        page.ScaleFrom(0.3f, TransitionTime, Ease.InOutCubic);
        page.MoveTo(Vector3.Zero, TransitionTime, Ease.InOutCubic, Space.Local);
        if (old != null)
        {
            old!.MoveTo(new Vector3(-NextShapeOffset * direction, 0, 0), TransitionTime, Ease.InOutCubic, Space.Local);
            old!.ScaleTo(0.1f, TransitionTime, Ease.InOutCubic);
        }
        StartRoutine(Settle(shape, old, TransitionTime));
    }

    IEnumerator<Wait> Settle(Shape shape, GameObject? old, float seconds)
    {
        reward = Reward.Build(GameObject.Scene, Letter, RewardContainer, DataManager.IsPoemLocked(Id));
        reward.OnRewardPlaybackEnd.AddListener(ResetShape);
        reward.GameObject.ScaleFrom(0.1f, seconds, Ease.OutBack);
        yield return Wait.Seconds(seconds);
        if (old != null) old!.Destroy();
        needToTransition = false;
        pathTracer.SetShape(shape);
        OnShapeTransitionEnds.Invoke();
        pronouncer.SpellIntro(Letter);
        StartProgressAnimation();
        kit.hand.Shows(NextMove);
        Reward.Prepare(GameObject.Scene, Alphabet.Letters[Id % Alphabet.Letters.Length]);
    }

    void UpdateNextPrevButton()
    {
        prevBtn.UpdateLabelsTracing(Alphabet.Letters.ElementAtOrDefault(index - 1));
        nextBtn.UpdateLabelsTracing(Alphabet.Letters.ElementAtOrDefault(index + 1));
    }
}
