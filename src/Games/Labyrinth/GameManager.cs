using Difficulty = Pao.Games.Labyrinth.DifficultySelector.Difficulty;

namespace Pao.Games.Labyrinth;

/// <summary>Counts a round in, puts a lost ball back, and begins anew.</summary>
public sealed class GameManager : Component
{
    const float TitleTime = 3.5f, ToTheFanfare = 2;

    /// <summary>After so many falls the holes are mended for the rest of the round.</summary>
    const int FallsToBear = 3;

    public required GameKit kit;
    public required DifficultySelector selector;
    public required GameObject spawnPoint, player, holes, levelEasy, levelMedium, restartButton;
    public required Image countdownImage;
    public required List<Sprite> countdownNumbers;
    public required Clip countdownAudio;
    public required AudioSource audioSource;

    /// <summary>Seconds that are counted down.</summary>
    public int timeBeforeStart = 3;

    public bool isLastPage;

    Vector3 _spawnPosition;
    bool _firstTime = true;
    int falls;

    Rigidbody3D PlayerRigidbody => field ??= player.Need<Rigidbody3D>();

    public Difficulty Difficulty { get; private set; }

    /// <summary>Begins the first round.</summary>
    public void Begin() => StartRoutine(StartGame(0.5f));

    public IEnumerator<Wait> StartGame(float time)
    {
        yield return Wait.Seconds(time);
        Difficulty = selector.difficulty;
        SetDifficulty();
        falls = 0;
        yield return Wait.For(StartRoutine(Countdown()));
    }

    public void SetDifficulty()
    {
        levelEasy.IsActive = Difficulty == Difficulty.Easy;
        levelMedium.IsActive = holes.IsActive = Difficulty == Difficulty.Medium;
    }

    public void RestartGame()
    {
        restartButton.IsActive = false;
        countdownImage.Sprite = countdownNumbers[0];
        _spawnPosition = spawnPoint.Position;
        StartRoutine(ResetGame());
    }

    public IEnumerator<Wait> ResetGame()
    {
        yield return Wait.Seconds(2);
        EventManager.TriggerEvent("ResetPlayer");
        yield return Wait.For(StartRoutine(StartGame(1)));
    }

    public void TurnPage() => GameFlow.GoTo<LabyrinthScene>(GameFlow.Level + 1);

    public void OnResetPlayer(Dictionary<string, object>? message)
    {
        PlayerRigidbody.Velocity = PlayerRigidbody.AngularVelocity = Vector3.Zero;
        player.Position = _spawnPosition;
        if (++falls < FallsToBear || Difficulty == Difficulty.Easy) return;
        Difficulty = Difficulty.Easy;
        SetDifficulty();
    }

    public void OnSetSpawnPoint(Dictionary<string, object>? message) => _spawnPosition = (Vector3)message!["position"];

    public void OnLevelFinished(Dictionary<string, object>? message)
    {
        GameFlow.NoteFinished();
        StartRoutine(Rejoice());
    }

    protected override void Awake()
    {
        _spawnPosition = player.Position = spawnPoint.Position;
        restartButton.IsActive = false;
        countdownImage.GameObject.IsActive = false;
    }

    protected override void OnEnable()
    {
        EventManager.StartListening("SetSpawnPoint", OnSetSpawnPoint);
        EventManager.StartListening("ResetPlayer", OnResetPlayer);
        EventManager.StartListening("LevelFinished", OnLevelFinished);
    }

    protected override void OnDisable()
    {
        EventManager.StopListening("SetSpawnPoint", OnSetSpawnPoint);
        EventManager.StopListening("ResetPlayer", OnResetPlayer);
        EventManager.StopListening("LevelFinished", OnLevelFinished);
    }

    void StartGame()
    {
        countdownImage.GameObject.IsActive = false;
        EventManager.TriggerEvent("PlayerReady");
    }

    IEnumerator<Wait> Countdown()
    {
        yield return Wait.Seconds(0.3f);
        if (_firstTime)
        {
            EventManager.PlayAudio("RovarEduruzazu");
            yield return Wait.Seconds(TitleTime);
            _firstTime = false;
        }
        countdownImage.GameObject.IsActive = true;
        if (!audioSource.IsPlaying) audioSource.PlayOneShot(countdownAudio);
        for (int counter = timeBeforeStart; counter > 0;)
        {
            countdownImage.GameObject.PunchScale(0.2f, 0.5f);
            yield return Wait.Seconds(1);
            counter--;
            countdownImage.Sprite = countdownNumbers.Find(sprite => sprite.Name == $"Platformer_Numbers{counter}Sprite");
        }
        StartGame();
    }

    IEnumerator<Wait> Rejoice()
    {
        yield return Wait.Seconds(ToTheFanfare);
        if (isLastPage) kit.Finish(restartButton);
        else kit.Finish(restartButton, kit.next);
    }
}
