using Pao.Goos;
using Pao.Goos.Meadow;
using Pao.Play;

namespace Pao.Tests;

public class GooMeadowTests
{
    const float Height = 14;

    [Fact]
    public void Somebody_makes_the_move_that_is_called_after_it()
    {
        AnimationPlayer hill = null!;
        using Stage stage = Stage.Open(scene =>
        {
            Animation Move(string name) => new Animation(name).Rotate("", (0, 0), (1, 5));
            hill = scene.Add("Hill").Add(new AnimationPlayer { PlaysByItself = false }).Add(Move("rest"), Move("hill_movement"));
            scene.Add(new PlayRandomAnimation { animations = [hill], frameInterval = 10, playRandomMainMenuIdleAnimation = true });
        });
        stage.Frame(12);
        Assert.True(hill.IsPlayingNow("hill_movement"));
    }

    [Fact]
    public void A_goo_that_is_put_on_anothers_head_stays_there()
    {
        using Stage stage = Stage.Open<GooMeadowScene>();
        stage.Wait(2.5f);
        Vector2 under = GooRoom.PlaceOf(GooKind.Sturdy);
        stage.Finger().Press(OnScreen(GooRoom.PlaceOf(GooKind.Gooey)));
        foreach (Vector2 place in (Vector2[])[new(-4, 3), under + new Vector2(0, 5), under + new Vector2(0, 2.6f)])
            stage.Finger().MoveTo(OnScreen(place), 0.6f);
        stage.Wait(0.4f);
        stage.Finger().Release();
        stage.Wait(3);
        Assert.True(GooRoom.PlaceOf(GooKind.Gooey).Y > GooRoom.PlaceOf(GooKind.Sturdy).Y + 1);
    }

    [Fact]
    public void Whoever_is_thrown_onto_the_mushroom_flies_up_again()
    {
        using Stage stage = Stage.Open<GooMeadowScene>();
        stage.Wait(2.5f);
        var mushroom = World.Scenes.FindAll<Trampoline>()[0];
        stage.Tap(mushroom.GameObject);
        stage.Wait(0.1f);
        Assert.NotEqual(1, mushroom.drawn.LocalScale.Y);
        stage.Finger().Press(OnScreen(GooRoom.PlaceOf(GooKind.Bouncy)));
        stage.Finger().MoveTo(OnScreen(new(2, 5)), 0.5f);
        stage.Finger().MoveTo(OnScreen(mushroom.Position.ToVector2() + new Vector2(0, 8)), 0.8f);
        stage.Wait(0.5f);
        stage.Finger().Release();
        float lowest = float.MaxValue, highest = float.MinValue;
        for (int frame = 0; frame < 200; frame++)
        {
            stage.Frame();
            float height = GooRoom.PlaceOf(GooKind.Bouncy).Y;
            if (height < lowest) (lowest, highest) = (height, height);
            highest = MathF.Max(highest, height);
        }
        Assert.True(highest > lowest + 2, $"only {highest - lowest}");
    }

    [Fact]
    public void Who_gets_into_the_hollow_tree_falls_out_of_its_crown_and_is_as_whole_and_loud_as_before()
    {
        using Stage stage = Stage.Open<GooMeadowScene>();
        stage.Wait(2.5f);
        GameObject goo = GooRoom.Goo(GooKind.Gooey);
        goo.Position = World.Scenes.Find("hollow")!.Position;
        stage.Wait(1.5f);
        Assert.False(goo.IsActive);
        stage.Wait(4);
        Assert.True(goo.IsActive);
        GooSkin skin = goo.Find("Mesh")!.Need<GooSkin>();
        Assert.InRange(skin.Stretch.X, 0.8f, 1.25f);
        Assert.Equal(1, goo.GetInChildren<GooAudioScript>()!.voice.Volume);
        stage.Finger().Press(OnScreen(GooRoom.PlaceOf(GooKind.Gooey)));
        stage.Frame(2);
        Assert.True(goo.Find("Handle")!.Need<TouchHandleScript>().TouchActive);
    }

    [Fact]
    public void A_butterfly_flies_on_to_the_next_head_when_it_is_tapped_and_goes_along_with_it()
    {
        using Stage stage = Stage.Open<GooMeadowScene>();
        stage.Wait(2.5f);
        Butterfly butterfly = World.Scenes.Find<Butterfly>()!;
        GameObject goo = butterfly.hats[1].Parent!;
        stage.Tap(butterfly.GameObject);
        stage.Wait(2);
        foreach (float aside in (float[])[0, 3])
        {
            goo.Position += new Vector3(aside, aside, 0);
            stage.Frame(2);
            Assert.InRange(Vector3.Distance(butterfly.Position, goo.Position), 1, 3);
        }
    }

    [Theory]
    [InlineData("chest", 0, 120, "goo_treasure")]
    [InlineData("tree", 0, -300, "goo_garden")]
    [InlineData("tree", -500, 0, "goo_meadow")] // over her who sits on the branch beside it
    [InlineData("tree", -500, 0, "goo_meadow", true)]
    public void A_way_out_is_pulled_open_but_not_by_a_finger_that_has_caught_a_goo(
        string door, float x, float y, string then, bool isHeldByTwin = false)
    {
        using var stage = new Stage(AllScenes.List());
        World.Scenes.Load("goo_meadow");
        stage.Wait(2.5f);
        Vector2 start = door == "tree" ? OnScreen(new(11.4f, GooRoom.PlaceOf(GooKind.Sticky).Y))
            : ScriptedFinger.PlaceOf(World.Scenes.Find(door)!);
        if (isHeldByTwin) stage.Finger(1).Press(OnScreen(GooRoom.PlaceOf(GooKind.Sticky)));
        stage.Drag(start, start + new Vector2(x, y));
        stage.Wait(1);
        Assert.Equal(then, World.Scenes.Active.Name);
    }

    [Fact]
    public void Three_keys_open_three_chests_and_the_mole_brings_those_for_the_rest()
    {
        using Stage stage = Stage.Open<GooTreasureScene>();
        RewardParentScript keys = World.Scenes.Find<RewardParentScript>()!;
        Chest[] chests = [.. World.Scenes.FindAll<Chest>()];
        Open();
        Assert.Equal(3, chests.Count(chest => chest.find.IsActive));
        Assert.True(keys.forwardButton.IsActive);
        stage.Tap(keys.addKeysButton);
        Open();
        Assert.All(chests, chest => Assert.True(chest.find.IsActive));
        Assert.False(keys.addKeysButton.IsActive);

        void Open()
        {
            foreach (Chest chest in chests.Where(chest => !chest.find.IsActive)) stage.Tap(chest.GameObject);
            stage.Wait(1);
        }
    }

    [Theory]
    [InlineData(2.4f)]
    [InlineData(3.5f)]
    public void Whoever_sits_on_the_seesaw_flies_when_the_other_end_is_pushed_down(float fromMiddle)
    {
        using Stage stage = Stage.Open<GooMeadowScene>();
        stage.Wait(5);
        float before = GooRoom.PlaceOf(GooKind.Gooey).Y;
        Vector2 end = OnScreen(World.Scenes.Find("seesaw")!.ToWorld(new Vector3(fromMiddle, 0, 0)).ToVector2());
        stage.Tap(end.X, end.Y);
        stage.Wait(0.4f);
        Assert.InRange(GooRoom.PlaceOf(GooKind.Gooey).Y, before + 1, 6);
    }

    static Vector2 OnScreen(Vector2 place) => place / Height * Screen.Height + Screen.Size / 2;
}
