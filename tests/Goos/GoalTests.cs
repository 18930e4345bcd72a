using Pao.Goos;

namespace Pao.Tests;

public class GoalTests
{
    [Fact]
    public void Only_who_is_in_the_bath_counts_and_then_all_take_their_seats_whatever_fingers_do()
    {
        using Stage stage = LevelStage.Open("forest_00");
        stage.Wait(0.5f);
        GoalScript bath = World.Scenes.Find<GoalScript>()!;
        Vector3 far = bath.Position + new Vector3(-8, 0, 0), edge = bath.Position + new Vector3(-3.6f, 0, 0);
        Put(bath.goos[1], far);
        Put(bath.goos[0], bath.Position);
        for (int i = 2; i < 4; i++) Put(bath.goos[i], bath.Position + new Vector3(i - 2.5f, 2, 0));
        Put(bath.goos[0], far + new Vector3(0, 3, 0));
        Put(bath.goos[1], edge);
        Assert.Equal(3, bath.GetGooCount());
        Assert.False(bath.levelFinished);

        Put(bath.goos[0], edge + new Vector3(1, -1.5f, 0));
        Assert.True(bath.levelFinished);
        stage.Finger().Press(Camera.Main!.WorldToScreen(bath.goos[1].Position).ToVector2());
        stage.Finger().MoveTo(Camera.Main!.WorldToScreen(far).ToVector2(), 1);
        stage.Wait(4);
        Assert.All(bath.goos, goo => Assert.InRange(Vector3.Distance(goo.Position, bath.Position), 0, 2.8f));

        void Put(GameObject goo, Vector3 place)
        {
            goo.Position = place;
            stage.Wait(0.15f);
        }
    }

    [Fact]
    public void Sticky_stays_in_the_bath_wherever_she_has_clung_before()
    {
        using Stage stage = LevelStage.Open("castle_00");
        Vector3 bath = World.Scenes.Find<GoalScript>()!.Position;
        GameObject sticky = World.Scenes.Find(GooKind.Sticky)!;
        sticky.Position = bath + new Vector3(0, 3.8f, 0);
        stage.Wait(4);
        sticky.Position = bath + new Vector3(0, 3, 0);
        stage.Wait(6);
        Assert.InRange(Vector3.Distance(sticky.Position, bath), 0, 2.8f);
    }

    /// <summary>One is enough there, and the others may have fallen asleep meanwhile.</summary>
    [Fact]
    public void After_the_castles_finale_a_fanfare_sounds_and_all_cheer_in_the_bath()
    {
        using Stage stage = LevelStage.Open("castle_15");
        stage.Wait(25);
        GoalScript bath = World.Scenes.Find<GoalScript>()!;
        Assert.Contains(bath.goos, goo => goo.Need<GooMind>().IsAsleep);
        bath.goos[0].Position = bath.Position;
        stage.Wait(0.2f);
        Assert.Contains(World.Scenes.FindAll<AudioSource>(), source => source is { IsPlaying: true, Clip.Name: "fanfare" });
        foreach (float later in (float[])[0.5f, 8])
        {
            stage.Wait(later);
            Assert.All(bath.goos, goo => Assert.InRange(Vector3.Distance(goo.Position, bath.Position), 0, 2.8f));
            Assert.All(bath.goos, goo => Assert.True(goo.Need<EmotionController>().IsJumping && !goo.Need<GooMind>().IsAsleep));
            Assert.All(bath.goos, goo => Assert.Equal(0, goo.GetInChildren<MoveStartScript>()!.halo.Need<SpriteRenderer>().Color.A));
        }
    }

