namespace Mox.Kaprio;

public delegate void ClassChangedDel<T>(T? old, T? current) where T : class;

/// <summary>
/// The same as <see cref="TrackedValue{T}"/> for a reference. An equal object in the place of another counts as a change.
/// </summary>
public class TrackedObject<T> where T : class
{
    T? __value;
    ClassChangedDel<T>? listeners;

    public TrackedObject() { }

    public TrackedObject(T? value) => __value = value;

    /// <summary>Starts with the same object and the same listeners.</summary>
    public TrackedObject(TrackedObject<T>? value) => (__value, listeners) = (value?.__value, value?.listeners);

    /// <summary>Comes with the old and the new object, and to a new listener at once with the present one.</summary>
    public event ClassChangedDel<T> OnValueChanged
    {
        add
        {
            listeners += value;
            value(__value, __value);
        }
        remove => listeners -= value;
    }

    /// <summary>An error of a listener is logged and keeps the later ones from hearing.</summary>
    public T? Value
    {
        get => __value;
        set
        {
            if (ReferenceEquals(__value, value)) return;
            T? old = __value;
            __value = value;
            listeners.DynamicInvokeWithCatch(old, value);
        }
    }

    public static implicit operator T?(TrackedObject<T> tracked) => tracked.__value;

    /// <summary>Whether it holds anything.</summary>
    public static implicit operator bool(TrackedObject<T> tracked) => tracked.__value is not null;
}

public sealed class TrackedString : TrackedObject<string>;
