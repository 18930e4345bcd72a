namespace Pao.Engine;

// What a component implements to hear of fingers on its object, on a canvas or in the world. Nearest first: an event goes to the
// object under the finger or else to the nearest ancestor that handles its kind. Anyone may also call the methods directly.

/// <summary>What all of these are.</summary>
public interface IPointerHandler;

public interface IPointerDown : IPointerHandler
{
    void OnPointerDown(Gesture gesture);
}

/// <summary>The finger that came down on it has left, wherever it is now.</summary>
public interface IPointerUp : IPointerHandler
{
    void OnPointerUp(Gesture gesture);
}

/// <summary>Down and up on the same object. A short, quick drag counts too, and ends before it.</summary>
public interface IPointerClick : IPointerHandler
{
    void OnPointerClick(Gesture gesture);
}

/// <summary>A finger came down on it or slid onto it. Ancestors hear it too.</summary>
public interface IPointerEnter : IPointerHandler
{
    void OnPointerEnter(Gesture gesture);
}

/// <summary>The finger slid off it or left.</summary>
public interface IPointerExit : IPointerHandler
{
    void OnPointerExit(Gesture gesture);
}

/// <summary>
/// One of these makes an object take the drags that start on it. However many fingers drag it, it hears of one drag: <see cref="OneDrag"/>.
/// </summary>
public interface IDragHandler : IPointerHandler;

public interface IBeginDrag : IDragHandler
{
    void OnBeginDrag(Gesture gesture);
}

/// <summary>Every frame of a drag, also while the finger rests.</summary>
public interface IDrag : IDragHandler
{
    void OnDrag(Gesture gesture);
}

/// <summary>Comes for every drag that began, also when the object is switched off in the middle of it.</summary>
public interface IEndDrag : IDragHandler
{
    void OnEndDrag(Gesture gesture);
}

/// <summary>Beside the others: it does something of its own for each finger, and hears a drag from each.</summary>
public interface ITakesEachFinger : IDragHandler;

/// <summary>Beside the others: who took it keeps it. Another finger waits until that one leaves, unless it is a hand that rests.</summary>
public interface IStaysWithFirst : IDragHandler;

/// <summary>
/// Beside the others: what is only pushed to the side, like a view or a toy on wheels. A finger that goes up or down pulls at it, or at
/// what stands in it.
/// </summary>
public interface IGoesSideways : IDragHandler;
