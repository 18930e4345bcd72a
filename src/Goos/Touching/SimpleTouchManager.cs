namespace Pao.Goos;

/// <summary>Gives each finger a grabber, the one that has rested longest.</summary>
public sealed class SimpleTouchManager : Component
{
    public List<TouchGrabberScript> grabbers = [];

    readonly Dictionary<int, TouchGrabberScript> byFinger = [];
    readonly Queue<TouchGrabberScript> free = new();

    /// <summary>With as many hands as a goo's skin can tell apart.</summary>
    public static SimpleTouchManager Build(SceneBuilder scene) => scene.Add<SimpleTouchManager>(manager =>
    {
        for (int i = 0; i < Dough.Fingers; i++) manager.grabbers.Add(scene.Add<TouchGrabberScript>(grabber => grabber.number = i));
    });

    /// <summary>Lets go of everything. Fingers that stay down take nothing until they come anew.</summary>
    public void Reset()
    {
        byFinger.Clear();
        free.Clear();
        foreach (TouchGrabberScript grabber in grabbers)
        {
            grabber.StopTouch();
            free.Enqueue(grabber);
        }
    }

    protected override void Start() => Reset();

    protected override void Update()
    {
        foreach (Touch touch in Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began && !byFinger.ContainsKey(touch.Finger) && free.TryDequeue(out TouchGrabberScript? next))
            {
                byFinger[touch.Finger] = next;
                next.StartTouch();
            }
            if (!byFinger.TryGetValue(touch.Finger, out TouchGrabberScript? grabber)) continue;
            grabber.RefreshTouch(touch.Position);
            if (touch.IsOver) Free(touch.Finger, grabber);
        }
        if (Input.Touches.Length < byFinger.Count) Reset(); // a finger that was lost without a word
    }

    protected override void OnApplicationPause(bool isPaused)
    {
        if (isPaused) Reset();
    }

    void Free(int finger, TouchGrabberScript grabber)
    {
        grabber.StopTouch();
        byFinger.Remove(finger);
        free.Enqueue(grabber);
    }
}
