using Pao.Rooms.Props;
using Pao.Rooms.Sandbox;

namespace Pao.Tests;

public sealed class SandboxTests : IDisposable
{
    Stage stage = null!;
    Artwork room = null!;

    public SandboxTests()
    {
        Preferences.DeleteAll();
        Open();
    }

    static IEnumerable<GameObject> Blocks => Sandbox_Controller.blocksInScene.Select(b => b.blockData.GameObject);

    public void Dispose()
    {
        stage.Dispose();
        Preferences.DeleteAll();
    }

    [Fact]
    public void A_tower_stands_where_it_stood_after_ten_visits()
    {
        Bake(900, 780);
        Choose(2);
        Bake(900, 690);
        Choose(3);
        Bake(1060, 760);
        stage.Wait(3);
        Vector3[] built = [.. Blocks.Select(b => b.Position)];
        Assert.Equal(3, built.Length);
        Assert.True(built[1].Y > built[0].Y + 0.5f);
        // Also when the app is killed now.
        Assert.Equal([1, 2, 3], ExtendedPlayerPrefs.GetIntArray("SandboxTools").Select(tool => tool + 1));
        for (int visit = 0; visit < 10; visit++)
        {
            Reopen();
            stage.Wait(1);
        }
        Assert.Equal(built.Length, Blocks.Count());
        Assert.All(Blocks.Zip(built), pair => Assert.InRange(Vector3.Distance(pair.First.Position, pair.Second), 0, 0.1f));

        // The last form is still the chosen one.
        Assert.True(room.Piece("tool-3").Need<Animator>().IsSet(Sandbox_Controller.Selected));
        Assert.False(room.Piece("tool-1").Need<Animator>().IsSet(Sandbox_Controller.Selected));
    }

    [Fact]
    public void Nothing_hangs_in_the_air_between_a_tower_and_the_lid()
    {
        Bake(996, 816);
        stage.Wait(1);
        Choose(4);
        Bake(996, 682);
        stage.Wait(1);
        Bake(1129, 682);
        stage.Wait(2);
        GameObject[] built = [.. Blocks];
        Assert.True(built[2].Position.Y < built[1].Position.Y - 0.4f);
    }

    /// <summary>As small children do, on one spot.</summary>
    [Fact]
    public void Fast_taps_leave_a_block_and_what_crumbles_makes_room_for_the_next()
    {
        for (int tap = 0; tap < 9; tap++) Tap(0.2f);
        GameObject block = Blocks.Single();
        Assert.False(block.Need<Sandbox_Block>().IsCollapsing);
        stage.Wait(1);
        for (int tap = 0; tap < 6; tap++) Tap(0.2f);
        Assert.True(Blocks.Single().Need<Sandbox_Block>().IsCollapsing);
        stage.Wait(0.8f);
        Tap(0.2f);
        Assert.False(Blocks.Single().Need<Sandbox_Block>().IsCollapsing);

        void Tap(float pause)
        {
            Vector3 point = Camera.Main!.WorldToScreen(room.Place(900, 800));
            stage.Tap(point.X, point.Y);
            stage.Wait(pause);
        }
    }

    [Fact]
    public void Sand_flies_in_grains_that_one_can_see()
    {
        Bake(900, 780);
        ParticleSystem puff = World.Scenes.FindAll<ParticleSystem>().Single(p => p.Name == "birth(Clone)");
        Assert.NotEqual(0, puff.Count);
        foreach (Particle grain in puff.Particles) Assert.InRange(grain.Size, 0.05f, 0.3f);
    }

    [Fact]
    public void Two_hands_bake_at_once_and_two_fingers_crumble_a_block_for_good()
    {
        Pat(800, 950);
        Assert.Equal(2, Blocks.Count());
        stage.Wait(1);
        Pat(800, 830);
        Assert.Equal([true, false], Blocks.Select(block => block.Need<Sandbox_Block>().IsCollapsing));

        void Pat(params float[] places)
        {
            for (int i = 0; i < 2; i++) stage.Finger(i).Press(Camera.Main!.WorldToScreen(room.Place(places[i], 800)).ToVector2());
            for (int i = 0; i < 2; i++) stage.Finger(i).Release();
        }
    }

    [Fact]
    public void An_emptied_sandbox_stays_empty()
    {
        Bake(900, 800);
        stage.Wait(1);
        Reopen();
        stage.Tap(Blocks.Single());
        Reopen();
        Assert.Empty(Blocks);
    }

