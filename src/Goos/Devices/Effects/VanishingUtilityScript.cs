namespace Pao.Goos;

/// <summary>A thing that can be there or not: unseen, it lets everybody pass.</summary>
public sealed class VanishingUtilityScript : Component
{
    public void Vanish() => Show(false);

    public void Unvanish() => Show(true);

    void Show(bool isThere)
    {
        foreach (SpriteRenderer picture in GameObject.GetAllInChildren<SpriteRenderer>()) picture.Enabled = isThere;
        foreach (Collider2D solid in GameObject.GetAll<Collider2D>()) solid.IsTrigger = !isThere;
    }
}
