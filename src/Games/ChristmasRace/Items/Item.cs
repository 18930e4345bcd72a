namespace Pao.Games.ChristmasRace;

/// <summary>Something that stands on the road or beside it, and comes nearer as the race goes on.</summary>
[Requires(typeof(SpriteRenderer))]
public abstract class Item : Component
{
    /// <summary>Behind the camera.</summary>
    const float Gone = -10;

    /// <summary>Before the vehicle, whose pieces lie between.</summary>
    const int InFront = 100;

    float _objectHeight;
    bool discarded, _sorted;

    public Sound? Sound { get; set; }

    /// <summary>Every second one looks the other way.</summary>
    public bool Mirror { get; set; }

    /// <summary>The vehicle has driven into it.</summary>
    public virtual void Meet(Character vehicle) { }

    /// <summary>It flies aside and away.</summary>
    public void DiscardItem()
    {
        discarded = true;
        if (Get<Collider3D>() is { } form) form.Enabled = false;
        StartRoutine(Launch());
    }

    /// <summary>What becomes of it once it lies behind the viewer.</summary>
    protected virtual void Leave() => GameObject.Destroy();

    protected override void Start()
    {
        var picture = Need<SpriteRenderer>();
        _objectHeight = picture.Sprite!.Size.Y * LocalScale.Y;
        if (Mirror) picture.FlipX = Chance.OneIn(2);
    }

    protected override void Update()
    {
        if (discarded) return;
        Vector3 newPos = Position with { Y = GetYPosition(), Z = Position.Z - Game.Instance!.Way };
        if (!_sorted && newPos.Z < Game.Instance.Player.Position.Z)
        {
            _sorted = true;
            GameObject.MoveInFront(InFront);
        }
        Position = newPos;
        if (newPos.Z < Gone) Leave();
    }

    protected void SortAgain()
    {
        if (!_sorted) return;
        _sorted = false;
        GameObject.MoveInFront(-InFront);
    }

    float GetYPosition()
    {
        float way = MathF.Abs(LocalPosition.Z) / Game.Instance!.curveDistance;
        return way > 1 ? 0 : _objectHeight * (Game.Instance.riseCurve.Evaluate(way) - 1);
    }

    IEnumerator<Wait> Launch()
    {
        Vector3 origin = Position;
        Game game = Game.Instance!;
        float road = game.roadWidth, target = Chance.Float(2 * road, 6 * road) * (origin.X < 0 ? -1 : 1);
        for (float t = 0; t < game.flyTime; t += Time.Delta)
        {
            float share = t / game.flyTime;
            float height = game.launchCurve.Evaluate(share) * game.launchHeight;
            Position = new Vector3(MathHelper.Lerp(origin.X, target, share), origin.Y + height, origin.Z);
            yield return Wait.Frame;
        }
        GameObject.Destroy();
    }
}
