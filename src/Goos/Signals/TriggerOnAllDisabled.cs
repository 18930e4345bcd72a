namespace Pao.Goos;

/// <summary>Waits until all that it watches is switched off, and then acts once.</summary>
public sealed class TriggerOnAllDisabled : Component, ISignals
{
    public List<GameObject> triggerObjects = [];
    public GameObject? enableTarget;
    public GameObject? disableTarget;
    public GameObject? triggerTarget;
    public string commandName = "";

    public SceneEvent OnEvent { get; } = new();

    IEnumerable<Signal> ISignals.Signals => triggerTarget == null ? [] : [new Signal(triggerTarget, commandName)];

    public bool AllObjectsDisabled() => triggerObjects.Count > 0 && !triggerObjects.Exists(o => o != null && o.IsActive);

    public bool AllCollidersDisabled() => triggerColliders.Count > 0 && !triggerColliders.Exists(c => c != null && c.Enabled);

    protected override void Update()
    {
        if (manualTrigger || running && (AllObjectsDisabled() || AllCollidersDisabled())) Fire();
    }

    void Fire()
    {
        manualTrigger = false;
        if (enableTarget != null) enableTarget.IsActive = true;
        if (disableTarget != null) disableTarget.IsActive = false;
        SendCommand();
        if (animatorTarget != null && animatorTriggerName != "") animatorTarget.Trigger(animatorTriggerName);
        OnEvent.Invoke();
        running = false;
    }

    void SendCommand()
    {
        if (triggerTarget == null) return;
        if (commandParameter == "")
        {
            triggerTarget.SendMessage(commandName);
            return;
        }
        Log.Info($"{triggerTarget.Name}  {commandName} {commandParameter}");
        triggerTarget.SendMessage(commandName, commandParameter, required: false);
    }

    // No scene sets these.
    public List<Collider2D> triggerColliders = [];
    public string commandParameter = "";
    public Animator? animatorTarget;
    public string animatorTriggerName = "";
    public bool running = true;

    /// <summary>Acts in the next frame, whatever is still on.</summary>
    public bool manualTrigger;
}
