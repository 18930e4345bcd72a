namespace Pao.Goos;

/// <summary>A glow-worm that flies the way, rests at its end, and flies it again for whoever didn't see it.</summary>
public sealed class FireFlyScript : Component
{
    const float Speed = 4.2f, Flutter = 0.25f;

    public Vector3[] waypoints = [];
    public float pause = 2;
    public GameObject look = null!;
    public Clip? hum;

    protected override void Start() => StartRoutine(Fly());

    protected override void Update()
    {
        (float sin, float cos) = MathF.SinCos((float)(Time.Now * 9 % MathF.Tau));
        look.LocalPosition = new Vector3(cos * Flutter, sin * Flutter, 0);
    }

    IEnumerator<Wait> Fly()
    {
        float length = waypoints.Zip(waypoints.Skip(1), Vector3.Distance).Sum();
        while (true)
        {
            Position = waypoints[0];
            look.ScaleTo(LevelPlan.Scale, 0.3f);
            Sound.Play(hum);
            yield return Wait.For(GameObject.MoveAlong(waypoints, length / Speed, Ease.InOutSine));
            yield return Wait.Seconds(pause);
            look.ScaleTo(0.01f, 0.3f);
            yield return Wait.Seconds(0.5f);
        }
    }
}

public static class FireFlyBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A path of straight lines from where it begins to the bath.</param>
        public FireFlyScript FireFly(string mark)
        {
            GameObject fly = level.Scene.Add(mark, level.Things);
            GameObject look = level.Look("firefly", fly);
            level.Light(fly, 5);
            return fly.Add<FireFlyScript>(f =>
                (f.waypoints, f.look, f.hum) =
                    ([.. level.Plan.Has(mark) ? level.Plan.Line(mark).Select(p => new Vector3(p, 0)) : []], look, level.Sound("hum")));
        }
    }
}
