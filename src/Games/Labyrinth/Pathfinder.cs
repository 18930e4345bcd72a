namespace Pao.Games.Labyrinth;

/// <summary>Stands a little ahead of the ball, where the hand may press.</summary>
sealed class Pathfinder : Component
{
    const int StepsAhead = 2;

    public required PlayerController ball;
    public required GameKit kit;
    public required Way way;
    public required Ground ground;

    protected override void Start() => kit.hand.Shows(Show);

    Hint? Show()
    {
        if (!ball._isPlayerReady) return null;
        Position = ground.At(way.Ahead(ground.PlaceOf(ball.Position), StepsAhead));
        return new Hint(GameObject) { Rest = 1 };
    }
}

/// <summary>Where the places of a map lie on the page, one unit apart.</summary>
readonly record struct Ground(int Width, int Height)
{
    public Vector3 At(Place place) => new(place.X - (Width - 1) / 2f, 0, (Height - 1) / 2f - place.Y);

    public Place PlaceOf(Vector3 point) =>
        new((int)MathF.Round(point.X + (Width - 1) / 2f), (int)MathF.Round((Height - 1) / 2f - point.Z));
}
