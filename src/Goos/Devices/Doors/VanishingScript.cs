namespace Pao.Goos;

/// <summary>Things that make way while a door is open, and come back with it.</summary>
public sealed class VanishingScript : Component, ISignals
{
    /// <summary>Two that cover all of them: one is there while the door is open, the other while it is shut.</summary>
    public required Collider2D[] colliders;

    /// <summary>They know how: see <see cref="VanishingUtilityScript"/>.</summary>
    public required List<GameObject> objectsToVanish;

    public bool vanishOnEnter = true;

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(objectsToVanish, Messages.Vanish);

    public void Vanish() => Show(false);

    public void Unvanish() => Show(true);

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (objectsToVanish.Contains(other.GameObject)) other.GameObject.Send(vanishOnEnter ? Messages.Vanish : Messages.Unvanish);
    }

    void Show(bool isThere)
    {
        vanishOnEnter = !isThere;
        (colliders[0].Enabled, colliders[1].Enabled) = (!isThere, isThere);
    }
}
