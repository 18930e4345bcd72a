using Mox.Kaprio;
using Mox.Kaprio.Analytics;
using Mox.Kaprio.Permissions;
using Mox.Kaprio.Piirto;
using Pao.Games.DrawingTool;
using Pao.Shell.Pictures;

namespace Pao.Tests;

public sealed class DrawingToolTests : IDisposable
{
    static readonly Vector2 readyButton = new(1790, 130), besideSheet = new(60, 540);

    readonly TemporaryFolder folder = new();
    readonly string usualFolder = DataFolder.Path;
    readonly PictureHost host = new(320, 180);
    Stage stage;

    public DrawingToolTests()
    {
        DataFolder.Path = folder.Path;
        stage = Stage.Open<DrawingToolScene>();
        stage.Wait(1.5f);
    }

    static PiirtoMainLogic Tool => PiirtoMainLogic.Instance!;

    static Picture Paper => Tool.getTheProperRenderBufferTexture().Take();

    public void Dispose()
    {
        stage.Dispose();
        host.Dispose();
        DataFolder.Path = usualFolder;
        folder.Dispose();
    }

    [Fact]
    public void The_line_is_under_the_finger_in_the_same_frame_and_has_no_gaps()
    {
        TakeYellowPaper();
        Take("BrushBtn", "red_brush");
        stage.Press(600, 200);
        Assert.True(IsRed(600, 200));

        // A very quick finger.
        Input.Push(0, TouchPhase.Moved, new(1400, 200));
        stage.Frame();
        Picture paper = Paper;
        Assert.All(Enumerable.Range(0, 41), i => Assert.True(IsRed(600 + 20 * i, 200, paper)));
        Assert.False(IsRed(1000, 260, paper));

        // It turns a corner in the frame in which it lifts.
        Input.Push(0, TouchPhase.Moved, new(1400, 700));
        Input.Push(0, TouchPhase.Ended, new(700, 700));
        stage.Frame();
        Assert.True(IsRed(1400, 500) && IsRed(1000, 700));
    }

    [Fact]
    public void A_page_that_is_turned_back_at_once_is_seen_at_once()
    {
        stage.Tap(Sheet.Find("tausta_nuoli_oikealle")!.Children[0]);
        stage.Wait(0.1f);
        stage.Tap(Sheet.Find("tausta_nuoli_vasemalle")!.Children[0]);
        stage.Wait(0.2f);
        Assert.Equal((0, 1f), (Tool.currentBgMenuIndex, Sheet.Need<CanvasGroup>().Alpha));
        stage.Wait(1);
        Assert.Equal(1, Sheet.Need<CanvasGroup>().Alpha);
    }

    [Fact]
    public void A_sheet_that_is_wiped_aside_makes_room_for_the_next_one_and_no_picture_is_taken()
    {
        Vector2 left = ScriptedFinger.PlaceOf(Sheet.Find("Kuva1")!), right = ScriptedFinger.PlaceOf(Sheet.Find("Kuva3")!);
        stage.Drag(right, left, 0.3f);
        stage.Wait(1);
        Assert.Equal((1, true), (Tool.currentBgMenuIndex, Tool.isBackgroundMenuVisible));
        stage.Drag(left, right, 0.3f);
        stage.Wait(1);
        Assert.Equal((0, true), (Tool.currentBgMenuIndex, Tool.isBackgroundMenuVisible));

        // Far to the left lies the arrow that leads the other way.
        GameObject arrow = Sheet.Find("tausta_nuoli_vasemalle")!.Children[0];
        stage.Drag(right, ScriptedFinger.PlaceOf(arrow), 0.5f);
        stage.Wait(1);
        Assert.Equal((1, false), (Tool.currentBgMenuIndex, arrow.Children[0].IsActive));
        stage.Tap(Sheet.Find("tausta_nuoli_vasemalle")!.Children[0]);
        stage.Wait(1);
        Assert.Equal(0, Tool.currentBgMenuIndex);
    }

