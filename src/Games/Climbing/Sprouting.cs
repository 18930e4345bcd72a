namespace Pao.Games.Climbing;

/// <summary>Lets a new tree shoot up before the child's eyes, in a flurry of leaves.</summary>
[Requires(typeof(ParticleSystem))]
public sealed class Sprouting : Component
{
    const float SecondsPerUnit = 0.05f, Flurry = 1.5f;

    static readonly Color[] greens = [new(191, 208, 122), new(134, 174, 91), new(85, 131, 79)];

    public required StretchyTreeGenerator tree;
    public required Neighbours neighbours;
    public required StretchyGameController game;
    public required Clip rustle;

    /// <summary>What it throws into the air. They belong on its own object.</summary>
    public static ParticleSystem Leaves(Sprite leaf) => new()
    {
        Sprite = leaf,
        Colors = greens,
        Rate = 0,
        Loops = false,
        PlaysByItself = false,
        Speed = (1, 4),
        Direction = (0, 360),
        Gravity = 2,
        Drag = 1,
        Sway = 1,
        Lifetime = (1.5f, 3),
        Size = (0.3f, 0.7f),
        Angle = (0, 360),
        Spin = (-180, 180),
    };

    /// <summary>The first tree has always stood there.</summary>
    public void Sprout()
    {
        if (game.gameState == StretchyGameController.GameState.intro) return;
        Sound.Play(rustle);
        foreach (GameObject piece in (GameObject[])[.. tree.treePieces, .. neighbours.settled])
        {
            Vector3 size = piece.LocalScale;
            piece.LocalScale = size * 0.01f;
            piece.ScaleTo(size, 0.5f, Ease.OutBack).Delay(MathF.Max(0, piece.Position.Y) * SecondsPerUnit);
        }
        foreach (StretchyTreeGenerator.TreePiece piece in tree.path)
        {
            if (!piece.populated) continue;
            var cell = new Point((int)piece.position.X, (int)piece.position.Y);
            Position = new Vector3(tree.RandomCircle(tree.EarlierAndCurrentMiddlePoint(cell, tree.PlaceOf(cell)), Flurry), 0);
            Need<ParticleSystem>().Emit(12);
        }
    }
}
