namespace Pao.Goos;

/// <summary>An invisible hand that follows a finger and takes the first goo it comes over. One that is held already it only tugs.</summary>
public sealed class TouchGrabberScript : Component
{
    /// <summary>How far from its middle the skin of a goo that it tugs slips away.</summary>
    const float Grip = 3.2f;

    /// <summary>Which of its fingers it is, for the goo's skin.</summary>
    public int number;

    TouchHandleScript? tugged;
    int finger;
    bool isCasting;

    /// <summary>What it holds.</summary>
    public TouchHandleScript? targetObject { get; private set; }

    /// <summary>A child's hand that lies where it came down: it leaves what it holds to one that moves.</summary>
    public bool OnlyRests => Input.OnlyRests(finger);

    public void StartTouch(int by) => (isCasting, finger) = (true, by);

    public void RefreshTouch(Vector2 screen) => Position = Camera.Main!.ScreenToWorld(screen, 20) with { Z = 0 };

    public void StopTouch()
    {
        AbandonTouch(out TouchHandleScript? before);
        before?.TouchStopped();
    }

    /// <summary>Another finger has it now. This one takes it back when that has left.</summary>
    public void Yield() => (targetObject, isCasting) = (null, true);

    /// <summary>The goo was taken away. Only a new touch takes it again.</summary>
    public void AbandonTouch() => AbandonTouch(out _);

    void AbandonTouch(out TouchHandleScript? before)
    {
        before = targetObject;
        isCasting = false;
        targetObject = tugged = null;
    }

    protected override void Update()
    {
        if (!isCasting) return;
        Vector2 place = Position.ToVector2();
        if (Physics2D.OverlapPoint(place, 1u << GooLayers.Handle)?.Get<TouchHandleScript>() is { } handle)
        {
            bool isTaken = handle.StartTouch(this);
            if (handle.TouchActive) Input.Catch(finger); // also if somebody else holds it
            if (isTaken)
            {
                (targetObject, tugged, isCasting) = (handle, null, false);
                return;
            }
            tugged ??= handle;
        }
        if (tugged == null) return;
        if (Vector2.Distance(place, tugged.Position.ToVector2()) > Grip) tugged = null;
        else tugged.Tug(this);
    }
}
