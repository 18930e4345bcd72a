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
            room.Line(room.GameObject, (1790, 640), (1806, 520), (1822, 400), (1770, 300), (1690, 215), (1560, 185), (1492, 270),
                (1540, 370),
            (1625, 330), (1630, 220), (1530, 155), (1400, 140), (1230, 180), (1060, 230), (900, 225), (838, 280), (830, 345));
        item.Add<PathFollower>(f => f.Line = way);
        item.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (0.1f, true));
        TouchButton forward = room.Piece("button-forward").Button(), back = room.Piece("button-back").Button();
        var drag = item.Add<PipeSplineDrag>(p =>
        {
            (p.buttonForward, p.buttonBack) = (forward, back);
            (p.spawnSound, p.draggingSound) = (room.Sound("parcel-comes"), room.Sound("parcel-slides"));
        });
        room.Piece("parcel").Add<PipeItemPath>(p => (p.spline, p.spawnSound) = (item.Need<PathFollower>(), room.Sound("parcel-rattles")));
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
        hole.Add<PipeEndHole>(h => (h.pipeItemScript, h.boxItemsScript) = (drag, box));

        void Push(TouchButton button, int direction)
        {
            button.GameObject.ShrinkOnPress();
            button.onTouchStart.Add(drag, (p, way) => p.MovePipeItem(way), direction);
            button.onTouchStart.Add(drag, p => p.PlayDraggingSound());
            button.onTouchUp.Add(drag, p => p.StopPipeItem());
        }
    }
}
