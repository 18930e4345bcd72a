using Pao.Rooms.Party;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class PartyTests : IDisposable
{
    readonly Stage stage = Stage.Open<PartyScene>();
    readonly Artwork room = World.Scenes.Find<Artwork>()!;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Everybody_answers_with_all_their_acts_and_comes_to_rest()
    {
        List<Prop> props =
            [.. room.GameObject.GetAllInChildren<Prop>().Where(prop => prop.Name != "eater" && prop.Get<PartyLamp>() is null)];
        Assert.True(props.Count >= 9);
        string[] visible = Visible();
        foreach (Prop prop in props)
            foreach (string act in prop.acts)
            {
                Tap(prop.Name);
                Assert.True(!prop.IsResting && prop.IsSounding, $"{prop} should answer with {act}");
            }
        stage.Wait(8);
        Assert.All(props, prop => Assert.True(prop.IsResting, $"{prop} should rest"));
        Assert.Equal(visible, Visible());
    }

    [Fact]
    public void Each_lantern_is_heard()
    {
        for (int lamp = 1; lamp <= 6; lamp++)
        {
            Tap($"lamp-{lamp}");
            Assert.True(room.Piece($"lamp-{lamp}").Need<AudioSource>().IsPlaying);
        }
    }

    [Fact]
    public void Each_time_somebody_else_is_at_the_door()
    {
        VaravDoor door = room.Piece("doorway").Need<VaravDoor>();
        foreach (int guest in (int[])[0, 1, 2, 3, 0])
        {
            Tap("doorway");
            stage.Wait(0.6f);
            // Whoever knocks again meanwhile changes nothing.
            Tap("doorway");
            Assert.Equal([guest], Guests());
            stage.Wait(door._scenes[guest].doorTime - 0.6f);
            Assert.Empty(Guests());
            Tap("doorway");
            Assert.Empty(Guests());
            stage.Wait(1);
        }

        int[] Guests() => [.. Enumerable.Range(0, 4).Where(i => door._scenes[i].holder.IsActive)];
    }

    [Fact]
    public void When_a_cake_is_eaten_another_one_is_served()
    {
        GameObject cake = room.Piece("party-cake");
        var pictures = new List<Sprite>();
        for (int bite = 0; bite < 12; bite++)
        {
            GameObject state = cake.Children.Single(c => c.IsActive);
            Assert.Equal(bite % 4, state.SiblingIndex);
            pictures.Add(state.Need<SpriteRenderer>().Sprite!);
            Tap("party-cake");
        }
        Assert.NotEqual(pictures[0], pictures[4]);
        Assert.NotEqual(pictures[4], pictures[8]);
        Assert.All(pictures.Index(), picture => Assert.EndsWith($"-{picture.Index % 4 + 1}", picture.Item.Name));
    }

    [Fact]
    public void A_single_cake_is_served_again_and_again()
    {
        VaravCake cake = room.Piece("party-cake").Need<VaravCake>();
        cake.spriteLists = [cake.spriteLists[0]];
        for (int bite = 0; bite < 9; bite++) Tap("party-cake");
        Assert.Equal(1, room.Piece("party-cake").Children.Single(c => c.IsActive).SiblingIndex);
    }

    [Fact]
    public void The_sweepers_dance_to_one_song_after_the_other_unless_they_are_left()
    {
        BomLiv_Dance_Controller couple = room.Piece("dancers").Need<BomLiv_Dance_Controller>();
        Animator animator = couple.Need<Animator>();
        foreach ((int song, string dance) in ((string[])["turn", "hop", "shake", "turn"]).Index())
        {
            Assert.Equal(song % 3, couple.currSong);
            Tap("dancers");
            stage.Wait(0.5f);
            Tap("dancers");
            Assert.Equal(dance, animator.CurrentState);
            Assert.True(couple.Need<AudioSource>().IsPlaying);
            stage.Wait(couple.currClip!.Length);
            Assert.Equal("Idle", animator.CurrentState);
        }

        Tap("dancers");
        couple.GameObject.IsActive = false;
        stage.Wait(20);
        couple.GameObject.IsActive = true;
        Assert.Equal(1, couple.currSong);
        Assert.False(animator.IsSet("IsDancing"));
    }

    [Fact]
    public void The_bear_puts_every_lamp_to_bed_whatever_each_of_them_did()
    {
        PartyLamp[] lamps = [.. room.GameObject.GetAllInChildren<PartyLamp>()];
        Assert.All(lamps, lamp => Assert.True(lamp.isLit));
        Tap("lamp-2");
        Assert.Equal(["lamp-2"], lamps.Where(lamp => !lamp.isLit).Select(lamp => lamp.Name));
        Tap("switch");
        Assert.All(lamps, lamp => Assert.Equal((false, lamp.lampOff), (lamp.isLit, lamp.Need<SpriteRenderer>().Sprite)));
        Tap("lamp-2");
        Tap("switch");
        Assert.All(lamps, lamp => Assert.Equal((true, lamp.lampOn), (lamp.isLit, lamp.Need<SpriteRenderer>().Sprite)));
    }

    void Tap(string piece)
    {
        GameObject thing = room.Piece(piece);
        Camera.Main!.Position = Camera.Main.Position with { X = thing.Position.X };
        stage.Tap(thing);
    }

    string[] Visible() => [.. room.GameObject.SelfAndDescendants().Where(o => o.IsActive).Select(o => o.Name)];
}
