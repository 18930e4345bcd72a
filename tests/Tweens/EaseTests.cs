/*
 * Checks the easings for jumps, finding them by reflection as the public static fields of Ease,
 * and compares five with known values.
 */
using System.Reflection;

namespace Pao.Tests;

public sealed class EaseTests
{
    [Fact]
    public void Every_easing_runs_from_start_to_goal_without_a_jump()
    {
        foreach (FieldInfo field in typeof(Ease).GetFields(BindingFlags.Static | BindingFlags.Public))
        {
            var ease = (Ease)field.GetValue(null)!;
            for (int i = 0; i < 10000; i++)
            {
                float step = MathF.Abs(ease.At((i + 1) / 10000f) - ease.At(i / 10000f));
                // Over a step of 0.0001 in time the value must change by less than 0.015. NaN
                // fails as well, since it is not less than anything.
                Assert.True(step < 0.015f, $"{field.Name} jumps by {step} at {i / 10000f}");
            }
        }
    }

    /// <summary>
    /// InQuad is 0.5 squared, OutBack is past its goal at 0.8, and OutBounce first touches the goal
    /// at 1/2.75, about 0.3636.
    /// </summary>
    [Theory]
    [InlineData("OutExpo", 0.5f, 0.97f)]
    [InlineData("InQuad", 0.5f, 0.25f)]
    [InlineData("OutBack", 0.8f, 1.05f)]
    [InlineData("InOutSine", 0.25f, 0.146f)]
    [InlineData("OutBounce", 0.3636f, 1)]
    public void Easings_have_their_usual_shape(string name, float time, float value) =>
        Assert.Equal(value, ((Ease)typeof(Ease).GetField(name)!.GetValue(null)!).At(time), 0.01f);
}
