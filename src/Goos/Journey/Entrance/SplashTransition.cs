namespace Pao.Goos.Journey;

/// <summary>Leaves the entrance once the game's rules of physics hold and the logo has gone.</summary>
public sealed class SplashTransition : Component
{
    bool isMatrixDone, isFadeOutCompleted;

    public void SetMatrixCompletion(bool isDone) => isMatrixDone = isDone;

    public void SetFadeOutCompletion(bool isDone) => isFadeOutCompleted = isDone;

    protected override void OnEnable()
    {
        isMatrixDone = PhysicsSettingsAdapter.IsRulpotMatrixSet;
        PhysicsSettingsAdapter.RulpotMatrixDone += SetMatrixCompletion;
        FaderScript.FadeOutImageCompleted += SetFadeOutCompletion;
    }

    protected override void OnDisable()
    {
        PhysicsSettingsAdapter.RulpotMatrixDone -= SetMatrixCompletion;
        FaderScript.FadeOutImageCompleted -= SetFadeOutCompletion;
    }

    protected override void Update()
    {
        if (!isMatrixDone || !isFadeOutCompleted) return;
        isMatrixDone = isFadeOutCompleted = false;
        LoadScene();
    }

    /// <summary>The first time to the story, later straight to the map.</summary>
    void LoadScene()
    {
        bool isNew = !DataStorage.IsLevelPassed(LevelConfigScript.FirstLevel);
        StartRoutine(LevelLoadAnimation.LoadLevelDelayed(isNew ? LevelLoadAnimation.introComic : LevelLoadAnimation.mainMenu));
    }
}
