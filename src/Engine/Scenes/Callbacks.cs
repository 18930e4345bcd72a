namespace Pao.Engine;

/// <summary>Which components want which call of a frame, and the starts that are due.</summary>
sealed class Callbacks
{
    readonly List<Component> starting = [];

    public CallList FixedUpdate { get; } = new("FixedUpdate", Component.Calls.FixedUpdate);
    public CallList Update { get; } = new("Update", Component.Calls.Update);
    public CallList Animate { get; } = new("Animate", Component.Calls.Animate);
    public CallList Simulate { get; } = new("Simulate", Component.Calls.Simulate);
    public CallList LateUpdate { get; } = new("LateUpdate", Component.Calls.LateUpdate);
    public CallList AfterRender { get; } = new("OnAfterRender", Component.Calls.OnAfterRender);

    CallList[] All => field ??= [FixedUpdate, Update, Animate, Simulate, LateUpdate, AfterRender];

    public void Join(Component component)
    {
        if (component is ITouchable touchable) World.Current.Touchables.Add(touchable);
        if (component is IHearsTouches listener) World.Current.Input.Listeners.Add(listener);
        if ((component.Life & LifeStage.Started) == 0) starting.Add(component);
        else Listen(component);
    }

    public void Leave(Component component)
    {
        if (component is ITouchable touchable) World.Current.Touchables.Remove(touchable);
        if (component is IHearsTouches listener) World.Current.Input.Listeners.Remove(listener);
        component.Life &= ~LifeStage.Listening;
        component.Membership++;
    }

    /// <summary>Runs the first frames that are due. What they create starts too, before its own first frame.</summary>
    public void RunStarts()
    {
        for (int i = 0; i < starting.Count; i++)
        {
            Component component = starting[i];
            if ((component.Life & (LifeStage.Enabled | LifeStage.Started)) != LifeStage.Enabled) continue;
            component.Life |= LifeStage.Started;
            Lifecycle.Guard(Component.Calls.Start, component, "Start");
            if ((component.Life & LifeStage.Enabled) != 0) Listen(component);
        }
        starting.Clear();
    }

    void Listen(Component component)
    {
        if ((component.Life & LifeStage.Listening) != 0) return;
        component.Life |= LifeStage.Listening;
        foreach (CallList list in All) list.Join(component);
    }
}