    [Theory]
    [InlineData(2, 0, false)]
    [InlineData(2.6f, 12, true)]
    public void Only_a_hard_hit_of_another_block_breaks_one(float height, float speed, bool breaks)
    {
        Bake(900, 790);
        stage.Wait(1);
        GameObject low = Blocks.Single();
        Assert.False(low.Need<Sandbox_Block>().IsCollapsing);
        Bake(1080, 790);
        GameObject high = Blocks.Last();
        high.Position = low.Position + new Vector3(0, height, 0);
        high.Need<Rigidbody2D>().Velocity = new Vector2(0, -speed);
        stage.Wait(0.8f);
        Assert.Equal(breaks, low.Need<Sandbox_Block>().IsCollapsing);
    }

    [Fact]
    public void Mud_splashes_on_the_towel_until_the_water_is_turned_on()
    {
        var splats = World.Scenes.Find<ParticleDecalPool>()!.Need<ParticleSystem>();
        for (int i = 0; i < 27; i++)
        {
            room.Piece("mudpot").Need<MudJumper>().FireSplat();
            stage.Wait(0.5f);
        }
        Assert.Equal(ParticleDecalPool.maxDecals, splats.Count);
        Assert.True(room.Piece("dirt-3").IsActive);
        stage.Tap(room.Piece("handle"));
        stage.Wait(2.3f);
        Assert.Equal(0, splats.Count);
        Assert.False(room.Piece("dirt-1").IsActive || room.Piece("dirt-3").IsActive);
    }

    /// <summary>The suitcase's walls, which keep the blocks in, are higher than one sees.</summary>
    [Fact]
    public void The_handle_can_be_taken_right_beside_the_suitcase()
    {
        Vector3 rim = Camera.Main!.WorldToScreen(room.Place(630, 776));
        Assert.True(Picking.At(new Vector2(rim.X, rim.Y))!.IsWithin(room.Piece("shower")));
    }

    [Fact]
    public void Who_jumps_in_time_skips_on_and_who_waits_trips_and_may_start_again()
    {
        var skipper = room.Piece("jumper").Need<SkipRopeController>();
        const float tapTime = Stage.FrameTime * 8;
        void Tap() => stage.Tap(room.Piece("skipping"));
        Tap();
        stage.Wait(1.3f);
        for (int jump = 0; jump < 4; jump++)
        {
            Assert.False(skipper.isTripping);
            Tap();
            Assert.True(skipper.isJumping);
            stage.Wait(1.7f - tapTime);
        }
        stage.Wait(1);
        Assert.True(skipper.isTripping);

        // Left while it sits there, it waits on its feet.
        room.GameObject.IsActive = false;
        room.GameObject.IsActive = true;
        Assert.True(skipper is { isStarting: true, isTripping: false });
        Tap();
        stage.Wait(3);
        Assert.True(skipper.isTripping);
        Tap();
        stage.Wait(0.5f);
        Assert.False(skipper.isTripping || skipper.isStarting);
    }

    [Fact]
    public void The_rope_rests_after_a_stumble_also_when_the_first_tap_was_a_double_one()
    {
        GameObject place = room.Piece("skipping");
        stage.Tap(place);
        stage.Tap(place);
        stage.Wait(3);
        Assert.True(room.Piece("jumper").Need<SkipRopeController>().isTripping);
        Assert.Equal("Lies", place.Need<Animator>().CurrentState);
    }

    [Fact]
    public void The_horse_comes_back_from_the_hastiest_pull()
    {
        GameObject horse = room.Piece("horse");
        Vector3 home = horse.Position;
        Vector2 from = ScriptedFinger.PlaceOf(horse);
        stage.Press(from.X, from.Y);
        stage.MoveTo(200, 100, 0.1f);
        Assert.InRange(Vector3.Distance(home, horse.Position), 1, 2);
        stage.Release();
        for (int i = 0; i < 60; i++)
        {
            stage.Wait(0.1f);
            Assert.InRange(Vector3.Distance(home, horse.Position), 0, 2.5f);
        }
        Assert.Equal(0, Vector3.Distance(home, horse.Position), 0.1f);
    }

    void Open()
    {
        stage = Stage.Open<SandboxScene>();
        stage.Frame(2);
        room = World.Scenes.Find<Artwork>()!;
    }

    void Reopen()
    {
        stage.Dispose();
        Open();
    }

    void Choose(int form) => stage.Tap(room.Piece($"tool-{form}"));

    /// <summary>At a place of the drawing.</summary>
    void Bake(float x, float y)
    {
        Vector3 point = Camera.Main!.WorldToScreen(room.Place(x, y));
        stage.Tap(point.X, point.Y);
        stage.Wait(0.5f);
    }
}
