using Pao.Goos;

namespace Pao.Tests;

public class GooTests
{
    static readonly Vector2[] corners = [new(-6, 4), new(6, 4), new(-6, -4), new(6, -4)];

    static Vector2 Apart(GooKind kind) => corners[GooKind.IndexOf(kind.Name)];

    /// <summary>Every level is built on this.</summary>
    [Theory]
    [InlineData(GooKind.Gooey, 1.25f, true), InlineData(GooKind.Bouncy, 1.25f, false), InlineData(GooKind.Sticky, 1.25f, false)]
    [InlineData(GooKind.Bouncy, 1.75f, true), InlineData(GooKind.Sticky, 1.75f, true), InlineData(GooKind.Sturdy, 1.75f, false)]
    [InlineData(GooKind.Sturdy, 2.2f, true)]
    public void A_gap_lets_only_some_through(string goo, float gap, bool fits)
    {
        float side = 5 + gap / 2;
        using Stage stage = GooRoom.Open(kind => kind.Name == goo ? new(-5, 0) : new(-14, 8 - 5 * GooKind.IndexOf(kind.Name)),
            (new(0, side), new(2, 10)), (new(0, -side), new(2, 10)));
        stage.Finger().Press(GooRoom.OnScreen(new(-5, 0)));
        for (float x = -5; x < 6; x += 0.1f) stage.Finger().MoveTo(GooRoom.OnScreen(new(x, 0)));
        stage.Wait(1);
        Assert.Equal(fits, GooRoom.PlaceOf(goo).X > 2);
    }

    [Fact]
    public void However_wildly_fingers_tear_at_them_skins_stay_whole_and_round_again()
    {
        using Stage stage = GooRoom.Open(Apart, (new(0, 9.5f), new(34, 1)), (new(0, -9.5f), new(34, 1)), (new(-17, 0), new(1, 20)),
            (new(17, 0), new(1, 20)), (new(0, 2), new(1, 7)), (new(8, -3), new(6, 1)));
        var random = new Random(5);
        ScriptedFinger[] fingers = [stage.Finger(0), stage.Finger(1), stage.Finger(2)];
        for (int round = 0; round < 12; round++)
        {
            for (int i = 0; i < 3; i++) fingers[i].Press(GooRoom.OnScreen(GooRoom.PlaceOf(GooKind.All[(i + round) % 4].Name)));
            for (int move = 0; move < 4; move++)
            {
                foreach (ScriptedFinger finger in fingers) finger.MoveTo(GooRoom.OnScreen(new(random.Next(-16, 17), random.Next(-8, 9))));
                stage.Wait(0.3f);
            }
            foreach (ScriptedFinger finger in fingers) finger.Release();
        }
        stage.Wait(1.5f);
        foreach (GooSkin skin in World.Scenes.FindAll<GooSkin>())
        {
            Assert.InRange(skin.Stretch.X, 0.8f, 1.25f);
            Assert.InRange(skin.Stretch.Y, 0.8f, 1.25f);
        }
        Assert.InRange(World.Scenes.FindAll<GooScript>().Sum(goo => goo.Repairs), 0, 40);
    }

    [Fact]
    public void A_ring_that_lies_doubled_on_one_side_finds_its_shape_again()
    {
        using Stage stage = GooRoom.Open(Apart);
        GooScript goo = GooRoom.Goo(GooKind.Sturdy).Need<GooScript>();
        foreach (WallScript node in goo.originalBorderTransforms)
            node.LocalPosition = new Vector3(MathF.Abs(node.LocalPosition.X) + 0.2f, node.LocalPosition.Y, 0);
        stage.Wait(0.5f);
        Assert.InRange(goo.skin.Stretch.X, 0.9f, 1.1f);
    }

    [Theory]
    [InlineData(5, 0), InlineData(9, 0), InlineData(9, 3)]
    public void However_hard_she_is_thrown_at_a_rock_sturdy_stays_in_one_piece(float reach, float aside)
    {
        using Stage stage = LevelStage.Open("forest_04");
        BreakableWallScript rock = World.Scenes.Find<BreakableWallScript>()!;
        GameObject sturdy = World.Scenes.Find(GooKind.Sturdy)!;
        GooSkin skin = sturdy.GetInChildren<GooSkin>()!;
        for (int bump = 0; bump < 2; bump++)
        {
            sturdy.Position = new Vector3(rock.solid.Bounds.Center - new Vector2(3, 0), 0);
            stage.Wait(0.5f);
            LevelStage.Drag(stage, sturdy, sturdy.Position + new Vector3(reach, aside, 0), 0.2f);
            for (int frame = 0; frame < 60; frame++)
            {
                stage.Frame();
                Assert.InRange(MathF.Min(skin.Stretch.X, skin.Stretch.Y), 0.7f, 1.1f);
            }
        }
        Assert.True(rock.IsBroken);
    }

