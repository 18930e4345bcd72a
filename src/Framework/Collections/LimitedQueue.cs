namespace Mox.Kaprio.Collections;

/// <summary>A queue that lets go of its oldest items to stay within its limit.</summary>
public class LimitedQueue<T>(int maxElements) : Queue<T>
{
    public new void Enqueue(T item)
    {
        while (Count > 0 && Count >= maxElements) Dequeue();
        base.Enqueue(item);
    }
}
