namespace Pao.Games.FruitCatch;

/// <summary>Its children are the hearts. When the last one is lost, or the worm is full, the party moves on to the end.</summary>
public sealed class HealthBarController : Component
{
    public SceneReference GameOverScene = new();
    public Sprite? redSprite;

    /// <summary>Hearts that are lost.</summary>
    public int currentHealth;

    public int score;

    /// <summary>In seconds.</summary>
    public float gotoEndDelay = 1.5f;

    /// <summary>So much fruit is a whole supper, also for whoever never meets a wasp.</summary>
    public int supper = 30;

    /// <summary>Supper is over.</summary>
    public SceneEvent OnEnd { get; } = new();

    public void UpdateHealth()
    {
        if (currentHealth >= GameObject.Children.Count) return;
        GameObject heart = GameObject.Children[currentHealth++];
        heart.Need<SpriteRenderer>().Sprite = redSprite;
        heart.PunchRotation(30, 1.2f);
        if (currentHealth == GameObject.Children.Count) EndSupper();
    }

    public void UpdateScore()
    {
        Preferences.SetInt(PrefabSpawner.ScoreKey, ++score);
        if (score == supper) EndSupper();
    }

    public void GoToEnd() => GameFlow.GoTo(GameOverScene);

    void EndSupper()
    {
        OnEnd.Invoke();
        CallLater(nameof(GoToEnd), gotoEndDelay);
    }
}
