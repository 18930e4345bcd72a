using Mox.Kaprio.Analytics;
using Pao.Games.XmasSorting;

namespace Pao.Tests;

public sealed class XmasSortingTests : IDisposable
{
    readonly Stage stage = Stage.Open<XmasSortingScene>();
    readonly List<string> finished = [];

    public XmasSortingTests()
    {
        Analytics.OnAnalyticsEvent += Note;
        stage.Wait(1.2f);
        stage.Tap(World.Scenes.Find("skip")!);
        stage.Wait(2);
    }

    static XmasSortingController Game => XmasSortingController.Instance!;

    public void Dispose()
    {
        Analytics.OnAnalyticsEvent -= Note;
        stage.Dispose();
    }

    [Fact]
    public void In_a_wrong_box_it_is_tried_on_and_on_the_ground_nobody_cares()
    {
        GameObject thing = Game.allObjects[0];
        Vector3 lay = thing.Position;
        GameObject wrong = Game.sortingObjects[1].container;
        int all = Game.allObjects.Count;

        stage.Drag(ScreenPlace(thing), ScreenPlace(wrong));
        stage.Wait(0.5f);
        Assert.Equal("IncorrectItem", wrong.Need<Animator>().CurrentState);
        Assert.NotEqual(lay, thing.Position);
        // Snatched from whoever wears it, it still belongs where it lay.
        stage.Drag(ScreenPlace(thing), new Vector2(1500, 300));
        stage.Wait(2.5f);
        Assert.Equal((lay, Vector3.One), (thing.Position, thing.LocalScale));

        stage.Drag(ScreenPlace(thing), ScreenPlace(wrong));
        stage.Wait(3);
        Assert.Equal((lay, Vector3.One), (thing.Position, thing.LocalScale));

        stage.Drag(ScreenPlace(thing), new Vector2(1500, 300));
        Assert.Equal(Prop.Rest, wrong.Need<Animator>().CurrentState);
        stage.Wait(1);
        Assert.Equal((lay, all), (thing.Position, Game.allObjects.Count));
    }

    /// <summary>Small hands miss, and the boxes stand side by side.</summary>
    [Fact]
    public void What_also_touches_the_neighbours_box_falls_into_its_own()
    {
        while (Game.allObjects.Count > 0)
        {
            GameObject thing = Game.allObjects[0], home = thing.Need<XmasSortingObject>().Home;
            GameObject other = Game.sortingObjects.Select(pair => pair.container).Where(box => box != home)
                .MinBy(box => Vector3.Distance(box.Position, home.Position))!;
            stage.Drag(ScreenPlace(thing), Vector2.Lerp(ScreenPlace(home), ScreenPlace(other), 0.42f));
            Assert.DoesNotContain(thing, Game.allObjects);
        }
    }

    [Fact]
    public void It_ends_once_and_can_be_sneezed_off_again()
    {
        GameObject last = SortAll();
        // What shrinks in its box can't be taken out again.
        stage.Drag(ScreenPlace(last), new Vector2(960, 300));
        Assert.Equal(last.Need<XmasSortingObject>().Home.Position, last.Position);
        Assert.True(Game.charAnimator.GameObject.IsActive);
        stage.Wait(9);
        Assert.Single(finished);

        stage.Tap(Game.playAgainButton);
        stage.Wait(2);
        Assert.Equal((6, false), (Game.allObjects.Count, Game.charAnimator.GameObject.IsActive));
        SortAll();
        Assert.Equal(2, finished.Count);
    }

    [Fact]
    public void What_finds_no_room_is_left_out_with_the_rest_of_its_kind()
    {
        (Game.minSpawn, Game.maxSpawn) = (60, 61);
        Game.StartGame();
        stage.Wait(2);
        GameObject[] all = [.. Game.allObjects];
        Assert.InRange(all.Length, 6, 59);
        Assert.All(all, thing =>
            Assert.DoesNotContain(all, other => other != thing && Vector3.Distance(other.Position, thing.Position) < 2));
    }

    GameObject SortAll()
    {
        GameObject thing = null!;
        while (Game.allObjects.Count > 0)
        {
            thing = Game.allObjects[0];
            stage.Drag(ScreenPlace(thing), ScreenPlace(thing.Need<XmasSortingObject>().Home));
            Assert.DoesNotContain(thing, Game.allObjects);
        }
        return thing;
    }

    static Vector2 ScreenPlace(GameObject thing)
    {
        Vector3 place = Camera.Main!.WorldToScreen(thing.Position);
        return new Vector2(place.X, place.Y);
    }

    void Note(string name, IDictionary<string, object?> data)
    {
        if (name == "minigameCompleted") finished.Add((string)data["contentName"]!);
    }
}
