using Mox.Kaprio;

namespace Pao.Tests;

public sealed class PrefsManagerTests : IDisposable
{
    public void Dispose() => PrefsManager.Reset();

    [Fact]
    public void Values_of_every_kind_come_back()
    {
        PrefsManager.SaveInt("n", 5);
        Assert.Equal(5, PrefsManager.LoadInt("n"));
        Assert.True(PrefsManager.LoadBool("n"));
        PrefsManager.SaveBool("n", false);
        Assert.False(PrefsManager.LoadBool("n"));
        PrefsManager.SaveFloat("f", 0.1f);
        Assert.Equal(0.1f, PrefsManager.LoadFloat("f"));
        PrefsManager.SaveVector2("v", new Vector2(1, 2));
        Assert.Equal(new Vector2(1, 2), PrefsManager.LoadVector2("v"));
        Assert.Equal(2, Preferences.GetFloat("v_y"));
        for (int i = 0; i < 256; i++)
        {
            var color = new Color(i, 255 - i, 7, i);
            PrefsManager.SaveColor("c", color);
            Assert.Equal(color, PrefsManager.LoadColor("c"));
        }
    }

    [Fact]
    public void Each_missing_value_has_its_error_and_only_a_text_is_empty()
    {
        PrefsManager.SaveVector2("v", Vector2.One);
        PrefsManager.SaveInt("n", int.MinValue);
        PrefsManager.SaveFloat("f", float.MinValue);
        (string, Func<object>)[] errors =
        [
            ("IntValueNotFound", () => PrefsManager.LoadInt("n")),
            ("BoolValueNotFound", () => PrefsManager.LoadBool("b")),
            ("FloatValueNotFound", () => PrefsManager.LoadFloat("f")),
            ("ColorValueNotFound", () => PrefsManager.LoadColor("c")),
            ("Vector2ValueNotFound", () => PrefsManager.LoadVector2("w")),
            ("Vector3ValueNotFound", () => PrefsManager.LoadVector3("v")),
        ];
        foreach ((string error, Func<object> load) in errors) Assert.Equal(error, Assert.Throws<Exception>(load).Message);
        Assert.Equal("", PrefsManager.LoadString("s"));
    }

    [Fact]
    public void A_group_is_deleted_whole_or_not_at_all()
    {
        PrefsManager.SaveVector2("v", Vector2.One);
        Assert.False(PrefsManager.DeleteVector3("v"));
        Assert.Equal(Vector2.One, PrefsManager.LoadVector2("v"));
        Assert.True(PrefsManager.DeleteVector2("v"));
        Assert.False(PrefsManager.DeleteKey("v_x"));
    }
}
