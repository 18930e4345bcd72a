namespace Pao.Goos;

/// <summary>Drags everybody into its middle. There lies the plug that stops it.</summary>
public sealed class GravitywellScript : Component
{
    const float Plug = 0.9f, Turn = 130;

    public float forceMultiplier = 1;
    public GameObject look = null!, plug = null!;
    public Clip? gurgle;

    public bool HasStopped { get; private set; }

    /// <summary>Somebody sits on the plug.</summary>
    public void Activate()
    {
        if (HasStopped) return;
        HasStopped = true;
        Sound.Play(gurgle);
        plug.PunchScale(-0.2f, 0.6f);
        look.FadeTo(0.25f, 1.5f);
    }

    protected override void Update()
    {
        if (!HasStopped) look.LocalAngle -= Turn * Time.Delta;
    }

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (HasStopped || other.GameObject.Tag != "Goo" || other.Body is not { } body) return;
        Vector2 way = (Position - other.GameObject.Position).ToVector2();
        if (way.Length() < Plug) Activate();
        else body.AddForce(Vector2.Normalize(way) * forceMultiplier);
    }
}

public static class WhirlBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle as wide as it pulls.</param>
        /// <param name="behind">A line that nobody can pass while it turns.</param>
        public GravitywellScript Whirl(string mark, string behind)
        {
            string stopped = mark + " stopped", middle = level.Plan.AddSpot(mark + " plug", level.Plan.Spot(mark), 1.4f);
            level.Riddle.When(middle, null, (now, _) => now.Do(stopped));
            level.Riddle.Open(behind, now => now.IsDone(stopped));
            GameObject whirl = level.Thing("whirl", mark);
            level.Area(whirl);
            var script = whirl.Add<GravitywellScript>(w => (w.forceMultiplier, w.look, w.plug, w.gurgle) =
                (420, whirl.Children[0], level.Look("plug", whirl), level.Sound("gurgle")));
            level.Riddle.Sign(stopped, () => script.HasStopped);
            return script;
        }
    }
}
