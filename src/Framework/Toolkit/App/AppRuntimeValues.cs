namespace Mox.Kaprio.App;

/// <summary>Switches of a running app. All of them stay off, whatever is set.</summary>
public static class AppRuntimeValues
{
    static bool _contentUnlocked, _hasCheats, _useForcedClock;

    public static bool ContentUnlocked { get => false; set => _contentUnlocked = value; }

    public static bool HasCheats { get => false; set => _hasCheats = value; }

    public static bool UseForcedClock { get => false; set => _useForcedClock = value; }
}
