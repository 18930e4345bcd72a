using Mox.Kaprio.Persistence;

namespace Pao.Tests;

public sealed class PersistentDataTests : IDisposable
{
    public sealed class Album
    {
        public int round;
        public List<string> pages = [];
    }

    sealed class Albums : ProfilePersistDataBase<Albums>;

    readonly Stage stage = new();
    readonly List<object> failed = [];

    public PersistentDataTests() => PersistentDataEvents.OnSavingFailed += NoteFailure;

    static string Root => PersistentDataUtils.GetPersistentDataPath();

    /// <summary>A store that has read nothing yet, as after a restart.</summary>
    static Albums Restart() => new();

    public void Dispose()
    {
        PersistentDataEvents.OnSavingFailed -= NoteFailure;
        Restart().ClearAll();
        stage.Dispose();
    }

    [Fact]
    public void All_users_share_a_document_and_it_comes_back_after_a_restart()
    {
        Albums albums = Restart();
        Assert.Equal(EObjectLoadState.NEW, albums.GetGlobalData("album", out Album album));
        Assert.Equal(EObjectLoadState.NEW, albums.GetProfileData("nuli", "album", out Album own));
        Assert.Equal(EObjectLoadState.MEMORY, albums.GetGlobalData("album", out Album same));
        Assert.Same(album, same);
        Assert.Throws<InvalidCastException>(() => albums.GetGlobalData("album", out List<int> _));
        album.pages.Add("cat");
        own.pages.Add("own");
        albums.SaveAll();

        albums = Restart();
        Assert.Equal(EObjectLoadState.DESERIALIZED, albums.GetGlobalData("album", out album));
        albums.GetProfileData("nuli", "album", out own);
        Assert.Equal(["cat", "own"], [.. album.pages, .. own.pages]);
        Assert.Equal([Path.Combine(Root, "nuli")], PersistentDataUtils.GetAllDirectories(Root));
        Assert.Empty(PersistentDataUtils.GetAllDirectories(Path.Combine(Root, "missing")));
    }

    [Fact]
    public void A_damaged_document_is_kept_aside_when_a_new_one_is_saved()
    {
        Directory.CreateDirectory(Root);
        string path = PersistentDataUtils.GetGlobalDataPath("album");
        File.WriteAllText(path, "{ \"pages\": [\"cat\"");
        Albums albums = Restart();
        Assert.Equal(EObjectLoadState.NEW, albums.GetGlobalData("album", out Album album));
        string[] errors = stage.TakeErrors();
        Assert.Equal(2, errors.Length);
        Assert.Equal($"Failed to read file {path} type: {typeof(Album).FullName}", errors[0]);
        Assert.True(File.Exists(path));

        album.round = 1;
        albums.SaveAll();
        albums.SaveAll();
        Restart().GetGlobalData("album", out album);
        Assert.Equal(1, album.round);
        Assert.Contains("cat", File.ReadAllText(Assert.Single(Directory.GetFiles(Root, "album.damaged-*"))));
    }

    [Fact]
    public void A_failed_save_is_told_and_leaves_the_others_alone()
    {
        Albums albums = Restart();
        albums.GetGlobalData("album", out Album album);
        albums.GetGlobalData("album/below", out Album impossible);
        albums.GetGlobalData("other", out Album _);
        albums.SaveAll();
        Assert.Same(impossible, Assert.Single(failed));
        Assert.Single(stage.TakeErrors());
        Assert.Equal(["album", "other"], Directory.GetFiles(Root).Select(Path.GetFileName).Order());
    }

    [Fact]
    public void A_deleted_profile_does_not_come_back()
    {
        Albums albums = Restart();
        albums.GetProfileData("nuli", "album", out Album _);
        albums.GetProfileData("nulina", "album", out Album _);
        albums.SaveAll();
        albums.DeleteProfile("nuli");
        albums.SaveAll();
        Assert.Equal(["nulina"], PersistentDataUtils.GetAllDirectories(Root).Select(Path.GetFileName));
    }

    [Theory]
    [InlineData("")]
    [InlineData(".")]
    [InlineData("..")]
    [InlineData("../PersistentData")]
    [InlineData("/tmp")]
    [InlineData("missing")]
    public void Deleting_what_is_no_profile_deletes_nothing(string id)
    {
        Albums albums = Restart();
        albums.SaveProfileData<Album>("nuli", "album");
        albums.DeleteProfile(id);
        Assert.Single(stage.TakeErrors());
        Assert.True(File.Exists(albums.GetProfileDataPath("nuli", "album")));
    }

    void NoteFailure(object document, Exception e) => failed.Add(document);
}
