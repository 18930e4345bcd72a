/*
 * Ends the race through the game first, then lets the vehicle arrive.
 */
namespace Pao.Games.ChristmasRace;

public sealed class Finish : Item
{
    public override void Meet(Character vehicle)
    {
        Game.Instance!.EndGame();
        vehicle.Arrive();
    }
}
