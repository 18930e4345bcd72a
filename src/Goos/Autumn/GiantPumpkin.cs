namespace Pao.Goos.Autumn;

/// <summary>
/// As big as a house. It rolls down the lane, back to its bed if something is in the way, and tries again as soon as that is gone.
/// At the end it is a bath.
/// </summary>
sealed class GiantPumpkin : Component
{
    const float Speed = 8, HomeSpeed = 5, Radius = 2.2f, Shove = 500, Anticipation = 0.8f;

    public required Vector2[] lane;
    public required (Vector2 Place, Func<bool> IsOpen)[] obstacles;
    public required GameObject look, lid, bath, evening;
    public required Collider2D solid;
    public required ParticleSystem crumbs;
    public required Clip rumble, bonk, burst, cheer;

    bool isRolling;
    int openWhenTried = -1;

    public bool HasArrived { get; private set; }

    /// <summary>It rolls as far as it gets, and so shows what is still in its way.</summary>
    public void TryAgain() => openWhenTried = -1;

    protected override void Update()
    {
        int open = obstacles.Count(o => o.IsOpen());
        if (isRolling || HasArrived || open == openWhenTried) return;
        openWhenTried = open;
        StartRoutine(Roll());
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (isRolling && other.GameObject.Tag == "Goo")
            other.GameObject.Send(Messages.NudgeRaw, Vector2.Normalize((other.GameObject.Position - Position).ToVector2()) * Shove);
    }

    void Wobble()
    {
        Sound.Play(bonk);
        look.ShakeRotation(5, 0.5f);
    }

    IEnumerator<Wait> Roll()
    {
        isRolling = solid.IsTrigger = true;
        Wobble();
        yield return Wait.Seconds(Anticipation);
        Sound.Play(rumble);
        int corner = 1;
        while (corner < lane.Length && !IsBlocked())
        {
            if (Step(lane[corner], Speed)) corner++;
            yield return Wait.Frame;
        }
        if (corner == lane.Length)
        {
            BecomeBath();
            yield break;
        }
        Wobble();
        crumbs.Emit(8);
        while (corner > 0)
        {
            if (Step(lane[corner - 1], HomeSpeed)) corner--;
            yield return Wait.Frame;
        }
        look.RotateTo(0, 0.6f);
        isRolling = solid.IsTrigger = false;
    }

    bool IsBlocked() => Array.Exists(obstacles, o => !o.IsOpen() && Vector2.Distance(o.Place, Position.ToVector2()) < Radius + 1);

    /// <returns>Whether it is there.</returns>
    bool Step(Vector2 goal, float speed)
    {
        Vector2 way = goal - Position.ToVector2();
        float step = speed * Time.Delta;
        bool isThere = way.Length() <= step;
        Position = new Vector3(isThere ? goal : Position.ToVector2() + Vector2.Normalize(way) * step, 0);
        look.LocalAngle -= MathF.Sign(way.X + way.Y) * MathHelper.ToDegrees(step / Radius);
        return isThere;
    }

    void BecomeBath()
    {
        HasArrived = true;
        Sound.Play(burst);
        Sound.Play(cheer);
        crumbs.Emit(40);
        look.IsActive = solid.Enabled = false; // or it would push everybody out again
        lid.IsActive = evening.IsActive = bath.Children[0].IsActive = true;
        bath.Need<Collider2D>().Enabled = true;
        bath.Children[0].PunchScale(0.15f, 0.9f);
        lid.MoveFrom(bath.Position, 1, Ease.OutBounce);
        foreach (SpriteRenderer light in evening.GetAllInChildren<SpriteRenderer>())
        {
            light.GameObject.FadeTo(0, 0);
            light.GameObject.FadeTo(1, 2, Ease.InOutSine);
        }
    }
}
