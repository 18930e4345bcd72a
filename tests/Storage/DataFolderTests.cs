using Mox.Kaprio;
using Pao.Shell.Pictures;

namespace Pao.Tests;

public sealed class DataFolderTests : IDisposable
{
    readonly string usual = DataFolder.Path;

    public void Dispose() => DataFolder.Path = usual;

    [Fact]
    public void Where_no_folder_can_be_made_play_goes_on_and_remembers_until_it_ends()
    {
        using var folder = new TemporaryFolder();
        File.WriteAllText(folder.File("file"), "");
        DataFolder.Path = folder.File("file/in the way");
        using AppStage app = AppStage.AtHub();
        Preferences.SetInt("stars", 3);
        Preferences.Close();
        Assert.Equal(3, Preferences.GetInt("stars"));
    }

    [Fact]
    public void What_is_saved_while_the_folder_is_out_of_reach_waits_until_it_is_back()
    {
        using var folder = new TemporaryFolder();
        string stick = folder.File("stick"), pulledOut = folder.File("pulled out");
        DataFolder.Path = Path.Combine(stick, "Pao");
        Preferences.SetInt("stars", 1);
        using Stage stage = Stage.Open(scene => scene.Add<ImageDataHandler>());
        Directory.Move(stick, pulledOut);
        Preferences.SetInt("stars", 3);
        ImageDataHandler.Instance!.SaveImageToAppDirEx(null, SavedDrawings.Prefix, ImageDataHandler.ImageFormat.Jpg, 75,
            ImageDataHandler.GOsDataSourceType.IsTexture2D, Texture.White, null);
        Assert.True(SpinWait.SpinUntil(() => stage.Errors.Count == 2, TimeSpan.FromSeconds(20)));
        stage.TakeErrors();
        Assert.False(Directory.Exists(stick));
        Assert.Single(SavedDrawings.List());

        Directory.Move(pulledOut, stick);
        stage.Wait(6);
        Preferences.Close();
        Assert.Equal(3, Preferences.GetInt("stars"));
        Assert.True(Assert.Single(SavedDrawings.List()).Exists);
    }
}
