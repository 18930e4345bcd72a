using Mox.Kaprio.Seasons;
using static Mox.Kaprio.Seasons.ETimedEvents;

namespace Pao.Rooms.Party;

/// <summary>Four cakes, and the badger below the table who sees to it that none grows old.</summary>
static class Cakes
{
    const int Bites = 4;

    /// <summary>The first is drawn on the table.</summary>
    static readonly string[] others = ["frog-cake", "whale-cake", "hedgehog-cake"];

    static readonly Animation snatch = new Animation("snatch")
        .Show("eater-arm", (0, true), (0.75f, false))
        .Scale("eater-arm", Axis.Y, (0, 0.1f), (0.2f, 1.08f, Ease.OutBack), (0.4f, 1.05f), (0.75f, 0.1f, Ease.InQuad))
        .Rotate("eater-arm", (0, -8), (0.2f, 4), (0.4f, 9), (0.75f, 0));

    static readonly Animation peep = new Animation("peep")
        .Sound(0, "cloth").Sound(0.4f, "badger")
        .Show("badger", (0, false), (0.05f, true), (2.4f, false))
        .Scale("cloth", Axis.Y, (0, 1), (0.25f, 0.45f, Ease.OutBack), (2.1f, 0.45f), (2.4f, 1, Ease.OutBack))
        .Move("badger", Axis.Y, (0, 1), (0.3f, 0, Ease.OutQuad), (2.1f, 0), (2.35f, 1, Ease.InQuad))
        .Rotate("badger", (0.5f, 0), (0.8f, 5), (1.2f, -5), (1.6f, 4), (2, 0));

    public static void Serve(SceneBuilder scene, Artwork room)
    {
        var cake = room.Piece("party-cake").Add(new VaravCake
        {
            spriteLists = [Pictures(room, "cake"), .. others.Select(other => Pictures(room, other))],
            lastToFirst = true,
            randomizeOrder = true,
            firstAC = scene.Sound("cake-served"),
            defaultAC = scene.Sound("cake-bite"),
            lastAC = scene.Sound("cake-burp"),
        });
        cake.GameObject.OnTap(cake, c => c.NextState());

        Prop badger = room.Prop("eater", null, snatch);
        cake.GameObject.OnTap(badger, b => b.Tap());
        room.Prop("table", null, peep);
        room.Piece("cloth").Add(new TimedEventReplaceSVGColor
        {
            variantColors = new()
            {
                [Easter] = new Color(255, 236, 150),
                [Midsummer] = new Color(214, 240, 190),
                [AllSaintsDay] = new Color(255, 190, 130),
                [Christmas] = new Color(255, 168, 160),
            },
        });
    }

    static VaravCake.SpriteList Pictures(Artwork room, string cake) =>
        new([.. Enumerable.Range(1, Bites).Select(bite => room.Piece($"{cake}-{bite}").Need<SpriteRenderer>().Sprite!)]);
}
