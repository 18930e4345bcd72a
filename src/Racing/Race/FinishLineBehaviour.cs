namespace Pao.Racing;

/// <summary>An area across the road: whoever drives into it has arrived.</summary>
public sealed class FinishLineBehaviour : ScreenPart
{
    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Player") Race?.FinishRace();
    }
}
