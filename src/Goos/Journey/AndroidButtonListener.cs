namespace Pao.Goos.Journey;

/// <summary>Stands on the button that closes a dialog: the back key presses it, and of several open ones only the innermost.</summary>
public sealed class AndroidButtonListener : Component
{
    /// <summary>Asks for the key before the app takes it for itself.</summary>
    public AndroidButtonListener() => Order = -1;

    /// <summary>That of what lies below the dialog.</summary>
    public AndroidButtonListener? parent;

    protected override void OnEnable()
    {
        if (parent != null) parent.Enabled = false;
    }

    protected override void OnDisable()
    {
        if (parent != null) parent.Enabled = true;
    }

    protected override void Update()
    {
        if (!LevelLoadAnimation.loading && Input.TakeBack()) Need<TouchEvents>().OnTap.Invoke();
    }
}
