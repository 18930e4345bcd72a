using System.Collections;

namespace Pao.Shell.Games;

/// <summary>A place on a <see cref="Board{T}"/>.</summary>
public readonly record struct Place(int X, int Y)
{
    public static Place operator +(Place a, Place b) => new(a.X + b.X, a.Y + b.Y);

    public bool IsBeside(Place other) => Math.Abs(X - other.X) + Math.Abs(Y - other.Y) == 1;
}

/// <summary>
/// What lies where, in columns and rows: the rules of a game ask this, and not what is drawn.
/// <code>
/// var board = new Board&lt;Card>(4, 3);
/// foreach (Place place in board.Places) board[place] = Deal(place);
/// bool canMove = board.Beside(tile.place).Any(place => board[place].IsEmpty);
/// </code>
/// </summary>
public sealed class Board<T>(int width, int height) : IEnumerable<T>
{
    static readonly Place[] ways = [new(0, 1), new(0, -1), new(-1, 0), new(1, 0)];

    readonly T[] things = new T[width * height];

    public int Width => width;

    public int Height => height;

    /// <summary>Column by column, as the things are listed too.</summary>
    public IEnumerable<Place> Places => Enumerable.Range(0, things.Length).Select(i => new Place(i / height, i % height));

    public T this[Place place]
    {
        get => this[place.X, place.Y];
        set => this[place.X, place.Y] = value;
    }

    public T this[int x, int y]
    {
        get => things[IndexOf(x, y)];
        set => things[IndexOf(x, y)] = value;
    }

    public bool Has(Place place) => place.X >= 0 && place.X < width && place.Y >= 0 && place.Y < height;

    /// <summary>The two to four places that share a side with this one.</summary>
    public IEnumerable<Place> Beside(Place place) => ways.Select(way => place + way).Where(Has);

    public void Swap(Place a, Place b) => (this[a], this[b]) = (this[b], this[a]);

    public IEnumerator<T> GetEnumerator() => ((IEnumerable<T>)things).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    int IndexOf(int x, int y) => Has(new Place(x, y)) ? x * height + y : throw new ArgumentOutOfRangeException($"({x}, {y})");
}
