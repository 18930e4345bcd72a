namespace Pao.Engine;

/// <summary>
/// The short form in which a scene says what touches of an object do. Each names a target and an operation on it, so a copy of the
/// object works the copied target.
/// <code>
/// room.Piece("switch").OnTap(lamp, l => l.Toggle());
/// room.Piece("key3").OnPress(piano, (p, key) => p.Play(key), 3);
/// room.Piece("cloud").OnDrag(wind, (w, gesture) => w.Blow(gesture.Delta));
/// </code>
/// </summary>
public static class TouchBindings
{
    public static GameObject OnTap<T>(this GameObject piece, T target, Action<T> operation) where T : EngineObject
    {
        piece.GetOrAdd<TouchEvents>().OnTap.Add(target, operation);
        return piece;
    }

    public static GameObject OnTap<T, TConstant>(this GameObject piece, T target, Action<T, TConstant> operation, TConstant constant)
        where T : EngineObject
    {
        piece.GetOrAdd<TouchEvents>().OnTap.Add(target, operation, constant);
        return piece;
    }

    public static GameObject OnPress<T>(this GameObject piece, T target, Action<T> operation) where T : EngineObject
    {
        piece.GetOrAdd<TouchEvents>().OnPress.Add(target, operation);
        return piece;
    }

    public static GameObject OnPress<T, TConstant>(this GameObject piece, T target, Action<T, TConstant> operation, TConstant constant)
        where T : EngineObject
    {
        piece.GetOrAdd<TouchEvents>().OnPress.Add(target, operation, constant);
        return piece;
    }

    /// <summary>The finger that pressed it has left, wherever it is now.</summary>
    public static GameObject OnRelease<T>(this GameObject piece, T target, Action<T> operation) where T : EngineObject
    {
        piece.GetOrAdd<TouchEvents>().OnRelease.Add(target, operation);
        return piece;
    }

    public static GameObject OnRelease<T, TConstant>(this GameObject piece, T target, Action<T, TConstant> operation, TConstant constant)
        where T : EngineObject
    {
        piece.GetOrAdd<TouchEvents>().OnRelease.Add(target, operation, constant);
        return piece;
    }

    public static GameObject OnDragStart<T>(this GameObject piece, T target, Action<T, Gesture> operation) where T : EngineObject
    {
        piece.GetOrAdd<DragEvents>().OnDragStart.Add(target, operation);
        return piece;
    }

    public static GameObject OnDrag<T>(this GameObject piece, T target, Action<T, Gesture> operation) where T : EngineObject
    {
        piece.GetOrAdd<DragEvents>().OnDrag.Add(target, operation);
        return piece;
    }

    public static GameObject OnDragEnd<T>(this GameObject piece, T target, Action<T, Gesture> operation) where T : EngineObject
    {
        piece.GetOrAdd<DragEvents>().OnDragEnd.Add(target, operation);
        return piece;
    }
}
