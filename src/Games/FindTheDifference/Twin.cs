namespace Pao.Games.FindTheDifference;

/// <summary>Does whatever its original does, to the last blink. Both are built alike.</summary>
public sealed class Twin : Component
{
    public required GameObject original;

    (GameObject Own, GameObject Original)[] pieces = [];

    protected override void Start() => pieces = [.. GameObject.SelfAndDescendants().Zip(original.SelfAndDescendants())];

    protected override void LateUpdate()
    {
        foreach ((GameObject own, GameObject other) in pieces)
        {
            (own.LocalPosition, own.LocalRotation, own.LocalScale) = (other.LocalPosition, other.LocalRotation, other.LocalScale);
            own.IsActive = other.IsActive;
        }
    }
}
