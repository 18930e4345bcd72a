using System.Diagnostics;
using System.Text;
using Mox.Kaprio.Analytics;
using Pao.Rooms.LivingRoom;
using Pao.Rooms.Props;
using Pao.Shell.Boot;
using Pao.Shell.Media;

namespace Pao.Tests;

/// <summary>
/// The book and the television of the living room, with the service that the app carries and every kind of network between them.
/// </summary>
public sealed class StoryTests : IDisposable
{
    readonly CarriedService carried = CarriedService.Start();
    readonly BadLine line;
    readonly List<string> told = [];
    readonly IPlatform before = Platform.Device;
    readonly ScriptedPlatform device = new();
    Stage stage = null!;
    VistraAudioStream story = null!;
    VistraLatestEpisode television = null!;

    public StoryTests()
    {
        line = new BadLine(carried.Access.ProgrammeApi);
        Platform.Device = device;
        Analytics.OnAnalyticsEvent += Note;
        Preferences.Delete("PAO-sagan-id");
    }

    MediaService Access =>
        carried.Access with { ProgrammeApi = line.Address, PlayoutApi = line.Address, Images = line.Address, IsOnThisMachine = false };

    bool IsBookOpen => story.Need<Animator>().IsSet("Open");

    static bool IsNoticeShown => ParentsPanelController.instance.panelSmall.holder.IsActive;

    public void Dispose()
    {
        stage?.Dispose();
        Analytics.OnAnalyticsEvent -= Note;
        Platform.Device = before;
        MediaService.Current = null!;
        line.Dispose();
        carried.Dispose();
    }

    [Fact]
    public void A_story_plays_while_it_loads_and_is_kept_for_days_without_a_network()
    {
        Open(Access);
        OpenBookAndPlay();
        RunUntil(() => story.storySource.IsPlaying);
        RunUntil(() => story.wholeLength > 0);
        RunUntil(() => story.storySource.Time > 0);
        stage.Wait(2);
        Assert.Equal(story.storySource.Time / story.wholeLength!.Value, story.progressFill.FillAmount, tolerance: 0.01f);
        Assert.True(device.KeepAwake || story.pauseBtn.GameObject.IsActive);

        stage.Tap(story.pauseBtn.GameObject);
        float at = story.storySource.Time;
        stage.Wait(1);
        Assert.Equal(at, story.storySource.Time);
        stage.Tap(story.playBtn.GameObject);
        RunUntil(() => story.storySource.Time > at);

        story.storySource.Time = story.wholeLength!.Value * 0.99f;
        RunUntil(() => !IsBookOpen);
        Assert.Equal("finishedWholeStory True", told[^1]);
        stage.Dispose();

        device.IsOnline = false;
        line.Dispose();
        Open(Access);
        OpenBookAndPlay();
        RunUntil(() => story.storySource.IsPlaying);
        Assert.Contains("tapped Opened Offline", told);
        stage.TakeErrors();
    }

    [Fact]
    public void A_story_goes_on_while_the_child_looks_at_other_rooms()
    {
        Open(Access);
        GameObject canvas = World.Scenes.Find("MainCanvas")!;
        canvas.Parent = new GameObject("strip");
        OpenBookAndPlay();
        RunUntil(() => story.storySource.IsPlaying && story.wholeLength > 0);
        canvas.IsActive = false;
        stage.Wait(1);
        Assert.True(story.storySource.IsPlaying && device.KeepAwake);

        // Somebody else needs the screen for longer.
        Platform.StayAwake(this);
        story.storySource.Time = story.wholeLength!.Value - 0.5f;
        RunUntil(() => !story.storySource.IsPlaying);
        stage.Frame();
        Assert.True(device.KeepAwake);
        Platform.LetSleep(this);
        Assert.False(device.KeepAwake);
        canvas.IsActive = true;
        stage.Wait(0.1f);
        Assert.False(IsBookOpen);
        Assert.Equal("finishedWholeStory True", told[^1]);
    }

    [Fact]
    public void Whoever_leaves_from_another_room_is_reported_with_what_was_heard_there()
    {
        Open(Access);
        GameObject canvas = World.Scenes.Find("MainCanvas")!;
        canvas.Parent = new GameObject("strip");
        OpenBookAndPlay();
        RunUntil(() => story.storySource.IsPlaying && story.wholeLength > 0);
        canvas.IsActive = false;
        story.storySource.Time = story.wholeLength!.Value * 0.68f;
        stage.Wait(0.1f);
        stage.Dispose();
        Assert.Contains("playbackStoppedAtPercentage 70", told);
    }

