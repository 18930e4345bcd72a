namespace Pao.Engine;

/// <summary>Settings of effects and buses under a name, and snapshots of them that are faded to.</summary>
public sealed class MixerParameters
{
    sealed class Parameter(Action<float> apply)
    {
        readonly Action<float> apply = apply;
        float from, to;
        double duration, elapsed;

        public float Value { get; private set; }

        public void Set(float value)
        {
            elapsed = duration = 0;
            Value = value;
            apply(value);
        }

        public void FadeTo(float value, double seconds)
        {
            from = Value;
            to = value;
            elapsed = 0;
            duration = seconds;
            if (seconds <= 0) Set(value);
        }

        public void Update(double seconds)
        {
            if (duration <= 0) return;
            elapsed += seconds;
            if (elapsed >= duration) Set(to);
            else apply(Value = from + (to - from) * (float)(elapsed / duration));
        }
    }

    readonly Dictionary<string, Parameter> parameters = [];

    public float this[string name]
    {
        get => parameters[name].Value;
        set => parameters[name].Set(value);
    }

    public void Add(string name, float value, Action<float> apply)
    {
        parameters[name] = new(apply);
        this[name] = value;
    }

    public void FadeTo(IReadOnlyDictionary<string, float> snapshot, float seconds)
    {
        foreach (var (name, value) in snapshot) parameters[name].FadeTo(value, seconds);
    }

    internal void Update(double seconds)
    {
        foreach (var parameter in parameters.Values) parameter.Update(seconds);
    }
}
