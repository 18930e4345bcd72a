using Mox.Kaprio.Analytics;
using Pao.Games.Torch;

namespace Pao.Tests;

public sealed class TorchTests : IDisposable
{
    readonly Stage stage = Stage.Open<TorchScene>();

    public void Dispose() => stage.Dispose();

    static SpiderLighting Game => SpiderLighting._instance!;

    static ShowStarsInPogressbar Stars => ShowStarsInPogressbar._instance!;

    static Vector2 OnScreen(GameObject thing)
    {
        Vector3 place = Camera.Main!.WorldToScreen(thing.Position);
        return new Vector2(place.X, place.Y);
    }

    [Fact]
    public void A_spider_is_found_only_by_light_that_stays()
    {
        SpiderFound spider = Game.spiders[0].Need<SpiderFound>();
        Vector2 place = OnScreen(spider.GameObject), away = new(place.X, 1000);
        stage.Finger().Press(place);
        for (int waited = 0; spider.timeInLight == 0 && waited < 60; waited++) stage.Frame();
        stage.Wait(0.2f);
        stage.Finger().MoveTo(away);
        stage.Wait(0.5f);
        Assert.Equal((0, false), (spider.timeInLight, spider.IsFound));

        stage.Finger().MoveTo(place);
        stage.Wait(0.8f);
        Assert.True(spider.IsFound);
        stage.Wait(1);
        Assert.False(spider.GameObject.IsActive);
    }

    [Fact]
    public void Spiders_hide_apart_from_each_other_and_from_the_light()
    {
        for (int night = 0; night < 100; night++)
        {
            Game.RndGame();
            GameObject[] places = [.. Game.spiders];
            Assert.Equal(places.Length, Game.itemCount);
            for (int i = 0; i < places.Length; i++)
                for (int j = 0; j < i; j++)
                    Assert.True(Vector3.Distance(places[i].Position, places[j].Position) >= 3);
        }
        stage.Wait(1);
        Assert.Equal(0, Game.itemFound);
    }

    [Fact]
    public void An_area_that_is_too_small_does_not_stop_the_game()
    {
        Game.spawnBounds = new BoundingBox(new Vector3(-0.1f), new Vector3(0.1f));
        Game.RndSpiderLocByAspect();
        Assert.All(Game.spiders, spider => Assert.InRange(spider.LocalPosition.X, -0.2f, 0.2f));
    }

    [Fact]
    public void Each_night_ends_with_a_song_and_the_next_begins_in_the_dark()
    {
        List<string> reports = [];
        Action<string, IDictionary<string, object?>> listen = (name, _) => reports.Add(name);
        Analytics.OnAnalyticsEvent += listen;
        Sprite unlit = Stars.inactiveSprite;
        stage.Frame();
        for (int night = 0; night < 3; night++)
        {
            Assert.All(Stars.stars, star => Assert.Same(unlit, star.Need<SpriteRenderer>().Sprite));
            FindAll();
            Assert.All(Stars.stars, star => Assert.NotSame(unlit, star.Need<SpriteRenderer>().Sprite));
            stage.Wait(1.5f);
            Assert.Same(Game.shader2, Game.bg[Game.gameNro].Need<SpriteRenderer>().Material);
            Assert.True(Game.audioSource.IsPlaying);
            stage.Wait(3);
            stage.Tap(FlashlightController.instance!.btnAgain);
            stage.Wait(1.2f);
            Assert.Same(Game.shader1, Game.bg[Game.gameNro].Need<SpriteRenderer>().Material);
            Assert.False(World.Scenes.Find<GameKit>()!.IsOver);
        }
        Analytics.OnAnalyticsEvent -= listen;
        Assert.Equal(["mg_TiplotPimeassa_Completed", "mg_TiplotPimeassa_Restart"], reports.Distinct());
        Assert.Equal(6, reports.Count);
    }

    void FindAll()
    {
        foreach (GameObject spider in Game.spiders.ToArray())
        {
            stage.Finger().Press(OnScreen(spider));
            stage.Wait(1);
            stage.Release();
        }
        Assert.Equal(Game.itemCount, Game.itemFound);
    }
}
