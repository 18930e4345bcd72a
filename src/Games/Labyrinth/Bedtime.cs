namespace Pao.Games.Labyrinth;

/// <summary>After the last page Silke puts out the lamp and falls asleep over the book.</summary>
public sealed class Bedtime : Component
{
    const float TimeToBeGlad = 7, Darkness = 0.6f;

    /// <summary>The lamp's light, and the darkness when it is out.</summary>
    public required GameObject glow, night;

    public required Character reader;
    public bool isLastPage;
    public required Clip click;

    bool isAsleep;

    /// <summary>The lamp was tapped.</summary>
    public void Switch()
    {
        if (isAsleep) Wake();
        else Sleep();
    }

    public void Wake(Dictionary<string, object>? message = null)
    {
        CancelCalls(nameof(Sleep));
        if (!isAsleep) return;
        Sound.Play(click);
        isAsleep = false;
        glow.FadeTo(1, 0.4f);
        night.FadeTo(0, 0.4f);
        reader.Rest();
    }

    public void Finish(Dictionary<string, object>? message)
    {
        Wake();
        reader.Show(Feeling.Joy, 3);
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
        CancelCalls(nameof(Sleep));
        if (isAsleep) return;
        isAsleep = true;
        Sound.Play(click);
        glow.FadeTo(0, 0.3f);
        night.FadeTo(Darkness, 1.5f);
        reader.Say(Line.GoodNight);
        reader.Sleep();
    }
}
