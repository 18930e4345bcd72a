namespace Pao.Rooms.LivingRoom;

/// <summary>Everybody's steps. A bar of the tune is as long as four of them.</summary>
static class Dances
{
    const float Beat = Gramophone.Beat;

    /// <summary>Each moves the group that holds the piece of furniture, so that it can be touched while it dances.</summary>
    public static readonly (string Piece, Animation Dance)[] All =
    [
        ("sofa-dance", Sway(1.6f, 0.1f).TapFoot("sofa-boot-1", 0, -22).TapFoot("sofa-boot-2", 1, 22)),
        ("lamp-dance", Sway(-5, 0.28f)),
        ("tv-dance", Sway(2.5f, 0).TapFoot("tv-shoe-1", 1, -18).TapFoot("tv-shoe-2", 0, 18)),
        ("gramophone-dance", Sway(-2, 0.08f)),
        ("table-dance", Sway(3, 0.12f)),
        ("bird-dance", Sway(-4, 0.1f)),
        ("stove-boots", new Animation("dance").TapFoot("stove-boot-1", 0, -20).TapFoot("stove-boot-2", 1, 20).Loop()),
        ("portrait-dance", Sway(4, 0)),
    ];

    /// <summary>Left, right, left, right, with a hop on each beat.</summary>
    static Animation Sway(float degrees, float hop)
    {
        Animation dance = new Animation("dance")
            .Rotate("", (0, 0), (Beat / 2, degrees), (Beat, 0), (Beat * 1.5f, -degrees), (Beat * 2, 0))
            .Scale("", Axis.Y, (0, 0.97f), (Beat / 2, 1.02f), (Beat, 0.97f), (Beat * 1.5f, 1.02f), (Beat * 2, 0.97f));
        if (hop > 0)
            dance.Move("", Axis.Y, (0, 0), (Beat / 2, hop, Ease.OutQuad), (Beat, 0, Ease.InQuad), (Beat * 1.5f, hop, Ease.OutQuad),
                (Beat * 2, 0, Ease.InQuad));
        return dance.Loop();
    }

    static Animation TapFoot(this Animation dance, string foot, int beat, float degrees)
    {
        float start = beat * Beat;
        return dance.Rotate(foot, (start, 0), (start + Beat * 0.4f, degrees), (start + Beat * 0.6f, degrees),
            (start + Beat * 0.8f, 0, Ease.InQuad)).Lasts(Beat * 2);
    }
}
