namespace Pao.Games.ChristmasRace;

/// <summary>A present. Nobody knows what is in it before it is opened.</summary>
public sealed class Collectible : Item
{
    public override void Meet(Character vehicle)
    {
        vehicle.Collect();
        Game.Instance!.Collect(Position);
        GameObject.Destroy();
    }
}
