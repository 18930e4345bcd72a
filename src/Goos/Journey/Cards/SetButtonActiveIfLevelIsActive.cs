namespace Pao.Goos.Journey;

/// <summary>A way to a level: grey, and deaf to taps, until that level is open.</summary>
[Requires(typeof(TouchArea))]
public sealed class SetButtonActiveIfLevelIsActive : Component
{
    static readonly Color grey = new(128, 128, 128);

    public string levelName = "";

    /// <summary>Whatever was won.</summary>
    public bool forceInactive;

    public void Refresh()
    {
        bool isActive = !forceInactive && DataStorage.IsLevelUnlocked(levelName);
        Need<TouchArea>().Enabled = isActive;
        foreach (SpriteRenderer picture in GameObject.GetAllInChildren<SpriteRenderer>(includeInactive: true))
            picture.Color = isActive ? Color.White : grey;
    }

    protected override void OnEnable() => Refresh();
}
