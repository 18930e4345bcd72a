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
}
