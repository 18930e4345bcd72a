namespace Pao.Rooms.Props;

/// <summary>Where thrown things can land. Places are those of the drawing: y down, 1920 x 1080.</summary>
public sealed class Ledges(GameObject room)
{
    /// <summary>Solid from above only, so that a thing thrown from below comes out on top.</summary>
    public Ledges Top(float y, float from, float to)
    {
        Line(new(from, y), new(to, y)).IsOneWay = true;
        return this;
    }

    /// <summary>The floor and the walls left and right of it.</summary>
    public Ledges Floor(float y, float from, float to)
    {
        Line(new(from, -2000), new(from, y), new(to, y), new(to, -2000));
        return this;
    }

    EdgeCollider2D Line(params Vector2[] points) => room.Add(new EdgeCollider2D
    {
        Points = Array.ConvertAll(points, p => Screen.FromDrawing(p.X, p.Y).ToVector2()),
    });
}
