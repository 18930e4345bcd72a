using Pao.Games.Birthday;
using CharacterActor = Pao.Shell.Characters.Character;
using Guest = Pao.Games.Birthday.Character;

namespace Pao.Tests;

public sealed class BirthdayTests : IDisposable
{
    readonly Stage stage = Stage.Open<BirthdayScene>();

    static GameController Party => GameController.Instance!;

    static List<ClothingRack> Racks => DressingUtilities.Instance!.racks;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Whoever_gets_something_wears_it_and_the_rack_offers_the_next()
    {
        foreach (Guest guest in Party.allCharacters)
            foreach (ClothingRack rack in Racks)
            {
                Clothing given = rack.Current;
                Give(rack, guest);
                Assert.Same(guest, GameController.selectedCharacter);
                Assert.Contains(given.clothingType, Worn(guest));
                stage.Wait(0.5f);
                Assert.False(rack.Current.GameObject.IsActive);
                stage.Wait(1);
                Assert.True(rack.Current.GameObject.IsActive);
                Assert.NotSame(given, rack.Current);
            }
    }

    [Theory]
    [InlineData(0, 0, 6.9f, true)]
    [InlineData(3, 0, -0.7f, true)]
    [InlineData(3, 2.4f, 0, true)]
    [InlineData(3, 0, -1.2f, false)]
    public void What_is_let_go_beside_a_guest_is_put_on(int rack, float x, float y, bool isWorn)
    {
        Guest eldur = Party.allCharacters[2];
        Clothing given = Racks[rack].Current;
        Vector3 place = Camera.Main!.WorldToScreen(eldur.Position + new Vector3(x, y, 0));
        stage.Drag(ScriptedFinger.PlaceOf(given.GameObject), new Vector2(place.X, place.Y));
        Assert.Equal(isWorn, Worn(eldur).Contains(given.clothingType));
    }

    [Fact]
    public void Who_pulls_at_the_rack_gets_what_hangs_there_and_a_tap_undresses()
    {
        Guest guest = Party.allCharacters[0];
        for (int i = 0; i < 2; i++)
        {
            Clothing given = Racks[0].Current;
            stage.Drag(ScriptedFinger.PlaceOf(Racks[0].GameObject), ScriptedFinger.PlaceOf(guest.GameObject));
            Assert.Same(given.clothingType, (ClothingPiece?)guest.hat ?? guest.hair);
            stage.Drag(ScriptedFinger.PlaceOf(Racks[0].GameObject), ScriptedFinger.PlaceOf(guest.GameObject)); // empty for a moment
            Assert.Same(given.clothingType, (ClothingPiece?)guest.hat ?? guest.hair);
            stage.Wait(1.5f);
        }
        stage.Tap(Racks[0].GameObject);
        Assert.Null(guest.hat?.hatFore);
    }

    /// <summary>A device hears its music in larger steps than those of the pictures: here they are ten times as long.</summary>
    [Fact]
    public void The_guests_sing_for_silke_when_the_next_verse_begins()
    {
        Party.music.Pitch = 10;
        Forgetfulness welcome = World.Scenes.Find<Forgetfulness>()!;
        welcome.Ask();
        CharacterActor[] singers = [Party.allCharacters[1].Actor, Party.allCharacters[2].Actor];
        for (int i = 0; i < 600 && !Array.TrueForAll(singers, singer => singer.IsTalking); i++) stage.Frame();
        Assert.All(singers, singer => Assert.True(singer.IsTalking));
    }

    [Fact]
    public void A_face_lies_before_its_head_whatever_it_shows()
    {
        foreach (Guest guest in Party.allCharacters)
        {
            int head = guest.Actor.Piece("skull").Need<SpriteRenderer>().SortingOrder;
            Assert.All(guest.Actor.Piece("head").GetAllInChildren<SpriteRenderer>(includeInactive: true),
                part => Assert.True(part.SortingOrder >= head, $"{part} of {guest} would be hidden"));
        }
    }

    [Fact]
    public void A_rack_passes_over_what_is_worn_already()
    {
        Clothing first = Racks[0].Current;
        Give(Racks[0], Party.allCharacters[0]);
        stage.Wait(2);
        for (int i = 0; i < 2 * Racks[0]._clothes.Count; i++)
        {
            stage.Tap(Racks[0].Current.GameObject);
            stage.Wait(1.1f);
            Assert.NotSame(first, Racks[0].Current);
        }
    }

    [Fact]
    public void Clothes_come_in_the_dark_and_go_in_the_wash()
    {
        stage.Tap(World.Scenes.Find("trunk")!);
        stage.Wait(1);
        Assert.False(Party.CanChangeSet);
        stage.Wait(3);
        Assert.True(Party.CanChangeSet);
        Assert.DoesNotContain(null, Worn(Party.Guest));

        // A slide that begins there takes nothing off.
        stage.Drag(ScriptedFinger.PlaceOf(World.Scenes.Find("basket")!), new Vector2(960, 500));
        stage.Wait(1.5f);
        Assert.DoesNotContain(null, Worn(Party.Guest));
        stage.Tap(World.Scenes.Find("basket")!);
        stage.Wait(1.5f);
        Assert.All(Party.Guest.Actor.Piece("body").Children, worn => Assert.Null(worn.Need<SpriteRenderer>().Sprite));
    }

    [Fact]
    public void The_wash_takes_off_whatever_anybody_put_on_in_any_order()
    {
        Guest guest = Party.allCharacters[1];
        guest.SelectCharacter();
        GameObject[] body = [.. guest.GameObject.SelfAndDescendants()];
        SpriteRenderer[] bare = [.. body.Select(part => part.Get<SpriteRenderer>()).OfType<SpriteRenderer>()];
        foreach (ClothingRack rack in Racks.Concat(Racks.AsEnumerable().Reverse()))
            foreach (Clothing clothing in rack._clothes)
            {
                DressingUtilities.Instance!.ApplySpecificClothing(clothing);
                if (clothing.clothingType is not Hair) Assert.Contains(clothing.clothingType, Worn(guest));
            }
        stage.Tap(World.Scenes.Find("basket")!);
        stage.Wait(1.5f);
        Assert.All(bare, part => Assert.True(part.Enabled));
        Assert.All(guest.GameObject.SelfAndDescendants().Except(body), worn => Assert.Null(worn.Need<SpriteRenderer>().Sprite));
        Assert.True(guest.Actor.Piece("tuft").IsActive);
    }

    [Fact]
    public void A_wardrobe_that_was_left_in_the_middle_of_everything_is_in_order_again()
    {
        Give(Racks[0], Party.allCharacters[1]);
        stage.Tap(World.Scenes.Find("trunk")!);
        stage.Wait(0.8f);
        Party.currentSet.GameObject.IsActive = false;
        stage.Wait(1);
        Party.currentSet.GameObject.IsActive = true;
        stage.Frame(2);
        Assert.True(Party.CanChangeSet);
        Assert.All(Racks, rack => Assert.True(rack.Current.GameObject.IsActiveInHierarchy));
    }

    void Give(ClothingRack rack, Guest to) =>
        stage.Drag(ScriptedFinger.PlaceOf(rack.Current.GameObject), ScriptedFinger.PlaceOf(to.GameObject));

    static ClothingPiece?[] Worn(Guest guest) => [guest.hat, guest.shirt, guest.pants, guest.shoes];
}