    [Theory]
    [InlineData("Kuva3")]
    [InlineData("Kuva3", "paper")]
    public void Whoever_slides_off_an_arrow_turns_no_page_and_takes_no_picture(params string[] way)
    {
        GameObject arrow = Sheet.Find("tausta_nuoli_oikealle")!.Children[0], pressed = arrow.Children[0];
        Vector2 start = ScriptedFinger.PlaceOf(arrow);
        stage.Press(start.X, start.Y);
        stage.Frame();
        Assert.True(pressed.IsActive);
        foreach (string stop in way)
        {
            Vector2 place = stop == "paper" ? besideSheet : ScriptedFinger.PlaceOf(Sheet.Find(stop)!);
            stage.MoveTo(place.X, place.Y, 0.3f);
            Assert.False(pressed.IsActive);
        }
        stage.Release();
        stage.Wait(1);
        Assert.Equal((0, true), (Tool.currentBgMenuIndex, Tool.isBackgroundMenuVisible));
        stage.Tap(Sheet.Find("Kuva3")!);
        Assert.False(Tool.isBackgroundMenuVisible);
    }

    [Fact]
    public void Several_fingers_draw_at_once_and_the_eraser_brings_the_background_back()
    {
        TakeYellowPaper();
        Take("BrushBtn", "red_brush");
        for (int finger = 0; finger < 3; finger++) stage.Finger(finger).Press(new(700, 300 + 200 * finger));
        for (int finger = 0; finger < 3; finger++) stage.Finger(finger).MoveTo(new(1200, 300 + 200 * finger), 0.2f);
        for (int finger = 0; finger < 3; finger++) stage.Finger(finger).Release();
        Assert.All((float[])[300, 500, 700], y => Assert.True(IsRed(1000, y)));

        stage.Wait(3);
        Take("EraserBtn", "EraserBig");
        stage.Drag(new(700, 500), new(1200, 500));
        Assert.Equal((true, false), (IsRed(1000, 300), IsRed(1000, 500)));
        Assert.Equal(new Color(254, 241, 97), Paper.At(1000, 500));
    }

    [Fact]
    public void A_hand_that_rests_on_the_tools_keeps_no_stroke_from_the_paper()
    {
        TakeYellowPaper();
        Take("BrushBtn", "red_brush");
        ScriptedFinger hand = stage.Finger(1);
        hand.Press(ScriptedFinger.PlaceOf(Tool.navigationMenu.FindAnywhere("EraserBtn")!));
        for (int stroke = 1; stroke <= 3; stroke++)
        {
            stage.Wait(2.5f);
            hand.MoveTo(hand.Position + new Vector2(0, 12));
            stage.Drag(new(600, 200 * stroke), new(1300, 200 * stroke));
            Assert.True(IsRed(1000, 200 * stroke));
        }
    }

    [Fact]
    public void A_hand_that_lies_on_a_colour_while_the_other_one_draws_takes_no_other_colour()
    {
        TakeYellowPaper();
        Take("BrushBtn", "red_brush");
        stage.Tap(Tool.navigationMenu.FindAnywhere("BrushBtn")!);
        stage.Wait(0.5f);
        ScriptedFinger hand = stage.Finger(1);
        hand.Press(ScriptedFinger.PlaceOf(World.Scenes.Find("pink_brush")!));
        stage.Wait(2);
        stage.Drag(new(1200, 700), new(1700, 700));
        hand.Release();
        Assert.True(Paper.At(1600, 700) is { R: > 180, G: < 90, B: > 90 });
    }

    [Fact]
    public void A_stamp_prints_once_for_each_touch()
    {
        TakeYellowPaper();
        Take("StampBtn", "Stamp_3");
        stage.Drag(new(700, 500), new(1300, 500));
        Color yellow = Paper.At(1300, 500);
        Assert.NotEqual(yellow, Paper.At(700, 450));
        Assert.Equal(yellow, Paper.At(1000, 450));
        stage.Tap(1000, 500);
        Assert.NotEqual(yellow, Paper.At(1000, 450));
    }

    [Fact]
    public void The_ink_of_a_page_shines_through_the_paint()
    {
        stage.Tap(World.Scenes.Find("Kuva1")!);
        stage.Wait(1.5f);
        Picture before = Paper;
        Take("BrushBtn", "yellow_brush", "strokeWidth_thick_brush");
        stage.Drag(new(600, 640), new(1100, 640));
        Picture after = Paper;
        int[] changed = [.. Enumerable.Range(650, 400).Where(x => before.At(x, 640) != after.At(x, 640))];
        int[] dark = [.. Enumerable.Range(650, 400).Where(x => before.At(x, 640).R < 80)];
        Assert.NotEmpty(dark);
        Assert.All(dark, x => Assert.InRange(after.At(x, 640).R, 0, 120));
        Assert.True(changed.Length > 250);
    }

