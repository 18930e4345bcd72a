using Microsoft.Xna.Framework.Input;
using Mox.Kaprio;
using Mox.Kaprio.App;
using Mox.Kaprio.Zuzerovavev;
using Pao.Play;
using Pao.Rooms;
using Pao.Rooms.Hall;
using Pao.Rooms.Hub;
using Pao.Rooms.Props;
using Pao.Shell.Content;

namespace Pao.Tests;

/// <summary>The whole app with all its rooms, from its start on.</summary>
public sealed class StripTests : IDisposable
{
    Stage stage = null!;

    public StripTests()
    {
        Preferences.DeleteAll();
        Begin();
    }

    static GameObject Strip => World.Scenes.Find("strip")!;

    static GameObject Camera => ContentSequenceManagerCamera.Instance!.GameObject;

    static GameObject Here => Strip.Children.Single(room => room.IsActive && IsOver(room, Camera.Position.X));

    /// <summary>What the train comes through.</summary>
    static Artwork Country => World.Scenes.Find("country")!.GetInParents<Artwork>()!;

    static GameObject Switch => World.Scenes.Find<DayNightEventManager>()!.GameObject;

    [Fact]
    public void The_cat_greets_whoever_comes_clear_of_the_button_in_the_corner()
    {
        GameObject cat = Strip.Children.First(room => room.Name == "Kitchen").FindAnywhere("cat")!;
        Vector3 seen = Camera.Need<Camera>().WorldToScreen(cat.Position);
        Assert.InRange(seen.X, 300, 900);
    }

    [Fact]
    public void Whoever_hits_the_back_key_stays_but_a_grown_up_can_leave_with_it()
    {
        ParentsGate gate = World.Scenes.Find<ParentsGate>(includeInactive: true)!;
        foreach (bool isOpen in (bool[])[true, false, true])
        {
            Input.Push(Keys.Escape, isDown: true);
            stage.Frame();
            Input.Push(Keys.Escape, isDown: false);
            stage.Wait(1);
            Assert.Equal((isOpen, false), (gate.IsOpen, stage.World.IsQuitRequested));
        }
        gate.AnswerRightly();
        Assert.True(stage.World.IsQuitRequested);
    }

    [Fact]
    public void A_child_can_wander_round_and_round_in_both_directions()
    {
        string[] rooms = [.. AllScenes.Rooms().Paths.Select(Path.GetFileNameWithoutExtension)!];
        Assert.Equal(rooms[0], Here.Name);
        foreach (int direction in (int[])[1, -1])
        {
            var seen = new List<string>();
            for (int i = 0; seen.Count <= 2 * rooms.Length; i++)
            {
                Assert.True(i < 30 * rooms.Length, "There should be a way on.");
                // Here and there lies something that is itself pulled.
                float height = 40 + 333 * (i % 4);
                stage.Drag(new(960 + 500 * direction, height), new(960 - 500 * direction, height), 0.15f);
                if (seen.LastOrDefault() != Here.Name) seen.Add(Here.Name);
                AssertNoGap();
            }
            for (int i = 1; i < seen.Count; i++)
                Assert.Equal(rooms[(Array.IndexOf(rooms, seen[i - 1]) + direction + rooms.Length) % rooms.Length], seen[i]);
        }
    }

    [Theory]
    [InlineData("Garden"), InlineData("Playground"), InlineData("Sandbox"), InlineData("Meadow"), InlineData("Snowfield")]
    [InlineData("Jetty")]
    public void Far_things_go_by_slower_than_near_ones_and_leave_no_gap(string name)
    {
        GameObject room = Strip.Children.Single(place => place.Name == name), sky = room.FindAnywhere("layer-sky")!;
        Camera.Position = Camera.Position with { X = room.Position.X };
        stage.Frame(3);
        float half = room.Rect!.WorldRect.Width / 2, way = half + HubRoom.View * 0.85f, middle = room.Position.X, before = sky.Position.X;
        for (float x = -way; x <= way; x += 1)
        {
            Camera.Position = Camera.Position with { X = middle + x };
            stage.Frame();
            RectF view = Camera.Need<Camera>().GetOrthoGraphicViewWorldRect();
            BoundingBox seen = sky.Need<SpriteRenderer>().Bounds;
            Assert.InRange(seen.Min.X, float.MinValue, Math.Max(view.X, middle - half) + 0.01f);
            Assert.InRange(seen.Max.X, Math.Min(view.Right, middle + half) - 0.01f, float.MaxValue);
            if (x > -way) Assert.InRange(sky.Position.X - before, 0.5f, 0.95f);
            before = sky.Position.X;
        }
    }

