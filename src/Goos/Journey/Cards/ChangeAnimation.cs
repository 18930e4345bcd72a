namespace Pao.Goos.Journey;

/// <summary>
/// Cards fly in from above the first time, and from the left whenever somebody comes back. Who comes from a level finds them on their line,
/// since one of them unfolds at once.
/// </summary>
public sealed class ChangeAnimation : Component
{
    const float FlightTime = 0.7f, OneByOne = 0.12f, Above = 9, Left = -22;

    /// <summary>How far from the middle one sees a card.</summary>
    const float InSight = 13;

    static bool firstTime = true;

    public required List<GameObject> cards;

    protected override void Start()
    {
        if (!Level.Exists(LevelLoadAnimation.SceneBefore)) StartRoutine(FlyIn());
    }

    /// <summary>They wait outside until everybody can see them.</summary>
    IEnumerator<Wait> FlyIn()
    {
        yield return Wait.Frame; // now the line hangs where it will be seen
        // The right one first: it has the longest way, and nobody overtakes another.
        Tween[] flights = [.. cards.Where(card => MathF.Abs(card.Position.X) < InSight).Reverse().Select((card, i) =>
            (firstTime ? card.MoveFrom(Axis.Y, Above, FlightTime, Ease.OutBack, Space.Local)
                : card.MoveFrom(Axis.X, Left, FlightTime, Ease.OutCubic, Space.Local)).Delay(i * OneByOne))];
        firstTime = false;
        foreach (Tween flight in flights) flight.Pause();
        while (LevelLoadAnimation.loading) yield return Wait.Frame;
        foreach (Tween flight in flights) flight.Resume();
    }
}