    [Fact]
    public void What_is_finished_hangs_in_its_frame_and_is_there_again_after_a_restart()
    {
        TakeYellowPaper();
        Take("BrushBtn", "red_brush");
        stage.Drag(new(600, 500), new(1300, 500));
        stage.Wait(3);
        var reported = new List<string>();
        void Note(string name, IDictionary<string, object?> what) => reported.Add($"{name} {what["contentName"]}");
        Analytics.OnAnalyticsEvent += Note;
        stage.Tap(readyButton.X, readyButton.Y);
        stage.Tap(readyButton.X, readyButton.Y);
        Analytics.OnAnalyticsEvent -= Note;
        stage.Wait(5);
        Assert.Equal(["minigameEvent mg_Piirtotyokalu"], reported);
        PiirtoDataPao data = Tool.Need<PiirtoDataPao>();
        Assert.True(data.drawingReadyHolder.IsActive);
        // A tap on the chest in which it has just disappeared keeps no second one.
        data.OnSaveAndDownloadButton();
        stage.Wait(5);
        Assert.Single(SavedDrawings.List());

        OpenAgain();
        Turn("tausta_nuoli_vasemalle");
        stage.Tap(Sheet.Find("Kuva1")!);
        stage.Wait(1.5f);
        Assert.True(IsRed(1000, 500));
    }

    [Fact]
    public void A_hand_that_rests_on_the_finished_picture_deletes_nothing_and_chooses_no_paper()
    {
        TakeYellowPaper();
        Take("BrushBtn", "red_brush");
        ScriptedFinger hand = stage.Finger(1);
        hand.Press(new(600, 500));
        stage.Wait(3);
        stage.Tap(readyButton.X, readyButton.Y);
        stage.Wait(5);
        hand.MoveTo(new(630, 500), 0.2f);
        stage.Wait(1);
        for (int i = 0; i < 2; i++)
        {
            stage.Tap(readyButton.X, readyButton.Y);
            stage.Wait(2);
        }
        Assert.Single(SavedDrawings.List());

        stage.Tap(Tool.Need<PiirtoDataPao>().againButton);
        stage.Wait(2);
        hand.Release();
        stage.Wait(1);
        Assert.True(Tool.isBackgroundMenuVisible);
    }

    [Fact]
    public void Without_a_camera_a_tap_beside_the_sheet_leaves_no_child_on_an_empty_page()
    {
        TakeYellowPaper();
        stage.Drag(new(600, 500), new(1300, 500));
        stage.Wait(3);
        stage.Tap(readyButton.X, readyButton.Y);
        stage.Wait(4);
        stage.Tap(Tool.Get<PiirtoDataPao>()!.againButton);
        stage.Wait(2);
        if (Tool.currentBgMenuIndex != 0) Turn("tausta_nuoli_vasemalle");
        stage.Tap(Sheet.Find("KuvaCamera")!);
        stage.Wait(1);
        stage.Tap(besideSheet.X, besideSheet.Y);
        stage.Wait(2);
        Take("BrushBtn", "red_brush");
        stage.Drag(new(600, 500), new(1300, 500));
        Assert.True(IsRed(1000, 500));
    }

    [Fact]
    public void A_mirror_that_sees_nothing_blinks_under_the_finger_and_changes_no_choice()
    {
        Image mirror = Sheet.Find("KuvaCamera")!.Need<Image>(), page = Sheet.Find("Kuva1")!.Need<Image>();
        Color chosen = page.Color;
        Vector2 place = ScriptedFinger.PlaceOf(mirror.GameObject);
        stage.Press(place.X, place.Y);
        stage.Wait(0.1f);
        Assert.DoesNotContain(mirror.Color, (Color[])[chosen, Color.White]);
        stage.Release();
        stage.Wait(1);
        Assert.Equal((Color.White, chosen), (mirror.Color, page.Color));
    }