    [Fact]
    public void Who_is_afraid_of_a_net_calms_down_away_from_it_and_cheers_in_the_bath_once_it_is_torn()
    {
        using Stage stage = LevelStage.Open("beach_03");
        GoalScript bath = World.Scenes.Find<GoalScript>()!;
        Vector3 net = World.Scenes.Find<WebScript>()!.Position;
        GameObject bouncy = World.Scenes.Find(GooKind.Bouncy)!, sticky = World.Scenes.Find(GooKind.Sticky)!;
        EmotionController face = sticky.Need<EmotionController>();
        stage.Wait(0.3f);
        foreach ((float beside, float later) in ((float, float)[])[(1.6f, 2.2f), (5, 2.2f), (-1.6f, 0.2f)]) // at last on the bath's rim
        {
            sticky.Position = net + new Vector3(0, beside, 0);
            stage.Wait(later);
            Assert.Equal(beside < 2, face.IsFrightened);
        }
        bouncy.Position = net;
        stage.Wait(0.2f);
        bouncy.Position = bath.Position;
        stage.Wait(3);
        Assert.True(bath.levelFinished);
        Assert.All(bath.goos, goo => Assert.True(goo.Need<EmotionController>() is { IsJumping: true, IsFrightened: false }));
    }

    [Fact]
    public void Leaves_over_a_crystal_keep_all_from_it_until_bouncy_comes()
    {
        using Stage stage = LevelStage.Open("autumn_01");
        stage.Wait(0.5f);
        CollectableScript crystal = World.Scenes.Find<CollectableScript>()!;
        foreach (string goo in (string[])[GooKind.Gooey, GooKind.Bouncy])
        {
            Assert.False(crystal.CollectiblePickedUpFirstTime);
            World.Scenes.Find(goo)!.Position = crystal.Position;
            stage.Wait(0.3f);
        }
        Assert.True(crystal.CollectiblePickedUpFirstTime);
    }

    /// <summary>Baths in the lower middle, to its right and to its left.</summary>
    [Theory]
    [InlineData("forest_09"), InlineData("forest_06"), InlineData("forest_01")]
    public void What_may_follow_hides_nobody_in_the_bath(string level)
    {
        using Stage stage = LevelStage.Open(level);
        stage.Wait(0.5f);
        GoalScript bath = World.Scenes.Find<GoalScript>()!;
        foreach (GameObject goo in bath.goos.Where(goo => !bath.Has(goo))) goo.Position = bath.Position;
        stage.Wait(7);
        GameKit kit = World.Scenes.Find<GameKit>()!;
        Assert.All([kit.again, kit.next, World.Scenes.Find<GUIScript>()!.toMap], button =>
        {
            Assert.True(button.IsActive);
            Vector2 middle = ScriptedFinger.PlaceOf(button);
            Assert.All(bath.goos, goo =>
                Assert.True(Vector2.Distance(middle, Camera.Main!.WorldToScreen(goo.Position).ToVector2()) > 150));
        });
    }

    /// <summary>A level of each world.</summary>
    [Theory]
    [InlineData("forest_06"), InlineData("beach_07"), InlineData("darkforest_03"), InlineData("castle_07"), InlineData("temple_02")]
    [InlineData("coastcastle_02"), InlineData("autumn_06"), InlineData("autumn_21"), InlineData("hybrid_04")]
    public void The_hand_shows_only_somebody_who_is_not_in_the_bath_yet(string level)
    {
        using Stage stage = LevelStage.Open(level);
        stage.Wait(0.5f);
        GoalScript bath = World.Scenes.Find<GoalScript>()!;
        GuidingHand hand = World.Scenes.Find<GameKit>()!.hand;
        for (GameObject[] outside = Outside(); outside.Length > 1; outside = Outside())
        {
            GameObject shown = hand.Next!.Value.What;
            Assert.Contains(shown, outside);
            shown.Position = bath.Position;
            stage.Wait(0.3f);
        }

        GameObject[] Outside() => [.. bath.goos.Where(goo => !bath.Has(goo))];
    }

