using System.Text;

namespace Pao.Tests;

public sealed class PreferencesTests : IDisposable
{
    readonly TemporaryFolder folder = new();
    readonly string photo = new('p', 100_000);

    string Place => folder.File("preferences");

    string ValuesFile => Path.Combine(Place, "values.json");

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Values_of_every_kind_come_back_after_a_restart()
    {
        using (var store = new PreferenceStore(Place))
        {
            store.Set("stars", 3);
            store.Set("volume", float.PositiveInfinity);
            store.Set("name", "Åsa \"\n🦊");
            store.Set("photo", photo);
            store.Set("old photo", new string('o', 100_000));
            store.Delete("old photo");
        }
        using var again = new PreferenceStore(Place);
        Assert.Equal(3, again.Get("stars", 0));
        Assert.Equal(float.PositiveInfinity, again.Get("volume", 0f));
        Assert.Equal("Åsa \"\n🦊", again.Get("name", ""));
        Assert.Equal(photo, again.Get("photo", ""));
        Assert.False(again.Has("old photo"));
        Assert.Equal(2, Directory.GetFiles(Place).Length);
    }

    [Fact]
    public void A_value_read_as_another_type_gives_the_fallback()
    {
        using var store = new PreferenceStore(Place);
        store.Set("level", 5);
        Assert.Equal("none", store.Get("level", "none"));
        Assert.Equal(0.5f, store.Get("level", 0.5f));
        store.Set("level", "five");
        Assert.Equal(1, store.Get("level", 1));
    }

    [Fact]
    public void A_change_is_saved_without_being_asked_even_while_others_follow()
    {
        using var store = new PreferenceStore(Place);
        var end = DateTime.Now.AddSeconds(20);
        for (int i = 1; !File.Exists(ValuesFile) && DateTime.Now < end; i++)
        {
            store.Set("frame", i);
            Thread.Sleep(10);
        }
        using var reader = new PreferenceStore(Place);
        Assert.True(reader.Get("frame", 0) > 0);
    }

