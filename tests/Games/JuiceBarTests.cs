using Pao.Games.JuiceBar;
using Pao.Play;
using static Pao.Games.JuiceBar.JuiceBarController;
using static Pao.Games.JuiceBar.OrderGenerator;

namespace Pao.Tests;

public sealed class JuiceBarTests : IDisposable
{
    readonly Stage stage = new(AllScenes.Games());

    static JuiceBarController Game => JuiceBarController.instance!;

    static JuiceMachine Machine => JuiceMachine.instance!;

    static OrderGenerator Orders => OrderGenerator.instance!;

    static Recipe Things => World.Scenes.Find<Recipe>()!;

    static List<JuiceGlass> Glasses => [.. World.Scenes.FindAll<JuiceGlass>()];

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(Difficulty.easy, 3, 1, 1, new[] { 1 })]
    [InlineData(Difficulty.medium, 3, 3, 1, new[] { 1 })]
    [InlineData(Difficulty.hard, 3, 3, 3, new[] { 1, 3 })]
    [InlineData(Difficulty.hardest, 6, 3, 4, new[] { 1, 3, 5 })]
    public void Orders_get_richer_with_each_level_and_are_worth_more(Difficulty level, int juices, int sizes, int extras, int[] values)
    {
        Open((int)level);
        Order[] orders = [.. Enumerable.Range(0, 300).Select(_ => Orders.RandomOrder())];
        Assert.Equal((juices, sizes, extras), (orders.DistinctBy(o => o.color).Count(), orders.DistinctBy(o => o.shape).Count(),
            orders.DistinctBy(o => o.decoration).Count()));
        Assert.Equal(values, orders.Select(o => o.value).Distinct().Order());
        Assert.All(orders, o => Assert.Equal((o.color > colors.yellow ? 3 : 1) + (o.decoration > 0 ? 2 : 0), o.value));
    }

    [Theory]
    [InlineData(5)]
    [InlineData(400)]
    public void The_sign_only_swings_and_shows_the_cord_that_lets_the_blind_down(float pull)
    {
        World.Scenes.Load(new JuiceBarScene());
        stage.Wait(1);
        CurtainController blind = World.Scenes.Find<CurtainController>()!;
        GameObject cord = World.Scenes.Find("cord")!;
        for (int taps = 0; taps < 2; taps++)
        {
            stage.Tap(World.Scenes.Find("closing-sign")!);
            stage.Wait(6);
            Assert.True(ScriptedFinger.PlaceOf(cord).Y > Screen.Height);
        }
        Assert.False(blind.curtainIsDown);
        stage.Tap(World.Scenes.Find("closing-sign")!);
        stage.Wait(1);
        Vector2 handle = ScriptedFinger.PlaceOf(cord);
        stage.Drag(handle, handle - new Vector2(0, pull), 0.3f);
        stage.Wait(0.6f);
        Assert.True(blind.curtainIsDown);
        // Soon the way home covers it.
        stage.Wait(0.3f);
        Assert.True(World.Scenes.Find("snoring")!.Need<CanvasGroup>().Alpha < 0.3f);
    }

    [Fact]
    public void Guests_come_faster_to_an_empty_bar_and_not_at_all_to_a_full_one()
    {
        Open();
        var arrivals = new List<int>();
        for (int second = 1; second <= 30; second++)
        {
            stage.Wait(1);
            int seated = 4 - Orders.FindAvailableCustomers().Count;
            while (arrivals.Count < seated) arrivals.Add(second);
        }
        Assert.Equal([2, 4, 9, 14], arrivals.Select(second => second - arrivals[0] + 2));
        Assert.Empty(OrderGenerator.orderQueue);
    }

    [Fact]
    public void A_juice_is_made_and_drunk_and_the_wrong_one_only_dyes_the_guest_for_a_moment()
    {
        Open();
        stage.Wait(3);
        var seat = World.Scenes.FindAll<JuiceBarCustomerSeat>().First(s => s.customer.IsActive);
        Order order = seat.GameObject.GetInChildren<Order>()!;
        GameObject guest = seat.character.Children[0], face = seat.customer.Find("Completion")!;
        colors wrong = Stock.Fruits.First(color => color != order.color);

        Drag(MakeJuice(wrong).GameObject, face);
        stage.Wait(0.6f);
        Assert.NotEqual(Color.White, seat.Guest.coat[0].Color);
        stage.Wait(2.5f);
        Assert.Equal(Color.White, seat.Guest.coat[0].Color);
        Assert.Equal((0, 1), (Game.score, Glasses.Count));
        Assert.InRange(Glasses[0].Position.Y, -1, 0); // on the bar
        Drag(Glasses[0].GameObject, World.Scenes.Find("Trash")!);
        stage.Wait(0.1f);
        Assert.Empty(Glasses);

        Drag(MakeJuice(order.color).GameObject, face);
        stage.Wait(0.1f);
        Assert.Equal(order.value, Game.score);
        stage.Wait(1);
        Assert.True(seat.customer.IsActive);
        stage.Wait(1.2f);
        Assert.True(guest == null);
        Assert.Empty(Glasses);
        Assert.Equal(1, Game.score);
    }

    [Fact]
    public void Nobody_is_served_after_the_last_second()
    {
        Open();
        stage.Wait(3);
        JuiceBarCustomerSeat seat = World.Scenes.FindAll<JuiceBarCustomerSeat>().First(s => s.customer.IsActive);
        JuiceGlass glass = MakeJuice(seat.GameObject.GetInChildren<Order>()!.color);
        Game.gameStarted = false;
        Game.clock.CurrentGameTime = 0;
        Drag(glass.GameObject, seat.customer.Find("Completion")!);
        stage.Wait(0.2f);
        Assert.Equal(0, Game.score);
        Assert.Null(World.Scenes.Find<GameKit>()!.hand.Next);
    }

    [Fact]
    public void No_guest_refuses_the_right_drink_for_long_after_the_last_second()
    {
        Open();
        Game.clock.CurrentGameTime = 1;
        while (Game.clock.CurrentGameTime > 0) stage.Frame();
        stage.Wait(0.6f);
        Assert.Equal("JuiceBarScore", World.Scenes.Active.Name);
    }

    [Theory]
    [InlineData(colors.red, colors.nothing, colors.red)]
    [InlineData(colors.red, colors.blue, colors.violet)]
    [InlineData(colors.yellow, colors.red, colors.orange)]
    [InlineData(colors.blue, colors.yellow, colors.green)]
    [InlineData(colors.blue, colors.blue, colors.blue)]
    [InlineData(colors.nothing, colors.red, colors.nothing)]
    public void Two_fruits_mix(colors first, colors second, colors juice) => Assert.Equal(juice, JuiceMachine.Mix(first, second));

    [Fact]
    public void A_full_machine_refuses_a_fruit_once_and_keeps_its_juice_until_a_glass_comes()
    {
        Open();
        foreach (colors color in Stock.Fruits) Drag(Things.fruits[color], Things.funnel);
        stage.Wait(0.1f);
        Assert.Equal((true, colors.violet, 1), (Machine.isFull, JuiceMachine.colorResult, World.Scenes.FindAll<JuiceFruit>().Count()));
        Assert.Equal("full", Machine.Need<Animator>().CurrentState);
        stage.Wait(1.5f);
        Assert.Equal("resting", Machine.Need<Animator>().CurrentState);

        stage.Tap(Machine.lever);
        stage.Wait(1);
        Assert.True(Machine.squeezing);
        stage.Wait(2.2f);
        Assert.Equal((false, colors.violet), (Machine.squeezing, JuiceMachine.colorResult));
        Assert.Equal((false, true), (Machine.leverGlow.IsActive, Machine.glassposGlow.IsActive));
        Drag(Things.glasses[shapes.small], Things.glassPlace);
        stage.Wait(0.3f);
        Assert.Equal(colors.violet, Machine.glassConnected!.color);
        Assert.Equal((false, colors.nothing), (Machine.isFull, JuiceMachine.color1));

        // The next juice wants another glass, not another pull.
        Drag(Things.fruits[colors.red], Things.funnel);
        stage.Wait(0.1f);
        Assert.Equal((true, false), (Machine.leverGlow.IsActive, Machine.glassposGlow.IsActive));
        stage.Tap(Machine.lever);
        stage.Wait(3.2f);
        Assert.Equal((false, true), (Machine.leverGlow.IsActive, Machine.glassposGlow.IsActive));
    }

    [Fact]
    public void What_a_tap_took_out_stays_when_the_finger_goes_elsewhere_and_the_oldest_thing_makes_room()
    {
        Open();
        stage.Tap(Things.fruits[colors.red]);
        JuiceFruit first = World.Scenes.Find<JuiceFruit>()!;
        stage.Drag(new(900, 1000), new(1300, 900));
        Assert.False(first.dragging);
        Assert.InRange(first.Position.X, -8, -4);

        Fill();
        Assert.True(first == null);
        Assert.Equal(Game.maxDragableObjects, World.Scenes.FindAll<JuiceFruit>().Count());

        stage.Finger().Press(PlaceOf(Things.fruits[colors.red]));
        stage.Finger().MoveTo(new(900, 700), 0.2f);
        JuiceFruit held = World.Scenes.FindAll<JuiceFruit>().Single(fruit => fruit.dragging);
        Fill();
        Assert.True(held != null, "A child carried it.");

        void Fill()
        {
            for (int i = 0; i < Game.maxDragableObjects; i++)
                Things.fruits[colors.yellow].Need<JuiceBarSpawner>().Spawn(new Gesture { Finger = 5 });
            stage.Frame(2);
        }
    }

    [Theory]
    [InlineData(900, 2)]
    [InlineData(1918, 2)]
    [InlineData(-300, 1000)]
    public void Nothing_falls_out_of_the_bar_where_the_screen_ends(float x, float y)
    {
        Open((int)Difficulty.hardest);
        foreach (GameObject bowl in (GameObject[])[Things.jars[decorations.straw], Things.fruits[colors.red], Things.glasses[shapes.large]])
            stage.Drag(ScriptedFinger.PlaceOf(bowl), new Vector2(x, y));
        stage.Wait(2);
        JuiceBarDragable[] things = [.. World.Scenes.FindAll<JuiceBarDragable>()];
        Assert.Equal(3, things.Length);
        Assert.All(things, thing =>
            Assert.True(Screen.Bounds.Contains(Camera.Main!.WorldToScreen(thing.Position).ToVector2())));
    }

    [Fact]
    public void A_glass_is_decorated_once_and_only_by_what_is_carried_to_it()
    {
        Open((int)Difficulty.hardest);
        Drag(Things.glasses[shapes.large], Things.glassPlace);
        stage.Wait(0.3f);
        JuiceGlass glass = Machine.glassConnected!;
        Assert.StartsWith("JuiceGlass", glass.Name);
        Drag(Things.jars[decorations.star], glass.GameObject);
        Drag(Things.jars[decorations.straw], glass.GameObject);
        stage.Frame(2);
        Assert.Equal(decorations.star, glass.decoration);
        Assert.Equal([decorations.star], Enum.GetValues<decorations>().Where(wanted =>
            new Order { color = glass.color, shape = glass.shape, decoration = wanted }.IsMetBy(glass)));
        Assert.Single(World.Scenes.FindAll<JuiceDecoration>());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(9)]
    public void The_points_are_counted_until_the_glass_is_full(int points)
    {
        Open();
        Game.score = points;
        Game.clock.CurrentGameTime = 0;
        for (int i = 0; i < 200 && World.Scenes.Active.Name != "JuiceBarScore"; i++) stage.Frame();
        var counter = World.Scenes.Find<ScoreCounter>()!;
        Assert.Equal(points, counter.score);
        stage.Wait(18);
        Assert.Equal(points > 0 ? counter.maskEnd.Position : counter.maskStart.Position, counter.juiceMask.Position);
        Assert.Equal(points > 0, World.Scenes.Find<GameKit>()!.IsOver);
        Assert.True(World.Scenes.Find<GameKit>()!.again.IsActive);
    }

    [Fact]
    public void The_lesson_can_be_leafed_through_both_ways_and_leads_back_to_the_drinks()
    {
        World.Scenes.Load("JuiceBar");
        stage.Frame(2);
        stage.Tap(World.Scenes.Find("lesson")!);
        stage.Frame(2);
        var lesson = World.Scenes.Find<JuiceBarTutorial>()!;
        foreach (GameObject _ in lesson.slides[1..]) stage.Tap(lesson.nextButton);
        stage.Tap(lesson.backButton);
        Assert.Equal(lesson.slides.Length - 2, lesson.index);
        stage.Tap(lesson.nextButton);
        stage.Tap(lesson.startButton);
        stage.Frame(2);
        Assert.Equal("JuiceBar", World.Scenes.Active.Name);
    }

    void Open(int level = 0)
    {
        World.Scenes.Load(new JuiceBarGameScene { Level = level });
        stage.Frame(2);
    }

    JuiceGlass MakeJuice(colors color)
    {
        Drag(Things.glasses[shapes.small], Things.glassPlace);
        Drag(Things.fruits[color], Things.funnel);
        stage.Wait(0.1f);
        stage.Tap(Machine.lever);
        stage.Wait(3.2f);
        Assert.Equal((true, color), (Machine.glassConnected!.isFilled, Machine.glassConnected.color));
        return Machine.glassConnected;
    }

    void Drag(GameObject from, GameObject to) => stage.Drag(PlaceOf(from), PlaceOf(to));

    static Vector2 PlaceOf(GameObject thing)
    {
        var kit = World.Scenes.Find<GameKit>()!;
        return ScriptedFinger.FindPlace(thing, out _) ?? kit.ScreenPlaceOf(thing);
    }
}
