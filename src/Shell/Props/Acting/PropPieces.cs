namespace Pao.Shell;

/// <summary>The short forms in which a scene says what its pieces are.</summary>
public static class PropPieces
{
    /// <summary>A piece that answers taps: with its only act, or with the next one each time.</summary>
    public static Prop Prop(this Artwork room, string piece, Animation? rest, params Animation[] acts)
    {
        GameObject thing = room.Piece(piece);
        Prop prop = thing.Add<Prop>(p => p.Learn(rest, acts));
        thing.OnTap(prop, p => p.Tap());
        return prop;
    }

    /// <summary>A piece that moves by itself for ever and that nobody can touch.</summary>
    public static void Alive(this Artwork room, string piece, Animation life) => room.Piece(piece)
        .Add<AnimationPlayer>().Add(life.Loop());

    /// <summary>A way through the drawing, in its places: y down, 1920 x 1080. It scrolls with the object that it lies on.</summary>
    public static PathLine Line(this Artwork room, GameObject on, params (float X, float Y)[] places) => on.Add(new PathLine
    {
        Points = Array.ConvertAll(places, place => on.ToLocal(room.Place(place.X, place.Y))),
    });
}
