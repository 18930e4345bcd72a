using static Pao.Games.JuiceBar.JuiceBarController;

namespace Pao.Games.JuiceBar;

/// <summary>Lets guests come, each with a wish, and go when they got it. The emptier the bar, the sooner the next one comes.</summary>
[Requires(typeof(AudioSource))]
public sealed class OrderGenerator : Component
{
    public enum Difficulty { easy, medium, hard, hardest }

    /// <summary>From so many free seats on, guests come sooner.</summary>
    const int ManyFree = 3;

    const float Sooner = 0.2f;

    /// <summary>Seconds that a guest stays with the drink.</summary>
    const float TimeToDrink = 2;

    public static OrderGenerator? instance;

    public static Queue<Order> orderQueue = new();

    public Difficulty difficulty;

    /// <summary>Seconds.</summary>
    public float timeToNewOrder = 5;

    public required Clip newOrderSound, completeOrderSound;
    public required GameObject[] customers, customersGraphicPrefab;
    public required JuiceBarController jbc;
    public required GameObject orderSmall, orderMedium, orderLarge;

    public readonly Queue<GameObject> customersQueue = new();
    public readonly List<colors> color = [];
    public readonly List<shapes> shape = [];
    public readonly List<decorations> decoration = [];

    AudioSource Audio => field ??= Need<AudioSource>();

    public void StartGenerating() => StartRoutine(GenerateOrders(timeToNewOrder));

    public List<GameObject> FindAvailableCustomers() => [.. customers.Where(customer => !customer.IsActiveInHierarchy)];

    public void NewOrder()
    {
        if (FindAvailableCustomers().Count == 0) return;
        SetDifficulty();
        orderQueue.Enqueue(RandomOrder());
    }

    public void NewCustomer()
    {
        if (orderQueue.Count == 0)
        {
            NewOrder();
            return;
        }
        Order wish = orderQueue.Dequeue();
        if (FindAvailableCustomers() is not { Count: > 0 } free) return;
        Audio.PlayOneShot(newOrderSound);
        GameObject customer = Chance.Pick(free);
        customer.IsActive = true;
        customer.GetInParents<JuiceBarCustomerSeat>()!.Welcome(customersQueue.Dequeue());
        ShowOrder(wish, customer.Children[0]);
    }

    /// <summary>Hands a glass to whoever sits there. If it isn't what they wanted, it stays where it is.</summary>
    public void CompleteOrder(JuiceGlass glass, GameObject seatObject)
    {
        var seat = seatObject.Need<JuiceBarCustomerSeat>();
        if (seatObject.GetInChildren<Order>() is not { } order) return;
        if (!order.IsMetBy(glass))
        {
            glass.OfferInVain(seat);
            return;
        }
        JuiceBarController.instance!.score += order.value;
        Audio.PlayOneShot(completeOrderSound);
        seat.ShowScore(order.value);
        order.GameObject.DestroyNow();
        glass.EnableOrDisableFunctionality(false);
        seat.Guest.Drink(glass);
        glass.GameObject.Destroy(TimeToDrink);
        StartRoutine(CustomerDelayToLeave(TimeToDrink, seat));
        Log.Info($"{JuiceBarController.instance.score}");
    }

    public void SetDifficulty()
    {
        color.Clear();
        shape.Clear();
        decoration.Clear();
        color.AddRange(difficulty == Difficulty.hardest
            ? [colors.blue, colors.red, colors.yellow, colors.violet, colors.orange, colors.green]
            : [colors.blue, colors.yellow, colors.red]);
        shape.AddRange(difficulty == Difficulty.easy ? [shapes.small] : [shapes.small, shapes.medium, shapes.large]);
        decoration.AddRange(difficulty switch
        {
            Difficulty.hard => [decorations.straw, decorations.umbarella, decorations.nothing],
            Difficulty.hardest => [decorations.straw, decorations.umbarella, decorations.star, decorations.nothing],
            _ => [decorations.nothing],
        });
    }

    public Order RandomOrder()
    {
        var order = new Order { color = Chance.Pick(color), shape = Chance.Pick(shape), decoration = Chance.Pick(decoration) };
        bool isMixed = order.color is colors.green or colors.violet or colors.orange;
        order.value = (isMixed ? 3 : 1) + (order.decoration == decorations.nothing ? 0 : 2);
        Log.Info($"Generated order: {order}");
        return order;
    }

    protected override void Awake()
    {
        instance = this;
        orderQueue = new Queue<Order>();
        foreach (GameObject character in customersGraphicPrefab) customersQueue.Enqueue(character);
    }

    IEnumerator<Wait> GenerateOrders(float seconds)
    {
        while (seconds > 0)
        {
            seconds--;
            yield return Wait.RealSeconds(1);
            if (FindAvailableCustomers().Count >= ManyFree) seconds *= Sooner;
        }
        NewOrder();
        NewCustomer();
        StartGenerating();
    }

    void ShowOrder(Order wish, GameObject place)
    {
        GameObject template = wish.shape switch { shapes.small => orderSmall, shapes.medium => orderMedium, _ => orderLarge };
        Order order = template.Copy(place).Need<Order>();
        order.LocalPosition = Vector3.Zero;
        order.color = wish.color;
        order.shape = wish.shape;
        order.decoration = wish.decoration;
        order.value = wish.value;
        order.juiceRenderer.Color = ColorToScenaColor(wish.color);
        order.decorRenderer.Sprite = jbc.DecorToSprite(wish.decoration);
    }

    IEnumerator<Wait> CustomerDelayToLeave(float delay, JuiceBarCustomerSeat seat)
    {
        GameObject guest = seat.character.Children[0];
        seat.orderContainer.IsActive = false;
        guest.Need<Animator>().Trigger("CompleteOrder");
        yield return Wait.Seconds(delay);
        foreach (GameObject character in customersGraphicPrefab.Where(character => character.Name == guest.Name))
            customersQueue.Enqueue(character);
        guest.DestroyNow();
        seat.customer.IsActive = false;
        seat.scoreText.IsActive = false;
        seat.orderContainer.IsActive = true;
    }
}
