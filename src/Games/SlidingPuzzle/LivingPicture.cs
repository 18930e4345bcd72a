namespace Pao.Games.SlidingPuzzle;

/// <summary>
/// A small world of its own, far from the game, that is seen through a frame. It can stand still like any painting; while it is
/// alive, everything in it moves, wherever parts of it are shown.
/// </summary>
public sealed class LivingPicture : Component
{
    /// <summary>As wide and high as the drawings in it, in world units and in pixels.</summary>
    public const float Size = 8;

    const int Pixels = 900;

    public required GameObject world;
    public required Camera eye;
    public RenderTexture canvas = new(Pixels, Pixels);

    /// <summary>The picture is whole again: time to be glad.</summary>
    public SceneEvent OnAlive { get; } = new();

    public bool IsAlive { get; private set; }

    public Sprite Whole => Cut(RectF.Whole);

    /// <summary>Its tiles in reading order.</summary>
    public Sprite[] CutInto(int gridSize)
    {
        float part = 1f / gridSize;
        return [.. Enumerable.Range(0, gridSize * gridSize)
            .Select(i => Cut(new RectF(i % gridSize * part, i / gridSize * part, part, part)))];
    }

    public void Show() => world.IsActive = eye.Enabled = true;

    /// <summary>What was drawn last stays on the canvas.</summary>
    public void Freeze() => IsAlive = world.IsActive = eye.Enabled = false;

    public void ComeAlive()
    {
        Show();
        IsAlive = true;
        OnAlive.Invoke();
    }

    protected override void OnDestroy() => canvas.Release();

    Sprite Cut(RectF source) => new() { Texture = canvas, Source = source, Size = new Vector2(Size) };
}
