using Mox.Kaprio.Seasons;
using static Mox.Kaprio.Seasons.ETimedEvents;

namespace Pao.Rooms.Kitchen;

/// <summary>The kitchen knows what day it is: the cat has a hat for every feast, and the fridge a drawing.</summary>
static class Feasts
{
    static readonly Animation twinkle = new Animation("twinkle").Sound(0, "cup-3").Swing("", 10)
        .Scale("star-glow", (0, 1), (0.15f, 1.5f), (0.4f, 1), (0.55f, 1.4f), (1, 1));

    public static void Add(Artwork room)
    {
        room.Piece("cat").Add(new TimedEventReplaceVisibleObject
        {
            variantObjects = new()
            {
                [Easter] = room.Piece("cat-hat-easter"),
                [MayDay] = room.Piece("cat-hat-may-day"),
                [Midsummer] = room.Piece("cat-hat-midsummer"),
                [AllSaintsDay] = room.Piece("cat-hat-pumpkin"),
                [Christmas] = room.Piece("cat-hat-christmas"),
                [Lucia] = room.Piece("cat-hat-lucia"),
                [NewYear] = room.Piece("cat-hat-new-year"),
            },
        });

        Sprite? Drawing(string name) => room.Piece(name).Need<SpriteRenderer>().Sprite;
        room.Piece("drawing").Add(new TimedEventReplaceSVGSprite
        {
            defaultSprite = Drawing("drawing"),
            variantSprites = new()
            {
                [Summer] = Drawing("drawing-summer"),
                [Autumn] = Drawing("drawing-autumn"),
                [Winter] = Drawing("drawing-winter"),
                [Easter] = Drawing("drawing-easter"),
                [Christmas] = Drawing("drawing-christmas"),
            },
        });

        // It must wake to learn what day it is.
        room.Piece("star").IsActive = true;
        room.Prop("star", null, twinkle);
        room.Piece("star").Add(new TimedEventDisplayObjectDuring { _activeDuring = Christmas });
    }
}
