namespace Pao.Engine;

/// <summary>Numbers, switches and triggers in one store: whatever set a value, anything may read or clear it.</summary>
sealed class AnimatorParameters(Component owner, Dictionary<string, float> first)
{
    readonly Dictionary<string, float> values = new(first);
    readonly HashSet<string> triggers = [];

    public float Get(string name)
    {
        if (values.TryGetValue(name, out float value)) return value;
        LogUnknown(name);
        return 0;
    }

    public void Set(string name, float value, bool isTrigger = false)
    {
        if (!values.ContainsKey(name))
        {
            LogUnknown(name);
            return;
        }
        values[name] = value;
        if (isTrigger) triggers.Add(name);
        else triggers.Remove(name);
    }

    public bool IsTriggered(string name) => triggers.Contains(name);

    public void UseUp(string trigger)
    {
        if (triggers.Remove(trigger)) values[trigger] = 0;
    }

    public void Reset()
    {
        triggers.Clear();
        foreach ((string name, float value) in first) values[name] = value;
    }

    void LogUnknown(string name) =>
        Log.Error($"{owner} has no parameter '{name}', only: {string.Join(", ", values.Keys)}.", owner);
}
