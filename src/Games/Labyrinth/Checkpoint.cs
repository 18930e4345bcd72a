namespace Pao.Games.Labyrinth;

/// <summary>A lantern that the ball lights as it rolls by. From then on a lost ball comes back here.</summary>
public sealed class Checkpoint : Component
{
    public required GameObject resetPosition, dark, lit;
    public required GameKit kit;

    protected override void OnEnable() => EventManager.StartListening("PlayerReady", PutOut);

    protected override void OnDisable() => EventManager.StopListening("PlayerReady", PutOut);

    protected override void OnTriggerEnter3D(Collider3D other)
    {
        if (other.GameObject.Tag != "Player") return;
        EventManager.TriggerEvent("SetSpawnPoint", new() { ["position"] = resetPosition.Position });
        if (lit.IsActive) return;
        Light(true);
        lit.ScaleFrom(0.6f, 0.7f, Ease.OutElastic);
        kit.Praise(dark.Position + Vector3.UnitY);
    }

    /// <summary>A new round begins in the dark.</summary>
    void PutOut(Dictionary<string, object>? message) => Light(false);

    void Light(bool isLit) => (lit.IsActive, dark.IsActive) = (isLit, !isLit);
}
