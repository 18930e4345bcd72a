namespace Pao.Games.HideAndSeek;

/// <summary>Dovre counts while the others hide, and is proud of his lamps, until the last one turns round.</summary>
public sealed class Shopkeeper : Component
{
    const float TimeToCheer = 2.6f;

    public required GameKit kit;
    public required Character dovre;
    public required PaperLamp lamp;
    public required Clip count, bear, surprise;

    public void BeginAnew()
    {
        if (kit.IsOver) kit.Choose();
        lamp.Turn(toBear: false);
    }

    public void Count() => dovre.Say(count);

    public void Marvel(GameObject found)
    {
        found.Need<Hider>().Laugh();
        dovre.Clap();
    }

    public void End() => StartRoutine(Unmask());

    IEnumerator<Wait> Unmask()
    {
        kit.Celebrate();
        yield return Wait.Seconds(TimeToCheer);
        if (!kit.IsOver) yield break;
        lamp.Turn(toBear: true);
        Sound.Play(bear);
        yield return Wait.Seconds(bear.Length);
        if (!lamp.IsBear) yield break;
        dovre.Show(Feeling.Surprise, 2);
        dovre.Say(surprise);
    }
}
