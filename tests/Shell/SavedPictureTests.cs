/*
 * Checks the order in which drawings are listed and the way of a photo into Preferences and back.
 * DataFolder.Path is shared by the whole program, so the constructor points it to a temporary
 * folder, and Dispose puts the usual path back before it gives that folder up.
 */
using Pao.Shell.Pictures;

namespace Pao.Tests;

public sealed class SavedPictureTests : IDisposable
{
    readonly TemporaryFolder folder = new();
    readonly string usualFolder = DataFolder.Path;

    public SavedPictureTests() => DataFolder.Path = folder.Path;

    public void Dispose()
    {
        DataFolder.Path = usualFolder;
        folder.Dispose();
    }

    [Fact]
    public void Drawings_are_listed_by_the_time_they_were_made_not_by_name()
    {
        // The names count hours only to 12.
        string[] names = ["PAO-teckning-20260101-0900000000.jpg", "PAO-teckning-20260101-0100000000.jpg", "PAO-teckning.png", "other.jpg"];
        // Each file is a day younger than the one before it. The newer 01 drawing must therefore
        // come first, and the two names that do not fit the pattern are left out.
        for (int day = 0; day < names.Length; day++)
        {
            File.WriteAllBytes(folder.File(names[day]), []);
            File.SetLastWriteTimeUtc(folder.File(names[day]), DateTime.UnixEpoch.AddDays(day));
        }
        Assert.Equal(["PAO-teckning-20260101-0100000000.jpg", "PAO-teckning-20260101-0900000000.jpg"],
            SavedDrawings.List().Select(file => file.Name));
    }

    [Fact]
    public void A_photo_comes_back_as_it_was_and_a_damaged_one_not_at_all()
    {
        using var stage = new Stage();
        Assert.Null(SavedPhotos.Load("face"));
        byte[] red = [.. Enumerable.Repeat((byte[])[255, 0, 0, 255], 32 * 16).SelectMany(pixel => pixel)];

        SavedPhotos.Save("face", new Picture(32, 16, () => red), sizeKey: "faces");
        Texture face = SavedPhotos.Load("face")!;
        Assert.Equal((32, 16), (face.Width, face.Height));
        // A range, since the stored red need not come back as exactly 255.
        Assert.InRange(face.Take().Pixel(5, 5).R, 250, 255);
        // The size is kept under the sizeKey, not under the name of the photo.
        Assert.Equal((32, 16), (Preferences.GetInt("facesWidth"), Preferences.GetInt("facesHeight")));

        foreach (string damaged in (string[])["not base 64!", "AAAA"])
        {
            // The text serves as its own key, so the single logged error can be matched to the
            // photo that caused it. The first text is not base 64, the second is but holds no
            // picture.
            Preferences.SetString(damaged, damaged);
            Assert.Null(SavedPhotos.Load(damaged));
            Assert.Contains(damaged, Assert.Single(stage.TakeErrors()));
        }
    }
}
