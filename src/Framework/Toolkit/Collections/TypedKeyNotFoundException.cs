namespace Mox.Kaprio.Collections;

/// <summary>A missing key, with the key.</summary>
public class TypedKeyNotFoundException<T>(T notFoundKey, string message, Exception? innerException = null)
    : KeyNotFoundException(message, innerException)
{
    public T Key => notFoundKey;
}
