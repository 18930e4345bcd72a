using Mox.Kaprio.Easings;
using Mox.Kaprio.TweenIT;

namespace Pao.Rooms.Meadow;

/// <summary>She goes round the flowers, never twice the same way in a row.</summary>
static class Bee
{
    static readonly Animation buzz = new Animation("buzz").Scale("bee-wings", Axis.Y, (0, 1), (0.05f, 0.3f), (0.1f, 1))
        .Move("", Axis.Y, (0, 0), (0.05f, 0.02f), (0.1f, 0)).Loop();

    static readonly Animation loop = new Animation("loop").Sound(0, "bee-loops")
        .Move("", (0, 0, 0), (0.25f, 0.6f, 0.5f), (0.5f, 0, 1.1f), (0.75f, -0.6f, 0.5f), (1, 0, 0))
        .Rotate("", (0, 0), (1, 360, Ease.InOutSine));

    static readonly Animation nap = new Animation("nap").Sound(0, "bee-naps")
        .Move("", Axis.Y, (0, 0), (0.4f, -0.9f, Ease.InQuad), (1.6f, -0.9f), (1.9f, 0.2f, Ease.OutQuad), (2.1f, 0))
        .Rotate("", (0, 0), (0.3f, 180), (1.6f, 180), (1.9f, 360));

    public static void Add(SceneBuilder scene, Artwork room)
    {
        GameObject air = scene.Add("bee's ways", room.GameObject), body = room.Piece("bee-body");
        room.Piece("flowers-bee").Add(new MoveAlongSplineTween
        {
            _along =
            [
                room.Line(air, (560, 800), (700, 700), (860, 790), (1010, 860), (1180, 760), (980, 660), (760, 830), (560, 800)),
                room.Line(air, (560, 800), (420, 860), (300, 780), (420, 690), (620, 900), (760, 840), (560, 800)),
                room.Line(air, (560, 800), (760, 560), (1040, 620), (1220, 900), (940, 780), (700, 880), (560, 800)),
            ],
            _varyingDuration = new VaryingFloat(13, 4),
            _loopingType = ELoopingType.Looping,
            _easing = new EasingDefinition(EEasingType.SineInOut),
        });
        body.Answers(buzz, loop, nap).Add<Noises>();
        body.Add(new GenericTouchController { triggers = [loop.Name, nap.Name], preventTwiceInARow = true });
    }
}
