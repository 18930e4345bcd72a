namespace Pao.Tests;

/// <summary>Where something stands, how it is turned and how large it is, without what an animation adds.</summary>
sealed class Standing(GameObject thing)
{
    readonly string name = thing.ToString();
    readonly Vector3 place = PlaceProperty.LocalPosition.GetLocal(thing), scale = PlaceProperty.Scale.GetLocal(thing);
    readonly float angle = PlaceProperty.LocalRotation.GetLocal(thing).Z;

    bool IsLike(Standing other) => Vector3.Distance(place, other.place) < 0.05f
        && MathF.Abs(MathF.IEEERemainder(angle - other.angle, 360)) < 1 && Vector3.Distance(scale, other.scale) < 0.03f;

    public override string ToString() => FormattableString.Invariant(
        $"{name} at {place.X:0.00} {place.Y:0.00}, turned by {angle:0}, sized {scale.X:0.00} {scale.Y:0.00}");

    public static void AssertSame(Standing[] before, Standing[] after)
    {
        string[] changes =
            [.. before.Zip(after).Where(pair => !pair.First.IsLike(pair.Second)).Select(pair => $"{pair.First} -> {pair.Second}")];
        Assert.True(changes.Length == 0, string.Join('\n', changes));
    }
}
