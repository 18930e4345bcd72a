namespace Pao.Rooms.Hall;

/// <summary>One key of the piano.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(TouchArea))]
public sealed class PianoController : Component, IDrag, ITakesEachFinger
{
    const float Depth = 0.2f;

    /// <summary>How much further to the side than up or down a finger goes that wants to push the view: the stairs are steeper.</summary>
    const float Flat = 3;

    public required Clip audioClip;

    /// <summary>The finger that holds it, or -1.</summary>
    public int myFingerIndex;

    GameObject graphics = null!;
    Vector3 origPos;
    bool isPressed;

    AudioSource Audio => field ??= Need<AudioSource>();

    public bool GetIsPressed() => isPressed;

    public void PlayClip()
    {
        Audio.Clip = audioClip;
        Audio.Play();
    }

    public void KeyDown()
    {
        graphics.LocalPosition = origPos - new Vector3(0, Depth, 0);
        isPressed = true;
    }

    public void KeyUp()
    {
        graphics.LocalPosition = origPos;
        isPressed = false;
    }

    /// <summary>A run along the keys stays with them, but a finger that leaves them to the side pushes the view.</summary>
    void IDrag.OnDrag(Gesture gesture)
    {
        if (gesture.UnderFinger?.Get<PianoController>() is not null || Math.Abs(gesture.Swipe.X) < Flat * Math.Abs(gesture.Swipe.Y)) return;
        gesture.Take(GameObject.Parent!);
    }

    protected override void Awake()
    {
        graphics = GameObject.Children[0];
        origPos = graphics.LocalPosition;
        // It stays where it is when the picture goes down.
        Sprite picture = graphics.Need<SpriteRenderer>().Sprite!;
        Vector2 corner = -picture.Pivot * picture.Size;
        Need<TouchArea>().Area = new RectF(corner.X, corner.Y, picture.Size.X, picture.Size.Y);
    }
}
