namespace Pao.Games.ChristmasRace;

/// <summary>What is asked before the race: something hot for the motor. And what follows after it.</summary>
public sealed class CanvasController : Component
{
    public float fadeOutTime = 0.75f;
    public required Game game;
    public required GameObject button, mouth, aside;
    public required AudioSource gulp;

    bool isEaten;

    /// <summary>The motor swallows it.</summary>
    public void StartGame()
    {
        if (isEaten) return;
        isEaten = true;
        gulp.Play();
        game.Player.motor.Show(Feeling.Appetite, fadeOutTime);
        Vector3 place = Camera.Main!.WorldToScreen(mouth.Position);
        button.MoveTo(game.kit.view.ScreenToWorld(new Vector2(place.X, place.Y), 10), fadeOutTime, Ease.InBack);
        button.ScaleTo(0.12f, fadeOutTime, Ease.InQuad);
        CallLater(nameof(EnableGame), fadeOutTime);
    }

    public void RestartGame() => CallLater(nameof(ResetGame), fadeOutTime / 2);

    void EnableGame()
    {
        StartRoutine(AnnounceStart());
        game.ReadyToStart = true;
        game.kit.hand.Shows(ShowSteering);
        button.IsActive = false;
    }

    /// <summary>The motor lets Nuli finish, or nobody would hear it.</summary>
    IEnumerator<Wait> AnnounceStart()
    {
        while (game._audioPlayer._voice.IsPlaying) yield return Wait.Frame;
        game.Player.TriggerStartVoice();
    }

    /// <summary>Where a finger would steer to: a place on the other half of the road.</summary>
    Hint? ShowSteering()
    {
        if (game.kit.IsOver) return null;
        aside.Position = new Vector3(game.Player.Position.X > 0 ? -4 : 4, 0.5f, 0);
        return new Hint(aside) { Rest = 1.5f };
    }

    void ResetGame() => GameFlow.GoTo<ChristmasRaceScene>();
}
