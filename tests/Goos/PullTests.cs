using Pao.Goos;

namespace Pao.Tests;

public class PullTests
{
    [Theory]
    [InlineData(false, 2.5f), InlineData(true, 7)]
    public void A_goo_walks_where_it_is_sent_and_is_put_there_when_something_is_in_its_way(bool isBlocked, float seconds)
    {
        using Stage stage = Open(isBlocked ? [(new(0, -4), new(1, 8))] : []);
        GameObject goo = GooRoom.Goo(GooKind.Bouncy);
        goo.Need<MoveToScript>().MoveTo(new Vector3(4, -4, 0));
        stage.Wait(0.2f);
        Assert.True(goo.Need<MoveToScript>().IsWalking);
        stage.Wait(seconds);
        Assert.False(goo.Need<MoveToScript>().IsWalking);
        Assert.Equal(4, GooRoom.PlaceOf(GooKind.Bouncy).X, 3.6f);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Who_sit_on_both_seats_change_places_and_stay_whole(bool isCarousel)
    {
        using Stage stage = Open();
        (Vector2 first, Vector2 second) = (GooRoom.PlaceOf(GooKind.Bouncy), GooRoom.PlaceOf(GooKind.Gooey));
        GooRoom.Goo(GooKind.Gooey).Position += new Vector3(0, 4, 0);
        var seats = new GameObject("seats");
        SwapperManager manager = isCarousel
            ? seats.Add(new MechanicalSwapperManager { caruselPivot = new GameObject("disc") })
            : seats.Add<SwapperManager>();
        manager.swappers = [Seat(first), Seat(second)];
        Put(GooKind.Sturdy, first + new Vector2(0, 1.7f)); // a visitor that only touches the seat
        Put(GooKind.Sturdy, new(-12, 4));
        Put(GooKind.Gooey, second);
        stage.Wait(1.5f);
        Assert.Equal(second.X, GooRoom.PlaceOf(GooKind.Bouncy).X, 0.6f);
        Assert.Equal(first.X, GooRoom.PlaceOf(GooKind.Gooey).X, 0.6f);
        Assert.All(World.Scenes.FindAll<GooSkin>(), skin => Assert.InRange(skin.Stretch.X, 0.85f, 1.2f));
        stage.Wait(3);
        Assert.Equal(second.X, GooRoom.PlaceOf(GooKind.Bouncy).X, 0.6f); // and not back again

        void Put(string goo, Vector2 at)
        {
            GooRoom.Goo(goo).Position = new Vector3(at, 0);
            stage.Wait(0.1f);
        }

        Swapper Seat(Vector2 at)
        {
            GameObject seat = Area("seat", at, 0.8f);
            return seat.Add(new Swapper { manager = manager, look = seat });
        }
    }

    [Fact]
    public void Only_the_sticky_goo_drags_a_loose_thing_until_she_pulls_too_hard()
    {
        using Stage stage = Open();
        Vector2 at = GooRoom.PlaceOf(GooKind.Sticky) + new Vector2(0, 2);
        GameObject apple = Area("apple", at, 1);
        apple.Add(new Rigidbody2D { Mass = 0.3f, Drag = 3 });
        var tether = apple.Add(new StickyTetherScript
        {
            breakDistance = 2.5f,
            setParentKinematic = false,
            stickSound = new Clip(1),
            unstickSound = new Clip(1),
        });
        Drag(GooKind.Sticky, at, 0.5f);
        Assert.True(tether.IsHeld);
        Drag(GooKind.Sticky, at + new Vector2(6, 0), 3);
        Assert.True(apple.Position.X > at.X + 2);
        GooRoom.Goo(GooKind.Sticky).Position += new Vector3(4, 0, 0);
        stage.Frame(2);
        Assert.False(tether.IsHeld);

        void Drag(string goo, Vector2 to, float seconds)
        {
            stage.Finger().Drag(GooRoom.OnScreen(GooRoom.PlaceOf(goo)), GooRoom.OnScreen(to), seconds);
            stage.Wait(0.3f);
        }
    }

    [Fact]
    public void A_greedy_mushroom_has_its_apple_back_once_its_hand_is_there()
    {
        using Stage stage = LevelStage.Open("autumn_03");
        stage.Wait(0.5f);
        Mushroom2 mushroom = World.Scenes.Find<Mushroom2>()!;
        GameObject sticky = World.Scenes.Find(GooKind.Sticky)!;
        Vector2 place = mushroom.Position.ToVector2();
        Vector2 side = World.Scenes.Find<LevelPlay>()!.plan.Spot(mushroom.GameObject.Parent!.Name + " side");
        Put(side);
        Assert.True(mushroom.isConnected);
        Put(side + Vector2.Normalize(side - place) * 1.2f);
        Assert.False(mushroom.isConnected);
        stage.Wait(0.5f);
        mushroom.Unstick();
        Assert.False(mushroom.isConnected);
        stage.Wait(1.5f);
        Assert.True(mushroom.isConnected);

        void Put(Vector2 there)
        {
            sticky.Position = new Vector3(there, 0);
            stage.Frame(3);
        }
    }

    [Fact]
    public void A_stone_hand_snatches_at_the_air_once_and_holds_whoever_comes_by_just_then()
    {
        using Stage stage = LevelStage.Open("temple_09");
        GameObject hand = World.Scenes.Find("hand-1")!, open = hand.FindAnywhere("hand-open")!;
        int snatches = 0;
        for (int frame = 0; frame < 300; frame++)
        {
            bool wasOpen = open.IsActive;
            stage.Frame();
            if (wasOpen && !open.IsActive) snatches++;
        }
        Assert.Equal(1, snatches);

        stage.Tap(hand);
        Assert.False(open.IsActive);
        World.Scenes.Find(GooKind.Bouncy)!.Position = hand.Position;
        stage.Wait(1.5f);
        Assert.False(open.IsActive);
        stage.Wait(1);
        Assert.True(open.IsActive);
    }

    [Fact]
    public void A_sneeze_blows_everybody_away_but_the_sturdy_one()
    {
        using Stage stage = Open();
        Vector2[] before = [.. GooKind.All.Select(kind => GooRoom.PlaceOf(kind.Name))];
        Area("nose", new(0, 0), 12).Add(new SelectiveRepulsionScript { forceMultiplier = 20 });
        stage.Wait(0.5f);
        bool[] hasMoved = [.. GooKind.All.Select((kind, i) => Vector2.Distance(before[i], GooRoom.PlaceOf(kind.Name)) > 0.5f)];
        Assert.Equal([true, true, true, false], hasMoved);
    }

    [Theory]
    [InlineData(true, GooKind.Sturdy, true), InlineData(false, GooKind.Sturdy, false), InlineData(false, GooKind.Gooey, true)]
    public void A_wind_that_is_meant_for_goos_howls_also_around_the_one_who_stands_fast(bool justAffectGoos, string goo, bool howls)
    {
        using Stage stage = Open();
        GameObject wind = Area("wind", GooRoom.PlaceOf(goo), 1);
        var howl = wind.Add(new AudioSource { Clip = new Clip(Mixer.Rate) });
        wind.Add(new SelectiveRepulsionScript { justAffectGoos = justAffectGoos });
        stage.Wait(0.1f);
        Assert.Equal(howls, howl.IsPlaying);
    }

    [Theory]
    [InlineData(true, GooKind.Bouncy, true), InlineData(true, GooKind.Sticky, false)]
    [InlineData(false, GooKind.Bouncy, true), InlineData(false, GooKind.Sticky, true)]
    public void A_puddle_holds_whoever_it_is_for_and_nobody_once_out_of_it(bool isSlime, string goo, bool isHeld)
    {
        using Stage stage = Open();
        GameObject puddle = Area("puddle", GooRoom.PlaceOf(goo), 1.5f);
        float free = GooRoom.Goo(goo).Need<Rigidbody2D>().Drag;
        if (isSlime) puddle.Add(new SlimeywallScript2 { squelch = new Clip(1) });
        else puddle.Add(new DragSetScript { squelch = new Clip(1) });
        stage.Wait(0.2f);
        Assert.Equal(isHeld, GooRoom.Goo(goo).Need<Rigidbody2D>().Drag > free);
        Vector2 start = GooRoom.PlaceOf(goo);
        stage.Finger().Drag(GooRoom.OnScreen(start), GooRoom.OnScreen(start + new Vector2(0, 3)), 4);
        Assert.True(GooRoom.PlaceOf(goo).Y > start.Y + 0.5f); // but everybody can creep on
        puddle.Position = Vector3.Zero;
        stage.Wait(0.2f);
        Assert.Equal(free, GooRoom.Goo(goo).Need<Rigidbody2D>().Drag);
    }

    [Fact]
    public void Once_the_chalk_ship_is_whole_it_sets_sail_and_the_way_is_free()
    {
        using Stage stage = LevelStage.Open("coast_castle_puzzle");
        stage.Wait(0.5f);
        Collider2D door = World.Scenes.Find<DoorScript2>()!.solid;
        foreach (StoneScript part in World.Scenes.FindAll<StoneScript>())
        {
            Assert.False(door.IsTrigger);
            part.Position = new Vector3(part.end, 0);
            stage.Wait(0.2f);
        }
        stage.Wait(2);
        Assert.True(door.IsTrigger);
    }

    static Stage Open(params (Vector2, Vector2)[] walls)
    {
        Stage stage = GooRoom.Open(kind => new(-4 + 8 * (GooKind.IndexOf(kind.Name) % 2), GooKind.IndexOf(kind.Name) < 2 ? -4 : 4), walls);
        stage.Wait(0.3f);
        return stage;
    }

    static GameObject Area(string name, Vector2 at, float radius)
    {
        var area = new GameObject(name) { Layer = GooLayers.Touchable, Position = new Vector3(at, 0) };
        area.Add(new CircleCollider2D { Radius = radius, IsTrigger = true });
        return area;
    }

    /// <summary>He runs ahead through their gate and round the end of the next wall, where none of them sees him any more.</summary>
    [Fact]
    public void Goslings_go_round_walls_as_whoever_they_follow_did()
    {
        using Stage stage = LevelStage.Open("autumn_12");
        stage.Wait(0.5f);
        GameObject bouncy = World.Scenes.Find(GooKind.Bouncy)!;
        LevelStage.Drag(stage, bouncy, Place(450, 240));
        stage.Wait(4);
        foreach ((int x, int y) in ((int, int)[])[(650, 320), (820, 400), (960, 420), (1100, 470), (1310, 510), (1330, 690), (1130, 690)])
        {
            bouncy.Position = Place(x, y);
            stage.Wait(0.1f);
        }
        stage.Wait(9);
        for (int i = 1; i <= 5; i++) Assert.InRange(World.Scenes.Find($"gosling-{i}")!.Position.Y, Place(0, 790).Y, Place(0, 570).Y);

        static Vector3 Place(int x, int y) => new Vector3(x - 960, 540 - y, 0) / LevelPlan.Unit;
    }
}
