namespace Pao.Shell.Characters;

public sealed partial class Character
{
    const float TurnTime = 0.16f;

    Routine? walk;

    public bool IsWalking => walk is { IsDone: false };

    public bool LooksRight { get; private set; } = true;

    /// <summary>
    /// Goes at their own pace to an x of the drawing in which they stand: 0 is its middle, 100 points are 1. A routine can wait for it.
    /// </summary>
    public Routine WalkTo(float x)
    {
        Rest();
        return walk = StartRoutine(Walk(x));
    }

    /// <summary>Stands still again, whatever they were doing.</summary>
    public void Rest()
    {
        walk?.Stop();
        foreach (string state in Moves.Lasting) Animator.Set(state, false);
        if (Feeling == Feeling.Sleep) Show(Feeling.Calm);
        Piece("arm-far").RotateTo(0, 0.2f);
    }

    public void Turn(bool right)
    {
        if (LooksRight == right) return;
        LooksRight = right;
        facing.ScaleTo(Axis.X, right ? facing.LocalScale.Y : -facing.LocalScale.Y, TurnTime, Ease.InOutSine);
    }

    /// <summary>At once, for one who is only being put into the picture.</summary>
    public void Face(bool right)
    {
        LooksRight = right;
        facing.LocalScale = facing.LocalScale with { X = right ? facing.LocalScale.Y : -facing.LocalScale.Y };
    }

    public void TurnTo(float x) => Turn(right: x >= Position.X);

    public void Wave() => Animator.Trigger("Wave");

    public void Jump() => Animator.Trigger("Jump");

    public void Clap() => Animator.Trigger("Clap");

    /// <summary>Arms up, hop and hurray.</summary>
    public void Cheer() => Animator.Trigger("Cheer");

    public void Nod() => Animator.Trigger("Yes");

    public void ShakeHead() => Animator.Trigger("No");

    /// <summary>Turns to a thing and points at it, until they <see cref="Rest"/>.</summary>
    public void PointAt(Vector3 place)
    {
        GameObject arm = Piece("arm-far");
        TurnTo(place.X);
        Vector3 way = place - arm.Position, hangs = Piece("fore-arm-far").LocalPosition + Piece("hand-far").LocalPosition;
        arm.RotateTo(Angles.Of(way with { X = MathF.Abs(way.X) }) - Angles.Of(hangs), 0.25f, Ease.OutBack);
        Animator.Set("Pointing", true);
    }

    /// <summary>Puts something into the mouth and chews it.</summary>
    public Routine Eat() => StartRoutine(Meal());

    public void Sit() => Begin("Sitting");

    public void Sleep()
    {
        Begin("Sleeping");
        Show(Feeling.Sleep);
    }

    /// <summary>Until they <see cref="Rest"/>. It may be called again in the middle, to change step or speed.</summary>
    /// <param name="move">0 is the plain dance, 1 to 3 are great moves.</param>
    public void Dance(float speed = 1, int move = 0)
    {
        if (!Animator.IsSet("Dancing")) Begin("Dancing");
        foreach (string part in Moves.DanceParts) Animator.Set(part, true);
        Animator.Set("DanceSpeedMultiplier", speed);
        Animator.Set("DanceMove", move);
    }

    /// <summary>Stands as for a photograph; 0 is no pose.</summary>
    /// <param name="number">1 to the animator's "NumOfPoses".</param>
    public void Pose(int number)
    {
        Rest();
        Animator.Set("Pose", number);
    }

    void Begin(string state)
    {
        Rest();
        Animator.Set(state, true);
    }

    IEnumerator<Wait> Meal()
    {
        Animator.Trigger("Eat");
        Show(Feeling.Appetite, 1);
        yield return Wait.Seconds(0.45f);
        Show(Feeling.Chewing, 1.5f, aloud: true);
        yield return Wait.Seconds(1.5f);
    }

    IEnumerator<Wait> Walk(float x)
    {
        Turn(right: x >= LocalPosition.X);
        Animator.Set("Walking", true);
        while (LocalPosition.X != x)
        {
            yield return Wait.Frame;
            float step = Stride * Time.Delta, way = x - LocalPosition.X;
            LocalPosition = LocalPosition with { X = MathF.Abs(way) <= step ? x : LocalPosition.X + MathF.CopySign(step, way) };
        }
        Animator.Set("Walking", false);
    }

    /// <summary>Units a second: as far as the legs reach, so that feet don't slide.</summary>
    float Stride
    {
        get
        {
            float leg = drawing.Piece("leg-near").Position.Y - Position.Y;
            Animation steps = Animator.FindAnimation("walk")!;
            return 4 * MathF.Sin(MathHelper.ToRadians(Moves.Step)) * leg / steps.Length;
        }
    }
}
