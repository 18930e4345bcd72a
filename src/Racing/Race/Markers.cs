namespace Pao.Racing;

/// <summary>The clock runs from here.</summary>
public sealed class StartingLineBehaviour : Component
{
    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Player") World.Scenes.Find<GameController>()?.StartRace();
    }
}

/// <summary>Whoever backs into the garage has changed their mind.</summary>
public sealed class ReturnToGarageAreaBehaviour : Component
{
    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Player") World.Scenes.Find<GameController>()?.AbortRace();
    }
}
