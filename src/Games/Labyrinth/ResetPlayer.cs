namespace Pao.Games.Labyrinth;

/// <summary>Lies under the page: what falls into it begins again.</summary>
public sealed class ResetPlayer : Component
{
    protected override void OnTriggerEnter3D(Collider3D other)
    {
        if (other.GameObject.Tag != "Player") return;
        EventManager.PlayAudio("BallDrop");
        EventManager.TriggerEvent("ResetPlayer");
    }
}