    [Fact]
    public void Whoever_only_looked_into_the_large_mirror_finds_the_small_one_alive()
    {
        IPlatform usual = AllowCamera();
        stage.Wait(0.5f);
        GameObject mirror = Tool.Get<PiirtoDataPao>()!.GetCameraButtonRawImage().GameObject;
        stage.Tap(Sheet.Find("KuvaCamera")!);
        stage.Wait(1);
        Assert.True(Tool.webCam.IsActive);
        for (int tap = 0; tap < 2; tap++)
        {
            stage.Tap(besideSheet.X, besideSheet.Y);
            stage.Wait(1);
        }
        bool isAlive = !Tool.webCam.IsActive
            && WebCamHandler.Instance!.LastHandlingStateOfGameObject(mirror) == WebCamHandler.AddedGOsHandlingState.IsPlaying;
        Platform.Device = usual;
        Assert.True(isAlive);
        TakeYellowPaper();
    }

    [Fact]
    public void A_finger_that_slides_off_the_bin_leaves_a_small_eraser()
    {
        TakeYellowPaper();
        Take("BrushBtn", "red_brush");
        stage.Drag(new(600, 500), new(1300, 500));
        stage.Drag(new(600, 550), new(1300, 550));
        stage.Wait(3);
        stage.Tap(Tool.navigationMenu.FindAnywhere("EraserBtn")!);
        stage.Wait(0.5f);
        stage.Drag(ScriptedFinger.PlaceOf(World.Scenes.Find("TrashCan")!), new(1500, 900));
        stage.Wait(2);
        stage.Drag(new(600, 500), new(1300, 500));
        Assert.Equal((false, true), (IsRed(1000, 500), IsRed(1000, 550)));
    }

