namespace Pao.Goos.Journey;

/// <summary>Shows its object only while a level has been played so far: the map changes with what was won.</summary>
public abstract class ShownByLevel : Component
{
    public string levelName = "";

    protected abstract bool IsShown { get; }

    protected override void OnEnable() => GameObject.IsActive = IsShown;
}

public sealed class SetGameObjectActiveIfLevelIsLocked : ShownByLevel
{
    protected override bool IsShown => !DataStorage.IsLevelUnlocked(levelName);
}

public sealed class SetGameObjectActiveIfLevelIsUnlocked : ShownByLevel
{
    protected override bool IsShown => DataStorage.IsLevelUnlocked(levelName);
}

public sealed class SetGameObjectActiveIfLevelIsPassed : ShownByLevel
{
    protected override bool IsShown => DataStorage.DevMode || DataStorage.IsLevelPassed(levelName);
}
