namespace Mox.Kaprio;

/// <summary>Moves along a line of the scene once it starts, perhaps again and again.</summary>
public sealed class PathTweener : Component
{
    public required PathLine path;

    /// <summary>In seconds.</summary>
    public float time = 1, delay;

    public Ease easeType = Ease.Linear;
    public bool loop;

    Vector3 startPosition;

    protected override void Awake() => startPosition = LocalPosition;

    protected override void Start() => Move();

    void Move() => this.MoveAlong(path, time, easeType).Delay(delay).Then(this, nameof(Restart));

    /// <summary>What faded away on the way is seen again.</summary>
    void Restart()
    {
        if (!loop) return;
        LocalPosition = startPosition;
        if (Get<IColored>() is { } colored) colored.Color = colored.Color with { A = 255 };
        Move();
    }
}
