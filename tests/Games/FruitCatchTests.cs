using Pao.Games.FruitCatch;

namespace Pao.Tests;

public sealed class FruitCatchTests : IDisposable
{
    readonly Stage stage = new(new SceneList().Add<FruitCatchScene>().Add<FruitCatchEndScene>());

    public void Dispose() => stage.Dispose();

    static HealthBarController Hearts => World.Scenes.Find<HealthBarController>()!;

    static int Score => Preferences.GetInt(PrefabSpawner.ScoreKey);

    [Fact]
    public void A_fruit_counts_once_however_long_the_finger_stays()
    {
        Open<FruitCatchScene>();
        ItemController fruit = AwaitItem(enemies: 0, special: 0);
        stage.Finger().Press(ScriptedFinger.FindPlace(fruit.GameObject, out _)!.Value);
        stage.Wait(0.5f);
        stage.Release();
        fruit.Touch();
        Assert.Equal((1, 0), (Score, Hearts.currentHealth));
        Assert.Contains(fruit.Need<SpriteRenderer>().Sprite, fruit.biteSprites);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(100)]
    public void A_finger_that_missed_catches_fruit_on_its_way_but_no_wasp(int enemies)
    {
        Open<FruitCatchScene>();
        ItemController item = AwaitItem(enemies, special: 0);
        stage.Press(1850, 1000);
        stage.Finger().MoveTo(ScriptedFinger.PlaceOf(item.GameObject));
        stage.Release();
        Assert.Equal((enemies == 0 ? 1 : 0, 0), (Score, Hearts.currentHealth));
    }

    [Fact]
    public void A_hand_that_lies_still_catches_nothing()
    {
        Open<FruitCatchScene>();
        ItemController fruit = AwaitItem(enemies: 0, special: 0);
        var place = new Vector2(1700, 900);
        stage.Press(1850, 1000);
        stage.MoveTo(place.X, place.Y);
        stage.Frame();
        fruit.Position = Camera.Main!.ScreenToWorld(place, 10) with { Z = fruit.Position.Z };
        Assert.Same(fruit.GameObject, Picking.At(place));
        stage.Frame(3);
        stage.Release();
        Assert.Equal(0, Score);
    }

    [Fact]
    public void The_worm_takes_his_leave_when_the_last_heart_is_lost()
    {
        Open<FruitCatchScene>();
        Hearts.currentHealth = Hearts.GameObject.Children.Count - 1;
        AwaitItem(enemies: 100, special: 0).Touch();
        Worm worm = World.Scenes.Find<Worm>()!;
        Assert.Equal(worm.farewell, worm.Need<AudioSource>().Clip);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(100, 2)]
    public void Whoever_is_no_fruit_costs_a_heart_and_is_gone_soon(int special, float seconds)
    {
        Open<FruitCatchScene>();
        ItemController enemy = AwaitItem(enemies: 100, special);
        stage.Tap(enemy.GameObject);
        Assert.Equal((0, 1), (Score, Hearts.currentHealth));
        float height = enemy.Position.Y;
        stage.Wait(seconds - 0.3f);
        Assert.Equal(special > 0, enemy.Position.Y > height + 0.5f);
        stage.Wait(0.5f);
        Assert.True(enemy == null);
        Assert.DoesNotContain(World.Scenes.FindAll<Rigidbody2D>(), body => body.GameObject.Name.StartsWith("feather"));
    }

    [Fact]
    public void It_becomes_harder_up_to_a_limit_and_never_throws_three()
    {
        Open<FruitCatchScene>();
        var spawner = World.Scenes.Find<PrefabSpawner>()!;
        for (int i = 0; i < 400; i++)
        {
            int before = World.Scenes.FindAll<ItemController>().Count;
            spawner.Spawn();
            spawner.CancelCalls();
            Assert.InRange(World.Scenes.FindAll<ItemController>().Count - before, 1, 2);
            if (i % 10 == 9) foreach (ItemController item in World.Scenes.FindAll<ItemController>()) item.GameObject.DestroyNow();
        }
        Assert.Equal((90, spawner.minTime), (spawner.enemyPercent, spawner.maxTime));
    }

    [Fact]
    public void The_last_heart_ends_supper_and_the_last_core_becomes_a_tree_before_a_touch_begins_anew()
    {
        Open<FruitCatchScene>();
        for (int i = 0; i < 3; i++) Hearts.UpdateScore();
        while (Hearts.currentHealth < Hearts.GameObject.Children.Count) Hearts.UpdateHealth();
        Hearts.UpdateHealth();
        stage.Wait(4);

        var harvest = World.Scenes.Find<FruityEndController>()!;
        stage.Wait(2);
        Assert.Equal((3, 0, "3"), (harvest.textCount, harvest.count, harvest.textObject.Text));
        stage.Tap(900, 500);
        stage.Wait(3);
        Assert.True(World.Scenes.Find("tree")!.IsActiveInHierarchy);

        stage.Wait(4);
        Assert.True(harvest.playAgainBtn.IsActive);
        stage.Tap(900, 500);
        stage.Wait(1);
        Assert.Equal((0, true), (Score, Hearts != null));
    }

    [Fact]
    public void Whoever_has_a_heart_left_may_go_on_eating()
    {
        Open<FruitCatchScene>();
        for (int i = 1; i < Hearts.GameObject.Children.Count; i++) Hearts.UpdateHealth();
        for (int i = 0; i < 200; i++) Hearts.UpdateScore();
        stage.Wait(3);
        Assert.Equal(200, Score);
        Assert.Null(World.Scenes.Find<FruityEndController>());
    }

    [Fact]
    public void Who_ate_nothing_may_begin_anew_all_the_same()
    {
        Preferences.SetInt(PrefabSpawner.ScoreKey, 0);
        Open<FruitCatchEndScene>();
        stage.Wait(3);
        var harvest = World.Scenes.Find<FruityEndController>()!;
        Assert.Equal((0, "", true), (harvest.textCount, harvest.textObject.Text, harvest.playAgainBtn.IsActive));
    }

    [Fact]
    public void The_number_stands_before_the_heap_that_it_counts()
    {
        Preferences.SetInt(PrefabSpawner.ScoreKey, 80);
        Open<FruitCatchEndScene>();
        stage.Wait(1);
        var harvest = World.Scenes.Find<FruityEndController>()!;
        Assert.True(harvest.textObject.SortingOrder > harvest.Last!.Need<SpriteRenderer>().SortingOrder);
    }

    void Open<T>() where T : Scene, new()
    {
        World.Scenes.Load(new T());
        stage.Frame();
    }

    /// <summary>One that is well in view.</summary>
    ItemController AwaitItem(int enemies, int special)
    {
        var spawner = World.Scenes.Find<PrefabSpawner>()!;
        spawner.CancelCalls();
        (spawner.enemyPercent, spawner.maxCount) = (enemies == 0 ? -1 : enemies, 2);
        foreach (GameObject prefab in spawner.prefabs) prefab.Need<ItemController>().specialPercent = special == 0 ? -1 : special;
        spawner.Spawn();
        spawner.CancelCalls();
        stage.Wait(1.6f);
        return World.Scenes.FindAll<ItemController>()[^1];
    }
}
