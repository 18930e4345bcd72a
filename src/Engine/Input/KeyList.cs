using Microsoft.Xna.Framework.Input;

namespace Pao.Engine;

/// <summary>The keys of this frame. One that was pressed and let go between two frames still counts as held in one.</summary>
sealed class KeyList
{
    readonly List<(Keys Key, bool IsDown)> reports = [];
    readonly HashSet<Keys> down = [], pressed = [], released = [];

    public bool IsAnyHeld => down.Count > 0 || pressed.Count > 0;

    public void Report(Keys key, bool isDown) => reports.Add((key, isDown));

    public void Advance()
    {
        pressed.Clear();
        released.Clear();
        foreach ((Keys key, bool isDown) in reports)
            if (isDown && down.Add(key)) pressed.Add(key);
            else if (!isDown && down.Remove(key)) released.Add(key);
        reports.Clear();
    }

    public void ReleaseAll()
    {
        reports.Clear();
        foreach (Keys key in down) reports.Add((key, false));
    }

    public bool IsHeld(Keys key) => down.Contains(key) || pressed.Contains(key);

    public bool IsPressed(Keys key) => pressed.Contains(key);

    public bool IsReleased(Keys key) => released.Contains(key);

    /// <summary>True for one asker a press.</summary>
    public bool Take(Keys key) => pressed.Remove(key);
}