    /// <summary>Far layers of a room go on behind its neighbours.</summary>
    [Fact]
    public void No_finger_finds_what_lies_behind_another_room()
    {
        var wrong = new HashSet<string>();
        foreach (GameObject room in (GameObject[])[.. Strip.Children])
            for (float share = 0; share < 1; share += 0.25f)
            {
                RectF place = room.Rect!.WorldRect;
                Camera.Position = Camera.Position with { X = place.X + share * place.Width };
                stage.Frame(2);
                for (float x = 60; x < Screen.Width; x += 120)
                    for (float y = 60; y < Screen.Height; y += 120)
                    {
                        GameObject? found = Picking.At(new(x, y));
                        GameObject? its = Strip.Children.FirstOrDefault(other => found?.IsWithin(other) == true);
                        if (its is null || found!.Get<Artwork>() is not null) continue; // Two grounds meet at a joint.
                        if (!IsOver(its, Camera.Need<Camera>().ScreenToWorld(new(x, y), 1).X)) wrong.Add($"{found.Name} of the {its.Name}");
                    }
            }
        Assert.Empty(wrong);
    }

    [Fact]
    public void In_the_middle_of_a_room_nothing_of_another_is_heard()
    {
        var heard = new HashSet<string>();
        foreach (GameObject room in (GameObject[])[.. Strip.Children])
        {
            Camera.Position = Camera.Position with { X = room.Rect!.WorldRect.Center.X };
            stage.Frame(10);
            heard.UnionWith(ListenToOthers(room, seconds: 10));
        }
        Assert.Empty(heard);
    }

    [Fact]
    public void At_the_start_nothing_of_another_room_is_heard() => Assert.Empty(ListenToOthers(Here, seconds: 3));

    [Theory]
    [InlineData("LivingRoom", "gramophone-dance"), InlineData("Snowfield", "gramophone"), InlineData("Party", "dancers")]
    public void A_gramophone_is_heard_as_long_as_it_is_seen_and_then_the_next_rooms_tune(string name, string player)
    {
        GameObject room = Strip.Children.Single(place => place.Name == name);
        Camera.Position = Camera.Position with { X = room.FindAnywhere(player)!.Position.X };
        stage.Frame(3);
        stage.Tap(room.FindAnywhere(player)!);
        stage.Wait(1);
        Assert.DoesNotContain(Tunes(), tune => tune.Volume > 0);

        float place = room.FindAnywhere(player)!.Position.X;
        AudioSource music = World.Scenes.FindAll<NearbySound>().Single(sound => sound.leads && sound.Need<AudioSource>().IsPlaying)
            .Need<AudioSource>();
        foreach (int direction in (int[])[1, -1])
        {
            Camera.Position = Camera.Position with { X = place + direction * 8 };
            stage.Frame(3);
            Assert.Equal(0.7f, music.Volume, 0.05f);
        }

        foreach (int direction in (int[])[1, -1])
        {
            float border = room.Rect!.WorldRect.Center.X + direction * room.Rect.WorldRect.Width / 2;
            Camera.Position = Camera.Position with { X = border + direction * 9.2f };
            stage.Wait(1);
            AudioSource tune = Assert.Single(Tunes(), tune => tune.Volume > 0);
            Assert.True(!tune.GameObject.IsWithin(room) && tune.Volume > 0.3f, $"{tune} is too soft: {tune.Volume}");
        }

        static IEnumerable<AudioSource> Tunes() => World.Scenes.FindAll<NearbySound>()
            .Where(sound => sound is { file: not "", leads: false })
            .Select(sound => sound.Need<AudioSource>());
    }

    /// <summary>There lies the thumb of a hand that holds the screen.</summary>
    [Fact]
    public void A_swipe_from_the_lower_right_moves_the_view_in_every_room()
    {
        var stuck = new List<string>();
        foreach (GameObject room in (GameObject[])[.. Strip.Children])
            foreach (float x in (float[])[1300, 1410, 1520, 1630, 1740, 1850])
                foreach (float y in (float[])[40, 110, 180])
                {
                    Camera.Position = Camera.Position with { X = room.Rect!.WorldRect.Center.X };
                    stage.Frame(3);
                    float before = Camera.Position.X;
                    stage.Drag(new(x, y), new(x - 500, y + 60), 0.2f);
                    if (Camera.Position.X < before + 4) stuck.Add($"{room.Name} at {x}, {y}");
                }
        Assert.Empty(stuck);
    }

