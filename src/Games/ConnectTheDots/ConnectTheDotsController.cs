namespace Pao.Games.ConnectTheDots;

/// <summary>Stars that are joined in the order of their numbers, in one stroke or in many, until they show what they are.</summary>
/// <remarks>Its children are the stars, in their order.</remarks>
[Requires(typeof(AudioSource))]
public sealed partial class ConnectTheDotsController : Component, IHearsTouches
{
    public const string Graphics = "Graphics", Number = "Number";

    /// <summary>Seconds without a line until the next star shows itself, and where the count goes on after that.</summary>
    const float Patience = 5, PatienceAgain = 2;

    /// <summary>A line that begins or ends so near to its star, and nearer than to any other, was meant for it.</summary>
    const float Near = 1.3f;

    /// <summary>From the camera to the stars.</summary>
    const float Distance = 10;

    /// <summary>Seconds since a line was last drawn.</summary>
    public static float timeElapsed;

    public DotDrawLine[] dotArr = [];
    public required SimpleAudio numberSounds, introVoiceover;
    public required GameKit kit;
    public float initialScale;
    public bool gameRunning;
    public DotDrawLine? currentDraggedDot;

    /// <summary>What lay under the finger when it was last looked for.</summary>
    public RayHit2D? hit;

    Gesture drawing;

    AudioSource Audio => field ??= Need<AudioSource>();

    public static ConnectTheDotsController? Instance { get; private set; }

    /// <summary>While it is set, the second star calls for the child instead of the first.</summary>
    public bool OneToTwoDragging { get; set; }

    /// <summary>None once all are joined, though the game notices that only in its next frame.</summary>
    Hint? NextStroke => gameRunning && !dotArr[^1].Connected
        ? new(GetLastConnected()!.GameObject, dotArr[GetLastConnectedIndex() + 1].GameObject) : null;

    public static void ResetHelpTimer() => timeElapsed = 0;

    public void PlayIntro() => picture.friend.Say(introVoiceover.audioClips[0]);

    /// <summary>Whoever taps the stars one after the other finds out at once how they are joined.</summary>
    public void ShowStroke()
    {
        if (NextStroke is not { } stroke) return;
        Beckon(GetLastConnected()!.GameObject);
        if (!kit.hand.IsShowing) kit.hand.Insist(stroke);
    }

    public DotDrawLine? GetLastConnected() => Array.FindLast(dotArr, dot => dot.Connected);

    public int GetLastConnectedIndex() => Math.Max(0, Array.FindLastIndex(dotArr, dot => dot.Connected));

    public DotDrawLine? GetDotFromTouch(Gesture gesture)
    {
        Vector3 point = gesture.WorldPoint(Distance);
        hit = Physics2D.Raycast(new Vector2(point.X, point.Y), Vector2.Zero, 5);
        return hit?.GameObject.Get<DotDrawLine>();
    }

    public void OnDragStart(Gesture gesture)
    {
        // A hand that only lies on a star, or drags one that isn't joined yet, draws no line.
        if (!gameRunning || currentDraggedDot is { Connected: true } && !drawing.OnlyRests) return;
        // By now the finger may have slid off the star that it meant.
        Gesture start = gesture with { Position = gesture.StartPosition };
        DotDrawLine? dot = GetDotFromTouch(start), newest = GetLastConnected();
        if (dot == null && Beside(start) == newest) dot = newest;
        if (dot == null) return;
        if (currentDraggedDot != null) currentDraggedDot.DisableLine();
        (currentDraggedDot, drawing) = (dot, gesture);
        int last = GetLastConnectedIndex();
        if (dot.DotIndex == last + 1) Count(last);
    }

    public void OnDrag(Gesture gesture)
    {
        if (gesture.Finger != drawing.Finger || currentDraggedDot is not { Connected: true } from) return;
        if (gesture.HasLeft) kit.hand.Vanish();
        from.UpdateLine(gesture.WorldPoint(Distance));
        if (GetDotFromTouch(gesture) is { } dot && dot.DotIndex == from.DotIndex + 1) Connect(from, dot);
        ResetHelpTimer();
    }

    public void OnDragEnd(Gesture gesture)
    {
        if (gesture.Finger != drawing.Finger) return;
        if (gameRunning && currentDraggedDot is { Connected: true } from && Beside(gesture) is { } dot && dot.DotIndex == from.DotIndex + 1)
            Connect(from, dot);
        if (currentDraggedDot != null) currentDraggedDot.DisableLine();
        currentDraggedDot = null;
        OneToTwoDragging = false;
    }

    protected override void Awake()
    {
        if (Instance == null) Instance = this;
    }

    protected override void Start()
    {
        picture.Hide();
        DotInitializer();
        ResetAllDotScale();
        gameRunning = true;
        kit.hand.Shows(() => NextStroke);
    }

    protected override void Update()
    {
        if (!gameRunning) return;
        if (dotArr[^1].Connected)
        {
            Log.Info("Completed", this);
            Completetion();
            return;
        }
        timeElapsed += Time.Delta;
        if (timeElapsed <= Patience) return;
        int last = GetLastConnectedIndex();
        Beckon(dotArr[last == 0 && !OneToTwoDragging ? 0 : last + 1].GameObject);
        timeElapsed = PatienceAgain;
    }

    static void Beckon(GameObject star)
    {
        star.LocalScale = Vector3.One;
        star.PunchScale(new Vector3(2), 1);
    }

    void DotInitializer()
    {
        dotArr = [.. GameObject.Children.Select(child => child.Need<DotDrawLine>())];
        Log.Info($"Amount of dots: {dotArr.Length}", this);
        initialScale = dotArr[0].LocalScale.X;
        foreach ((int i, DotDrawLine dot) in dotArr.Index())
        {
            dot.DotIndex = i + 1;
            dot.GameObject.Find(Number)!.Need<Label>().Text = $"{dot.DotIndex}";
        }
        dotArr[0].Connected = true;
    }

    void ResetAllDotScale()
    {
        foreach (DotDrawLine dot in dotArr) dot.GameObject.Find(Graphics)!.LocalScale = new Vector3(initialScale, initialScale, 1);
    }

    DotDrawLine? Beside(Gesture gesture)
    {
        Vector3 place = gesture.WorldPoint(Distance);
        DotDrawLine nearest = dotArr.MinBy(dot => Vector3.Distance(dot.Position, place))!;
        return Vector3.Distance(nearest.Position, place) < Near ? nearest : null;
    }

    void Count(int star) => picture.friend.Say(numberSounds.audioClips[star]);

    void Connect(DotDrawLine from, DotDrawLine dot)
    {
        from.SetLine(dot.Position);
        currentDraggedDot = dot;
        dot.Connected = true;
        Count(GetLastConnectedIndex());
        Audio.PlayOneShot(dot.connectDotSound);
        dot.GameObject.Find(Graphics)!.PunchScale(0.5f, 0.6f);
        // Only the newest star leads on.
        from.Need<CircleCollider2D>().Enabled = false;
    }
}
