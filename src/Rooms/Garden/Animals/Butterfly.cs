namespace Pao.Rooms.Garden;

/// <summary>
/// A butterfly on a finger: it looks and leans where it flies, hums, and trails sparkles that are the brighter the higher it is.
/// A tap makes it flutter on the spot.
/// </summary>
public abstract class Butterfly : Component, IPointerClick
{
    const float FlutterHeight = 0.45f, FlutterSeconds = 0.3f;

    static readonly Color sparkle = new(157, 105, 170);

    /// <summary>Its picture, drawn flying to the left.</summary>
    public required GameObject sprites;

    /// <summary>The scale of the picture on the way to the right and to the left.</summary>
    public Vector3 flipX = new(-1, 1, 1), resetX = Vector3.One;

    /// <summary>Degrees a second.</summary>
    public float rotSpeed = 100;

    /// <summary>Knows the pitch of the hum as "pitchShift".</summary>
    public MixerParameters audioMixer = World.Current.Mixer.Parameters;

    protected bool isDragged;
    protected Vector3 origPos, prevPos, posDiff;
    protected ParticleSystem particleSystem = null!;

    Vector3 spritesPos;
    float rotTarget;

    protected Animator Animator => field ??= Need<Animator>();
    protected AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>The animator's switch for beating wings.</summary>
    protected abstract string Flying { get; }

    public void OnPointerClick(Gesture gesture)
    {
        // One that flies already only hops.
        Tween hop = sprites.MoveBy(new Vector3(0, FlutterHeight, 0), FlutterSeconds, Ease.OutSine, Space.Local).PingPong(2);
        if (Animator.IsSet(Flying)) return;
        Fly();
        hop.Then(Settle);
    }

    protected override void Awake()
    {
        TouchArea.Ensure(GameObject);
        particleSystem = GameObject.GetInChildren<ParticleSystem>()!;
        (origPos, spritesPos) = (LocalPosition, sprites.LocalPosition);
    }

    protected override void Update()
    {
        if (!isDragged) return;
        float way = (rotTarget - GameObject.LocalAngle + 540) % 360 - 180, most = rotSpeed * Time.Delta;
        GameObject.LocalAngle += Math.Clamp(way, -most, most);
    }

    /// <summary>Nobody would bring it home while the room is off.</summary>
    protected override void OnDisable()
    {
        Land();
        GameObject.StopTweens();
        sprites.StopTweens();
        sprites.LocalPosition = spritesPos;
        LocalPosition = origPos;
        GameObject.LocalAngle = 0;
        sprites.LocalScale = resetX;
    }

    protected void TakeOff()
    {
        isDragged = true;
        GameObject.StopTweens();
        Fly();
    }

    protected void Land()
    {
        isDragged = false;
        Animator.Set(Flying, false);
        particleSystem.Stop();
        Audio.Stop();
    }

    void Fly()
    {
        Animator.Set(Flying, true);
        particleSystem.Play();
        Audio.Play();
    }

    void Settle()
    {
        if (!isDragged) Land();
    }

    protected void SetRotTarget()
    {
        if (posDiff.X == 0) return;
        bool toRight = posDiff.X > 0;
        sprites.LocalScale = toRight ? flipX : resetX;
        if (posDiff.Y != 0) rotTarget = posDiff.Y > 0 == toRight ? 30 : 330;
    }

    /// <param name="height">From 0 at the bottom of the screen to 1.</param>
    protected void ColorSparkles(float height) => particleSystem.Color = new Color(sparkle.ToVector3() * (height * 1.2f + 0.5f));
}