    [Fact]
    public void An_unfinished_drawing_is_kept_when_the_child_leaves()
    {
        TakeYellowPaper();
        Take("BrushBtn", "red_brush");
        stage.Drag(new(600, 500), new(1300, 500));
        stage.Load(_ => { });
        Assert.True(IsRed(1000, 500, Images.Load(Assert.Single(SavedDrawings.List()).FullName)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_drawing_is_kept_while_the_child_is_at_it(bool leavesWindow)
    {
        TakeYellowPaper();
        stage.Drag(new(600, 500), new(1300, 500));
        if (leavesWindow) stage.World.Pause(true);
        else stage.Wait(60);
        Assert.Single(SavedDrawings.List());
    }

    [Fact]
    public void A_drawing_that_found_no_room_is_written_once_there_is_some()
    {
        TakeYellowPaper();
        stage.Drag(new(600, 500), new(1300, 500));
        string obstacle = folder.File(Tool.DrawingName + ".jpg" + SafeFile.UnfinishedEnding);
        Directory.CreateDirectory(obstacle);
        stage.Load(_ => { });
        Assert.Single(stage.TakeErrors());
        stage.Wait(20);
        Directory.Delete(obstacle);
        stage.Wait(20);
        Assert.Single(SavedDrawings.List());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_drawing_that_waits_for_room_is_taken_up_with_its_newest_strokes_and_outlives_the_bin(bool hasOlderFile)
    {
        DrawRedLine(500);
        if (hasOlderFile)
        {
            OpenAgain();
            GoOn();
        }
        float newest = hasOlderFile ? 300 : 500;
        string file = folder.File(Tool.DrawingName + ".jpg"), obstacle = file + SafeFile.UnfinishedEnding;
        Directory.CreateDirectory(obstacle);
        World.Scenes.Load(new DrawingToolScene());
        stage.Wait(1.5f);
        Assert.Single(stage.TakeErrors());
        stage.Tap(Sheet.Find("Kuva1")!);
        stage.Wait(1.5f);
        Assert.True(IsRed(1000, newest) && IsRed(1000, 500));

        Take("BrushBtn", "red_brush");
        stage.Drag(new(600, 800), new(1300, 800));
        stage.Wait(3);
        Take("EraserBtn", "TrashCan");
        Directory.Delete(obstacle);
        stage.Wait(6);
        Picture kept = Images.Load(file)!;
        Assert.Equal((true, true, false), (IsRed(1000, newest, kept), IsRed(1000, 500, kept), IsRed(1000, 800, kept)));
    }

    [Fact]
    public void Each_drawing_left_in_the_middle_is_found_on_the_open_sheet()
    {
        for (int visit = 0; visit < 3; visit++)
        {
            DrawRedLine(300 + 200 * visit);
            stage.Wait(60);
            stage.Drag(new(600, 900), new(1300, 900));
            OpenAgain();
        }
        for (int i = 0; i < 3; i++)
        {
            stage.Tap(Sheet.Find($"Kuva{i + 1}")!);
            stage.Wait(1.5f);
            Assert.Equal([i == 2, i == 1, i == 0], ((float[])[300, 500, 700]).Select(y => IsRed(1000, y)));
            Assert.True(IsRed(1000, 900));
            OpenAgain();
        }
        Assert.False(Sheet.Find("Kuva4")!.IsActive);
    }

    [Fact]
    public void What_was_left_in_the_middle_goes_on_in_its_file_until_it_is_finished()
    {
        DrawRedLine(500);
        OpenAgain();
        GoOn();
        stage.Wait(60);
        Assert.True(IsRed(1000, 300, Images.Load(Assert.Single(SavedDrawings.List()).FullName)));
        Finish();
        FileInfo finished = Assert.Single(SavedDrawings.List());
        Assert.False(SavedDrawings.IsUnfinished(finished));
        Picture picture = Images.Load(finished.FullName)!;
        Assert.True(IsRed(1000, 500, picture) && IsRed(1000, 300, picture));

        OpenAgain();
        Assert.Equal(0, Tool.currentBgMenuIndex);
    }

    [Fact]
    public void On_a_page_that_is_taken_up_again_the_ink_stays_and_earlier_paint_can_be_erased()
    {
        stage.Tap(Sheet.Find("Kuva1")!);
        stage.Wait(1.5f);
        Picture page = Paper;
        int inked = Enumerable.Range(650, 400).First(x => page.At(x, 640).R < 80);
        Take("BrushBtn", "red_brush", "strokeWidth_thick_brush");
        stage.Drag(new(600, 200), new(1100, 200));
        OpenAgain();
        GoOn();
        Take("BrushBtn", "yellow_brush", "strokeWidth_thick_brush");
        stage.Drag(new(600, 640), new(1100, 640));
        stage.Wait(3);
        Assert.InRange(Paper.At(inked, 640).R, 0, 120);
        Assert.True(IsRed(1000, 200));
        Take("EraserBtn", "EraserBig");
        stage.Drag(new(900, 200), new(1100, 200));
        Assert.Equal(page.At(1000, 200), Paper.At(1000, 200));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_bin_takes_back_what_was_kept_of_this_paper_and_nothing_else(bool isTakenUp)
    {
        DrawRedLine(500);
        OpenAgain();
        DrawRedLine(700);
        OpenAgain();
        (string, DateTime, string)[] before = Kept();
        if (isTakenUp) GoOn();
        else DrawRedLine(300);
        stage.Wait(60);
        Assert.NotEqual(before, Kept());
        Take("EraserBtn", "TrashCan");
        Assert.Equal(before, Kept());
        OpenAgain();
        Assert.Equal(before, Kept());

        static (string, DateTime, string)[] Kept() => [.. SavedDrawings.List().Select(file =>
            (file.Name, file.LastWriteTimeUtc, Convert.ToHexString(File.ReadAllBytes(file.FullName))))];
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_copy_that_is_being_written_comes_too_late_for_a_drawing_thrown_away_or_finished(bool isFinished)
    {
        stage.Dispose();
        stage = new Stage(new SceneList().Add<DrawingToolScene>(), loadsInBackground: true);
        SceneLoad load = World.Scenes.Load(new DrawingToolScene());
        Assert.True(SpinWait.SpinUntil(() =>
        {
            stage.Frame();
            return load.IsDone;
        }, TimeSpan.FromMinutes(1)));
        stage.Wait(1.5f);
        DrawRedLine(500);
        PiirtoDataPao data = Tool.Need<PiirtoDataPao>();
        data.Keep();
        if (isFinished)
        {
            data.OnReadyButton();
            data.OnAgainButton();
        }
        else Tool.OnClearButton();
        stage.Dispose();
        Assert.Equal(isFinished ? [false] : [], SavedDrawings.List().Select(SavedDrawings.IsUnfinished));
    }

    [Fact]
    public void A_page_can_be_hung_up_as_it_is()
    {
        TakeYellowPaper();
        Finish();
        Assert.Single(SavedDrawings.List());
    }

    [Fact]
    public void A_turned_page_fades_and_the_tools_come_with_a_sound()
    {
        GameObject old = Sheet;
        stage.Tap(old.Find("tausta_nuoli_oikealle")!.Children[0]);
        stage.Wait(0.1f);
        Assert.InRange(old.Need<CanvasGroup>().Alpha, 0.1f, 0.9f);
        Assert.True(old.SiblingIndex > Sheet.SiblingIndex);
        stage.Wait(1);
        stage.Tap(Sheet.Find("Kuva2")!);
        stage.Wait(0.8f);
        AudioSource sound = Tool.Need<AudioSource>();
        Assert.Equal((Tool.audioShowMenu, true), (sound.Clip, sound.IsPlaying));
    }

    [Fact]
    public void An_unfinished_drawing_takes_no_finished_ones_place()
    {
        for (int i = 0; i < 6; i++)
            File.WriteAllBytes(folder.File($"{SavedDrawings.Prefix}-{i}.jpg"), Images.ToJpeg(Texture.White.Take()));
        for (int visit = 0; visit < 3; visit++)
        {
            TakeYellowPaper();
            stage.Drag(new(600, 500), new(1300, 500));
            OpenAgain();
        }
        Assert.Equal((3, 6), (SavedDrawings.List().Count(SavedDrawings.IsUnfinished), SavedDrawings.List().Skip(3).Count()));
    }

    [Fact]
    public void A_finger_on_the_small_mirror_turns_the_paper_into_one()
    {
        IPlatform usual = AllowCamera();
        stage.Wait(3);
        RawImage paper = Tool.rawImage.Need<RawImage>();
        Vector2 mirror = ScriptedFinger.PlaceOf(Sheet.Find("KuvaCamera")!), page = ScriptedFinger.PlaceOf(Sheet.Find("Kuva1")!);
        stage.Press(mirror.X, mirror.Y);
        stage.Wait(0.5f);
        bool isMirror = paper.Picture != Tool.getTheProperRenderBufferTexture();
        stage.MoveTo(page.X, page.Y, 0.2f);
        stage.Wait(0.5f);
        bool isPage = paper.Picture == Tool.getTheProperRenderBufferTexture();
        stage.Release();
        Platform.Device = usual;
        Assert.Equal((true, true), (isMirror, isPage));
    }

    [Fact]
    public void A_full_disk_leaves_the_chest_open_for_another_try()
    {
        TakeYellowPaper();
        stage.Drag(new(600, 500), new(1300, 500));
        // Nobody can write there.
        DataFolder.Path = "/proc/self";
        PiirtoDataPao data = Tool.Need<PiirtoDataPao>();
        Finish();
        Assert.Equal(0.53f, data.buttonSaveAndDownload.LocalScale.X, 0.01f);

        DataFolder.Path = folder.Path;
        Assert.NotEmpty(stage.TakeErrors());
        stage.Tap(data.buttonSaveAndDownload);
        stage.Wait(5);
        Assert.Single(SavedDrawings.List());
        Assert.Equal(0, data.buttonSaveAndDownload.LocalScale.X);
    }

    [Fact]
    public void Of_sixty_drawings_the_newest_six_are_kept_and_the_newest_six_unfinished_ones()
    {
        for (int i = 0; i < 60; i++)
        {
            string file = folder.File($"{SavedDrawings.NewName(isFinished: i < 40)}-{i}.jpg");
            File.WriteAllBytes(file, Images.ToJpeg(Texture.White.Take()));
            File.SetLastWriteTimeUtc(file, DateTime.UnixEpoch.AddDays(i));
        }
        OpenAgain();
        Assert.Equal([59, 58, 57, 56, 55, 54, 39, 38, 37, 36, 35, 34],
            SavedDrawings.List().Select(file => (file.LastWriteTimeUtc - DateTime.UnixEpoch).Days));
    }

    [Fact]
    public void Unfinished_drawings_of_older_versions_lie_on_the_sheet()
    {
        foreach (string ending in (string[])[".jpg", ".jpg.before"])
            File.WriteAllBytes(folder.File(SavedDrawings.Prefix + "-unfinished" + ending), Images.ToJpeg(Texture.White.Take()));
        OpenAgain();
        Assert.Equal([true, true, false], Enumerable.Range(1, 3).Select(i => Sheet.Find($"Kuva{i}")!.IsActive));
    }

    [Fact]
    public void All_pieces_that_are_looked_up_by_name_exist()
    {
        PiirtoDataPao data = Tool.Need<PiirtoDataPao>();
        foreach ((GameObject sheet, string[] items) in Tool.backgroundMenus.Zip(data.getMenusBgIndicatorNames()))
            foreach (string name in (string[])[.. items, .. data.getMenusBgDotNames(), .. data.getMenusBgArrowNames()])
                Assert.NotNull(sheet.Find(name));
        foreach (string tool in data.getMenuNavigatorNames()) Assert.NotNull(Tool.navigationMenu.FindAnywhere(tool));
        for (int i = 0; i < 3; i++)
        {
            var kind = (PiirtoDataBase.BrushTypeMenuColorIndex)i;
            CheckAll(Tool.tools[i], data.getMenuColorsContainerName(kind), data.getMenuColorNames(kind));
            CheckAll(Tool.tools[i], data.getMenuLineWidthsContainerName(kind), data.getMenuLineWidthNames(kind));
        }
        CheckAll(Tool.tools[4], "StampFaces", data.getMenuStampNames());
        CheckAll(Tool.tools[4], "ColorPalette_Stamp",
            data.getMenuColorNames(PiirtoDataBase.BrushTypeMenuColorIndex.STAMPTONED_MENU_COLOR_INDEX));

        static void CheckAll(PiirtoTool tool, string container, string[] names) =>
            Assert.All(names, name => Assert.NotNull(tool.menu.Find(container)!.Find(name)));
    }

    static GameObject Sheet => Tool.backgroundMenus[Tool.currentBgMenuIndex];

    static bool IsRed(float x, float y, Picture? paper = null) => (paper ?? Paper).At(x, y) is { R: > 180, G: < 90, B: < 90 };

    void OpenAgain()
    {
        stage.Dispose();
        stage = Stage.Open<DrawingToolScene>();
        stage.Wait(1.5f);
    }

    void DrawRedLine(float y)
    {
        TakeYellowPaper();
        Take("BrushBtn", "red_brush");
        stage.Drag(new(600, y), new(1300, y));
        stage.Wait(3);
    }

    /// <summary>With the newest drawing: another red line.</summary>
    void GoOn()
    {
        stage.Tap(Sheet.Find("Kuva1")!);
        stage.Wait(1.5f);
        Take("BrushBtn", "red_brush");
        stage.Drag(new(600, 300), new(1300, 300));
        stage.Wait(3);
    }

    void Finish()
    {
        Tool.Need<PiirtoDataPao>().OnReadyButton();
        stage.Wait(5);
    }

    /// <summary>Paper without any ink, on the second sheet.</summary>
    void TakeYellowPaper()
    {
        while (Tool.currentBgMenuIndex != 1) Turn("tausta_nuoli_oikealle");
        stage.Tap(Sheet.Find("Kuva2")!);
        stage.Wait(1.5f);
    }

    void Turn(string arrow)
    {
        stage.Tap(Sheet.Find(arrow)!.Children[0]);
        stage.Wait(1);
    }

    void Take(string tool, params string[] items)
    {
        foreach (string item in items)
        {
            stage.Tap(Tool.navigationMenu.FindAnywhere(tool)!);
            stage.Wait(0.5f);
            stage.Tap(World.Scenes.Find(item)!);
            stage.Wait(0.5f);
        }
    }

    /// <summary>Returns what has to be put back.</summary>
    static IPlatform AllowCamera()
    {
        IPlatform usual = Platform.Device;
        var platform = new ScriptedPlatform();
        platform.Answer(Permission.Camera, true);
        Platform.Device = platform;
        Permissions.AWInit();
        return usual;
    }
}
