namespace Pao.Goos;

/// <summary>Passes one message on: when it is switched, touched, or when somebody comes into its trigger.</summary>
public sealed class MessageScript : Component, ISignals
{
    public required string message;

    /// <summary>Null becomes the first fitting body that comes in.</summary>
    public GameObject? targetObject;

    public bool sendMessageOnActivation;
    public bool sendMessageOnTriggerEnter = true;
    public string requiredNameOnTriggerEnter = "";
    public string requiredTagOnTriggerEnter = "";
    public bool disableThisAfterFirstSend;

    bool isLocked;

    IEnumerable<Signal> ISignals.Signals => [new Signal(targetObject, message)];

    public void Activate()
    {
        if (sendMessageOnActivation) Send();
    }

    public void Deactivate()
    {
        if (sendMessageOnDeactivation) Send();
    }

    public void Send()
    {
        if (targetObject == null || isLocked) return;
        isLocked = disableThisAfterFirstSend;
        targetObject.SendMessage(message);
    }

    protected override void Awake()
    {
        if (sendMessageOnMouseDown) GameObject.GetOrAdd<TouchEvents>().OnPress.AddListener(Send);
    }

    protected override void Update()
    {
        if (sendMessageOnAnyKey && Input.IsAnythingHeld) Send();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject visitor = other.GameObject;
        if (requiredNameOnTriggerEnter != "" && visitor.Name != requiredNameOnTriggerEnter) return;
        if (requiredTagOnTriggerEnter != "" && visitor.Tag != requiredTagOnTriggerEnter) return;
        if (targetObject == null) targetObject = visitor;
        if (sendMessageOnTriggerEnter) Send();
    }

    // No scene sets these.
    public bool sendMessageOnDeactivation;
    public bool sendMessageOnMouseDown;
    public bool sendMessageOnAnyKey;
}