    [Fact]
    public void The_stairs_keep_a_finger_that_runs_up_them_and_let_go_of_one_that_leaves_to_the_side()
    {
        GameObject[] keys = [.. Enumerable.Range(1, 8).Select(number => Strip.FindAnywhere($"key-{number}")!)];
        Camera.Position = Camera.Position with { X = keys[4].Position.X };
        stage.Frame(3);
        float view = Camera.Position.X;
        Vector2 low = ScriptedFinger.PlaceOf(keys[1]), high = ScriptedFinger.PlaceOf(keys[7]);
        stage.Drag(low, high + (high - low) / 3, 0.4f);
        Assert.Equal(view, Camera.Position.X);

        foreach (int direction in (int[])[1, -1])
        {
            Camera.Position = Camera.Position with { X = view };
            stage.Frame(3);
            Vector2 start = ScriptedFinger.PlaceOf(keys[5]);
            stage.Drag(start, start + new Vector2(-800 * direction, 30), 0.3f);
            Assert.True((Camera.Position.X - view) * direction > 2, $"The stairs hold the view: {Camera.Position.X - view}.");
        }
    }

    [Fact]
    public void What_lies_under_the_thumb_lets_a_quick_push_pass_and_comes_along_with_a_slow_one()
    {
        foreach (string name in (string[])["cover-1", "cover-3", "cover-5", "skate", "snail", "tractor", "boot-1", "boot-5"])
        {
            GameObject piece = Strip.FindAnywhere(name)!;
            Camera.Position = Camera.Position with { X = piece.Position.X - 4 };
            stage.Frame(3);
            Vector2 thumb = ScriptedFinger.PlaceOf(piece);
            float view = Camera.Position.X;
            stage.Drag(thumb, thumb + new Vector2(-500, 60), 0.25f);
            Assert.True(Camera.Position.X > view + 4, $"{name} holds the view.");

            Camera.Position = Camera.Position with { X = view };
            stage.Frame(3);
            if (name == "boot-1") continue; // There the row ends.
            stage.Drag(ScriptedFinger.PlaceOf(piece), thumb + new Vector2(-300, 0), 0.8f);
            Assert.Equal(view, Camera.Position.X);
        }
    }

    /// <summary>It draws ten pictures a second, looks at the fingers before each, and plays all frames that are due in one go.</summary>
    [Fact]
    public void A_quick_push_passes_on_a_slow_computer_too()
    {
        stage.World.Input.LookInterval = 0.1f;
        GameObject piece = Strip.FindAnywhere("cover-3")!;
        Camera.Position = Camera.Position with { X = piece.Position.X - 4 };
        stage.Frame(3);
        Vector2 thumb = ScriptedFinger.PlaceOf(piece);
        float view = Camera.Position.X;
        var finger = new ScriptedFinger(() => stage.Frame(6));
        finger.Drag(thumb, thumb + new Vector2(-600, 60), 3 / 60f);
        Assert.True(Camera.Position.X > view + 2);
    }

    [Fact]
    public void A_finger_that_leaves_the_boots_sideways_pushes_the_view()
    {
        foreach ((string boot, int way) in ((string, int)[])[("boot-1", -500), ("boot-5", 400)])
        {
            GameObject piece = Strip.FindAnywhere(boot)!;
            Camera.Position = Camera.Position with { X = piece.Position.X };
            stage.Frame(3);
            Vector2 thumb = ScriptedFinger.PlaceOf(piece);
            float view = Camera.Position.X;
            stage.Drag(thumb, thumb + new Vector2(way, 30), 0.8f);
            Assert.True((Camera.Position.X - view) * -Math.Sign(way) > 2, $"{boot} holds the view.");
            view = Camera.Position.X;
            stage.MoveTo(900, 600, 0.2f);
            stage.Frame();
            Assert.Equal(view, Camera.Position.X);
        }
    }

    [Fact]
    public void A_game_from_the_train_leads_back_to_the_room_that_was_in_view()
    {
        GameObject meadow = Strip.Children.First(room => room.Name == "Meadow");
        Camera.Position = Camera.Position with { X = meadow.Rect!.WorldRect.Center.X };
        stage.Frame(3);
        stage.Tap(World.Scenes.Find<MinigamePanelToggle>()!.GameObject);
        stage.Wait(1.5f);
        // The train still runs past: the first touch of a wagon opens it all the same.
        Vector2 wagon = new(960, 540);
        stage.Tap(wagon.X, wagon.Y);
        Settle("Hub", isThere: false);
        Input.Push(Keys.Escape, isDown: true);
        stage.Frame();
        Input.Push(Keys.Escape, isDown: false);
        Settle("Hub", isThere: true);
        Assert.Equal("Meadow", Here.Name);
    }

