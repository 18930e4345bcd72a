namespace Pao.Rooms.Party;

/// <summary>A broom and a mop. Since they met, nobody has tidied up.</summary>
static class Dancers
{
    /// <summary>Seconds between two beats of their songs.</summary>
    const float Waltz = 60 / 150f, Polka = 60 / 140f, Disco = 60 / 108f;

    static readonly Animation lean = new Animation("lean")
        .Rotate("broom", (0, 0), (1.6f, -1.5f), (3.2f, 0)).Rotate("mop", (0, 0), (1.6f, 1.5f), (3.2f, 0))
        .Scale("mop-hair", Axis.Y, (0, 1), (1.6f, 1.015f), (3.2f, 1)).Loop();

    /// <summary>Round and round, one bar each way.</summary>
    static readonly Animation turn = new Animation("turn")
        .Rotate("", (0, 0), (Waltz, 7), (3 * Waltz, 0), (4 * Waltz, -7), (6 * Waltz, 0))
        .Move("", Axis.X, (0, 0), (3 * Waltz, 0.5f), (6 * Waltz, 0), (9 * Waltz, -0.5f), (12 * Waltz, 0))
        .Move("", Axis.Y, (0, 0), (Waltz, 0.16f), (3 * Waltz, 0), (4 * Waltz, 0.16f), (6 * Waltz, 0), (7 * Waltz, 0.16f),
            (9 * Waltz, 0), (10 * Waltz, 0.16f), (12 * Waltz, 0))
        .Scale("", Axis.X, (0, 1), (2.5f * Waltz, 1), (3 * Waltz, -1), (5.5f * Waltz, -1), (6 * Waltz, 1), (8.5f * Waltz, 1),
            (9 * Waltz, -1), (11.5f * Waltz, -1), (12 * Waltz, 1))
        .Rotate("mop-hair", (0, 0), (1.5f * Waltz, 9), (4.5f * Waltz, -9), (7.5f * Waltz, 9), (10.5f * Waltz, -9), (12 * Waltz, 0))
        .Loop();

    /// <summary>By turns, so that each lifts the other.</summary>
    static readonly Animation hop = new Animation("hop")
        .Hop("broom", 0, Polka, 0.55f).Hop("mop", Polka, 2 * Polka, 0.55f)
        .Rotate("broom", (0, -6), (Polka, 8), (2 * Polka, -6)).Rotate("mop", (0, -8), (Polka, 6), (2 * Polka, -8))
        .Hop("broom-hat", 0.4f * Polka, 1.6f * Polka, 0.5f)
        .Lasts(2 * Polka).Loop();

    /// <summary>Each on its own, with much hair.</summary>
    static readonly Animation shake = new Animation("shake")
        .Rotate("broom-arm", (0, 60), (Disco, 0), (2 * Disco, 60)).Rotate("mop-arm", (0, 0), (Disco, -60), (2 * Disco, 0))
        .Move("broom", Axis.X, (0, -0.35f), (Disco, -0.1f), (2 * Disco, -0.35f))
        .Move("mop", Axis.X, (0, 0.1f), (Disco, 0.4f), (2 * Disco, 0.1f))
        .Scale("broom", Axis.Y, (0, 1), (Disco / 2, 0.9f), (Disco, 1), (1.5f * Disco, 0.9f), (2 * Disco, 1))
        .Rotate("mop-hair", (0, -14), (Disco / 2, 16), (Disco, -16), (1.5f * Disco, 16), (2 * Disco, -14))
        .Scale("mop-hair", Axis.X, (0, 1), (Disco / 2, 1.16f), (Disco, 1), (1.5f * Disco, 1.16f), (2 * Disco, 1))
        .Rotate("broom-hat", (0, 0), (Disco, 360, Ease.InOutSine), (2 * Disco, 360))
        .Loop();

    public static void Add(SceneBuilder scene, Artwork room)
    {
        var couple = room.Piece("dancers").Add(new BomLiv_Dance_Controller
        {
            songs = [scene.Sound("sweepers-waltz"), scene.Sound("dust-polka"), scene.Sound("hair-disco")],
        }, d => d.Learn(lean, turn, hop, shake));
        couple.GameObject.Add(new NearbySound { volume = 0.7f, playsByItself = false, leads = true, loops = false })
            .OnMakeWay.Add(couple, d => d.MakeWay());
        couple.GameObject.OnTap(couple, d => d.OnTap());
        Loudspeaker.Hang(scene, room, couple.Need<AudioSource>());
    }
}
