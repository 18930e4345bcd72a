namespace Pao.Games.Counting;

/// <summary>What the cannon fires. In a mouth it is eaten.</summary>
public sealed class MathShootingObject : Component
{
    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!other.GameObject.Name.Contains("Completion")) return;
        MathShootingController.Instance!.EatProjectile();
        GameObject.DestroyNow();
    }
}
