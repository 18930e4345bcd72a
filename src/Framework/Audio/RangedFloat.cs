namespace Mox.Kaprio;

/// <summary>A number that is drawn anew each time it is read.</summary>
public readonly record struct RangedFloat(float minValue, float maxValue)
{
    public static RangedFloat One => new(1, 1);

    public float Value => Chance.Float(minValue, maxValue);
}