    [Fact]
    public void Without_a_ring_a_blob_is_stiff_and_nodes_can_change_their_neighbours()
    {
        GooScript stiff = null!, restless = null!;
        using Stage stage = Stage.Open(scene =>
        {
            (stiff, restless) = (Blob(-5), Blob(5));
            (stiff.createWall, restless.reconnectJoints) = (false, true);

            GooScript Blob(float x) => GooBuilder.Build(scene, GooKind.All[0], new Vector2(x, 0)).Need<GooScript>();
        });
        stage.Wait(0.5f);
        Assert.Empty(stiff.originalBorderTransforms);
        Assert.Equal(restless.skin.Extent.X, stiff.skin.Extent.X, 0.2f);
        WallScript[] nodes = restless.originalBorderTransforms;
        Assert.Equal(nodes[1].Need<Rigidbody2D>(), nodes[0].GameObject.GetAll<DistanceJoint2D>()[1].ConnectedBody);
    }

    [Fact]
    public void A_halo_shows_whom_a_finger_holds()
    {
        using Stage stage = GooRoom.Open(Apart);
        GameObject halo = GooRoom.Goo(GooKind.Bouncy).GetInChildren<MoveStartScript>()!.moveHalo;
        stage.Finger().Press(GooRoom.OnScreen(GooRoom.PlaceOf(GooKind.Bouncy)));
        stage.Wait(0.5f);
        Assert.True(halo.IsActive && halo.Need<SpriteRenderer>().Color.A > 100);
        stage.Finger().Release();
        stage.Wait(0.5f);
        Assert.Equal(0, halo.Need<SpriteRenderer>().Color.A);
    }

    /// <summary>What has almost come to rest moves in no direction, and its skin must not get lost on that.</summary>
    [Fact]
    public void A_skin_that_hardly_moves_any_more_stays_where_it_is()
    {
        var dough = new Dough(GooKind.All[0].Jelly);
        foreach (float speed in (float[])[3, 1e-23f, 0, 1]) dough.Move(new Vector2(speed, 0), Stage.FrameTime);
        Assert.True(float.IsFinite(dough.At(Vector2.UnitX).Factor));
    }

    [Fact]
    public void A_skin_that_snaps_back_from_a_finger_is_dented_but_not_notched()
    {
        foreach (GooKind kind in GooKind.All)
        {
            var dough = new Dough(kind.Jelly);
            float deepest = 0;
            for (int frame = 0; frame < 60; frame++)
            {
                if (frame < 20) dough.Pull(0, Vector2.UnitX, 0.9f);
                dough.Move(Vector2.Zero, Stage.FrameTime);
                deepest = MathF.Min(deepest, dough.At(Vector2.UnitX).Reach);
            }
            Assert.InRange(deepest, -0.4f, -0.2f);
        }
    }

    [Fact]
    public void A_second_finger_takes_a_goo_over_when_the_first_one_leaves()
    {
        using Stage stage = GooRoom.Open(Apart);
        Vector2 start = GooRoom.PlaceOf(GooKind.Bouncy);
        stage.Finger(0).Press(GooRoom.OnScreen(start));
        stage.Finger(1).Press(GooRoom.OnScreen(start + new Vector2(0.8f, 0)));
        stage.Finger(0).Release();
        stage.Frame(3);
        stage.Finger(1).MoveTo(GooRoom.OnScreen(start + new Vector2(5, 0)), 0.5f);
        stage.Wait(1);
        Assert.InRange(GooRoom.PlaceOf(GooKind.Bouncy).X, start.X + 4, start.X + 6);
    }

    [Fact]
    public void A_hand_that_rests_on_a_goo_leaves_it_to_a_finger_and_has_it_back_afterwards()
    {
        using Stage stage = GooRoom.Open(Apart);
        Vector2 start = GooRoom.PlaceOf(GooKind.Bouncy), there = start + new Vector2(5, 0);
        stage.Finger(0).Press(GooRoom.OnScreen(start));
        stage.Wait(1.2f);
        stage.Finger(1).Press(GooRoom.OnScreen(start + new Vector2(0.5f, 0)));
        stage.Finger(1).MoveTo(GooRoom.OnScreen(there), 0.5f);
        stage.Wait(1);
        Assert.InRange(GooRoom.PlaceOf(GooKind.Bouncy).X, there.X - 1, there.X + 1);
        stage.Finger(1).MoveTo(GooRoom.OnScreen(start), 0.5f);
        stage.Wait(1);
        stage.Finger(1).Release();
        stage.Frame(3);
        stage.Finger(0).MoveTo(GooRoom.OnScreen(there), 0.5f);
        stage.Wait(1);
        Assert.InRange(GooRoom.PlaceOf(GooKind.Bouncy).X, there.X - 1, there.X + 1);
    }

    [Fact]
    public void What_the_level_has_taken_from_a_finger_the_finger_must_take_anew()
    {
        using Stage stage = GooRoom.Open(Apart);
        Vector2 start = GooRoom.PlaceOf(GooKind.Gooey), there = start + new Vector2(-5, 0);
        stage.Finger().Press(GooRoom.OnScreen(start));
        GooRoom.Goo(GooKind.Gooey).SendMessage(Messages.LoseTouch);
        stage.Finger().MoveTo(GooRoom.OnScreen(there), 0.3f);
        stage.Wait(0.5f);
        Assert.Equal(start.X, GooRoom.PlaceOf(GooKind.Gooey).X, 1f);
        stage.Finger().Release();
        stage.Finger().Drag(GooRoom.OnScreen(GooRoom.PlaceOf(GooKind.Gooey)), GooRoom.OnScreen(there), 1);
        Assert.NotEqual(start.X, GooRoom.PlaceOf(GooKind.Gooey).X, 1f);
    }

