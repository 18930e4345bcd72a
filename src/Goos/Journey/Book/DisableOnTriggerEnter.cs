namespace Pao.Goos.Journey;

/// <summary>Whoever sleeps beside the road loses something when the pram rolls by.</summary>
public sealed class DisableOnTriggerEnter : Component
{
    public const string Pram = "MenuButton";

    public required GameObject objectToDisable;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == Pram) objectToDisable.IsActive = value;
    }

    // No scene sets this.

    /// <summary>Whether it appears instead.</summary>
    public bool value;
}
