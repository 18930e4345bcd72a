namespace Mox.Kaprio;

/// <summary>A number that comes out a little different each time it is read.</summary>
/// <param name="VaryAmount">From the lowest to the highest, with the base in the middle.</param>
public readonly record struct VaryingFloat(float BaseValue, float VaryAmount = 0)
{
    public static implicit operator float(VaryingFloat value) =>
        value.BaseValue + value.VaryAmount * (Chance.Float() - 0.5f);

    public static implicit operator VaryingFloat(float value) => new(value);
}
