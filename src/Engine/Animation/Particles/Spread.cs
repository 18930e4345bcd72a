namespace Pao.Engine;

/// <summary>A number, or a span that each particle draws its own from: <c>p.Lifetime = 2; p.Size = (0.1f, 0.3f);</c></summary>
public readonly record struct Spread(float Min, float Max)
{
    public static implicit operator Spread(float number) => new(number, number);

    public static implicit operator Spread((float Min, float Max) span) => new(span.Min, span.Max);

    public float Draw() => Chance.Float(Min, Max);
}
