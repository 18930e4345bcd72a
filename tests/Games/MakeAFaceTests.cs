using Pao.Games.MakeAFace;
using Pao.Rooms.Snowfield;
using Pao.Shell.Snowman;

namespace Pao.Tests;

public sealed class MakeAFaceTests : IDisposable
{
    readonly Stage stage;

    public MakeAFaceTests()
    {
        Preferences.DeleteAll();
        stage = Stage.Open<MakeAFaceScene>();
        stage.Wait(1);
    }

    public void Dispose() => stage.Dispose();

    static GameObject? Worn(string slot) => World.Scenes.Find("attachables")!.Find(slot)!.Children.SingleOrDefault();

    [Fact]
    public void A_drawer_never_gives_the_same_twice_in_a_row_and_changes_only_its_own_place()
    {
        Open(SnowmanFigure.Arms);
        GameObject arms = Worn(SnowmanFigure.Arms)!;
        string last = "";
        for (int i = 0; i < 30; i++)
        {
            Open(SnowmanFigure.Face);
            string face = Worn(SnowmanFigure.Face)!.Name;
            Assert.NotEqual(last, face);
            Assert.EndsWith("-face(Clone)", face);
            last = face;
        }
        Assert.True(arms != null && Worn(SnowmanFigure.Arms) == arms);
        Assert.Null(Worn(SnowmanFigure.Body));
    }

    [Fact]
    public void What_is_pulled_out_of_a_drawer_to_the_snowman_is_worn_too()
    {
        GameObject drawer = World.Scenes.Find($"drawer-{SnowmanFigure.Face}")!;
        Vector2 place = ScriptedFinger.PlaceOf(drawer);
        stage.Drag(place, new Vector2(960, 700));
        Assert.NotNull(Worn(SnowmanFigure.Face));
    }

    [Fact]
    public void A_face_turns_half_round_and_impatient_taps_add_nothing()
    {
        Open(SnowmanFigure.Face);
        GameObject face = Worn(SnowmanFigure.Face)!;
        face.Need<RotateAttachment>().OnTap();
        stage.Frame(5);
        face.Need<RotateAttachment>().OnTap();
        stage.Wait(1);
        Assert.Equal(180, Math.Abs(face.LocalAngle), 0.1f);
    }

    [Fact]
    public void Arms_swing_out_and_back_to_their_own_sides()
    {
        Open(SnowmanFigure.Arms);
        foreach ((GameObject arm, float angle) in Worn(SnowmanFigure.Arms)!.Children.Zip([35f, -35f]))
        {
            foreach (float expected in (float[])[angle, 0, angle])
            {
                arm.Need<LimitedRotation>().OnTap();
                stage.Frame(5);
                arm.Need<LimitedRotation>().OnTap();
                stage.Wait(0.5f);
                Assert.Equal(expected, arm.LocalAngle, 0.1f);
            }
        }
    }

    [Fact]
    public void He_stands_in_the_snowfield_as_he_was_left()
    {
        foreach (string slot in SnowmanFigure.Slots) Open(slot);
        Worn(SnowmanFigure.Face)!.Need<RotateAttachment>().OnTap();
        Worn(SnowmanFigure.Arms)!.Children[1].Need<LimitedRotation>().OnTap();
        stage.Wait(0.6f);
        World.Scenes.Find("drawer-Body")!.Need<Attach>().OnTap();
        var left = Describe();
        // He is in the middle of a hop.
        stage.Wait(0.3f);

        GoTo(new SnowfieldScene());
        Assert.Equal(left, Describe());
        GameObject outside = World.Scenes.Find("built snowman")!;
        stage.Tap(outside);
        Assert.True(outside.Need<AudioSource>().IsPlaying);
        // Whoever taps on hears him out.
        stage.Wait(0.5f);
        stage.Tap(outside);
        stage.Wait(0.9f);
        Assert.False(outside.Need<AudioSource>().IsPlaying);
    }

    [Fact]
    public void Whoever_only_looks_in_leaves_the_snowman_outside_dressed_and_the_broom_undresses_him()
    {
        GoTo(new SnowfieldScene());
        string[] first = Describe();
        Assert.Contains("snow-hat", first[3]);

        GoTo(new MakeAFaceScene());
        GoTo(new SnowfieldScene());
        Assert.Equal(first, Describe());

        GoTo(new MakeAFaceScene());
        stage.Drag(ScriptedFinger.PlaceOf(World.Scenes.Find("broom")!), new Vector2(960, 400));
        GoTo(new SnowfieldScene());
        Assert.Equal(first, Describe());

        GoTo(new MakeAFaceScene());
        stage.Tap(World.Scenes.Find("broom")!);
        GoTo(new SnowfieldScene());
        Assert.All(SnowmanFigure.Slots, slot => Assert.Null(Worn(slot)));
    }

    static string[] Describe() => [.. SnowmanFigure.Slots.Select(slot =>
    {
        GameObject place = World.Scenes.Find("attachables")!.Find(slot)!, worn = Worn(slot)!;
        float Turned(GameObject part) => MathF.Round(Math.Abs(part.LocalAngle));
        string arms = slot == SnowmanFigure.Arms ? string.Join(' ', worn.Children.Select(Turned)) : "";
        int x = (int)MathF.Round(place.LocalPosition.X * 100), y = (int)MathF.Round(place.LocalPosition.Y * 100);
        return $"{worn.Name} {x} {y} {Turned(place) + Turned(worn)} {arms}";
    })];

    void Open(string slot)
    {
        stage.Tap(World.Scenes.Find($"drawer-{slot}")!);
        stage.Frame(3);
    }

    void GoTo(Scene scene)
    {
        World.Scenes.Load(scene);
        stage.Wait(0.5f);
    }
}
