using System.Collections;

namespace Mox.Kaprio.LikeAType;

/// <summary>
/// A class that behaves like the value it wraps. Beware: <c>==</c> asks for the very same object, Equals for the content.
/// </summary>
public abstract class ObjectWrapper<T>(T value) : IEquatable<T>, IComparable<T> where T : class, IEquatable<T>, IComparable<T>
{
    protected readonly T _value = value;

    public static bool operator ==(ObjectWrapper<T> a, T? b) => ReferenceEquals(a._value, b);
    public static bool operator !=(ObjectWrapper<T> a, T? b) => !(a == b);

    public override bool Equals(object? obj) =>
        ReferenceEquals(this, obj) || obj?.GetType() == GetType() && Equals((ObjectWrapper<T>)obj);

    public override int GetHashCode() => _value.GetHashCode();

    public override string ToString() => _value.ToString()!;

    public virtual bool Equals(T? other) => _value.Equals(other);

    public virtual int CompareTo(T? other) => _value.CompareTo(other);

    public bool Equals(ObjectWrapper<T> other) => _value.Equals(other._value);
}

public class LikeAString(string value) : ObjectWrapper<string>(value), IEnumerable<char>
{
    public char this[int i] => _value[i];

    public static implicit operator string(LikeAString las) => las._value;
    public static implicit operator LikeAString(string value) => new(value);

    public IEnumerator<char> GetEnumerator() => _value.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public TypeCode GetTypeCode() => _value.GetTypeCode();
}
