namespace Pao.Racing;

/// <summary>
/// An area before or behind a bridge: who comes from the front drives over it, who rolls back goes through below. What lies loose on it
/// comes down at the first who does.
/// </summary>
public sealed class BridgeSwitchBehaviour : Component, IReusable
{
    public enum SwitchType { SwitchOn, SwitchOff }

    public SwitchType myType;

    /// <summary>What carries vehicles.</summary>
    public required List<Collider2D> myColliders;

    public required List<Rigidbody2D> myLooseBits;

    Vector3[] homes = [];

    public void Reset()
    {
        foreach ((int i, Rigidbody2D bit) in myLooseBits.Index())
            (bit.Kind, bit.LocalPosition, bit.GameObject.LocalAngle) = (BodyKind.Static, homes[i], 0);
    }

    protected override void Awake() => homes = [.. myLooseBits.Select(bit => bit.LocalPosition)];

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Player") return;
        bool isOn = myType == SwitchType.SwitchOn;
        foreach (Collider2D deck in myColliders) deck.Enabled = isOn;
        if (!isOn) return;
        foreach (Rigidbody2D bit in myLooseBits) bit.Kind = BodyKind.Dynamic;
    }
}
