/*
 * Turns a press and release on a basket into a new game. Any release after a press restores the
 * size, but only one over this same basket starts the game, so sliding off cancels it.
 */
namespace Pao.Games.Memory;

/// <summary>A basket to choose from: the more washing in it, the longer the game.</summary>
public sealed class MuistiStartGame : Component, IHearsTouches
{
    const float Pressed = 0.9f, PressTime = 0.1f, Pause = 0.2f;

    /// <summary>1 to 3.</summary>
    public int difficulty;

    public required SceneReference GameScene;
    public Vector3 origScale;
    public bool buttonTouched;

    public void OnButtonTouchStart()
    {
        // Stays blocked until the basket has grown back and ResetButton has run.
        if (buttonTouched) return;
        buttonTouched = true;
        this.ScaleTo(origScale * Pressed, PressTime, Ease.Linear).Named($"button_{difficulty}_down");
    }

    public void OnButtonUp(Gesture gesture)
    {
        if (!buttonTouched) return;
        // A quick release comes while the basket is still shrinking, and two tweens would pull at
        // one scale.
        this.StopTweens();
        this.ScaleTo(origScale, PressTime, Ease.Linear).Named($"button_{difficulty}_up").Then(this, nameof(ResetButton));
        if (gesture.Picked != GameObject) return;
        Log.Info($"Start game was invoked on {GameObject}", this);
        CallLater(nameof(StartGame), Pause);
    }

    public void ResetButton() => buttonTouched = false;

    public void StartGame()
    {
        // Remembered for a board whose difficulty is 0.
        Preferences.SetInt(GridManager.LevelKey, difficulty);
        GameFlow.GoTo(GameScene, difficulty);
    }

    protected override void Start() => origScale = LocalScale;

    void IHearsTouches.OnTouchUp(Gesture gesture) => OnButtonUp(gesture);
}
