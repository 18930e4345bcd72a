namespace Pao.Games.ChristmasRace;

/// <summary>Somebody who has settled down on the road. A crash throws them into the snow, and leaves their hat with the vehicle.</summary>
public sealed class Obstacle : Item
{
    public SpriteRenderer hat = null!;

    public override void Meet(Character vehicle)
    {
        if (vehicle.Protected) return;
        vehicle.Crash(hat.Sprite!);
        hat.Enabled = false;
        Game.Instance!.Collide(Position);
        DiscardItem();
    }
}
