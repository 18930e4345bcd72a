using Mox.Kaprio.Analytics;
using Pao.Games.HideAndSeek;

namespace Pao.Tests;

public sealed class HideAndSeekTests : IDisposable
{
    readonly Stage stage = Stage.Open<HideAndSeekScene>();

    readonly List<object?> completed = [];

    public HideAndSeekTests() => Analytics.OnAnalyticsEvent += Note;

    static ControllerHidingPlaces Game => World.Scenes.Find<ControllerHidingPlaces>()!;

    public void Dispose()
    {
        Analytics.OnAnalyticsEvent -= Note;
        stage.Dispose();
    }

    [Fact]
    public void All_are_found_then_the_lamp_turns_round_and_a_new_game_begins_sooner()
    {
        var lamp = World.Scenes.Find<PaperLamp>()!;
        for (int round = 0; round < 2; round++)
        {
            AwaitSomebody(round == 0 ? 14 : 9);
            for (int found = 1; found <= 5; found++)
            {
                AwaitSomebody(1);
                stage.Frame(20);
                stage.Tap(Game.activeChar!);
                Assert.Equal((found, 5 - found), (Game.charCount, Game.tempCharList.Count));
                Assert.Equal(found,
                    ShowStarProgress.instance!.stars.Count(star => star.Need<SpriteRenderer>().Color == new Color(255, 221, 77)));
            }
            stage.Wait(5);
            Assert.True(lamp.IsBear && Game.particles.IsPlaying && Game.intOutCharacters.IsActive);
            stage.Tap(Game.btnAgain);
            stage.Wait(2);
            Assert.False(lamp.IsBear || Game.particles.IsPlaying);
            Assert.Equal(0, Game.charCount);
        }
        Assert.Equal(["HideAndSeek", "HideAndSeek"], completed);
    }

    [Fact]
    public void Who_ducks_can_no_longer_be_found_and_the_next_one_looks_out_elsewhere()
    {
        AwaitSomebody(14);
        for (int i = 0; i < 12; i++)
        {
            GameObject seen = Game.activeChar!, place = Game.hidingSpot!;
            while (Game.activeChar != null) stage.Frame();
            Vector3 head = Camera.Main!.WorldToScreen(seen.ToWorld(new Vector3(0, -0.5f, 0)));
            stage.Tap(head.X, head.Y);
            Assert.Equal(0, Game.charCount);
            AwaitSomebody(1);
            Assert.NotEqual(place, Game.hidingSpot);
        }
    }

    [Fact]
    public void Who_looks_out_is_found_by_the_feet_and_by_the_lamp_too()
    {
        AwaitSomebody(14);
        stage.Frame(30);
        stage.Tap(Game.hidingSpot!.Need<HidingPlace>().cover);
        Assert.Equal(1, Game.charCount);
        AwaitSomebody(1);
        stage.Frame(30);
        stage.Tap(Game.hidingSpot!.Need<HidingPlace>().rest);
        Assert.Equal(2, Game.charCount);
        stage.Tap(Game.hidingSpotList.Find(place => place != Game.hidingSpot)!.Need<HidingPlace>().cover);
        Assert.Equal(2, Game.charCount);
    }

    void AwaitSomebody(float seconds)
    {
        for (float time = 0; Game.activeChar == null; time += Stage.FrameTime)
        {
            Assert.True(time < seconds, "Nobody looks out");
            stage.Frame();
        }
    }

    void Note(string name, IDictionary<string, object?> data)
    {
        if (name == "minigameCompleted") completed.Add(data["contentName"]);
    }
}
