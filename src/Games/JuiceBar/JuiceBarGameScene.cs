using static Pao.Games.JuiceBar.JuiceBarController;

namespace Pao.Games.JuiceBar;

/// <summary>
/// Behind the bar: four chairs, a shelf of fruit and glasses, an elephant that makes juice, and a pelican for what went wrong.
/// </summary>
public sealed class JuiceBarGameScene : BeachScene
{
    const int Seats = 4;

    /// <summary>How long a game lasts, and how much longer with each level.</summary>
    const float Seconds = 100, MoreSeconds = 20;

    const float Floor = 1042, Bar = 642, Shelf = 866, ShelfLeft = 262, ShelfRight = 1386;

    /// <summary>What a bowl takes, and how much it may grow where there are few.</summary>
    const float Room = 128, Largest = 1.25f;

    /// <summary>Above the floor and between the walls, in the world.</summary>
    internal static RectF Inside { get; } =
        RectF.Between(Screen.FromDrawing(0, Floor).ToVector2(), Screen.FromDrawing(Screen.Width, 0).ToVector2());

    protected override void Furnish(SceneBuilder scene, GameKit kit)
    {
        Artwork bar = scene.Draw("bar.svg");
        SoundShelf.Fill(scene, bar.GameObject);
        var stock = new Stock(scene);
        AddGround(scene);

        FillingClock clock = FillingClock.Build(scene, c => c.gameTime = Seconds + MoreSeconds * GameFlow.Level);
        clock.GameObject.Parent!.LocalScale = new Vector3(0.38f);
        clock.GameObject.Parent!.LocalPosition = Screen.FromDrawing(1780, 140);

        var game = scene.Add(new JuiceBarController
        {
            clock = clock,
            endScene = new SceneReference(new JuiceBarScoreScene().Path),
            decorUmbarella = stock.PictureOf(decorations.umbarella),
            decorStraw = stock.PictureOf(decorations.straw),
            decorStar = stock.PictureOf(decorations.star),
        });
        JuiceBarCustomerSeat[] seats =
            [.. Enumerable.Range(1, Seats).Select(i => AddSeat(scene, bar.Prop($"seat-{i}", null, Acts.Rock).GameObject, stock))];
        var orders = scene.Add(new OrderGenerator
        {
            jbc = game,
            difficulty = (OrderGenerator.Difficulty)GameFlow.Level,
            customersGraphicPrefab = Guests.Invite(scene),
            customers = [.. seats.Select(seat => seat.customer)],
            newOrderSound = scene.Sound("guest"),
            completeOrderSound = scene.Sound("served"),
            orderSmall = stock.MakeOrder(shapes.small),
            orderMedium = stock.MakeOrder(shapes.medium),
            orderLarge = stock.MakeOrder(shapes.large),
        });
        kit.OnSeen.Add(game, g => g.StartGame());

        JuiceMachine machine = Elephant.Build(scene, bar);
        var recipe = scene.Add(new Recipe
        {
            seats = seats,
            trash = AddPelican(scene, bar),
            funnel = bar.Piece("funnel"),
            glassPlace = Elephant.AddGlassPlace(scene, machine, Screen.FromDrawing(1600, 945)),
        });
        FillShelf(scene, stock, orders, recipe);
        kit.hand.Shows(recipe.NextMove);
    }

    static void AddGround(SceneBuilder scene)
    {
        Add("floor", new(0, -3000), new(0, Floor), new(Screen.Width, Floor), new(Screen.Width, -3000));
        Add("bar", new(0, Bar), new(1370, Bar)).IsOneWay = true;

        EdgeCollider2D Add(string name, params Vector2[] points) => scene.Add(name).Add(new EdgeCollider2D
        {
            Points = Array.ConvertAll(points, point => Screen.FromDrawing(point.X, point.Y).ToVector2()),
        });
    }

    static JuiceBarCustomerSeat AddSeat(SceneBuilder scene, GameObject chair, Stock stock)
    {
        GameObject customer = scene.Add("customer", chair), bubble = scene.Add("order", customer), guest = scene.Add("character", customer);
        customer.IsActive = false;
        bubble.LocalPosition = new Vector3(0, 4.6f, 0);
        bubble.Add(new SpriteRenderer { Sprite = stock.Sheet.Piece("cloud").Need<SpriteRenderer>().Sprite });
        GameObject score = AddNumber(scene, chair, new Vector3(0, 4.5f, 0), 150).GameObject;
        score.IsActive = false;

        GameObject reach = scene.Add("Completion", customer);
        reach.LocalPosition = new Vector3(0, 1.7f, 0);
        reach.Add(new BoxCollider2D { Size = new Vector2(2.5f, 3.6f), IsTrigger = true });
        var seat = chair.Add(new JuiceBarCustomerSeat
        {
            customer = customer,
            orderContainer = bubble,
            scoreText = score,
            character = guest,
        });
        bubble.OnTap(seat, s => s.ThinkOfOrder());
        return seat;
    }

    static GameObject AddPelican(SceneBuilder scene, Artwork bar)
    {
        bar.Piece("pelican-eyes").Add<Blinking>();
        bar.Prop("pelican", null, Acts.Swallow);
        GameObject trash = scene.Add("Trash", bar.Piece("pelican"));
        trash.Position = Screen.FromDrawing(130, 880);
        trash.Add(new BoxCollider2D { Size = new Vector2(2.2f, 3), IsTrigger = true });
        trash.AddSound(scene.Sound("gulp"));
        return trash;
    }

    /// <summary>Only what guests may order stands there.</summary>
    static void FillShelf(SceneBuilder scene, Stock stock, OrderGenerator orders, Recipe recipe)
    {
        orders.SetDifficulty();
        var bowls = new List<GameObject>();
        foreach (colors color in Stock.Fruits) bowls.Add(recipe.fruits[color] = Put($"bowl-{color}", stock.MakeFruit(color)));
        foreach (shapes shape in Stock.Glasses.Intersect(orders.shape))
            bowls.Add(recipe.glasses[shape] = Put($"glasses-{shape}", stock.MakeGlass(shape)));
        foreach (decorations thing in Stock.Decorations.Intersect(orders.decoration))
            bowls.Add(recipe.jars[thing] =
                Put(thing == decorations.umbarella ? "jar-umbrella" : $"jar-{thing}", stock.MakeDecoration(thing)));

        float apart = (ShelfRight - ShelfLeft) / bowls.Count;
        foreach ((int i, GameObject bowl) in bowls.Index())
        {
            bowl.LocalPosition = Screen.FromDrawing(ShelfLeft + apart * (i + 0.5f), Shelf);
            bowl.LocalScale = new Vector3(Math.Min(apart / Room, Largest));
        }

        GameObject Put(string drawing, GameObject thing)
        {
            GameObject bowl = stock.Sheet.Piece(drawing);
            bowl.SetParent(null);
            bowl.AddSound(scene.Sound("take"));
            bowl.Add(new JuiceBarSpawner { toSpawn = thing });
            return bowl;
        }
    }
}
