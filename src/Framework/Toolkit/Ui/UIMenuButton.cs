namespace Mox.Kaprio;

/// <summary>Shows by turns the icon that opens a menu and the one that closes it.</summary>
public sealed class UIMenuButton : Component
{
    public required GameObject iconMenu, iconClose;
    public bool menuVisible = true;

    public void ToggleIcon()
    {
        menuVisible = !menuVisible;
        iconMenu.IsActive = menuVisible;
        iconClose.IsActive = !menuVisible;
    }
}