    [Fact]
    public void Damaged_preferences_are_set_aside_with_their_photos_and_play_goes_on()
    {
        using (var store = new PreferenceStore(Place)) store.Set("photo", photo);
        File.WriteAllText(ValuesFile, "{ \"Ints\": { \"stars\": 3");

        using (var store = new PreferenceStore(Place))
        {
            Assert.False(store.Has("photo"));
            store.Set("stars", 1);
        }
        using var again = new PreferenceStore(Place);
        Assert.Equal(1, again.Get("stars", 0));
        var aside = Assert.Single(Directory.GetDirectories(folder.Path, "preferences.damaged-*"));
        Assert.Equal(2, Directory.GetFiles(aside).Length);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Photos_that_come_before_the_values_that_name_them_are_set_aside(bool hasOlderValues)
    {
        using (var store = new PreferenceStore(Place)) store.Set("stars", 5);
        byte[] older = File.ReadAllBytes(ValuesFile);
        using (var store = new PreferenceStore(Place)) store.Set("photo", photo);
        foreach (string file in (string[])[ValuesFile, SafeFile.EarlierOf(ValuesFile)]) File.Delete(file);
        if (hasOlderValues) File.WriteAllBytes(ValuesFile, older);
        for (int start = 0; start < 2; start++)
            using (var store = new PreferenceStore(Place))
                store.Set("stars", start);
        string aside = Assert.Single(Directory.GetDirectories(folder.Path, "preferences.damaged-*"));
        Assert.Single(Directory.GetFiles(aside));
        using var again = new PreferenceStore(Place);
        Assert.Equal(1, again.Get("stars", 0));
    }

    [Fact]
    public void One_damaged_bit_costs_one_value_at_most()
    {
        string[] levels = [.. Enumerable.Range(1, 6).Select(level => $"level {level}")];
        for (int save = 0; save < 2; save++)
            using (var store = new PreferenceStore(Place))
            {
                foreach (string level in levels) store.Set(level, 1);
                store.Set("time", 40.5f + save);
                store.Set("last", "level 6");
                store.Set("photo", photo);
            }
        byte[] saved = File.ReadAllBytes(ValuesFile), before = File.ReadAllBytes(SafeFile.EarlierOf(ValuesFile));
        for (int i = 0; i < saved.Length; i++)
        {
            byte[] damaged = [.. saved];
            damaged[i] ^= (byte)(1 << i % 7);
            File.WriteAllBytes(ValuesFile, damaged);
            File.WriteAllBytes(SafeFile.EarlierOf(ValuesFile), before);
            using var store = new PreferenceStore(Place);
            int kept = levels.Count(level => store.Get(level, 0) == 1) + (store.Get("time", 0f) > 0 ? 1 : 0)
                + (store.Get("last", "") != "" ? 1 : 0) + (store.Get("photo", "") == photo ? 1 : 0);
            Assert.True(kept >= levels.Length + 2, $"Only {kept} values of {Encoding.Latin1.GetString(damaged)}");
        }
    }

    [Fact]
    public void What_the_newest_save_still_says_counts_more_than_the_one_before()
    {
        for (int stars = 1; stars <= 2; stars++)
            using (var store = new PreferenceStore(Place))
            {
                store.Set("stars", stars);
                store.Set("name", "Åsa");
            }
        File.WriteAllText(ValuesFile, File.ReadAllText(ValuesFile).Replace("\"name\"", "\"name"));
        using var again = new PreferenceStore(Place);
        Assert.Equal((2, "Åsa"), (again.Get("stars", 0), again.Get("name", "")));
    }

    [Fact]
    public void A_save_that_lost_the_newest_file_costs_no_more_than_that()
    {
        for (int stars = 1; stars <= 2; stars++)
            using (var store = new PreferenceStore(Place))
                store.Set("stars", stars);
        File.Delete(ValuesFile);
        using var again = new PreferenceStore(Place);
        Assert.Equal(1, again.Get("stars", 0));
    }

    [Fact]
    public void A_letter_in_a_strange_encoding_spoils_only_its_own_text()
    {
        Directory.CreateDirectory(Place);
        File.WriteAllText(ValuesFile,
            """{ "Texts": { "name": "Åsa" }, "Ints": { "stars": 3, "ö": 1 } }""", Encoding.Latin1);
        using var store = new PreferenceStore(Place);
        Assert.Equal((3, true), (store.Get("stars", 0), store.Get("name", "").EndsWith("sa")));
    }

    [Fact]
    public void What_a_newer_app_saved_is_read_as_far_as_this_one_knows_it()
    {
        Directory.CreateDirectory(Place);
        File.WriteAllText(ValuesFile, """{ "Version": 2, "Ints": { "stars": 3 }, "Children": [ "Åsa" ] }""");
        using var store = new PreferenceStore(Place);
        Assert.Equal(3, store.Get("stars", 0));
        Assert.Contains("Åsa", File.ReadAllText(Assert.Single(Directory.GetFiles(Place, "*.damaged-*"))));
    }

    [Theory]
    [InlineData("LargeTexts", "null"), InlineData("LargeTexts", "\"../photo.txt\"")]
    [InlineData("Texts", "null"), InlineData("Texts", "\"\\ud800\""), InlineData("Ints", "\"three\""), InlineData("Later", "{}")]
    public void An_entry_that_cannot_be_used_is_set_aside_alone(string section, string entry)
    {
        Directory.CreateDirectory(Place);
        File.WriteAllText(ValuesFile, $$"""{ "Floats": { "stars": 3 }, "{{section}}": { "odd": {{entry}} } }""");
        for (int start = 0; start < 2; start++)
        {
            using var store = new PreferenceStore(Place);
            Assert.Equal((3f + start, false), (store.Get("stars", 0f), store.Has("odd")));
            store.Set("stars", 4f + start);
        }
        Assert.Contains(entry, File.ReadAllText(Assert.Single(Directory.GetFiles(Place, "*.damaged-*"))));
    }

    [Fact]
    public void An_odd_entry_that_finds_no_room_beside_the_others_costs_none_of_them()
    {
        Directory.CreateDirectory(Path.Combine(Place, "values.json.new")); // nothing can be written there
        File.WriteAllText(ValuesFile, """{ "Ints": { "stars": 3, "odd": "three" } }""");
        using var store = new PreferenceStore(Place);
        Assert.Equal(3, store.Get("stars", 0));
        Assert.Empty(Directory.GetDirectories(folder.Path, "*.damaged-*"));
    }

    [Theory]
    [InlineData("preferences", true)]
    [InlineData("a name so long that none can be made beside it for what is set aside", false)]
    public void What_cannot_be_read_in_one_run_is_never_written_over(string name, bool canBeSetAside)
    {
        string place = folder.File(canBeSetAside ? name : name.PadRight(250, '.'));
        Directory.CreateDirectory(place);
        foreach (string file in (string[])["values.json", "values.json.before"])
            File.CreateSymbolicLink(Path.Combine(place, file), "/proc/self/mem"); // like a file on a bad disk
        File.WriteAllText(Path.Combine(place, "photo.txt"), photo);

        for (int stars = 1; stars <= 3; stars++)
            using (var store = new PreferenceStore(place))
            {
                Assert.Equal(canBeSetAside ? stars - 1 : 0, store.Get("stars", 0));
                store.Set("stars", stars);
            }

        string kept = canBeSetAside ? Assert.Single(Directory.GetDirectories(folder.Path, "*.damaged-*")) : place;
        Assert.Equal(3, Directory.GetFiles(kept).Length);
        Assert.All(Directory.GetFiles(kept, "values.*"), file => Assert.NotNull(new FileInfo(file).LinkTarget));
    }

    [Fact]
    public void What_nobody_could_enter_at_the_start_is_not_written_over_once_somebody_can()
    {
        string saved = folder.File("saved");
        using (var store = new PreferenceStore(saved)) store.Set("stars", 3);
        File.CreateSymbolicLink(Place, Place); // leads nowhere, also for those who may enter everything
        using (var store = new PreferenceStore(Place))
        {
            store.Set("stars", 1);
            File.Delete(Place);
            Directory.Move(saved, Place);
        }
        using var again = new PreferenceStore(Place);
        Assert.Equal(3, again.Get("stars", 0));
    }

    [Fact]
    public void A_save_of_which_only_the_one_before_is_left_and_damaged_is_kept_aside()
    {
        Directory.CreateDirectory(Place);
        File.WriteAllText(SafeFile.EarlierOf(ValuesFile), "{ \"Ints\": { \"stars\": 3");
        using (var store = new PreferenceStore(Place)) store.Set("stars", 1);
        Assert.Single(Directory.GetFiles(Assert.Single(Directory.GetDirectories(folder.Path, "*.damaged-*"))));
    }

    [Fact]
    public void Of_two_running_apps_the_second_saves_nothing_and_deletes_nothing()
    {
        using (var first = new PreferenceStore(Place))
        {
            first.Set("photo", photo);
            using (var second = new PreferenceStore(Place))
            {
                Assert.True(second.BelongToAnother);
                second.Set("photo", "mine");
            }
            first.Set("stars", 3);
        }
        using var again = new PreferenceStore(Place);
        Assert.Equal((photo, 3, false), (again.Get("photo", ""), again.Get("stars", 0), again.BelongToAnother));
    }

    [Fact]
    public void Of_two_running_apps_the_second_sets_nothing_aside()
    {
        using var first = new PreferenceStore(Place);
        Directory.CreateDirectory(Place);
        File.WriteAllText(ValuesFile, "{ \"Ints\": { \"stars\": 3");
        using var second = new PreferenceStore(Place);
        Assert.False(second.Has("stars"));
        Assert.Empty(Directory.GetDirectories(folder.Path, "*.damaged-*"));
    }

    [Fact]
    public void A_damaged_photo_is_set_aside_alone()
    {
        using (var store = new PreferenceStore(Place))
        {
            store.Set("photo", photo);
            store.Set("stars", 3);
        }
        File.WriteAllText(Assert.Single(Directory.GetFiles(Place, "*.txt")), "half a pho");

        using var again = new PreferenceStore(Place);
        Assert.Equal("", again.Get("photo", ""));
        Assert.Equal(3, again.Get("stars", 0));
        Assert.Single(Directory.GetFiles(Place, "*.damaged-*"));
    }

    [Fact]
    public void Killing_the_app_at_any_moment_loses_nothing_that_was_saved()
    {
        int saved = 0;
        for (int kill = 0; kill < 12; kill++)
        {
            saved = KilledWriter.RunAndKill(folder.Path, saved + 1, TimeSpan.FromMilliseconds(7 * kill));
            using var store = new PreferenceStore(Place);
            int round = store.Get("round", 0);
            Assert.InRange(round, saved, saved + 1);
            Assert.Equal(KilledWriter.PhotoOf(round), store.Get("photo", ""));
            foreach (string name in KilledWriter.AlbumNames)
            {
                KilledWriter.Album album = KilledWriter.ReadAlbum(folder.Path, name);
                Assert.InRange(album.round, saved, saved + 1);
                Assert.Equal(KilledWriter.PhotoOf(album.round), album.photo);
            }
            saved = round;
        }
        Assert.Empty(Directory.GetFiles(folder.Path, "*.damaged-*", SearchOption.AllDirectories));
    }
}
