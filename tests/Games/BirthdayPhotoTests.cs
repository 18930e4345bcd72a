using Pao.Games.Birthday;
using Pao.Shell.Characters;
using Pao.Shell.Pictures;
using Guest = Pao.Games.Birthday.Character;

namespace Pao.Tests;

public sealed class BirthdayPhotoTests : IDisposable
{
    readonly Stage stage = Stage.Open<BirthdayScene>();

    public BirthdayPhotoTests()
    {
        Preferences.Delete("VaravPhotoLastIndex");
        Enter();
    }

    static GameController Party => GameController.Instance!;

    static int Last => Preferences.GetInt("VaravPhotoLastIndex", -1);

    static Guest Model => Party.Guest;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Photos_are_kept_in_a_ring_that_goes_on_at_the_next_party()
    {
        Assert.Equal(-1, Last);
        for (int i = 0; i < 7; i++)
        {
            Take();
            Assert.Equal(i % 5, Last);
            Assert.NotNull(SavedPhotos.Load($"VaravPhoto{i % 5}"));
        }
        Assert.False(Preferences.Has("VaravPhoto5"));
        Assert.Equal((800, 600), (Preferences.GetInt("VaravPhotoWidth"), Preferences.GetInt("VaravPhotoHeight")));
        World.Scenes.Load(new BirthdayScene());
        stage.Frame();
        Enter();
        Take();
        Assert.Equal(2, Last);
    }

    [Fact]
    public void A_photo_that_was_interrupted_can_be_taken_again()
    {
        stage.Tap(Find("way-back"));
        stage.Wait(0.5f);
        stage.Tap(PhotoCapture.Instance!.GameObject);
        stage.Wait(2);
        Enter();
        Assert.Equal(-1, Last);
        Take();
        Assert.Equal(0, Last);
    }

    /// <summary>Else the first one would stay behind the curtain, and nobody would find them there.</summary>
    [Fact]
    public void A_finger_that_leaves_somebody_else_only_behind_the_curtain_keeps_nobody_there()
    {
        stage.Tap(Find("way-back"));
        stage.Wait(2.5f);
        Vector3[] places = [.. Party.allCharacters.Select(guest => guest.Position)];
        Guest first = Model;
        stage.Tap(Party.sets.Find(set => set.Name == "photo")!.navigationButton!);
        stage.Wait(0.8f);
        stage.Finger().Press(ScriptedFinger.PlaceOf(Party.allCharacters[2].GameObject));
        stage.Wait(0.3f);
        stage.Release();
        stage.Wait(1.5f);
        Assert.Same(first, Model);
        stage.Tap(Find("way-back"));
        stage.Wait(2.5f);
        Assert.Equal(places, Party.allCharacters.Select(guest => guest.Position));
    }

    [Fact]
    public void A_photo_ends_the_roll_of_the_drum_and_takes_the_place_of_honour()
    {
        RawImage honour = Find("latest photo").Need<RawImage>();
        stage.Tap(Find("drum"));
        stage.Wait(0.5f);
        Assert.True(PhotoCapture.Instance!.ambAudio!.IsPlaying);
        Take();
        Assert.False(PhotoCapture.Instance.ambAudio.IsPlaying);
        Assert.NotNull(honour.Picture);
        Assert.Equal(4 / 3f, honour.Rect.Size.X / honour.Rect.Size.Y, 0.01f);
    }

    [Fact]
    public void The_curtain_is_on_no_photo()
    {
        using var host = new PictureHost(320, 180);
        World.Scenes.Load(new BirthdayScene());
        stage.Frame();
        Enter();
        Take();
        stage.Tap(PhotoCapture.Instance!.GameObject);
        stage.Wait(0.2f);
        stage.Tap(Find("way-back"));
        stage.Wait(0.8f);
        Assert.Equal(1, Last);
        Picture open = SavedPhotos.Load("VaravPhoto0")!.Take(), closing = SavedPhotos.Load("VaravPhoto1")!.Take();
        int changed = Enumerable.Range(0, 100).Count(i => Math.Abs(open.At(8 * i, 60).G - closing.At(8 * i, 60).G) > 40);
        Assert.InRange(changed, 0, 20);
    }

    /// <summary>A photo stays for years, and nobody wants half a drum at its edge.</summary>
    [Fact]
    public void The_drum_is_on_no_photo()
    {
        using var host = new PictureHost(320, 180);
        World.Scenes.Load(new BirthdayScene());
        stage.Frame();
        Enter();
        Take();
        Picture photo = SavedPhotos.Load("VaravPhoto0")!.Take();
        Assert.DoesNotContain(Enumerable.Range(photo.Height - 100, 98),
            y => photo.Pixel(photo.Width - 3, y) is { R: > 170, G: < 130 });
    }

    [Fact]
    public void The_guest_poses_until_tired_and_then_once_more()
    {
        for (int pose = 1; pose <= 6; pose++)
        {
            stage.Tap(Model.GameObject);
            stage.Wait(0.5f);
            Assert.Equal($"pose-{(pose - 1) % 5 + 1}", Model.Animator.CurrentState);
        }
        stage.Tap(Model.GameObject);
        stage.Wait(10);
        Assert.Equal(0, Model.Animator.Get("Pose"));
        stage.Wait(2);
        stage.Tap(Model.GameObject);
        stage.Wait(0.5f);
        Assert.Equal("pose-2", Model.Animator.CurrentState);
    }

    [Fact]
    public void A_wing_belongs_to_the_guest_who_poses()
    {
        Vector2 wing = TouchArea.ScreenAreaOf(Model.Actor.Piece("wing-near"), Camera.Main!)!.Value.Center;
        stage.Tap(wing.X, wing.Y);
        stage.Wait(0.5f);
        Assert.Equal("pose-1", Model.Animator.CurrentState);
    }

    [Fact]
    public void Each_squeak_makes_another_face_and_each_tap_on_the_backdrop_another_place()
    {
        Feeling last = Feeling.Calm;
        for (int i = 0; i < 12; i++)
        {
            stage.Tap(Find("squeaker"));
            Assert.NotEqual(last, Model.Actor.Feeling);
            last = Model.Actor.Feeling;
        }
        var places = new HashSet<Sprite>();
        for (int i = 0; i < 4; i++)
        {
            stage.Tap(400, 600);
            stage.Wait(1.2f);
            places.Add(Find("moon").Need<SpriteRenderer>().Sprite!);
        }
        Assert.Equal(4, places.Count);
    }

    void Take()
    {
        stage.Tap(PhotoCapture.Instance!.GameObject);
        stage.Tap(PhotoCapture.Instance!.GameObject);
        stage.Wait(1.1f);
    }

    void Enter()
    {
        stage.Tap(Party.sets.Find(set => set.Name == "photo")!.navigationButton!);
        stage.Wait(2.5f);
    }

    static GameObject Find(string piece) => World.Scenes.Find(piece)!;
}
