namespace Pao.Rooms.Props;

/// <summary>The short forms in which rooms say what its pieces are.</summary>
public static class RoomPieces
{
    public static Clip Sound(this Artwork room, string name) => room.GameObject.Need<SoundShelf>().Find(name)!;

    /// <summary>Rests, and answers each trigger with the animation of its name.</summary>
    public static GameObject Answers(this GameObject piece, Animation? rest, params Animation[] acts)
    {
        const string Rest = "Rest";
        piece.Add<AudioSource>();
        piece.Add<Animator>(animator =>
        {
            animator.KeepsState = true;
            animator.State(Rest, rest).StartAt("RandomCycleOffset");
            foreach (Animation act in acts)
            {
                animator.State(act.Name, act).To(Rest).Fade(0.2f);
                animator.FromAnyTo(act.Name).When(act.Name).Fade(0.08f);
            }
        });
        return piece;
    }

    /// <summary>Glittering dust that waits to be played.</summary>
    public static ParticleSystem Sparkles(this Artwork room, GameObject at, float rate, Color color) => at.Add(new ParticleSystem
    {
        Sprite = room.Piece("sparkle").Need<SpriteRenderer>().Sprite,
        PlaysByItself = false,
        Rate = rate,
        Color = color,
        Lifetime = (0.7f, 1.5f),
        Speed = (0.1f, 0.5f),
        Direction = (0, 360),
        Size = (0.18f, 0.42f),
        Angle = (0, 90),
        Spin = (-90, 90),
        Gravity = 0.3f,
        Area = new Vector2(0.5f),
        AlphaOverLife = [1, 1, 0],
        SizeOverLife = [0.4f, 1, 0.5f],
    });

    /// <summary>A button that can be held and locked, where the piece was drawn.</summary>
    public static TouchButton Button(this GameObject piece)
    {
        TouchArea.Ensure(piece);
        Vector3 place = piece.LocalPosition;
        var button = piece.Add<TouchButton>();
        piece.LocalPosition = place; // a widget has a rectangle, which begins in the middle
        return button;
    }

    /// <summary>Something solid that isn't seen, between two corners of the drawing.</summary>
    public static BoxCollider2D Block(this Artwork room, GameObject on, string name, float left, float top, float right, float bottom)
    {
        var block = new GameObject(name, on) { Position = room.Place((left + right) / 2, (top + bottom) / 2) };
        return block.Add(new BoxCollider2D { Size = new Vector2(right - left, bottom - top) / Screen.UnitsPerWorldUnit });
    }
}
