namespace Pao.Rooms.Bedroom;

/// <summary>Somebody who throws a book up, spinning, and catches it again. It comes back upside down.</summary>
public abstract class BookThrower : Component
{
    protected const float bookThrowHeight = 4, bookThrowTime = 0.5f, bookRotate = 540;

    public required GameObject book;

    /// <summary>Where the hands hold it, in their own space.</summary>
    protected Vector3 bookStartPos;

    protected bool isThrowing;

    public void ThrowBook()
    {
        if (isThrowing) return;
        isThrowing = true;
        Throw();
        book.MoveTo(Axis.Y, bookStartPos.Y + bookThrowHeight, bookThrowTime, Ease.OutQuad, Space.Local)
            .Then(this, nameof(OnTweenBookUpEnd));
        book.RotateBy(bookRotate, bookThrowTime);
    }

    protected override void Awake() => bookStartPos = book.LocalPosition;

    /// <summary>What the body does with it.</summary>
    protected abstract void Throw();

    protected virtual void OnTweenBookUpEnd() =>
        book.MoveTo(Axis.Y, bookStartPos.Y, bookThrowTime, Ease.InQuad, Space.Local).Then(this, nameof(OnTweenBookDownEnd));

    protected virtual void OnTweenBookDownEnd() => isThrowing = false;
}
