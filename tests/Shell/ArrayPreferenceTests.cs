namespace Pao.Tests;

public sealed class ArrayPreferenceTests : IDisposable
{
    const string Key = "toys";

    readonly Stage stage = Stage.Open(_ => { });

    public void Dispose()
    {
        Preferences.DeleteAll();
        stage.Dispose();
    }

    /// <summary>Earlier versions have written these texts.</summary>
    [Fact]
    public void The_stored_form_stays_as_it_is()
    {
        string Stored(bool isStored)
        {
            Assert.True(isStored);
            return Preferences.GetString(Key);
        }
        Assert.Equal("AQEAAAAAAQAA", Stored(ExtendedPlayerPrefs.SetIntArray(Key, [1, 256])));
        Assert.Equal("AgMAAAAF", Stored(ExtendedPlayerPrefs.SetBoolArray(Key, [true, false, true])));
        Assert.Equal("AwIB|abc", Stored(ExtendedPlayerPrefs.SetStringArray(Key, ["ab", "c"])));
        Assert.Equal(Convert.ToBase64String([5, 0, 0, 128, 63, 0, 0, 0, 64, 0, 0, 64, 64]),
            Stored(ExtendedPlayerPrefs.SetVector3Array(Key, [new Vector3(1, 2, 3)])));
    }

    [Fact]
    public void Every_kind_reads_back_as_it_was_written()
    {
        float[] floats = [-0f, float.NaN, float.PositiveInfinity, 0.1f];
        ExtendedPlayerPrefs.SetFloatArray(Key, floats);
        float[] read = ExtendedPlayerPrefs.GetFloatArray(Key);
        Assert.Equal(floats.Select(BitConverter.SingleToInt32Bits), read.Select(BitConverter.SingleToInt32Bits));
        Check(ExtendedPlayerPrefs.SetIntArray, ExtendedPlayerPrefs.GetIntArray, [int.MinValue]);
        Check(ExtendedPlayerPrefs.SetVector2Array, ExtendedPlayerPrefs.GetVector2Array, [new(1, -2), new(3, 4)]);
        Check(ExtendedPlayerPrefs.SetQuaternionArray, ExtendedPlayerPrefs.GetQuaternionArray, [new(1, 2, 3, 4)]);
        Check(ExtendedPlayerPrefs.SetColorArray, ExtendedPlayerPrefs.GetColorArray, [new(1, 2, 3, 4), Color.Orange]);
        Check(ExtendedPlayerPrefs.SetBoolArray, ExtendedPlayerPrefs.GetBoolArray, [true, true, false, true, false, false, true, true]);
        Check(ExtendedPlayerPrefs.SetStringArray, ExtendedPlayerPrefs.GetStringArray, ["", "a|b", "|", new string('å', 255)]);

        static void Check<T>(Func<string, T[], bool> set, Func<string, T[]> get, T[] values)
        {
            Assert.True(set(Key, values));
            Assert.Equal(values, get(Key));
        }
    }

    [Fact]
    public void Single_values_read_back_and_have_defaults()
    {
        long half = 1L << 31;
        foreach (long number in new[] { half, -1, long.MinValue, half << 20 })
        {
            ExtendedPlayerPrefs.SetLong(Key, number);
            Assert.Equal(number, ExtendedPlayerPrefs.GetLong(Key));
        }
        Assert.Equal(half, ExtendedPlayerPrefs.GetLong("none", half));

        ExtendedPlayerPrefs.SetVector3(Key, new Vector3(1, 2, 3));
        Assert.Equal(new Vector2(1, 2), ExtendedPlayerPrefs.GetVector2(Key, Vector2.One));
        Assert.Equal(Quaternion.Identity, ExtendedPlayerPrefs.GetQuaternion(Key, default));
        Assert.Equal(Vector2.One, ExtendedPlayerPrefs.GetVector2("none", Vector2.One));
        Assert.Equal(Quaternion.Identity, ExtendedPlayerPrefs.GetQuaternion("none"));
        Assert.Equal(default, ExtendedPlayerPrefs.GetColor("none"));
        ExtendedPlayerPrefs.SetColor(Key, Color.Orange);
        Assert.Equal(Color.Orange, ExtendedPlayerPrefs.GetColor(Key));
        ExtendedPlayerPrefs.SetBool(Key, false);
        Assert.False(ExtendedPlayerPrefs.GetBool(Key, true));
        Assert.True(ExtendedPlayerPrefs.GetBool("none", true));
    }

    [Fact]
    public void Defaults_stand_in_for_what_is_absent_and_not_for_what_is_damaged()
    {
        Assert.Equal([7, 7, 7], ExtendedPlayerPrefs.GetIntArray(Key, 7, 3));
        Preferences.SetString(Key, "AQEA");
        Assert.Empty(ExtendedPlayerPrefs.GetIntArray(Key, 7, 3));
        Assert.Equal([$"Corrupt preference file for {Key}"], stage.TakeErrors());
        Assert.Equal("AQEA", Preferences.GetString(Key));
    }

    public static TheoryData<string, string, string> Damaged => new()
    {
        { "ints", "not Base64!", "Corrupt preference file for toys" },
        { "ints", "", "Corrupt preference file for toys" },
        { "ints", "AAAAgD8=", "toys is not a Int32 array" },
        { "bools", "AgMAAAA=", "Corrupt preference file for toys" },
        { "bools", "Av////8F", "Corrupt preference file for toys" },
        { "bools", "Av///38F", "Corrupt preference file for toys" },
        { "bools", "AQEAAAAAAQAA", "toys is not a boolean array" },
        { "strings", "AwIBabc", "Corrupt preference file for toys" },
        { "strings", "|abc", "Corrupt preference file for toys" },
        { "strings", "AwIB|ab", "Corrupt preference file for toys" },
        { "strings", "AQIB|abc", "toys is not a string array" },
    };

    [Theory]
    [MemberData(nameof(Damaged))]
    public void What_is_damaged_or_of_another_kind_reads_as_nothing(string kind, string stored, string error)
    {
        Preferences.SetString(Key, stored);
        Array read = kind switch
        {
            "ints" => ExtendedPlayerPrefs.GetIntArray(Key),
            "bools" => ExtendedPlayerPrefs.GetBoolArray(Key),
            _ => ExtendedPlayerPrefs.GetStringArray(Key),
        };
        Assert.Empty(read);
        Assert.Equal([error], stage.TakeErrors());
    }

    [Fact]
    public void What_cannot_be_kept_is_refused_and_leaves_the_old_value()
    {
        ExtendedPlayerPrefs.SetIntArray(Key, [1]);
        Assert.False(ExtendedPlayerPrefs.SetVector2Array(Key, []));
        Assert.False(ExtendedPlayerPrefs.SetBoolArray(Key, []));
        Assert.False(ExtendedPlayerPrefs.SetStringArray(Key, []));
        Assert.False(ExtendedPlayerPrefs.SetStringArray(Key, ["a", null!]));
        Assert.False(ExtendedPlayerPrefs.SetStringArray(Key, [new string('a', 256)]));
        Assert.Equal([1], ExtendedPlayerPrefs.GetIntArray(Key));
        Assert.Equal([
            "The Vector2 array cannot have 0 entries when setting toys",
            "The bool array cannot have 0 entries when setting toys",
            "The string array cannot have 0 entries when setting toys",
            "Can't save null entries in the string array when setting toys",
            "Strings cannot be longer than 255 characters when setting toys",
        ], stage.TakeErrors());
    }
}
