namespace Pao.Rooms.Jetty;

/// <summary>
/// The water shows everything a little wrong: a tower is a cake there, and a ship a duck. Who is touched in the water changes places
/// with whoever stands above.
/// </summary>
static class Mirror
{
    /// <param name="pair">Holds both of them; they turn around the line where they meet.</param>
    public static void Reflect(this Artwork room, string pair, string above, string below, string voice)
    {
        GameObject both = room.Piece(pair);
        both.GetOrAdd<Noises>();
        AnimationPlayer turn = both.Add(new AnimationPlayer { PlaysByItself = false })
            .Add(new Animation("turn").Sound(0, "mirror").Sound(0.6f, voice).Sound(3.5f, "mirror").TurnOver(above).TurnOver(below));
        room.Piece(below).OnTap(turn, t => t.Play("turn", 0.1f));
    }

    static Animation TurnOver(this Animation animation, string piece) => animation.Scale(piece, Axis.Y,
        (0, 1), (0.12f, 1.08f), (0.6f, -1.1f, Ease.InOutQuad), (0.78f, -0.95f), (0.95f, -1), (3.5f, -1), (3.62f, -1.08f),
        (4.1f, 1.08f, Ease.InOutQuad), (4.28f, 0.97f), (4.45f, 1));
}
