namespace Pao.Goos;

/// <summary>A seat. As soon as both of a pair are taken, those who sit there change places.</summary>
public sealed class Swapper : Component
{
    public required SwapperManager manager;
    public required GameObject look;

    readonly List<GameObject> visitors = [];

    /// <summary>Who has sat there longest.</summary>
    public GameObject? target => visitors.FirstOrDefault();

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!GooKind.IsName(other.GameObject.Name) || visitors.Contains(other.GameObject)) return;
        visitors.Add(other.GameObject);
        manager.StartMovement();
    }

    protected override void OnTriggerExit2D(Collider2D other) => visitors.Remove(other.GameObject);
}
