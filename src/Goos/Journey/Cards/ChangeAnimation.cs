namespace Pao.Goos.Journey;

/// <summary>Cards fly in from above the first time, and from the left whenever somebody comes back.</summary>
public sealed class ChangeAnimation : Component
{
    const float FlightTime = 0.7f, OneByOne = 0.12f, Above = 9, Left = -22;

    static bool firstTime = true;

    public required List<GameObject> cards;

    protected override void Start()
    {
        foreach ((int i, GameObject card) in cards.Index())
            (firstTime ? card.MoveFrom(Axis.Y, Above, FlightTime, Ease.OutBack, Space.Local)
                : card.MoveFrom(Axis.X, Left, FlightTime, Ease.OutCubic, Space.Local)).Delay(i * OneByOne);
        firstTime = false;
    }
}
