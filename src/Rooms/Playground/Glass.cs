namespace Pao.Rooms.Playground;

/// <summary>The glass pipe through which a child pushes parcels.</summary>
static class Glass
{
    static readonly Animation spit = new Animation("Pipe_spit_item")
        .Sound(0, "pipe-spits")
        .Squash("", 0, 0.35f);

    public static void Blow(Artwork room, ItemsFromBox box)
    {
        GameObject item = room.Piece("PipeItem"), end = room.Piece("pipe-end");
        PathLine way =
            room.Line(room.GameObject, (1792, 626), (1806, 520), (1822, 400), (1770, 300), (1690, 215), (1560, 185), (1492, 270),
                (1540, 370),
            (1625, 330), (1630, 220), (1530, 155), (1400, 140), (1230, 180), (1060, 230), (900, 225), (838, 280), (830, 345));
        item.Add(new PathFollower { Line = way });
        item.Add(new CircleCollider2D { Radius = 0.1f, IsTrigger = true });
        TouchButton forward = room.Piece("button-forward").Button(), back = room.Piece("button-back").Button();
        var drag = item.Add(new PipeSplineDrag
        {
            buttonForward = forward,
            buttonBack = back,
            spawnSound = room.Sound("parcel-comes"),
            draggingSound = room.Sound("parcel-slides"),
        });
        room.Piece("parcel").Tickles(room.Sound("parcel-rattles"))
            .Add(new PipeItemPath { spline = item.Need<PathFollower>(), spawnSound = room.Sound("parcel-rattles") });
        Push(forward, 1);
        Push(back, -1);

        end.Add<Noises>();
        end.Add<Animator>(a =>
        {
            a.State("Rest");
            a.State(spit.Name, spit).To("Rest");
        });
        GameObject hole = room.Block(end, "hole", 800, 326, 860, 366).GameObject;
        hole.Need<BoxCollider2D>().IsTrigger = true;
        hole.Add(new PipeEndHole { pipeItemScript = drag, boxItemsScript = box });

        void Push(TouchButton button, int direction)
        {
            button.GameObject.ShrinkOnPress();
            button.onTouchStart.Add(drag, (p, way) => p.MovePipeItem(way), direction);
            button.onTouchStart.Add(drag, p => p.PlayDraggingSound());
            button.onTouchUp.Add(drag, p => p.LetGo());
        }
    }
}