    [Fact]
    public void Who_is_stunned_flies_away_and_cannot_be_held_for_two_seconds()
    {
        using Stage stage = GooRoom.Open(Apart);
        GameObject goo = GooRoom.Goo(GooKind.Sticky);
        Vector2 start = GooRoom.PlaceOf(GooKind.Sticky);
        goo.SendMessage(Messages.Stun, new Vector2(-1, 0));
        goo.SendMessage(Messages.Stun, new Vector2(1, 0)); // one is enough
        stage.Wait(1);
        Assert.True(GooRoom.PlaceOf(GooKind.Sticky).X > start.X + 0.5f);
        Assert.False(Takes());
        stage.Wait(1.1f);
        Assert.True(Takes());

        bool Takes()
        {
            stage.Finger().Press(GooRoom.OnScreen(GooRoom.PlaceOf(GooKind.Sticky)));
            stage.Frame(2);
            bool isHeld = goo.Find("Handle")!.Need<TouchHandleScript>().TouchActive;
            stage.Finger().Release();
            return isHeld;
        }
    }

    [Fact]
    public void Asleep_it_snores_a_little_and_then_sleeps_soundly()
    {
        using Stage stage = GooRoom.Open(Apart);
        int snores = 0;
        World.Current.Mixer.Ordered = (_, order) => snores += order is { Kind: OrderKind.Start, Clip.Name: "bouncy-snore-1" } ? 1 : 0;
        stage.Wait(60);
        Assert.Equal(6, snores);
    }

    [Fact]
    public void Left_alone_it_gets_bored_and_falls_asleep_and_a_poke_wakes_it_laughing()
    {
        using Stage stage = GooRoom.Open(Apart);
        GooMind mind = GooRoom.Goo(GooKind.Bouncy).Need<GooMind>();
        stage.Wait(4);
        Assert.True(mind.emotions.IsBored);
        stage.Wait(24);
        Assert.True(mind.IsAsleep);
        var lostSounds = new LostSounds();
        stage.Finger().Tap(GooRoom.OnScreen(GooRoom.PlaceOf(GooKind.Bouncy)));
        Assert.True(mind is { IsAsleep: false, IsLaughing: true });
        lostSounds.AssertNone(chances: 0);
    }

    /// <summary>Little fingers lift between their strokes. Whoever comes back later, or tugs it along, doesn't tickle.</summary>
    [Theory]
    [InlineData(0.5f, 0.1f, true), InlineData(0.5f, 0.6f, false), InlineData(3, 0.1f, false)]
    public void Who_strokes_a_goo_again_and_again_tickles_it(float beyondMiddle, float pause, bool laughs)
    {
        using Stage stage = GooRoom.Open(Apart);
        GooMind mind = GooRoom.Goo(GooKind.Bouncy).Need<GooMind>();
        bool hasLaughed = false;
        for (int stroke = 0; stroke < 8; stroke++)
        {
            Vector2 middle = GooRoom.PlaceOf(GooKind.Bouncy);
            stage.Drag(GooRoom.OnScreen(middle - new Vector2(0.5f, 0)), GooRoom.OnScreen(middle + new Vector2(beyondMiddle, 0)), 0.15f);
            stage.Wait(pause);
            hasLaughed |= mind.IsLaughing;
        }
        Assert.Equal(laughs, hasLaughed);
    }

    [Fact]
    public void A_touched_goo_speaks_out_although_it_is_squeezed()
    {
        using Stage stage = GooRoom.Open(Apart);
        stage.Wait(2);
        var voice = GooRoom.Goo(GooKind.Gooey).GetInChildren<GooAudioScript>()!;
        voice.voiceCooldown = 0;
        voice.voice.Stop();
        stage.Finger().Press(GooRoom.OnScreen(GooRoom.PlaceOf(GooKind.Gooey)));
        stage.Wait(0.4f);
        Assert.True(voice.IsTalking);
        Assert.Contains("touch", voice.voice.Clip!.Name);
    }

    [Fact]
    public void Every_sound_that_a_goo_is_asked_for_exists_for_somebody()
    {
        using Stage stage = GooRoom.Open(Apart);
        GooAudioScript[] voices = [.. World.Scenes.FindAll<GooAudioScript>()];
        Assert.All(voices, voice => Assert.True(Says(voice, "Giggle")));
        Assert.All(GooAudioScript.Sounds, sound => Assert.Contains(voices, voice => Says(voice, sound)));

        bool Says(GooAudioScript voice, string sound)
        {
            for (int i = 0; i < 10 && !voice.IsTalking; i++)
            {
                stage.Wait(1.1f);
                voice.PlaySound(sound);
            }
            bool isTalking = voice.IsTalking;
            voice.voice.Stop();
            return isTalking;
        }
    }
}