    [Fact]
    public void Whoever_lies_on_the_rim_slides_into_the_water()
    {
        using Stage stage = LevelStage.Open("forest_00");
        GoalScript bath = World.Scenes.Find<GoalScript>()!;
        float reach = bath.Need<CircleCollider2D>().Radius;
        GameObject goo = bath.goos.First(goo => !bath.Has(goo));
        goo.Position = bath.Position + new Vector3(-reach + 0.2f, 0, 0);
        stage.Wait(3);
        Assert.InRange(Vector3.Distance(goo.Position, bath.Position), 0, reach - 0.8f);
    }

    /// <summary>One comes against three, one was crowded out by a wall, and one bath has rolled there itself.</summary>
    /// <param name="farthest">From the middle: in some baths luck moves them a little.</param>
    [Theory]
    [InlineData("darkforest_02", 1.8f), InlineData("castle_05", 1.8f), InlineData("autumn_40", 1.85f), InlineData("autumn_15", 2.3f)]
    public void Nobody_is_pushed_out_when_all_take_their_seats(string level, float farthest)
    {
        using Stage stage = LevelStage.Open(level);
        GoalScript bath = World.Scenes.Find<GoalScript>()!;
        var child = new PlayingChild(() => stage.Frame());
        for (int move = 0; move < 40 && !bath.levelFinished; move++) child.Play(1);
        Assert.True(bath.levelFinished);
        stage.Wait(4);
        Assert.All(bath.goos, goo => Assert.InRange(Vector3.Distance(goo.Position, bath.Position), 0, farthest));
    }

    [Fact]
    public void Whoever_has_lit_the_way_home_rises_from_behind_the_bathers()
    {
        using Stage stage = LevelStage.Open("darkforest_13");
        GoalScript bath = World.Scenes.Find<GoalScript>()!;
        GameObject moth = World.Scenes.Find("Silke")!;
        moth.Position = World.Scenes.Find(GooKind.Sturdy)!.Position = bath.Position;
        stage.Wait(4);
        Assert.True(bath.levelFinished);
        Assert.All(bath.goos, goo => Assert.True(moth.Position.Y > goo.Position.Y + 1.5f));
    }

    /// <summary>Whoever filled a hollow has moved on, or filled two of them, or lies where another one belongs.</summary>
    [Theory]
    [InlineData("temple_puzzle", "hollow BouncyGoo", "hollow GooeyGoo", "hollow StickyGoo", "hollow SturdyGoo")]
    [InlineData("forest_puzzle", "Gooey eye 1", "Gooey eye 2", "Sturdy belly", "Bouncy eye 1", "Sticky beak")]
    [InlineData("forest_puzzle", "Bouncy eye 1", "Bouncy eye 2", "Sturdy belly", "Sticky beak")]
    [InlineData("forest_puzzle", "Sturdy belly", "Sticky beak", "Sticky eye 1", "Gooey beak", "Bouncy eye 2")]
    [InlineData("dark_forest_puzzle", "Bouncy star 1", "Bouncy star 2", "Bouncy star 3", "Bouncy star 4")]
    public void When_a_picture_is_whole_everybody_sits_in_the_middle_of_a_hollow(string level, params string[] visits)
    {
        using Stage stage = LevelStage.Open(level);
        stage.Wait(0.5f);
        foreach (string visit in visits)
        {
            string[] words = visit.Split(' ', 2);
            (string goo, string hollow) = words[0] == "hollow" ? (words[1], visit) : (words[0] + "Goo", words[1]);
            World.Scenes.Find(goo)!.Position = World.Scenes.Find(hollow)!.Position + new Vector3(-0.9f, 0, 0);
            stage.Wait(0.2f);
        }
        stage.Wait(6);
        GameObject[] goos = World.Scenes.FindAllTagged("Goo");
        Assert.All(World.Scenes.FindAll<HollowScript>(), hollow =>
            Assert.Single(goos, goo => hollow.Fits(goo) && Vector3.Distance(hollow.Position, goo.Position) < 0.5f));
        Assert.True(World.Scenes.Find<GoalScript>()!.levelFinished);
    }
}
