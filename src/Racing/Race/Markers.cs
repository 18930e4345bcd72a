namespace Pao.Racing;

/// <summary>The clock runs from here.</summary>
public sealed class StartingLineBehaviour : ScreenPart
{
    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Player") Race?.StartRace();
    }
}

/// <summary>Whoever backs into the garage has changed their mind.</summary>
public sealed class ReturnToGarageAreaBehaviour : ScreenPart
{
    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Player") Race?.AbortRace();
    }
}
