namespace Pao.Goos;

/// <summary>A wheel with paddles. It turns for as long as more of its buttons ask for one direction than for the other.</summary>
[Requires(typeof(HingeJoint2D))]
public class FreeTurningRevolverScript : Component
{
    public float turnSpeed = 30;

    /// <summary>A weak one gives way to goos that push against it.</summary>
    public float strength = 400;

    /// <summary>Seen while it turns; lies on the wheel's middle, and is mirrored when it turns against the clock.</summary>
    public GameObject? turnSymbol;

    public Clip? startupSound, shutdownSound;

    int CwCount, CcwCount;

    public bool IsMachineOn { get; private set; }

    public void ActivateCW() => Count(1, 0);

    public void DeactivateCW() => Count(-1, 0);

    public void ActivateCCW() => Count(0, 1);

    public void DeactivateCCW() => Count(0, -1);

    protected override void Awake() => Turn(0);

    /// <param name="way">1 is clockwise, -1 the other way round, 0 is rest.</param>
    protected void Turn(int way)
    {
        bool wasOn = IsMachineOn;
        IsMachineOn = way != 0;
        if (IsMachineOn != wasOn) Sound.Play(IsMachineOn ? startupSound : shutdownSound);
        Rigidbody2D body = Need<Rigidbody2D>();
        body.Kind = IsMachineOn ? BodyKind.Dynamic : BodyKind.Kinematic;
        if (IsMachineOn) body.WakeUp();
        else (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
        HingeJoint2D axis = Need<HingeJoint2D>();
        (axis.UsesMotor, axis.Motor) = (true, new JointMotor2D(way * turnSpeed, strength));
        if (turnSymbol is null) return;
        turnSymbol.IsActive = IsMachineOn;
        if (IsMachineOn) turnSymbol.LocalScale = new Vector3(way * MathF.Abs(turnSymbol.LocalScale.X), turnSymbol.LocalScale.Y, 1);
    }

    void Count(int clockwise, int counterClockwise)
    {
        (CwCount, CcwCount) = (CwCount + clockwise, CcwCount + counterClockwise);
        Turn(Math.Sign(CwCount - CcwCount));
    }
}

public static class PaddleWheelBuilding
{
    const float Thickness = 0.8f;

    extension(LevelBuilder level)
    {
        /// <summary>What it means to the riddle is said by whoever asks for it.</summary>
        /// <param name="mark">A circle as large as the wheel. Its paddles look as the world's "paddle", drawn 250 long from the
        /// axle.</param>
        /// <param name="paddles">Where they stand at first, in degrees from the right, against the clock.</param>
        public FreeTurningRevolverScript PaddleWheel(string mark, params float[] paddles) =>
            level.PaddleWheel<FreeTurningRevolverScript>(mark, paddles);

        internal T PaddleWheel<T>(string mark, params float[] paddles) where T : FreeTurningRevolverScript, new()
        {
            float reach = level.Plan.Reach(mark);
            level.Plan.AddAxle(mark);
            GameObject wheel = level.Scene.Add(mark, level.Things);
            (wheel.Position, wheel.Layer) = (new Vector3(level.Plan.Spot(mark), 0), GooLayers.Wall);
            foreach (float angle in paddles)
            {
                GameObject paddle = level.Scene.Add("paddle", wheel);
                (paddle.LocalAngle, paddle.Layer) = (angle, GooLayers.Wall);
                level.Look("paddle", paddle).LocalScale *= new Vector3(reach * LevelPlan.Unit / 250, 1, 1);
                paddle.Add<BoxCollider2D>(c => (c.Size, c.Offset) = (new Vector2(reach, Thickness), new Vector2(reach / 2, 0)));
            }
            GameObject? symbol = level.HasThing("turn-symbol") ? level.Look("turn-symbol", wheel) : null;
            wheel.Add<Rigidbody2D>(b => (b.Kind, b.Mass, b.IsSmooth) = (BodyKind.Kinematic, 8, true));
            wheel.Add<HingeJoint2D>();
            return wheel.Add<T>(w =>
                (w.turnSymbol, w.startupSound, w.shutdownSound) = (symbol, level.Sound("wheel-on"), level.Sound("wheel-off")));
        }

        /// <summary>A button that turns it while somebody lies there.</summary>
        public TriggerScript2 TurningButton(string mark, FreeTurningRevolverScript wheel, bool isClockwise)
        {
            GameObject wire = level.Scene.Add(mark + " wire");
            wire.Position = wheel.Position; // the button's sparks fly there
            wire.Add<ConverterScript>(c => (c.target, c.activationTo, c.deactivationTo) = isClockwise
                ? (wheel.GameObject, nameof(FreeTurningRevolverScript.ActivateCW), nameof(FreeTurningRevolverScript.DeactivateCW))
                : (wheel.GameObject, nameof(FreeTurningRevolverScript.ActivateCCW), nameof(FreeTurningRevolverScript.DeactivateCCW)));
            return level.PlainButton(mark, wire);
        }
    }
}
