namespace Pao.Games.JuiceBar;

/// <summary>All the guests, each in the colour of a drink. They burp a chord: first one after the other, then together.</summary>
public sealed class Chorus : Component
{
    /// <summary>Of the recorded chord, in seconds.</summary>
    const float Apart = 0.26f, Together = 1.75f, Long = 1.1f;

    static readonly JuiceBarController.colors[] rainbow =
    [
        JuiceBarController.colors.red, JuiceBarController.colors.orange, JuiceBarController.colors.yellow,
        JuiceBarController.colors.green, JuiceBarController.colors.blue, JuiceBarController.colors.violet,
    ];

    public required GameKit kit;
    public required ScoreCounter counter;
    public required Guest[] singers;

    /// <summary>No harder level follows.</summary>
    public bool isLast;

    public void Sing() => StartRoutine(Perform());

    /// <summary>Nobody got anything: no party, but another try.</summary>
    public void End()
    {
        if (counter.score <= 0) kit.Offer(kit.again);
        else if (isLast) kit.Finish(kit.again);
        else kit.Finish(kit.again, kit.next);
    }

    internal Hint? NextMove() => kit.again.IsActive ? new Hint(kit.again) : null;

    IEnumerator<Wait> Perform()
    {
        foreach ((int i, Guest singer) in singers.Index())
        {
            singer.Turn(JuiceBarController.ColorToScenaColor(rainbow[i]), 0.2f);
            singer.OpenMouth(true);
            singer.PunchScale(new Vector3(-0.06f, 0.12f, 0), 0.5f);
            yield return Wait.Seconds(Apart);
            singer.OpenMouth(false);
        }
        yield return Wait.Seconds(Together - Apart * singers.Length);
        foreach (Guest singer in singers)
        {
            singer.OpenMouth(true);
            singer.PunchScale(new Vector3(-0.08f, 0.18f, 0), Long);
        }
        yield return Wait.Seconds(Long);
        foreach (Guest singer in singers) singer.OpenMouth(false);
    }
}
