using Mox.Kaprio;

namespace Pao.Tests;

public sealed class NumberTests
{
    [Theory]
    [InlineData(5, 1)]
    [InlineData(0, 3)]
    public void Only_the_long_clamp_minds_swapped_limits(int value, int result)
    {
        Assert.Equal(result, DynMath.Clamp((float)value, 3, 1));
        Assert.Throws<ArgumentException>(() => DynMath.Clamp((double)value, 3, 1));
    }

    [Fact]
    public void Sizes_add_up_whole_and_divide_exactly()
    {
        SizeI a = new(3, 8), b = new(2, 4);
        Assert.Equal(new SizeI(5, 12), a + b);
        Assert.Equal(new Vector2(1.5f, 2), a / b);
        Assert.Equal(new Vector2(1.5f, 4), a / 2);
        Assert.Equal(new Vector2(7, 2), 10 - a);
    }

    [Theory]
    [InlineData(ETextureApplyMode.None, 0, 1)]
    [InlineData(ETextureApplyMode.FitVertically, 0.21875f, 0.5625f)]
    public void A_wide_picture_fits_a_square_by_its_middle(ETextureApplyMode mode, float offsetX, float scaleX)
    {
        GraphicsUtils.GetScaleForApplyMode(mode, new SizeI(1280, 720), new SizeI(720, 720), out Vector2 offset, out Vector2 scale);
        Assert.Equal(new Vector2(offsetX, 0), offset);
        Assert.Equal(new Vector2(scaleX, 1), scale);
    }

    [Fact]
    public void Objects_move_and_turn_into_a_space()
    {
        using Stage stage = Stage.Open(_ => { });
        GameObject o = new("o") { LocalPosition = new Vector3(1, 2, 3) };
        new TranslationSpace(new Vector3(10, 0, 0), Vector3.UnitX, Vector3.UnitY).IntoSpace(o);
        Assert.Equal(new Vector3(13, 2, -1), o.Position);
        Assert.True(Vector3.Distance(Vector3.UnitX, Vector3.Transform(Vector3.UnitZ, o.Rotation)) < 1e-5f);

        var flat = new TranslationSpace(Vector3.Zero, Vector3.UnitY, Vector3.UnitY);
        Assert.Equal(Vector3.Zero, flat.RightNormal);
        flat.IntoSpace(o);
        Assert.True(Vector3.Distance(Vector3.UnitY, Vector3.Transform(Vector3.UnitZ, o.Rotation)) < 1e-5f);
    }
}
