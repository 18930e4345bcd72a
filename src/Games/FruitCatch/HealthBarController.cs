namespace Pao.Games.FruitCatch;

/// <summary>Its children are the hearts. When the last one is lost, the party moves on to the end.</summary>
public sealed class HealthBarController : Component
{
    public required SceneReference GameOverScene;
    public required Sprite redSprite;

    /// <summary>Hearts that are lost.</summary>
    public int currentHealth;

    public int score;

    /// <summary>In seconds.</summary>
    public float gotoEndDelay = 1.5f;

    /// <summary>Supper is over.</summary>
    public SceneEvent OnEnd { get; } = new();

    public void UpdateHealth()
    {
        if (currentHealth >= GameObject.Children.Count) return;
        GameObject heart = GameObject.Children[currentHealth++];
        heart.Need<SpriteRenderer>().Sprite = redSprite;
        heart.PunchRotation(30, 1.2f);
        if (currentHealth < GameObject.Children.Count) return;
        OnEnd.Invoke();
        CallLater(nameof(GoToEnd), gotoEndDelay);
    }

    public void UpdateScore() => Preferences.SetInt(PrefabSpawner.ScoreKey, ++score);

    public void GoToEnd() => GameFlow.GoTo(GameOverScene);
}
