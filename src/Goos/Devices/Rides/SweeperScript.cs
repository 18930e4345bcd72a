namespace Pao.Goos;

/// <summary>A broom that runs along its lane now and then, and takes along goos and loose stones.</summary>
public sealed class SweeperScript : Component
{
    const float Speed = 8, Back = 0.9f;

    static readonly uint light = GooLayers.Goos | 1u << GooLayers.Boulder;

    public Vector2 start, end;
    public required Collider2D bristles;
    public required Clip swish;

    readonly List<Collider2D> swept = [];
    bool isSweeping;

    public void Activate() => Sweep();

    /// <summary>It has come back by itself.</summary>
    public void Deactivate()
    {
    }

    public void Sweep()
    {
        if (isSweeping) return;
        isSweeping = true;
        Sound.Play(swish);
        StartRoutine(Run());
    }

    IEnumerator<Wait> Run()
    {
        Vector2 way = Vector2.Normalize(end - start);
        for (float at = 0; at < Vector2.Distance(start, end); at += Speed * Time.FixedStep)
        {
            Position = new Vector3(start + way * at, 0);
            swept.Clear();
            bristles.OverlapAll(swept, light);
            foreach (Collider2D thing in swept) Push(thing, way * Speed * 1.1f);
            yield return Wait.FixedStep;
        }
        yield return Wait.For(this.TweenValue(0, 1, Back, t => Position = new Vector3(Vector2.Lerp(end, start, t), 0), Ease.InOutSine));
        isSweeping = false;
    }

    static void Push(Collider2D thing, Vector2 velocity)
    {
        if (thing.GameObject.Get<SweptStone>() is { } stone) stone.LeaveGroove();
        else thing.GameObject.Send(Messages.LoseTouch, required: false);
        if (thing.Body is { Kind: BodyKind.Dynamic } body) body.Velocity = velocity;
    }
}

/// <summary>Lies at its groove's end until a broom comes, and then for ever where that has swept it.</summary>
[Requires(typeof(StoneScript))]
public sealed class SweptStone : Component
{
    public Vector2 goal;

    bool isLoose;

    public void LeaveGroove()
    {
        if (isLoose || !Need<StoneScript>().HasArrived) return;
        isLoose = true;
        Need<SliderJoint2D>().Enabled = false;
        Need<Rigidbody2D>().Kind = BodyKind.Dynamic;
    }

    protected override void FixedUpdate()
    {
        if (!isLoose || Vector2.Distance(Position.ToVector2(), goal) > 0.4f) return;
        Need<Rigidbody2D>().Velocity = Vector2.Zero;
        Need<Rigidbody2D>().Kind = BodyKind.Static;
        Enabled = false;
    }
}
