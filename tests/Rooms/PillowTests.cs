using Pao.Rooms.Attic;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class PillowTests : IDisposable
{
    readonly Stage stage = Stage.Open<AtticScene>();
    readonly List<Pillow> pile = World.Scenes.Find<PillowController>()!.pillowList;

    public PillowTests()
    {
        World.Scenes.Find<RoomView>()!.Enabled = false;
        Camera.Main!.Position = Camera.Main.Position with { X = 5 };
    }

    public void Dispose() => stage.Dispose();

    static Collider2D Floor => World.Scenes.Find("Floor")!.Need<Collider2D>();

    [Fact]
    public void The_pile_lies_as_it_was_drawn()
    {
        Vector3[] drawn = [.. pile.Select(pillow => pillow.Position)];
        stage.Wait(3);
        Assert.All(pile.Zip(drawn), p => Assert.InRange(Vector3.Distance(p.First.Position, p.Second), 0, 0.12f));
        Assert.All(pile, pillow => Assert.False(pillow.Need<Rigidbody2D>().IsAwake));
    }

    [Fact]
    public void A_thrown_pillow_flies_on_in_front_of_the_others_and_lands_with_feathers()
    {
        Pillow pillow = pile[3];
        Vector2 place = ScriptedFinger.PlaceOf(pillow.GameObject);
        stage.Press(place.X, place.Y);
        stage.MoveTo(place.X - 300, place.Y + 400, 0.3f);
        Assert.True(pillow.IsDragged);
        Assert.InRange(Vector2.Distance(ScriptedFinger.PlaceOf(pillow.GameObject), new(place.X - 300, place.Y + 400)), 0, 40);
        Assert.True(pile.TrueForAll(other => other == pillow || other.cover.SortingOrder < pillow.cover.SortingOrder));
        Vector3 letGo = pillow.Position;
        stage.Release();
        stage.Wait(0.2f);
        Assert.True(pillow.Position.X < letGo.X - 0.5f);
        bool hasSquashed = false;
        for (int i = 0; i < 180; i++)
        {
            stage.Frame();
            hasSquashed |= pillow.collisionAnimation.IsActive;
        }
        Assert.True(hasSquashed);
    }

    /// <summary>A finger leaps off the screen's edges, below the floor and back, and lets go in mid-leap.</summary>
    [Fact]
    public void However_hastily_they_are_thrown_they_stay_in_the_room_and_come_to_rest()
    {
        for (int i = 0; i < 40; i++)
        {
            Pillow pillow = pile[i % pile.Count];
            Camera.Main!.Position = Camera.Main.Position with { X = pillow.Position.X };
            Vector2 place = ScriptedFinger.PlaceOf(pillow.GameObject);
            stage.Press(place.X, place.Y);
            stage.MoveTo(Chance.Next(1920), Chance.Next(1080));
            stage.MoveTo(i % 2 * 1919, i % 3 * 500);
            stage.Release();
            stage.Wait(0.3f);
            Assert.All(pile, p => Assert.True(Floor.Bounds.Contains(new(p.Position.X, p.Position.Y)), $"{p} is at {p.Position}"));
        }
        stage.Wait(8);
        Assert.All(pile, pillow => Assert.InRange(pillow.Need<Rigidbody2D>().Velocity.Length(), 0, 0.1f));
    }

    [Fact]
    public void Left_in_the_middle_of_a_squash_it_can_be_squashed_again()
    {
        stage.Tap(pile[4].GameObject);
        Assert.NotEqual(1, pile[4].cover.LocalScale.Y);
        GameObject room = World.Scenes.Find<Artwork>()!.GameObject;
        room.IsActive = false;
        stage.Wait(0.1f);
        room.IsActive = true;
        stage.Frame();
        Assert.Equal((1, false), (pile[4].cover.LocalScale.Y, pile[4].collisionAnimation.IsActive));
        stage.Tap(pile[4].GameObject);
        Assert.True(pile[4].collisionAnimation.IsActive);
    }
}
