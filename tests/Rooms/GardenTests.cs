using Pao.Rooms;
using Pao.Rooms.Garden;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class GardenTests : IDisposable
{
    readonly Stage stage;
    readonly Artwork room;

    public GardenTests()
    {
        Calendar.TravelTo(new DateTime(2026, 6, 4, 15, 0, 10));
        Preferences.DeleteAll();
        (stage, room) = Open();
    }

    public void Dispose()
    {
        stage.Dispose();
        Calendar.TravelTo(null);
        Preferences.DeleteAll();
    }

    [Fact]
    public void The_ladybird_climbs_the_ladder_and_nothing_else()
    {
        GameObject ladybird = room.Piece("flowers-ladybird");
        Vector2 foot = ScriptedFinger.PlaceOf(ladybird);
        stage.Press(foot.X, foot.Y);
        stage.MoveTo(foot.X + 500, foot.Y + 900, 0.5f);
        stage.Wait(1);
        Assert.True(Vector3.Distance(room.Place(1184, 500), ladybird.Position) < 0.1f);
        stage.Release();
        stage.Wait(0.5f);
        Assert.True(ladybird.Need<AudioSource>().Pitch > 1.5f);
    }

    [Fact]
    public void The_cloud_rains_where_it_is()
    {
        GameObject puff = room.Piece("cloud-puff");
        stage.Wait(14);
        float away = puff.Position.X;
        stage.Tap(room.Piece("cloud"));
        for (int i = 0; i < 40; i++)
        {
            stage.Wait(0.1f);
            Assert.InRange(puff.Position.X, away - 0.5f, away + 0.5f);
        }
    }

    [Fact]
    public void A_hundred_wild_taps_leave_nothing_open_or_lost()
    {
        string[] changing = [.. Pot(1).plants.Concat(Pot(2).plants).Select(plant => plant.Name)];
        string[] visible = Visible();
        var random = new Random(5);
        for (int i = 0; i < 100; i++)
        {
            stage.Tap(random.Next(Screen.Width), random.Next(Screen.Height));
            stage.Frame(random.Next(20));
        }
        stage.Wait(12);
        // These stay as the child leaves them.
        if (!room.Piece("mushroom-folded").IsActive) stage.Tap(room.Piece("mushroom-black"));
        if (room.Piece("mushroom-light").IsActive) stage.Tap(room.Piece("mushroom-white"));
        if (!room.Piece("carrot-root").IsActive) stage.Tap(room.Piece("carrot"));
        stage.Wait(4);
        Assert.All(room.GameObject.GetAllInChildren<Prop>(), prop => Assert.True(prop.IsResting, $"{prop} should rest"));
        Assert.Equal(visible, Visible());

        string[] Visible() =>
            [.. room.GameObject.SelfAndDescendants().Where(o => o.IsActive && !changing.Contains(o.Name)).Select(o => o.Name)];
    }

    [Fact]
    public void A_pot_grows_the_next_plant_and_remembers_it()
    {
        GrowingPot pot = Pot(1);
        int first = Shown(pot);
        Assert.Equal(first, Preferences.GetInt(pot.Name, -1));
        stage.Tap(900, 60);
        Assert.Equal(first, Shown(pot));

        stage.Tap(pot.GameObject);
        int next = (first + 1) % pot.plants.Count;
        Assert.Equal(next, Shown(pot));
        Assert.True((next == 0 ? pot.emptySound : pot.growSound).IsPlaying);
        Assert.InRange(pot.growSound.Pitch, 0.7f, 1.3f);
        // Another one in the middle of growing.
        stage.Tap(pot.GameObject);
        stage.Wait(1.2f);
        next = (next + 1) % pot.plants.Count;
        Assert.Equal(Vector3.One, pot.plants[next].LocalScale);

        World.Scenes.Load(new GardenScene());
        stage.Frame();
        Assert.Equal(next, Shown(World.Scenes.Find<FlowerPot>()!));
    }

    [Theory]
    [InlineData(17), InlineData(int.MinValue), InlineData(null)]
    public void A_pot_that_remembers_something_impossible_starts_empty(int? stored)
    {
        if (stored is { } number) Preferences.SetInt("garden-pot-1", number);
        else Preferences.SetString("garden-pot-1", "a rose");
        World.Scenes.Load(new GardenScene());
        stage.Frame();
        Assert.Equal(0, Shown(World.Scenes.Find<FlowerPot>()!));
    }

    [Fact]
    public void A_grown_plant_has_an_act_of_its_own()
    {
        GrowingPot pot = Pot(2);
        while (Shown(pot) != 1) stage.Tap(pot.GameObject);
        GameObject plant = pot.plants[1];
        stage.Wait(0.5f);
        stage.Tap(plant);
        Assert.False(plant.Need<AudioSource>().IsPlaying, "It is still growing.");
        stage.Wait(1.1f);
        stage.Tap(plant);
        Assert.Equal("Animate", plant.Need<Animator>().CurrentState);
        Assert.Equal(1, Shown(pot));
    }

    [Fact]
    public void A_carrot_is_pulled_once_and_grows_back_when_asked()
    {
        GameObject carrot = room.Piece("carrot"), root = room.Piece("carrot-root");
        stage.Tap(carrot);
        stage.Frame(5);
        stage.Tap(carrot);
        stage.Wait(2);
        Assert.False(root.IsActive);
        stage.Wait(3);
        Assert.False(root.IsActive);
        stage.Tap(carrot);
        stage.Wait(2);
        Assert.True(root.IsActive);
        Assert.Equal("CarrotHalf_Idle", carrot.Need<Animator>().CurrentState);
    }

    [Fact]
    public void The_birds_of_the_lighthouse_take_turns()
    {
        GameObject house = room.Piece("lighthouse");
        string[] seen = [.. Enumerable.Range(0, 4).Select(_ =>
        {
            stage.Tap(house);
            stage.Frame(5);
            string state = house.Need<Animator>().CurrentState;
            stage.Tap(house);
            stage.Frame(2);
            Assert.Equal(state, house.Need<Animator>().CurrentState);
            stage.Wait(3);
            return state;
        })];
        Assert.Equal(["Chick", "Tit", "Pelican", "Chick"], seen);
    }

    [Fact]
    public void The_blue_bird_never_repeats_a_song()
    {
        GameObject bird = room.Piece("bluebird");
        var controller = bird.Need<BlueBirdController>();
        Clip? last = controller.audioList[0];
        for (int i = 0; i < 5; i++)
        {
            stage.Tap(bird);
            stage.Wait(1.3f);
            var source = bird.Need<AudioSource>();
            Assert.True(source.IsPlaying);
            Assert.NotSame(last, source.Clip);
            last = source.Clip;
            stage.Wait(6);
            Assert.False(source.IsPlaying);
        }
    }

    [Fact]
    public void The_red_flower_sleeps_at_night()
    {
        var sky = new GameObject("switch").Add(
            new DayNightEventManager { click = new Clip(1), switchToDayEffect = new Clip(1), switchToNightEffect = new Clip(1) });
        Animator flower = room.Piece("red-flower").Need<Animator>();
        sky.OnPointerDown(default);
        stage.Wait(1);
        Assert.Equal("Asleep", flower.CurrentState);
        stage.Tap(flower.GameObject);
        stage.Frame(2);
        Assert.Equal("ShakeAsleep", flower.CurrentState);
        sky.OnPointerDown(default);
        stage.Wait(4);
        Assert.Equal("Awake", flower.CurrentState);
    }

    [Fact]
    public void Nothing_hides_the_red_flowers_face()
    {
        Vector3 face = Camera.Main!.WorldToScreen(room.Piece("red-flower-eyes").Position);
        Assert.True(Picking.At(new Vector2(face.X, face.Y))!.IsWithin(room.Piece("red-flower")));
    }

    [Fact]
    public void A_butterfly_leans_into_its_flight_and_finds_home()
    {
        GameObject butterfly = room.Piece("butterfly-1"), sprites = room.Piece("butterfly-1-sprites");
        Vector3 home = butterfly.LocalPosition;
        Vector2 hand = ScriptedFinger.PlaceOf(butterfly);
        stage.Press(hand.X, hand.Y);
        stage.MoveTo(hand.X + 300, hand.Y + 100, 1);
        Assert.Equal(-1, sprites.LocalScale.X);
        Assert.Equal(30, butterfly.LocalAngle, 0.5f);
        stage.MoveTo(hand.X + 100, hand.Y + 200, 1);
        Assert.Equal((1, -30), (sprites.LocalScale.X, MathF.Round(butterfly.LocalAngle)));
        Assert.True(butterfly.Need<AudioSource>().IsPlaying);

        // Whoever takes it keeps it when the first lets go.
        ScriptedFinger other = stage.Finger(1);
        other.Press(ScriptedFinger.PlaceOf(butterfly));
        other.MoveTo(other.Position + new Vector2(60, 60), 0.2f);
        stage.Release();
        Vector3 before = butterfly.Position;
        other.MoveTo(other.Position + new Vector2(100, 0), 0.2f);
        Assert.Equal(1, butterfly.Position.X - before.X, 0.2f);
        other.Release();

        stage.Wait(2);
        hand = ScriptedFinger.PlaceOf(butterfly);
        stage.Drag(hand, hand + new Vector2(-200, 0));
        Vector3 there = butterfly.LocalPosition;
        stage.Wait(2.5f);
        Assert.Equal(there, butterfly.LocalPosition);
        stage.Wait(3);
        Assert.Equal(0, Vector3.Distance(home, butterfly.LocalPosition), 0.001f);
        Assert.Equal(0, butterfly.LocalAngle, 0.1f);
    }

    [Fact]
    public void A_butterfly_that_two_children_hold_follows_the_last_one_and_stays_with_the_other()
    {
        GameObject butterfly = room.Piece("butterfly-1"), sprites = room.Piece("butterfly-1-sprites");
        ScriptedFinger one = stage.Finger(), other = stage.Finger(1);
        one.Press(ScriptedFinger.PlaceOf(butterfly));
        one.MoveTo(new(900, 600), 0.3f);
        other.Press(ScriptedFinger.PlaceOf(butterfly));
        other.MoveTo(new(1130, 600), 0.3f);
        other.MoveTo(new(1030, 600), 0.3f);
        Assert.Equal(1, sprites.LocalScale.X);

        other.Release();
        stage.Frame();
        Assert.Equal(1030, Place().X, 60f);
        stage.Wait(1);
        Vector2 place = Place();
        Assert.InRange(Vector2.Distance(one.Position, place), 0, 100);
        one.MoveTo(new(700, 600), 0.3f);
        Assert.Equal(0, Vector2.Distance(place + new Vector2(-200, 0), Place()), 1f);
        Assert.True(butterfly.Need<AudioSource>().IsPlaying);

        Vector2 Place() => Camera.Main!.WorldToScreen(butterfly.Position).ToVector2();
    }

    [Fact]
    public void The_other_butterfly_hums_by_height_and_stays_until_the_room_is_left()
    {
        GameObject butterfly = room.Piece("butterfly-2");
        Vector3 home = butterfly.LocalPosition;
        Vector2 hand = ScriptedFinger.PlaceOf(butterfly);
        stage.Press(hand.X, hand.Y);
        foreach ((float y, float pitch) in ((float, float)[])[(200, 0.7f), (500, 0.85f), (900, 1)])
        {
            stage.MoveTo(900, y, 0.3f);
            Assert.Equal(pitch, stage.World.Mixer.Parameters[ButterflyHum.PitchShift]);
        }

        // Another child takes it over, and keeps it when the first lets go.
        ScriptedFinger other = stage.Finger(1);
        other.Press(ScriptedFinger.PlaceOf(butterfly));
        other.MoveTo(new(1500, 800), 0.3f);
        other.MoveTo(new(1300, 800), 0.3f);
        Assert.Equal(1, room.Piece("butterfly-2-sprites").LocalScale.X);
        stage.Release();
        other.MoveTo(new(1000, 600), 0.3f);
        Assert.Equal(0, Vector2.Distance(other.Position, Camera.Main!.WorldToScreen(butterfly.Position).ToVector2()), 30f);
        other.Release();
        Vector3 there = butterfly.LocalPosition;
        stage.Wait(6);
        Assert.Equal(there, butterfly.LocalPosition);
        GameObject canvas = butterfly.GetInParents<Canvas>()!.GameObject;
        canvas.IsActive = false;
        canvas.IsActive = true;
        Assert.Equal(home, butterfly.LocalPosition);
    }

    [Fact]
    public void A_tapped_butterfly_flutters_on_the_spot()
    {
        foreach (int number in (int[])[1, 2])
        {
            GameObject butterfly = room.Piece($"butterfly-{number}"), sprites = room.Piece($"butterfly-{number}-sprites");
            Vector3 rest = sprites.Position;
            stage.Tap(butterfly);
            stage.Wait(0.2f);
            Assert.True(butterfly.Need<AudioSource>().IsPlaying && sprites.Position.Y > rest.Y);
            stage.Wait(2);
            Assert.False(butterfly.Need<AudioSource>().IsPlaying);
            Assert.Equal(rest.Y, sprites.Position.Y, 0.01f);
        }
    }

    [Fact]
    public void A_butterfly_that_is_tapped_all_the_way_home_rests_there()
    {
        GameObject butterfly = room.Piece("butterfly-1");
        stage.Drag(ScriptedFinger.PlaceOf(butterfly), new(900, 600));
        stage.Wait(4.5f);
        for (int tap = 0; tap < 6; tap++)
        {
            stage.Tap(butterfly);
            stage.Wait(0.15f);
        }
        stage.Wait(3);
        Assert.False(butterfly.Need<AudioSource>().IsPlaying);
    }

    [Fact]
    public void The_spider_springs_back_on_its_thread_wherever_the_room_stands()
    {
        GameObject spider = room.Piece("spider"), canvas = spider.GetInParents<Canvas>()!.GameObject;
        stage.Wait(6);
        Vector3 rest = spider.LocalPosition;
        Vector2 hand = ScriptedFinger.PlaceOf(spider);
        stage.Press(hand.X, hand.Y);
        stage.MoveTo(hand.X + 60, hand.Y - 250, 0.4f);
        stage.Wait(0.5f);
        Assert.True(spider.LocalPosition.Y < rest.Y - 1);
        stage.Release();
        Assert.True(spider.Need<AudioSource>().IsPlaying);
        stage.Wait(6);
        Assert.Equal(0, Vector3.Distance(rest, spider.LocalPosition), 0.1f);

        canvas.Position += new Vector3(60, 0, 0);
        stage.Wait(1);
        Assert.Equal(0, Vector3.Distance(rest, spider.LocalPosition), 0.1f);
    }

    [Fact]
    public void A_spider_that_two_fingers_hold_follows_the_last_one_and_hangs_free_when_the_room_was_left()
    {
        GameObject spider = room.Piece("spider");
        stage.Wait(6);
        Vector3 rest = spider.LocalPosition;
        Vector2 hand = ScriptedFinger.PlaceOf(spider);
        stage.Finger(1).Press(hand);
        stage.Finger(2).Press(hand);
        stage.Finger(2).MoveTo(hand + new Vector2(0, -250), 0.4f);
        stage.Finger(1).Release();
        stage.Wait(0.5f);
        Assert.True(spider.LocalPosition.Y < rest.Y - 1);

        room.GameObject.IsActive = false;
        stage.Finger(2).Release();
        room.GameObject.IsActive = true;
        stage.Wait(6);
        Assert.Equal(0, Vector3.Distance(rest, spider.LocalPosition), 0.1f);
    }

    GrowingPot Pot(int number) => room.Piece($"garden-pot-{number}").Need<GrowingPot>();

    static int Shown(GrowingPot pot) => pot.plants.FindIndex(plant => plant.IsActive);

    static (Stage, Artwork) Open()
    {
        Stage stage = Stage.Open<GardenScene>();
        return (stage, World.Scenes.Find<Artwork>()!);
    }
}
