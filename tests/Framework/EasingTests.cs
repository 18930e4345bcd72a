using System.Reflection;
using Mox.Kaprio.Easings;
using static Mox.Kaprio.Easings.Easings;

namespace Pao.Tests;

public sealed class EasingTests
{
    [Fact]
    public void The_library_has_every_usual_easing_under_its_name()
    {
        PropertyInfo[] easings = [.. typeof(EasingLibrary).GetProperties().Where(p => p.PropertyType == typeof(EasingDefinition))];
        Assert.Equal(31, easings.Length);
        Assert.All(easings, easing =>
            Assert.Equal(easing.Name, $"{((EasingDefinition)easing.GetValue(EasingLibrary.Instance)!).EasingType}"));
    }

    [Theory]
    [InlineData(EEasingType.None, 0.7, 0)]
    [InlineData(EEasingType.QuadIn, -1, 1)]
    [InlineData(EEasingType.CubicOut, 2, 2)]
    [InlineData(EEasingType.CubicInOut, 0.5, 0.5)]
    [InlineData(EEasingType.SineOut, 0.5, 0.7071067811865475)]
    [InlineData(EEasingType.ExpoIn, 0, 0)]
    [InlineData(EEasingType.ExpoOut, 1, 1)]
    [InlineData(EEasingType.ExpoInOut, 0.25, 0.015625)]
    [InlineData(EEasingType.CircInOut, 0.8, 0.9582575694955839)]
    [InlineData(EEasingType.BackIn, 0.5, -0.0876975)]
    [InlineData(EEasingType.BackInOut, 0.25, -0.09968184375)]
    [InlineData(EEasingType.ElasticIn, 0, -1 / 2048.0)]
    [InlineData(EEasingType.ElasticOut, 1, 1 + 1 / 2048.0)]
    [InlineData(EEasingType.ElasticIn, 1.5, 1)]
    [InlineData(EEasingType.ElasticOut, -0.5, 0)]
    [InlineData(EEasingType.ElasticInOut, 0.6, 1.1174615777)]
    [InlineData(EEasingType.BounceOut, 0.5, 0.765625)]
    [InlineData(EEasingType.BounceOut, 1.2, 1)]
    [InlineData(EEasingType.BounceIn, -3, 0)]
    [InlineData(EEasingType.BounceInOut, 2, 1)]
    [InlineData(EEasingType.CustomDefinition, 0.3, 0.3)]
    public void Each_kind_follows_its_curve(EEasingType kind, double progress, double eased) =>
        Assert.Equal(eased, new EasingDefinition(kind).Evaluate(progress), 1e-7);

    [Fact]
    public void Every_kind_leads_from_start_to_end()
    {
        foreach (EEasingType kind in Enum.GetValues<EEasingType>()[1..])
        {
            var forth = new EasingCurve(kind);
            var back = new EasingCurve(kind) { _reverse = true };
            Assert.Equal(0, forth.Evaluate(0), 0.001);
            Assert.Equal(1, forth.Evaluate(1), 0.001);
            Assert.Equal(forth.Evaluate(0.25), back.Evaluate(0.75));
        }
        Assert.Equal(1f, BounceOut(1f));
    }

    [Fact]
    public void It_trembles_on_the_way_only()
    {
        var easing = new EasingDefinition(EEasingType.Linear) { _noiseAmplitudeCurve = new(EEasingType.Linear) };
        double[] drawn = [.. Enumerable.Range(0, 200).Select(_ => easing.Evaluate(0.5))];
        Assert.All(drawn, value => Assert.InRange(value, 0.25, 0.75));
        Assert.True(drawn.Max() - drawn.Min() > 0.3);
        Assert.Equal((0, 1), (easing.Evaluate(0), easing.Evaluate(1)));
    }

    [Fact]
    public void An_unknown_kind_is_named() => Assert.Contains("easing type: 33",
        Assert.Throws<NotImplementedException>(() => new EasingCurve((EEasingType)33).Evaluate(0)).Message);
}
