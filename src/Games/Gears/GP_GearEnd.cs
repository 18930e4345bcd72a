using Mox.Kaprio.Analytics;

namespace Pao.Games.Gears;

/// <summary>The machine's own wheel. Once it has turned far enough the machine has done its work.</summary>
public sealed class GP_GearEnd : Component
{
    /// <summary>Progress is kept under this name.</summary>
    public const string GameName = "Gears";

    const float SlowestTurn = 100, Share = 36;

    public float degreesToWin = 620;
    public required List<Clip> winAudioClips;
    public required AudioSource audioSource;

    /// <summary>Of the level, from 0.</summary>
    public int sceneIndex;

    bool loading;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();

    public float rotated { get; private set; }

    public bool won { get; private set; }

    public static int Unlocked => Preferences.GetInt(GameName + LevelController.LevelsUnlocked);

    /// <summary>The machine does what it is for.</summary>
    public SceneEvent OnWon { get; } = new();

    /// <summary>The finished machine has been admired.</summary>
    public SceneEvent OnDone { get; } = new();

    protected override void FixedUpdate()
    {
        float speed = MathF.Abs(Body.AngularVelocity);
        if (speed > SlowestTurn && !won) rotated += speed / Share;
        if (rotated >= degreesToWin && !won) Win();
        if (!won || audioSource.IsPlaying || loading) return;
        loading = true;
        OnDone.Invoke();
    }

    void Win()
    {
        won = true;
        audioSource.Clip = Chance.Pick(winAudioClips);
        audioSource.Play();
        if (sceneIndex >= Unlocked) Preferences.SetInt(GameName + LevelController.LevelsUnlocked, sceneIndex + 1);
        Analytics.Event("minigameEvent",
            ("contentName", World.Scenes.Active.Name), ("eventType", "Level Completed"), ("levelNumber", sceneIndex + 1));
        OnWon.Invoke();
    }
}
