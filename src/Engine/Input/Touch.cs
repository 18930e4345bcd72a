namespace Pao.Engine;

public enum TouchPhase { Began, Moved, Stationary, Ended, Canceled }

/// <summary>A finger as the screen reports it, in <see cref="Screen"/> points. The left mouse button is finger 0.</summary>
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Position)
{
    public bool IsOver => Phase is TouchPhase.Ended or TouchPhase.Canceled;
}
