namespace Pao.Racing;

/// <summary>Where somebody watches the race, the chicks wave back.</summary>
public sealed class CheerAreaBehaviour : ScreenPart
{
    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Player") PassengerCheer();
    }

    void PassengerCheer() => Race?.PassengerCheer();
}
