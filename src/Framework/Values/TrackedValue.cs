using System.Runtime.CompilerServices;

namespace Mox.Kaprio;

/// <summary>
/// A value that tells when it changes: <c>savingFailed.OnValueChanged += ShowWarning</c>. A new listener hears the present value at
/// once, so it can set itself up by it.
/// </summary>
public class TrackedValue<T> where T : struct
{
    T __value;
    Action<T, T>? listeners;

    public TrackedValue() { }

    public TrackedValue(T value) => __value = value;

    /// <summary>Starts with the same value and the same listeners.</summary>
    public TrackedValue(TrackedValue<T> value) => (__value, listeners) = (value.__value, value.listeners);

    /// <summary>Comes with the old and the new value, and to a new listener at once with the present one.</summary>
    public event Action<T, T> OnValueChanged
    {
        add
        {
            listeners += value;
            value(__value, __value);
        }
        remove => listeners -= value;
    }

    /// <summary>An error of a listener reaches whoever sets it; the new value stays.</summary>
    public T Value
    {
        get => __value;
        set
        {
            if (Compare(__value, value) != 0) Change(value);
        }
    }

    public static implicit operator T(TrackedValue<T> tracked) => tracked.__value;

    public static bool operator <(TrackedValue<T> a, TrackedValue<T> b) => Compare(a.__value, b.__value) < 0;
    public static bool operator >(TrackedValue<T> a, TrackedValue<T> b) => Compare(a.__value, b.__value) > 0;
    public static bool operator ==(TrackedValue<T>? a, TrackedValue<T>? b) =>
        a is null || b is null ? ReferenceEquals(a, b) : Compare(a.__value, b.__value) == 0;
    public static bool operator !=(TrackedValue<T>? a, TrackedValue<T>? b) => !(a == b);

    /// <summary>It is its identity that counts here, so that it can be a key while its value changes.</summary>
    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    public override string ToString() => __value.ToString()!;

    protected void Change(T value)
    {
        T old = __value;
        __value = value;
        listeners.InvokeIfNotNull(old, value);
    }

    static int Compare(T a, T b) => Comparer<T>.Default.Compare(a, b);
}

public sealed class TrackedBool(bool a = false) : TrackedValue<bool>(a);
