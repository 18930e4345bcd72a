using static Pao.Games.JuiceBar.JuiceBarController;

namespace Pao.Games.JuiceBar;

/// <summary>Knows what to do next for the guest who has waited longest, and what to throw away.</summary>
public sealed class Recipe : Component
{
    public required GameObject trash, funnel, glassPlace;
    public required JuiceBarCustomerSeat[] seats;
    public Dictionary<colors, GameObject> fruits = [];
    public Dictionary<shapes, GameObject> glasses = [];
    public Dictionary<decorations, GameObject> jars = [];

    JuiceBarCustomerSeat? served;

    internal Hint? NextMove()
    {
        if (JuiceBarController.instance!.clock.CurrentGameTime <= 0) return null;
        if (served == null || served.GameObject.GetInChildren<Order>() is null)
            served = Array.Find(seats, seat => seat.GameObject.GetInChildren<Order>() is not null);
        if (served?.GameObject.GetInChildren<Order>() is not { } order) return null;

        JuiceMachine machine = JuiceMachine.instance!;
        if (machine.squeezing) return null;
        List<JuiceGlass> ready = [.. JuiceBarController.instance!.dragablesInScene
            .Select(thing => thing == null ? null : thing.Get<JuiceGlass>()).OfType<JuiceGlass>()
            .Where(glass => glass.isFilled && glass.Need<Collider2D>().Enabled)];
        if (ready.Find(order.IsMetBy) is { } wanted) return new Hint(wanted.GameObject, served.customer.Find("Completion"));

        if (machine.glassConnected is not { } glass || glass == null) return new Hint(glasses[order.shape], glassPlace);
        bool isOfUse = glass.shape == order.shape && (!glass.isFilled || glass.color == order.color)
            && (glass.decoration == decorations.nothing || glass.decoration == order.decoration);
        if (!isOfUse) return new Hint(glass.GameObject, trash);
        if (glass.decoration != order.decoration) return new Hint(jars[order.decoration], glass.GameObject);
        return NextFruit(order.color) is { } fruit ? new Hint(fruits[fruit], funnel) : new Hint(machine.lever);
    }

    /// <summary>None when the machine holds enough, or something that can't become this juice any more.</summary>
    static colors? NextFruit(colors juice)
    {
        if (JuiceMachine.color2 != colors.nothing || JuiceMachine.color1 == juice) return null;
        foreach (colors fruit in Stock.Fruits)
            if (JuiceMachine.color1 == colors.nothing
                ? fruit == juice || Stock.Fruits.Any(other => other != fruit && JuiceMachine.Mix(fruit, other) == juice)
                : JuiceMachine.Mix(JuiceMachine.color1, fruit) == juice)
                return fruit;
        return null;
    }
}
