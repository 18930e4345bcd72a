namespace Pao.Racing;

/// <summary>Where somebody watches the race, the chicks wave back.</summary>
public sealed class CheerAreaBehaviour : Component
{
    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Player") PassengerCheer();
    }

    void PassengerCheer() => World.Scenes.Find<PassengerReactionsController>()?.AllCheer();
}
