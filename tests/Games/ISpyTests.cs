using Pao.Games.ISpy;

namespace Pao.Tests;

public sealed class ISpyTests : IDisposable
{
    readonly Stage stage = Stage.Open<ISpyScene>();

    static ISpyController Game => World.Scenes.Find<ISpyController>()!;

    static ISpyUIController Clues => World.Scenes.Find<ISpyUIController>()!;

    static ISpyHiddenItems? Room => World.Scenes.Find<ISpyHiddenItems>();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void One_place_after_the_other_opens_and_the_first_comes_again()
    {
        var child = new PlayingChild(() => stage.Frame());
        string first = "";
        for (int visit = 0; visit <= Game.gameRooms.Length; visit++)
        {
            WaitForSearch();
            if (visit == 0) first = Room!.GameObject.PathInScene;
            else if (visit == Game.gameRooms.Length) Assert.Equal(first, Room!.GameObject.PathInScene);
            Assert.Equal(ISpyHiddenItems.Searches,
                Room!.GameObject.GetAllInChildren<ISpyItem>().Select(item => item.Picture.Name).Distinct().Count());
            for (int move = 0; move < 300 && Room is { Searched: not null } or { itemsFound: > 0 }; move++) child.Play(1);
            stage.Wait(10);
        }
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void After_a_place_the_hand_waits_until_the_next_one_lies_open()
    {
        WaitForSearch();
        var child = new PlayingChild(() => stage.Frame());
        while (Room is { Searched: not null } or { itemsFound: > 0 }) child.Play(1);
        GuidingHand hand = Clues.kit.hand;
        float open = Clues.shelf.GameObject.LocalPosition.Y;
        stage.Wait(1);
        for (int i = 0; i < 1200 && !hand.IsShowing; i++) stage.Frame();
        Assert.True(hand.IsShowing);
        Assert.Equal(open, Clues.shelf.GameObject.LocalPosition.Y, 0.1f);
        Assert.Equal(0, Room!.itemsFound);
        Assert.Equal(1, Game.roomIndex);
    }

    [Fact]
    public void A_tap_on_the_lens_begins_the_search()
    {
        for (int i = 0; i < 600 && !Clues.magnifyingGlass.IsActive; i++) stage.Frame();
        Assert.Null(Room!.Searched);
        Clues.AskForClue();
        Assert.NotNull(Room!.Searched);
    }

    [Fact]
    public void The_first_riddle_waits_until_the_rules_are_said()
    {
        for (int i = 0; i < 1200 && Room?.Searched is null; i++) stage.Frame();
        while (Clues.audioSource.IsPlaying) stage.Frame();
        Assert.True(Clues.IsCallPending(nameof(ISpyUIController.Hint)));
    }

    [Fact]
    public void Who_asks_for_more_hears_easier_clues_then_sees_the_shape_and_then_where_it_is()
    {
        WaitForSearch();
        stage.Wait(2);
        SpriteRenderer shape = Clues.hiddenItemsUIImage[0];
        Ask();
        Assert.False(shape.Enabled);
        Ask();
        Assert.True(shape.Enabled);
        Ask();
        stage.Wait(2);
        Assert.Equal(Room!.Searched!.Position.X, Clues.particleHint.Position.X, 0.01f);

        // The last clue of one thing is not the first of the next.
        Pull(Room.Searched);
        stage.Tap(Room.Searched.GameObject.Find("touch")!);
        stage.Wait(6);
        Assert.False(Clues.hiddenItemsUIImage[1].Enabled);
        Assert.True(Clues.hiddenItemsUIImage[0].Color == Color.White);

        void Ask()
        {
            stage.Tap(Clues.magnifyingGlass);
            stage.Wait(3);
        }
    }

    [Theory]
    [InlineData(400, 60, false)]
    [InlineData(60, 400, true)]
    public void Who_pulls_the_picture_along_finds_nothing_by_it_but_who_pulls_a_thing_out_does(float x, float y, bool finds)
    {
        WaitForSearch();
        ISpyItem item = Room!.Searched!;
        Pull(item);
        Vector2 place = ScriptedFinger.PlaceOf(item.GameObject.Find("touch")!);
        float view = Camera.Main!.Position.X;
        stage.Drag(place, place + new Vector2(view > 0 ? x : -x, place.Y > Screen.Height / 2 ? -y : y));
        Assert.Equal(finds ? 1 : 0, Room.itemsFound);
        Assert.NotEqual(view, Camera.Main.Position.X);
    }

    [Fact]
    public void What_hides_something_slides_aside_and_comes_back()
    {
        WaitForSearch();
        ISpyMovableItem cover = Room!.GameObject.Parent!.GetInChildren<ISpyMovableItem>()!;
        Vector3 home = cover.Position;
        Vector2 place = ScriptedFinger.PlaceOf(cover.GameObject);
        stage.Drag(place, place + new Vector2(150, 0));
        stage.Wait(1);
        Assert.NotEqual(home, cover.Position);
        cover.Click();
        stage.Wait(5);
        Assert.Equal(home, cover.Position);
    }

    [Fact]
    public void Who_does_something_alone_is_heard_and_free_again_afterwards()
    {
        WaitForSearch();
        ISpyRandomEventSound[] alone = [.. Room!.GameObject.Parent!.GetAllInChildren<ISpyRandomEventSound>()];
        Assert.NotEmpty(alone);
        foreach (ISpyRandomEventSound somebody in alone) somebody.Need<ISpyInteractable>().PlayRandom();
        stage.Wait(0.2f);
        Assert.All(alone, somebody => Assert.True(somebody.Need<AudioSource>().IsPlaying, somebody.PathInScene));
        stage.Wait(4);
        Assert.All(alone, somebody => Assert.True(somebody.Need<ISpyInteractable>().IsFree, somebody.PathInScene));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Scenery_may_do_without_a_sound_or_without_anything_to_see(bool hasSound, bool hasAnimation)
    {
        WaitForSearch();
        ISpyInteractable somebody = Room!.GameObject.Parent!.GetInChildren<ISpyInteractable>()!;
        if (!hasSound) somebody.interactableAudio = [];
        somebody.hasAnimation = hasAnimation;
        for (int tap = 0; tap < 2; tap++)
        {
            somebody.PlayInteraction();
            Assert.Equal(hasSound, somebody.Need<AudioSource>().IsPlaying);
            stage.Wait(5);
            Assert.True(somebody.IsFree || somebody.index == 1);
        }
        Assert.Empty(stage.Errors);
    }

    void WaitForSearch()
    {
        for (int second = 0; second < 40 && Room?.Searched is null; second++) stage.Wait(1);
        Assert.NotNull(Room?.Searched);
    }

    static void Pull(ISpyItem item) =>
        Camera.Main!.GameObject.Position =
            Camera.Main.Position with { X = Math.Clamp(item.Position.X, -ISpyCameraScrolling.Reach, ISpyCameraScrolling.Reach) };
}
