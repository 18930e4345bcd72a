using Mox.Kaprio;
using Mox.Kaprio.Analytics;
using Pao.Rooms.Attic;
using Pao.Shell.Pictures;
using Picture = Pao.Rooms.Attic.Picture;

namespace Pao.Tests;

public sealed class PictureWallTests : IDisposable
{
    readonly Stage stage = Stage.Open<AtticScene>();

    static PictureController Wall => World.Scenes.Find<PictureController>()!;

    static HeartMachineController Machine => World.Scenes.Find<HeartMachineController>()!;

    static Vector2 Mouth => ScriptedFinger.PlaceOf(World.Scenes.Find("machine-mouth")!);

    public void Dispose()
    {
        foreach (string key in (string[])["HeartMachineLevel", SavedPhotos.Booth, "VaravPhoto3"]) Preferences.Delete(key);
        stage.Dispose();
        foreach (FileInfo drawing in SavedDrawings.List()) drawing.Delete();
    }

    [Fact]
    public void Without_anything_of_the_childs_the_family_fills_the_wall()
    {
        Assert.Equal(8, Shown().Distinct().Count());
        Assert.All(Wall.pictureList, picture => Assert.True(picture.IsHome));
    }

    [Fact]
    public void The_childs_own_pictures_come_first_and_damaged_ones_not_at_all()
    {
        // Other tests draw too.
        foreach (FileInfo drawing in SavedDrawings.List()) drawing.Delete();
        SavedPhotos.Save(SavedPhotos.Booth, Plain(300, 400));
        SavedPhotos.Save("VaravPhoto3", Plain(500, 250), "VaravPhoto");
        for (int i = 0; i < 7; i++)
        {
            string file = Path.Combine(DataFolder.Path, $"{SavedDrawings.Prefix}{(i == 2 ? "-unfinished" : "")}-{i}.jpg");
            byte[] content = i == 5 ? [1, 2, 3] : Images.ToJpeg(Plain(1000 + i, 600));
            if (i == 6)
            {
                PictureKeeper.Hold(file, () => content); // just left, and not written yet
                continue;
            }
            File.WriteAllBytes(file, content);
            File.SetCreationTimeUtc(file, DateTime.UnixEpoch.AddDays(i));
        }
        World.Scenes.Load(new AtticScene());
        stage.Frame(2);
        Assert.Single(stage.TakeErrors());
        // Newest first, halved to what a frame needs; the seventh is too old.
        Assert.Equal([300, 503, 502, 501, 501, 500], Shown().Take(6).Select(image => image.Width));
        Assert.Contains(Wall.Images, image => image.Width == 500 && image.Height == 250);
        PictureKeeper.Write(SavedDrawings.List()[0].FullName);
    }

    [Fact]
    public void Five_pictures_fill_the_heart_and_others_grow_back()
    {
        int hearts = 0;
        Analytics.OnAnalyticsEvent += Hear;
        for (int i = 0; i < 5; i++)
        {
            Picture picture = Wall.pictureList[i];
            Texture before = picture.sheet.Sprite!.Texture;
            stage.Drag(ScriptedFinger.PlaceOf(picture.GameObject), Mouth);
            stage.Wait(0.1f);
            Assert.Equal(i + 1, Machine.CurrentLevel);
            Assert.False(Machine.indicatorLightHolder.IsActive);
            stage.Wait(3.5f);
            Assert.True(picture.IsHome && picture.LocalScale == Vector3.One);
            Assert.NotSame(before, picture.sheet.Sprite.Texture);
            if (i != 2) continue;
            World.Scenes.Load(new AtticScene());
            stage.Wait(1);
            Assert.Equal((3, 0.6f), (Machine.CurrentLevel, Machine.heartFillLevel.LocalScale.Y));
        }
        Assert.Equal(0, Machine.CurrentLevel);
        stage.Wait(1.3f);
        Assert.True(World.Scenes.Find("tilkku-doll") is { IsActive: true });
        World.Scenes.Load(new AtticScene());
        stage.Wait(0.1f);
        Machine.OnSequenceLeaveView();
        Analytics.OnAnalyticsEvent -= Hear;
        Assert.Equal(1, hearts);

        void Hear(string name, IDictionary<string, object?> data) => hearts += name == "sequenceCompleted" ? (int)data["scoreNumber"]! : 0;
    }

    [Fact]
    public void A_tap_leaves_a_picture_on_its_nail_and_a_free_nail_takes_any()
    {
        (Picture first, Picture second) = (Wall.pictureList[0], Wall.pictureList[1]);
        Vector3 home = first.Position;
        Vector2 nail = ScriptedFinger.PlaceOf(first.GameObject);
        stage.Tap(first.GameObject);
        stage.Wait(0.5f);
        Assert.Equal(home, first.Position);

        stage.Drag(nail, new Vector2(1500, 500));
        stage.Wait(2);
        Assert.True(!first.IsHome && first.Position.Y < home.Y - 3, "It lies on the floor.");
        stage.Press(ScriptedFinger.PlaceOf(second.GameObject).X, ScriptedFinger.PlaceOf(second.GameObject).Y);
        stage.MoveTo(nail.X, nail.Y, 0.5f);
        stage.Wait(0.5f);
        stage.Release();
        Assert.True(second.IsHome);
        Assert.Equal(home, second.Position);
    }

    [Fact]
    public void Whoever_leaves_in_the_middle_finds_all_pictures_on_the_wall()
    {
        Picture eaten = Wall.pictureList[0], fallen = Wall.pictureList[1], held = Wall.pictureList[2];
        stage.Drag(ScriptedFinger.PlaceOf(fallen.GameObject), new Vector2(1500, 500));
        stage.Drag(ScriptedFinger.PlaceOf(eaten.GameObject), Mouth);
        stage.Press(ScriptedFinger.PlaceOf(held.GameObject).X, ScriptedFinger.PlaceOf(held.GameObject).Y);
        stage.MoveTo(1200, 600, 0.3f);
        GameObject canvas = World.Scenes.Find("MainCanvas")!;
        canvas.IsActive = false;
        stage.Wait(1);
        canvas.IsActive = true;
        stage.Release();
        stage.Wait(3);
        Assert.All(Wall.pictureList, picture => Assert.True(picture.IsHome && picture.LocalScale == Vector3.One));
        Assert.Equal(8, Wall.pictureList.Select(picture => picture.Position).Distinct().Count());
        Assert.Equal(Wall.pictureList, Wall.pictureHomeList.Select(home => home.PictureInPlace!).OrderBy(Wall.pictureList.IndexOf));
        Assert.False(Machine.indicatorLightHolder.IsActive);
    }

    static List<Texture> Shown() => [.. Wall.pictureList.Select(picture => picture.sheet.Sprite!.Texture)];

    static Engine.Picture Plain(int width, int height) => new(width, height, () => new byte[width * height * 4]);
}
