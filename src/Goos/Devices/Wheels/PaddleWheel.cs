namespace Pao.Goos;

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
                paddle.Add(new BoxCollider2D { Size = new Vector2(reach, Thickness), Offset = new Vector2(reach / 2, 0) });
            }
            GameObject? symbol = level.HasThing("turn-symbol") ? level.Look("turn-symbol", wheel) : null;
            wheel.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, Mass = 8, IsSmooth = true });
            wheel.Add<HingeJoint2D>();
            GameObject? rest = level.HasThing("turn-rest") ? level.Look("turn-rest", wheel) : null;
            rest?.Add<UprightScript>();
            ParticleSystem smoke = level.Crumbs(wheel, "smoke");
            (smoke.Rate, smoke.Area) = (5, new Vector2(reach, reach));
            return wheel.Add(new T
            {
                turnSymbol = symbol,
                machineOff = rest,
                aud = wheel.Add(new AudioSource { Volume = 0.4f }),
                psys = smoke,
                startupSound = level.Sound("wheel-on"),
                shutdownSound = level.Sound("wheel-off"),
                runningLoopSound = level.Sound("wheel-turns"),
            });
        }

        /// <summary>A button that turns it while somebody lies there.</summary>
        public TriggerScript2 TurningButton(string mark, FreeTurningRevolverScript wheel, bool isClockwise) =>
            level.PlainButton(mark, level.TurningWire(mark, wheel, isClockwise));

        internal GameObject TurningWire(string mark, FreeTurningRevolverScript wheel, bool isClockwise)
        {
            GameObject wire = level.Scene.Add(mark + " wire");
            wire.Position = wheel.Position; // the button's sparks fly there
            (string on, string off) = isClockwise
                ? (nameof(FreeTurningRevolverScript.ActivateCW), nameof(FreeTurningRevolverScript.DeactivateCW))
                : (nameof(FreeTurningRevolverScript.ActivateCCW), nameof(FreeTurningRevolverScript.DeactivateCCW));
            wire.Add(new ConverterScript { target = wheel.GameObject, activationTo = on, deactivationTo = off });
            return wire;
        }
    }
}
