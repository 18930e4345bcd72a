namespace Pao.Games.Labyrinth;

/// <summary>After the last page Silke puts out the lamp and falls asleep over the book.</summary>
public sealed class Bedtime : Component
{
    const float TimeToBeGlad = 7;

    public GameObject glow = null!;
    public Character reader = null!;
    public bool isLastPage;

    public void Wake(Dictionary<string, object>? message)
    {
        CancelCalls(nameof(Sleep));
        if (!glow.IsTweening() && glow.Get<SpriteRenderer>()!.Color.A == 255) return;
        glow.FadeTo(1, 0.4f);
        reader.Rest();
    }

    public void Finish(Dictionary<string, object>? message)
    {
        reader.Show(Feeling.Joy, 3, aloud: false);
        reader.Clap();
        if (isLastPage) CallLater(nameof(Sleep), TimeToBeGlad);
    }

    protected override void OnEnable()
    {
        EventManager.StartListening("ResetPlayer", Wake);
        EventManager.StartListening("LevelFinished", Finish);
    }

    protected override void OnDisable()
    {
        EventManager.StopListening("ResetPlayer", Wake);
        EventManager.StopListening("LevelFinished", Finish);
    }

    void Sleep()
    {
        glow.FadeTo(0, 1.5f);
        reader.Say(Line.GoodNight);
        reader.Sleep();
    }
}
