namespace Pao.Rooms.Props;

/// <summary>A toy on wheels that a finger pulls along the floor. Let go, it rolls on, and it bounces off at the ends of its way.</summary>
[Requires(typeof(LetsSwipesPass))]
public sealed class RollingToy : Component, IBeginDrag, IDrag, IEndDrag, IGoesSideways
{
    const float Friction = 1.1f, Bounce = 0.5f, Standing = 0.05f, Fastest = 14;

    public required GameObject[] wheels;

    public float wheelRadius = 0.18f;

    /// <summary>The ends of its way, from the middle of the drawing: the room may stand anywhere.</summary>
    public float left, right;

    /// <summary>Loops while it rolls; the faster, the louder.</summary>
    public string rumble = "";

    AudioSource? wheelSound;
    bool isHeld;
    float grip, wanted, speed;

    public bool IsRolling => speed != 0 || isHeld;

    /// <summary>Gives it a push to the right, in units a second; it turns back where there is no way on.</summary>
    public void Push(float by) => speed = LocalPosition.X > right - 1 ? -by : by;

    /// <summary>For toys with an engine, whose act calls it again and again. A finger that holds the toy is stronger.</summary>
    public void Chug(float by) => speed = by;

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        isHeld = true;
        wanted = LocalPosition.X;
        grip = wanted - PointUnder(gesture);
    }

    void IDrag.OnDrag(Gesture gesture) => wanted = PointUnder(gesture) + grip;

    void IEndDrag.OnEndDrag(Gesture gesture) => isHeld = false;

    protected override void OnDisable() => (speed, isHeld) = (0, false);

    protected override void Update()
    {
        if (Time.Delta == 0) return;
        float x = LocalPosition.X;
        // It hangs on a string, so it follows the finger a little late.
        if (isHeld) speed = Math.Clamp((wanted - x) * 9, -Fastest, Fastest);
        else if (Math.Abs(speed *= MathF.Exp(-Friction * Time.Delta)) < Standing) speed = 0;
        if (speed != 0) Roll(x, Math.Clamp(x + speed * Time.Delta, left, right));
        Rumble();
    }

    void Roll(float from, float to)
    {
        if (to == left || to == right) speed *= -Bounce;
        LocalPosition = LocalPosition with { X = to };
        float turn = MathHelper.ToDegrees((from - to) / wheelRadius) * Math.Sign(LocalScale.X); // It may have turned round.
        foreach (GameObject wheel in wheels) wheel.LocalAngle += turn;
    }

    void Rumble()
    {
        float volume = Math.Min(1, Math.Abs(speed) / 4);
        if (volume < 0.05f)
        {
            if (wheelSound?.IsPlaying == true) wheelSound.Stop();
            return;
        }
        wheelSound ??= wheels[0].Add(new AudioSource { Clip = GameObject.GetInParents<SoundShelf>()?.Find(rumble), Loop = true });
        wheelSound.Volume = volume;
        if (!wheelSound.IsPlaying) wheelSound.Play();
    }

    float PointUnder(Gesture gesture) => GameObject.Parent!.ToLocal(gesture.WorldPoint(1)).X;
}
