namespace Pao.Platformer;

public sealed class SimpleTouchManager : Component
{
    public List<TouchGrabberScript> grabbers = [];
    readonly Dictionary<int, TouchGrabberScript> byFinger = [];
    readonly Queue<TouchGrabberScript> free = new();

    protected override void Start()
    {
        foreach (TouchGrabberScript grabber in grabbers) free.Enqueue(grabber);
    }

    protected override void Update()
    {
        foreach (Touch touch in Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began && !byFinger.ContainsKey(touch.Finger) && free.TryDequeue(out TouchGrabberScript? next))
            {
                byFinger[touch.Finger] = next;
                next.Begin();
            }
            if (!byFinger.TryGetValue(touch.Finger, out TouchGrabberScript? grabber)) continue;
            grabber.RefreshTouch(touch.Position);
            if (!touch.IsOver) continue;
            grabber.StopTouch();
            byFinger.Remove(touch.Finger);
            free.Enqueue(grabber);
        }
    }
}