    [Fact]
    public void The_switch_changes_all_rooms_and_is_remembered()
    {
        stage.Tap(Switch);
        stage.Wait(2);
        Assert.All(Strip.GetAllInChildren<RoomLook>(includeInactive: true), room => Assert.Equal("winter-night", room.artwork.Palette));
        Assert.Equal("winter-night", Country.Palette);
        GameObject wayOut = World.Scenes.Find<DefaultLoadingScreen>(includeInactive: true)!.GameObject;
        Assert.All(wayOut.GetAllInChildren<Artwork>(includeInactive: true), picture => Assert.Equal("night", picture.Palette));

        stage.Dispose();
        Begin();
        Assert.True(DayNightEventManager.IsNight);
        Assert.Equal("winter-night", Here.GetInChildren<Artwork>()!.Palette);
    }

    [Fact]
    public void Only_the_rooms_around_the_child_hold_pictures()
    {
        foreach (GameObject room in Strip.Children.ToArray())
        {
            Camera.Position = Camera.Position with { X = room.Position.X };
            GameObject[] ready = [];
            for (int i = 0; i < 2000 && (ready.Length < 3 || !ready.Contains(Here)); i++)
            {
                stage.Frame();
                Thread.Sleep(1);   // They come beside play.
                ready = [.. Strip.Children.Where(place => place.Need<RoomLook>().artwork.IsReady)];
            }
            Assert.Contains(Here, ready);
            Assert.InRange(ready.Length, 3, 6);
        }
    }

    [Fact]
    public void A_finger_on_the_switch_can_still_push_the_strip()
    {
        float before = Camera.Position.X;
        Vector2 coin = ScriptedFinger.PlaceOf(Switch);
        stage.Drag(coin, coin - new Vector2(300, 0));
        Assert.True(DayNightEventManager.IsNight);
        Assert.True(Camera.Position.X > before + 3);
    }

    [Fact]
    public void What_a_child_throws_about_stays_in_its_room_while_the_strip_moves_on()
    {
        GameObject kitchen = Here, fruit = World.Scenes.Find("orange")!;
        Vector3 bowl = fruit.LocalPosition;
        stage.Tap(fruit);
        stage.Wait(0.3f);
        // The kitchen comes to stand somewhere else while the fruit is in the air.
        int count = Strip.Children.Count;
        World.Scenes.Find<ContentSequenceManager>()!.ShiftScenes(count - 1 - kitchen.SiblingIndex, updateStaying: true);
        Camera.Position = Camera.Position with { X = kitchen.Position.X };
        stage.Wait(2.5f);
        Vector3 place = kitchen.GetInChildren<Artwork>()!.GameObject.ToLocal(fruit.Position);
        Assert.InRange(place.X, -9.6f, 9.6f);
        Assert.InRange(place.Y, -4.8f, 3);

        Camera.Position += new Vector3(28.8f, 0, 0);
        stage.Frame(2);
        Assert.False(fruit.IsActiveInHierarchy);
        Assert.Equal(0, Vector3.Distance(bowl, fruit.LocalPosition), 0.01f);
    }

    [Fact]
    public void The_snowfield_is_gone_in_spring()
    {
        Assert.Contains(Strip.Children, room => room.Name == "Snowfield");
        stage.Dispose();
        Calendar.TravelTo(new DateTime(2027, 3, 1, 10, 0, 0));
        Begin();
        Assert.DoesNotContain(Strip.Children, room => room.Name == "Snowfield");
        Assert.Equal("spring", Country.Palette);
    }

