namespace Pao.Goos;

/// <summary>Gives each finger a grabber, the one that has rested longest.</summary>
public sealed class SimpleTouchManager : Component
{
    public List<TouchGrabberScript> grabbers = [];

    readonly Dictionary<int, TouchGrabberScript> byFinger = [];
    readonly Queue<TouchGrabberScript> free = new();

    /// <summary>With as many hands as a goo's skin can tell apart.</summary>
    public static SimpleTouchManager Build(SceneBuilder scene)
    {
        var manager = scene.Add<SimpleTouchManager>();
        for (int i = 0; i < Dough.Fingers; i++) manager.grabbers.Add(scene.Add(new TouchGrabberScript { number = i }));
        PlayerNumberScript.Build(scene, manager);
        return manager;
    }

    /// <summary>Lets go of everything. Fingers that stay down take nothing until they come anew.</summary>
    public void Reset()
    {
        Log.Info("Touches reset");
        FreeAll();
    }

    void FreeAll()
    {
        byFinger.Clear();
        free.Clear();
        foreach (TouchGrabberScript grabber in grabbers)
        {
            grabber.StopTouch();
            free.Enqueue(grabber);
        }
    }

    protected override void Start() => FreeAll();

    protected override void Update()
    {
        foreach (Touch touch in Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began && !byFinger.ContainsKey(touch.Finger)) Begin(touch.Finger);
            if (!byFinger.TryGetValue(touch.Finger, out TouchGrabberScript? grabber)) continue;
            grabber.RefreshTouch(touch.Position);
            if (touch.IsOver) Free(touch.Finger, grabber);
        }
        if (Input.Touches.Length >= byFinger.Count) return;
        Log.Info("touches out of synch, flushing..."); // a finger was lost without a word
        Reset();
    }

    protected override void OnApplicationPause(bool isPaused)
    {
        if (isPaused) Reset();
    }

    void Begin(int finger)
    {
        if (free.TryDequeue(out TouchGrabberScript? next))
        {
            byFinger[finger] = next;
            next.StartTouch(finger);
        }
        else Log.Info("grabber overload");
    }

    void Free(int finger, TouchGrabberScript grabber)
    {
        grabber.StopTouch();
        byFinger.Remove(finger);
        free.Enqueue(grabber);
    }
}
