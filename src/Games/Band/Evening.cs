namespace Pao.Games.Band;

/// <summary>Each musician wakes a neighbour. When all three have played for a while, everybody is awake, even the moon.</summary>
public sealed class Evening : Component
{
    /// <summary>Seconds of the whole band until nobody can sleep any more, and between two windows then.</summary>
    const float Patience = 8, Between = 0.5f;

    public required GameKit kit;
    public required BandGameManager band;
    public List<Neighbour> neighbours = [];
    public required GameObject moon, moonAsleep, moonAwake;
    public required Clip invitation, snore, hooray;

    float heard;

    /// <summary>Everybody has been woken up.</summary>
    public bool IsOver { get; private set; }

    public void Begin()
    {
        foreach (MusicianManager musician in band.musicians) band.Silence(musician);
        foreach (Neighbour neighbour in neighbours) neighbour.Close();
        WakeMoon(false);
        heard = 0;
        IsOver = false;
        band.musicians[0].character.Say(invitation);
    }

    public void TapMoon()
    {
        moon.PunchRotation(12, 0.9f);
        Sound.Play(moonAwake.IsActive ? hooray : snore);
    }

    protected override void Start() => kit.hand.Shows(FindMove);

    protected override void Update()
    {
        if (IsOver) return;
        int playing = band.Playing;
        if (neighbours.Count(neighbour => neighbour.IsAwake) < playing) neighbours.Find(neighbour => !neighbour.IsAwake)!.Open();
        if (playing < band.musicians.Count) return;
        heard += Time.Delta;
        if (heard < Patience) return;
        IsOver = true;
        StartRoutine(WakeAll());
    }

    IEnumerator<Wait> WakeAll()
    {
        foreach (Neighbour neighbour in neighbours.Where(neighbour => !neighbour.IsAwake))
        {
            neighbour.Open();
            yield return Wait.Seconds(Between);
        }
        WakeMoon(true);
        moon.PunchScale(new Vector3(0.2f), 0.8f);
        yield return Wait.Seconds(Between);
        kit.Finish(kit.again);
    }

    void WakeMoon(bool isAwake)
    {
        moonAsleep.IsActive = !isAwake;
        moonAwake.IsActive = isAwake;
    }

    Hint? FindMove()
    {
        if (IsOver || band.musicians.Find(musician => !band.SourceOf(musician).IsPlaying) is not { } silent) return null;
        GameObject body = silent.character.Piece("body");
        return silent.myInstrumentId == MusicianManager.Nothing
            ? new Hint(World.Scenes.Find(Playing.States[silent.id - 1])!, body)
            : new Hint(body);
    }
}
