using Mox.Kaprio.Zuzerovavev;
using Pao.Racing;

namespace Pao.Rooms.Playground;

/// <summary>A garage that can't keep its mouth shut: the things in it want to drive.</summary>
static class Garage
{
    /// <summary>Until the smoke ring has come.</summary>
    const float YawnTime = 2.7f;

    /// <summary>The middle of the view, in the drawing.</summary>
    const float View = 2020;

    static readonly Animation restless =
        PeepOut(PeepOut(PeepOut(new Animation("restless"), "garage-ear", 2.5f), "garage-tap", 7), "garage-bread", 11.5f)
        .Rotate("garage-cap", (0, 0), (5, -4, Ease.InOutSine), (5.3f, 3), (5.6f, 0), (14, 0))
        .Move("garage-pupils", (0, 0, 0), (2.4f, 0, 0), (2.7f, 0.05f, -0.16f), (4, 0.05f, -0.16f), (4.3f, 0, 0),
            (9, 0, 0), (9.3f, -0.14f, 0), (11, -0.14f, 0), (11.3f, 0.12f, -0.14f), (13, 0, 0), (14, 0, 0))
        .Loop();

    /// <summary>A tub rolls half out, sees who is there, and backs in again.</summary>
    static readonly Animation yawn = new Animation("yawn")
        .Sound(0, "garage-yawns").Sound(0.75f, "garage-honks").Sound(2.2f, "garage-hiccups")
        .Scale("garage-shutter", Axis.Y, (0, 1), (0.5f, 0.13f, Ease.OutBack), (1.95f, 0.13f), (2.15f, 1, Ease.InQuad))
        .Scale("", Axis.Y, (0, 1), (0.35f, 1.05f), (0.6f, 1), (2.15f, 1), (2.25f, 0.95f), (2.45f, 1.02f), (2.6f, 1))
        .Move("garage-pupils", (0, 0, 0), (0.4f, 0, 0.12f), (0.9f, 0.05f, -0.18f), (2.1f, 0.05f, -0.18f), (2.3f, 0, 0.1f), (2.8f, 0, 0))
        .Rotate("garage-cap", (0, 0), (0.4f, -9), (0.8f, 0), (2.2f, 0), (2.3f, 12), (2.6f, 0))
        .Move("garage-cap", Axis.Y, (2.15f, 0), (2.35f, 0.5f, Ease.OutQuad), (2.6f, 0, Ease.InQuad))
        .Show("garage-tub", (0, false), (0.2f, true), (2.1f, false))
        .Scale("garage-tub", (0.2f, 0.7f), (0.9f, 1.04f, Ease.OutQuad), (1.5f, 1.04f), (2, 0.7f, Ease.InQuad))
        .Move("garage-tub", Axis.Y, (0.2f, 0), (0.9f, -0.75f, Ease.OutQuad), (1.5f, -0.75f), (1.58f, -0.55f), (1.66f, -0.75f),
            (2, 0, Ease.InQuad))
        .Show("garage-smoke", (0, false), (2.25f, true), (3.4f, false))
        .Scale("garage-smoke", (2.25f, 0.3f), (3.4f, 2, Ease.OutQuad)).Fade("garage-smoke", (2.25f, 1), (2.9f, 1), (3.4f, 0))
        .Move("garage-smoke", (2.25f, 0, 0), (3.4f, -1.4f, 2.4f));

    static readonly Animation burp = new Animation("burp").Sound(0.3f, "garage-hiccups")
        .Scale("garage-shutter", Axis.Y, (0, 1), (0.25f, 0.55f, Ease.OutBack), (0.7f, 0.55f), (0.9f, 1, Ease.InQuad))
        .Squash("", 0.25f, 0.06f)
        .Show("garage-smoke", (0, false), (0.3f, true), (1.5f, false)).Scale("garage-smoke", (0.3f, 0.3f), (1.5f, 1.8f, Ease.OutQuad))
        .Fade("garage-smoke", (0.3f, 1), (1, 1), (1.5f, 0)).Move("garage-smoke", (0.3f, 0, 0), (1.5f, -1.2f, 2.4f));

    public static void Build(SceneBuilder scene, Artwork room)
    {
        GameObject garage = room.Prop("garage", restless, yawn).GameObject;
        BurpsAtReturn.Teach(garage, burp);
        garage.Opens<RacingScene>().Need<SceneOpener>()._delay = YawnTime;

        // Who comes home from the game stands before it.
        GameObject view = scene.Add("first view", room.GameObject);
        view.Add<RectTransform>();
        view.LocalPosition = room.Place(View, 0) with { Y = 0 };
        view.Add<ContentSequenceFocus>();
    }

    /// <summary>The shutter rattles and rises until one sees who it is.</summary>
    static Animation PeepOut(Animation life, string thing, float at) => life
        .Rotate("garage-shutter", (at, 0), (at + 0.08f, 0.8f), (at + 0.16f, -0.8f), (at + 0.24f, 0.8f), (at + 0.32f, -0.5f), (at + 0.4f, 0))
        .Scale("garage-shutter", Axis.Y, (at, 1), (at + 0.5f, 0.4f, Ease.OutBack), (at + 1.6f, 0.4f), (at + 1.75f, 1, Ease.InQuad))
        .Show(thing, (0, false), (at + 0.3f, true), (at + 1.75f, false))
        .Rotate(thing, (at + 0.3f, 0), (at + 0.7f, 8), (at + 1, -8), (at + 1.3f, 8), (at + 1.6f, 0));
}
