namespace Pao.Rooms.Hall;

/// <summary>A key of a simple keyboard on a canvas. A press that began on one key plays all that it slides over.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(RectTransform)), Requires(typeof(TouchArea)), Requires(typeof(LetsSwipesPass))]
public sealed class PianoKey : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, IDrag, ITakesEachFinger
{
    const float Depth = 10;

    /// <summary>The fingers that began on a key and are still down.</summary>
    static readonly HashSet<int> touchFromKey = [];

    /// <summary>What goes down; the key itself stays where it is, so that a finger at its edge doesn't lose it.</summary>
    public required RectTransform graphics;

    Vector2 origPos;

    AudioSource Audio => field ??= Need<AudioSource>();

    public void PlayKeyAudio() => Audio.Play();

    public void KeyDown() => graphics.AnchoredPosition = origPos - new Vector2(0, Depth);

    public void KeyUp() => graphics.AnchoredPosition = origPos;

    void IPointerDown.OnPointerDown(Gesture gesture)
    {
        PlayKeyAudio();
        KeyDown();
        touchFromKey.Add(gesture.Finger);
    }

    void IPointerUp.OnPointerUp(Gesture gesture)
    {
        KeyUp();
        touchFromKey.Remove(gesture.Finger);
    }

    void IPointerEnter.OnPointerEnter(Gesture gesture)
    {
        if (!touchFromKey.Contains(gesture.Finger)) return;
        PlayKeyAudio();
        KeyDown();
    }

    void IPointerExit.OnPointerExit(Gesture gesture) => KeyUp();

    /// <summary>Drags stay with the keys, but one that leaves them sideways pushes the view.</summary>
    void IDrag.OnDrag(Gesture gesture)
    {
        if (gesture.UnderFinger?.GetInParents<PianoKey>() is not null || Math.Abs(gesture.Swipe.X) < Math.Abs(gesture.Swipe.Y)) return;
        touchFromKey.Remove(gesture.Finger);
        gesture.Take(GameObject.Parent!);
    }

    protected override void Awake()
    {
        origPos = graphics.AnchoredPosition;
        Need<TouchArea>().Area = GameObject.Rect!.Area;
    }

    /// <summary>The room may go while a finger is down.</summary>
    protected override void OnDisable() => touchFromKey.Clear();
}