    [Fact]
    public void After_an_update_the_new_story_is_told_and_not_the_one_that_was_kept()
    {
        Preferences.SetString("PAO-sagan-id", "story");
        File.Copy(Path.Combine(AppContext.BaseDirectory, "Audio", "tone.mp3"), DataFolder.File("PAO-sagan.mp3"), overwrite: true);
        Open(Access);
        RunUntil(() => television.previewPicture.Picture != null);
        OpenBookAndPlay();
        RunUntil(() => story.storySource.IsPlaying && story.wholeLength > 0);
        Assert.InRange(story.wholeLength!.Value, 60, 600);
    }

    [Fact]
    public void Story_and_gramophone_make_way_for_each_other()
    {
        Open(Access);
        GameObject canvas = World.Scenes.Find("MainCanvas")!, horn = World.Scenes.Find("gramophone-dance")!;
        canvas.Parent = new GameObject("strip");
        AudioSource music = World.Scenes.Find("gramophone")!.Find("music")!.Need<AudioSource>();
        OpenBookAndPlay();
        RunUntil(() => story.storySource.IsPlaying && story.wholeLength > 0);
        stage.Wait(2);
        stage.Tap(horn);
        stage.Wait(0.1f);
        Assert.Equal((false, true), (story.storySource.IsPlaying, music.IsPlaying));
        float at = story.storySource.Time;

        stage.Tap(story.playBtn.GameObject);
        stage.Wait(0.1f);
        Assert.Equal((true, false), (story.storySource.IsPlaying, music.IsPlaying));
        Assert.InRange(story.storySource.Time, at, at + 1);

        // Another gramophone, far away.
        canvas.IsActive = false;
        GameObject other = new("other");
        other.Add(new AudioSource { Clip = music.Clip }).Play();
        other.Add(new NearbySound { leads = true, reach = 1 });
        stage.Wait(0.1f);
        Assert.False(story.storySource.IsPlaying);
        canvas.IsActive = true;
        stage.Frame();
        Assert.True(story.playBtn.GameObject.IsActive);
    }

    [Fact]
    public void A_story_that_still_loads_makes_way_for_the_film()
    {
        line.BytesPerSecond = 20_000;
        Open(Access);
        OpenBookAndPlay();
        RunUntil(() => story.bufferingIcon.IsActive);
        stage.Tap(World.Scenes.Find("tv-play")!);
        line.BytesPerSecond = int.MaxValue;
        for (int i = 0; i < 200; i++, Thread.Sleep(5)) stage.Frame();
        Assert.False(story.storySource.IsPlaying || story.bufferingIcon.IsActive);
    }

