namespace Pao.Goos.Journey;

/// <summary>Stands on the button that closes a dialog: the back key presses it. Of several open dialogs the last one answers.</summary>
public sealed class AndroidButtonListener : Component
{
    static readonly List<AndroidButtonListener> open = [];

    /// <summary>Asks for the key before the app takes it for itself.</summary>
    public AndroidButtonListener() => Order = -1;

    protected override void OnEnable() => open.Add(this);

    protected override void OnDisable() => open.Remove(this);

    protected override void Update()
    {
        if (open[^1] == this && !LevelLoadAnimation.loading && Input.TakeBack()) Need<TouchEvents>().OnTap.Invoke();
    }
}
