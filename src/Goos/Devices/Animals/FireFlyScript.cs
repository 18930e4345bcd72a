namespace Pao.Goos;

/// <summary>
/// A glow-worm that flies the way, rests at its end, and flies it again for whoever didn't see it. One that only roams glows for a while,
/// goes dark, and turns up somewhere else.
/// </summary>
public sealed class FireFlyScript : Component
{
    const float Speed = 4.2f, Flutter = 0.25f, Dimming = 0.3f;

    public required Vector3[] wayPoints;
    public required GameObject look;
    public required Clip hum;

    /// <summary>To and fro, and nobody knows when it comes.</summary>
    public bool roams;

    protected override void Start() => StartRoutine(roams ? Roam() : Fly());

    protected override void Update()
    {
        (float sin, float cos) = MathF.SinCos((float)(Time.Now * 9 % MathF.Tau));
        look.LocalPosition = new Vector3(cos * Flutter, sin * Flutter, 0);
    }

    IEnumerator<Wait> Fly()
    {
        float length = wayPoints.Zip(wayPoints.Skip(1), Vector3.Distance).Sum();
        while (true)
        {
            Appear(wayPoints[0]);
            yield return Wait.For(GameObject.MoveAlong(wayPoints, length / Speed, Ease.InOutSine));
            yield return Wait.Seconds(pause);
            look.ScaleTo(0.01f, Dimming);
            yield return Wait.Seconds(0.5f);
        }
    }

    IEnumerator<Wait> Roam()
    {
        int place = startWaypoint < wayPoints.Length ? startWaypoint : 0, step = 1;
        if (!isOnAtStart) yield return Wait.For(Rest());
        while (true)
        {
            Appear(wayPoints[place]);
            for (double end = Time.Now + particleLifeTime; Time.Now < end; place += step)
            {
                if (place + step < 0 || place + step == wayPoints.Length) step = -step;
                Vector3 next = wayPoints[place + step];
                yield return Wait.For(GameObject.MoveTo(next, Vector3.Distance(Position, next) / Speed, Ease.Linear));
            }
            yield return Wait.For(Rest());
            step = Chance.OneIn(2) ? 1 : -1;
            place = step > 0 ? 0 : wayPoints.Length - 1;
        }
    }

    IEnumerator<Wait> Rest()
    {
        look.ScaleTo(0.01f, Dimming);
        yield return Wait.Seconds(Chance.Float(minRespawnTime, maxRespawnTime));
    }

    void Appear(Vector3 place)
    {
        Position = place;
        look.ScaleTo(LevelPlan.Scale, Dimming);
        Sound.Play(hum);
    }

    // No scene sets these.
    public float pause = 2;

    /// <summary>How long it glows, and how long it stays dark.</summary>
    public float particleLifeTime = 5, minRespawnTime = 1, maxRespawnTime = 4;

    /// <summary>Where it is seen first, and whether at once.</summary>
    public int startWaypoint;

    public bool isOnAtStart = true;
}