    [Fact]
    public void On_a_slow_network_the_story_waits_and_goes_on()
    {
        line.BytesPerSecond = 100_000;
        Open(Access);
        GameObject canvas = World.Scenes.Find("MainCanvas")!;
        canvas.Parent = new GameObject("strip");
        OpenBookAndPlay();
        RunUntil(() => story.storySource.IsPlaying);
        // The test hears much faster than the network brings.
        for (int i = 0; i < 3000 && !story.bufferingIcon.IsActive; i++) stage.Frame();
        Assert.True(story.bufferingIcon.IsActive && !story.storySource.IsPlaying);
        Assert.True(device.KeepAwake);
        canvas.IsActive = false;
        Assert.False(device.KeepAwake);
        canvas.IsActive = true;
        line.BytesPerSecond = int.MaxValue;
        RunUntil(() => story.storySource.IsPlaying);
        Assert.True(device.KeepAwake && !story.bufferingIcon.IsActive);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_story_that_breaks_off_ends_with_a_notice_and_is_not_kept(bool isChildElsewhere)
    {
        line.BreaksAfter = 300_000;
        Open(Access);
        GameObject canvas = World.Scenes.Find("MainCanvas")!;
        canvas.Parent = new GameObject("strip");
        OpenBookAndPlay();
        RunUntil(() => story.storySource.IsPlaying);
        if (isChildElsewhere)
        {
            canvas.IsActive = false;
            RunUntil(() => !story.storySource.IsPlaying);
            canvas.IsActive = true;
        }
        RunUntil(() => !IsBookOpen);
        Assert.True(IsNoticeShown && !device.KeepAwake);
        Assert.Contains("playbackStoppedAtPercentage 10", told);
        Assert.Equal("finishedWholeStory False", told[^1]);
        Assert.Equal("empty", Preferences.GetString("PAO-sagan-id", "empty"));
    }

    [Theory]
    [InlineData(0), InlineData(1)]
    public void Noise_from_the_network_ends_soon_and_is_not_kept_in_place_of_the_last_story(int seed)
    {
        Preferences.SetString("PAO-sagan-id", "last");
        File.WriteAllText(DataFolder.File("PAO-sagan.mp3"), "the last story");
        line.Swallows = "/media/";
        new Random(seed).NextBytes(line.Page = new byte[3_000_000]);
        Open(Access);
        OpenBookAndPlay();
        RunUntil(() => !IsBookOpen);
        Assert.True(IsNoticeShown);
        Assert.Equal("last", Preferences.GetString("PAO-sagan-id"));
        Assert.Equal("the last story", File.ReadAllText(DataFolder.File("PAO-sagan.mp3")));
        stage.TakeErrors();
    }

    [Theory]
    [InlineData("/episodes")]
    [InlineData("/playouts.json")]
    [InlineData("/media/")]
    [InlineData("key")]
    [InlineData("network")]
    public void Whatever_is_wrong_the_book_closes_with_a_notice_and_the_television_shows_its_pictures(string wrong)
    {
        if (wrong.StartsWith('/')) line.Swallows = wrong;
        if (wrong == "network") line.Dispose();
        Open(wrong == "key" ? Access with { Secret = "0123456789abcdef" } : Access);
        OpenBookAndPlay();
        RunUntil(() => !IsBookOpen);
        Assert.True(IsNoticeShown);
        Assert.False(story.bufferingIcon.IsActive);
        Assert.True(story.playBtn.GameObject.IsActive);

        television.videoPlayer.Patience = 2;
        television.ToggleVideoPlayback();
        RunUntil(() => television.offlineContent.GameObject.IsActive);
        Assert.False(television.loadingAnimation.IsActive);
        television.TurnOff();
        Assert.True(television.playButton.IsActive);
        Assert.All(stage.TakeErrors(), error => Assert.DoesNotContain(Access.AppKey, error));
    }

    [Theory]
    [InlineData("\"id\": \"\\ud800\""), InlineData("\"\\ud800\": 1")]
    public void Half_a_character_in_an_answer_closes_the_book_with_a_notice(string member)
    {
        line.Swallows = "/episodes";
        line.Page = Encoding.UTF8.GetBytes($$"""{ "data": [{ "publicationEvent": [{ "media": { "available": true, {{member}} } }] }] }""");
        Open(Access);
        OpenBookAndPlay();
        RunUntil(() => !IsBookOpen);
        Assert.True(IsNoticeShown);
        stage.TakeErrors();
    }

    [VideoFact]
    public void The_film_plays_in_front_and_can_be_paused_and_left()
    {
        Open(Access);
        RunUntil(() => television.previewPicture.Picture != null);
        television.ToggleVideoPlayback();
        RunUntil(() => television.videoPlayer.IsPlaying);
        Assert.True(television.PaoTV.IsSet("Playing") && device.KeepAwake);
        stage.Wait(1);
        stage.Tap(500, 780);
        Assert.False(television.videoPlayer.IsPlaying);
        stage.Wait(0.5f);
        stage.Tap(500, 780); // Beside the sign in the middle.
        Assert.True(television.videoPlayer.IsPlaying);
        television.TurnOff();
        stage.Wait(1);
        Assert.False(television.videoPlayer.IsPlaying || television.PaoTV.IsSet("Playing"));
        Assert.True(television.playButton.IsActive);
    }

    /// <summary>A tap at the sign would let the film go on unseen, and the next one would begin behind it.</summary>
    [Theory]
    [InlineData(false), InlineData(true)]
    public void The_sign_of_a_pause_goes_as_soon_as_the_film_is_left(bool byBackKey)
    {
        Open(Access);
        television.BringPlayerToFront();
        stage.Wait(1);
        television.PauseVideo();
        Assert.True(television.pauseSign.IsActiveInHierarchy);
        if (byBackKey) stage.PressEscape();
        else stage.Tap(television.GameObject.FindAnywhere("away")!);
        Assert.False(television.pauseSign.IsActive);
        stage.Tap(700, 700);
        Assert.False(television.pauseSign.IsActive);
    }

    [Theory]
    [InlineData("set-face"), InlineData("set-legs")]
    public void The_large_television_wriggles_at_a_tap_on_its_face_or_its_shoes(string piece)
    {
        Open(Access);
        television.BringPlayerToFront();
        stage.Wait(1);
        stage.Tap(World.Scenes.Find(piece)!);
        stage.Wait(0.1f);
        Assert.NotEqual(0, World.Scenes.Find("set")!.LocalAngle, 0.5f);
        stage.Wait(1);
        Assert.Equal(0, World.Scenes.Find("set")!.LocalAngle, 0.01f);
    }

    [Fact]
    public void The_television_shows_at_once_that_it_looks_for_the_film_and_recovers_from_being_left()
    {
        Open(Access);
        for (int i = 0; i < 2; i++)
        {
            Assert.True(television.playButton.IsActive);
            television.ToggleVideoPlayback();
            stage.Frame(2);
            Assert.True(television.loadingAnimation.IsActiveInHierarchy);
            television.GameObject.IsActive = false;
            television.GameObject.IsActive = true;
        }
        RunUntil(() => television.previewPicture.Picture != null);
        Assert.True(television.previewPicture.GameObject.IsActive);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Where_no_film_can_play_the_television_tells_its_own_as_a_picture_book(bool hasOtherService)
    {
        device.PlaysFilms = false;
        if (hasOtherService) line.Dispose();
        Open(hasOtherService ? Access : carried.Access);
        RunUntil(() => television.previewPicture.Picture != null);
        television.ToggleVideoPlayback();
        RunUntil(() => television.videoPlayer.Time > 2);
        var heard = new float[4096];
        Sound.Mixer.GetOutput(heard);
        Assert.True(heard.Max() > 0.1f, "All else is hushed, but not the film.");

        television.PauseVideo();
        double time = television.videoPlayer.Time;
        stage.Wait(1);
        Assert.Equal(time, television.videoPlayer.Time, 0.05);
        television.ResumeVideo();
        television.videoPlayer.Time = 71;
        RunUntil(() => !television.PaoTV.IsSet("Playing"));
        Assert.True(television.playButton.IsActive);
        Assert.Equal(["successful True", "playbackStoppedAtPercentage 100"], told);
        stage.TakeErrors();
    }

    [VideoFact]
    public void A_film_plays_although_its_preview_could_not_be_had()
    {
        line.BreaksAfter = 0;
        Open(Access);
        RunUntil(() => stage.TakeErrors().Length > 0);
        line.BreaksAfter = int.MaxValue;
        television.ToggleVideoPlayback();
        RunUntil(() => television.videoPlayer.IsPlaying);
        stage.TakeErrors();
    }

    [Fact]
    public void The_share_of_the_film_that_was_seen_is_told_by_its_own_length()
    {
        Open(Access);
        television.ToggleVideoPlayback();
        RunUntil(() => television.GetPercentOfDurationWatched(1000) > 0);
        Assert.Equal([40, 100, 100], new[] { 32, 72.4, 80 }.Select(television.GetPercentOfDurationWatched));
    }

    [Theory]
    [InlineData("PT12M30S", 750), InlineData("PT0.5S", 0), InlineData("PT1.5S", 2), InlineData("P1DT1S", 86401), InlineData("12:30", 0)]
    public void Durations_are_read_in_whole_seconds(string text, int seconds) =>
        Assert.Equal(seconds, VistraLatestEpisode.ParseDuration(text));

    [Fact]
    public void Slides_go_round_and_a_tap_goes_on_at_once()
    {
        Open(Access);
        television.ShowOfflineContent();
        PaoTVController slides = television.offlineContent;
        stage.Wait(4.1f);
        Assert.Same(slides.slides[1], slides.image.Sprite);
        slides.OnTVClicked();
        Assert.Same(slides.slides[2], slides.image.Sprite);
        Assert.True(slides.audio.IsPlaying);
        stage.Wait(3.9f);
        Assert.Same(slides.slides[2], slides.image.Sprite);
        stage.Wait(0.2f);
        Assert.Same(slides.slides[3 % slides.slides.Count], slides.image.Sprite);
    }

    void Open(MediaService service)
    {
        MediaService.Current = service;
        stage = Stage.Open<LivingRoomScene>();
        stage.Load(ParentsPanel.Build, "Assets/Panel.scena", additive: true);
        story = World.Scenes.Find<VistraAudioStream>()!;
        television = World.Scenes.Find<VistraLatestEpisode>()!;
    }

    void OpenBookAndPlay()
    {
        stage.Tap(story.openBtn.GameObject);
        stage.Wait(1.5f);
        stage.Tap(story.playBtn.GameObject);
    }

    void RunUntil(Func<bool> reached)
    {
        for (var waiting = Stopwatch.StartNew(); !reached(); Thread.Sleep(2))
        {
            Assert.True(waiting.Elapsed.TotalSeconds < 20, "Nothing happened. So far: " + string.Join(", ", told));
            stage.Frame();
        }
    }

    void Note(string name, IDictionary<string, object?> data) => told.AddRange(data.Select(entry => $"{entry.Key} {entry.Value}"));
}
