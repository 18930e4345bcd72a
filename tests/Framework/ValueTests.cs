using System.Security.Cryptography;
using Mox.Kaprio;
using Mox.Kaprio.LikeAType;

namespace Pao.Tests;

public sealed class ValueTests
{
    readonly List<string> heard = [];

    [Fact]
    public void Listeners_hear_the_present_value_and_then_every_change()
    {
        var lives = new TrackedInt(3);
        lives.OnValueChanged += Note;
        lives.Value = 3;
        lives.Value = 4;
        Assert.Equal(9, lives + 5);
        lives.Value = int.MaxValue;
        lives++;
        lives.OnValueChanged -= Note;
        lives--;
        Assert.Equal(["3>3", "3>4", "4>2147483647", "2147483647>-2147483648"], heard);
        Assert.Equal(int.MaxValue, lives.Value);

        void Note(int old, int now) => heard.Add($"{old}>{now}");
    }

    [Theory]
    [InlineData(7, 0, 0)]
    [InlineData(-7, 2, -3)]
    [InlineData(int.MinValue, -1, int.MinValue)]
    public void Whole_numbers_survive_every_division(int a, int b, int result) => Assert.Equal(result, new TrackedInt(a) / b);

    [Fact]
    public void Tracked_numbers_compare_by_value_and_are_keys_by_identity()
    {
        TrackedInt a = new(2), b = new(2);
        TrackedInt? none = null;
        Assert.True(a == b && a != none && none == null && !(a < b) && a > new TrackedInt(1));
        Assert.False(a.Equals(b));

        var share = new TrackedFloat(float.NaN);
        share.OnValueChanged += (_, now) => heard.Add(now.ToString());
        share.Value = float.NaN;
        share.Value = 0;
        share.Value = -0f;
        Assert.Equal(["NaN", "0"], heard);
    }

    [Fact]
    public void A_faulty_listener_reaches_who_sets_a_value_but_only_the_log_for_an_object()
    {
        using var stage = new Stage();
        var failed = new TrackedBool();
        failed.OnValueChanged += (_, now) => Fail(now);
        Assert.Throws<InvalidOperationException>(() => failed.Value = true);
        Assert.True(failed);

        var name = new TrackedString();
        name.OnValueChanged += (old, now) => heard.Add($"{old ?? "none"}>{now ?? "none"}");
        name.OnValueChanged += (_, now) => Fail(now is not null);
        Assert.False(name);
        name.Value = "Nuli";
        Assert.True(name);
        Assert.Equal("Nuli", (string?)name);
        Assert.Equal(["none>none", "none>Nuli"], heard);
        Assert.Contains("listener", Assert.Single(stage.TakeErrors()));

        static void Fail(bool when)
        {
            if (when) throw new InvalidOperationException("listener");
        }
    }

    [Fact]
    public void A_wrapped_text_is_equal_by_content_and_the_same_by_identity()
    {
        string text = new('a', 3), twin = new('a', 3);
        LikeAString wrapped = text;
        Assert.True(wrapped == text);
        Assert.False(wrapped == twin);
        Assert.True(wrapped.Equals(twin));
        Assert.True(wrapped.Equals((object)new LikeAString(twin)));
        Assert.False(wrapped.Equals((object)text));
        Assert.Equal("aaa", string.Concat(wrapped));
    }

    [Fact]
    public void Digests_do_not_depend_on_line_ends()
    {
        using var folder = new TemporaryFolder();
        File.WriteAllText(folder.File("a"), "one\r\ntwo\n");
        File.WriteAllText(folder.File("b"), "one\ntwo\n");
        File.WriteAllText(folder.File("c"), "one\rtwo\n");
        string? digest = Hasher.GetSHA256HashForTextFile(folder.File("b"));
        Assert.Equal(digest, Hasher.GetSHA256HashForTextFile(folder.File("a")));
        Assert.NotEqual(digest, Hasher.GetSHA256HashForTextFile(folder.File("c")));
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", Hasher.GetHashForText("abc", MD5.Create()));
        Assert.Equal(new string('0', 28) + "0aff", Hasher.GetPHPFormatHash([0x0A, 0xFF]));

        using var stage = new Stage();
        Assert.Null(Hasher.GetMD5HashForTextFile(folder.File("missing")));
        Assert.StartsWith("Could not load ", Assert.Single(stage.TakeErrors()));
    }
}