    /// <summary>The last date comes after a pause of the app, the others with a new start.</summary>
    [Fact]
    public void The_kitchen_dresses_up_for_the_days_of_the_year()
    {
        foreach ((DateTime day, string hat, bool isStarUp) in ((DateTime, string, bool)[])[(new(2026, 12, 13), "lucia", true),
            (new(2027, 6, 20), "midsummer", false), (new(2027, 1, 3), "christmas", true), (new(2027, 2, 10), "", false)])
        {
            Calendar.TravelTo(day.AddHours(10));
            if (hat == "")
            {
                stage.World.Pause(true);
                stage.World.Pause(false);
            }
            else
            {
                stage.Dispose();
                Begin();
            }
            stage.Frame(2);
            GameObject kitchen = Strip.Children.First(room => room.Name == "Kitchen");
            Assert.Equal(hat, string.Concat(kitchen.FindAnywhere("cat-head")!.Children
                .Where(piece => piece.Name.StartsWith("cat-hat-") && piece.IsActive).Select(piece => piece.Name[8..])));
            Assert.Equal(isStarUp, kitchen.FindAnywhere("star")!.IsActive);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_app_left_open_overnight_knows_the_new_day(bool wasMinimised)
    {
        stage.Dispose();
        Calendar.TravelTo(new DateTime(2027, 5, 31, 20, 0, 0));
        Begin();
        Assert.Equal((Season.spring, "monday"), (SeasonController.currentSeason, Today()));
        if (wasMinimised) stage.World.Pause(true);
        Calendar.TravelTo(new DateTime(2027, 6, 1, 7, 0, 0));
        if (wasMinimised) stage.World.Pause(false);
        else stage.Wait(601);
        Settle("Hub", isThere: true);
        Assert.Equal((Season.summer, "tuesday"), (SeasonController.currentSeason, Today()));

        static string Today() =>
            Path.GetFileNameWithoutExtension(Strip.FindAnywhere("weekday")!.Need<WeekdayController>().readOutLoudSound.Clip!.Name);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_new_season_finds_the_child_in_the_same_room(bool wasMinimised)
    {
        stage.Dispose();
        Calendar.TravelTo(new DateTime(2026, 11, 30, 20, 0, 0));
        Begin();
        Camera.Position = new Vector3(Room().Rect!.WorldRect.Center, 0);
        stage.Wait(1);
        if (wasMinimised) stage.World.Pause(true);
        Calendar.TravelTo(new DateTime(2026, 12, 1, 7, 0, 0));
        if (wasMinimised) stage.World.Pause(false);
        else stage.Wait(601);
        Settle("Hub", isThere: true);
        Assert.True(Room().Rect!.WorldRect.Contains(new Vector2(Camera.Position.X, Camera.Position.Y)));

        static GameObject Room() => Strip.Children.Single(room => room.Name == "Sandbox");
    }

    [Fact]
    public void It_reports_how_long_a_room_was_looked_at()
    {
        var reports = new List<string>();
        void Note(string name, IDictionary<string, object?> data)
        {
            if (name == "sequencePlaytime") reports.Add($"{data["contentName"]} {Math.Round((double)data["durationSeconds"]!)}");
        }
        Mox.Kaprio.Analytics.Analytics.OnAnalyticsEvent += Note;
        stage.Wait(4);
        Camera.Position += new Vector3(19.2f, 0, 0);
        stage.Wait(3);
        AppFlowManager.Instance!.ReloadState();
        Settle("Hub", isThere: true);
        Mox.Kaprio.Analytics.Analytics.OnAnalyticsEvent -= Note;
        Assert.Equal(["Kitchen 4", "LivingRoom 4"], reports); // The loading screen takes its time to cover it.
    }

    public void Dispose()
    {
        stage.Dispose();
        Resources.Clear();
        Preferences.DeleteAll();
        DayNightEventManager.Reset();
        Calendar.TravelTo(null);
    }

    HashSet<string> ListenToOthers(GameObject room, float seconds)
    {
        var heard = new HashSet<string>();
        for (float time = 0; time < seconds; time += 0.1f)
        {
            stage.Frame(6);
            foreach (AudioSource source in Strip.GetAllInChildren<AudioSource>())
                if (source is { IsPlaying: true, Mute: false, Volume: > 0, Group: not { Volume: 0 } } && !source.GameObject.IsWithin(room))
                    heard.Add($"{source.Name} in the {room.Name}");
        }
        return heard;
    }

    void Begin()
    {
        AppAssets.Register(AllScenes.Rooms().Paths);
        stage = new Stage(AllScenes.List());
        AppStart.Open();
        Settle("Hub", isThere: true);
    }

    /// <summary>Until the app has come to a place, or has left it for another.</summary>
    void Settle(string place, bool isThere)
    {
        for (int i = 0; i < 1200; i++)
        {
            if (AppFlowManager.Instance is { IsLoading: false } flow && flow.CurrentStateIdentifier == place == isThere) break;
            stage.Frame();
        }
        stage.Frame(2);
    }

    static bool IsOver(GameObject room, float x) => room.Rect!.WorldRect is var area && area.X <= x && x < area.Right;

    /// <summary>The whole width of the view shows rooms that are on.</summary>
    static void AssertNoGap()
    {
        RectF view = ContentSequenceManagerCamera.Instance!.Camera.GetOrthoGraphicViewWorldRect();
        foreach (float x in (float[])[view.X, view.Center.X, view.Right - 0.01f])
            Assert.Contains(Strip.Children, room => room.IsActive && IsOver(room, x));
    }
}
