namespace Pao.Games.ISpy;

/// <summary>How the trunk's lid, its lens and what was found move.</summary>
static class TrunkMoves
{
    public const string Open = "Open";

    const float Height = 13.4f;

    public static void Lid(Animator lid)
    {
        lid.State("Closed");
        lid.State("Opening", new Animation("opening").Sound("lid-opens", 0.9f).At(0.7f, nameof(RoomTransitionEvents.OpenRoom))
            .Rotate("", (0.5f, 0), (0.6f, 0.7f), (0.7f, -0.7f), (0.8f, 0))
            .Move("", Axis.Y, (0, 0), (0.9f, 0), (1.9f, Height, Ease.InOutCubic))).To(Open).AtEnd();
        lid.State(Open, new Animation("open").Move("", Axis.Y, (0, Height), (1, Height))).To("Changing").When("RoomChange");
        lid.State("Changing", new Animation("changing").Sound("lid-shuts", 0.1f).Sound("lid-opens", 4.2f)
            .At(1, nameof(RoomTransitionEvents.CloseRoom)).At(4, nameof(RoomTransitionEvents.OpenRoom))
            .Move("", Axis.Y, (0, Height), (0.7f, 0, Ease.InCubic), (0.82f, 0.3f, Ease.OutQuad), (0.95f, 0, Ease.InQuad), (4.2f, 0),
                (5.2f, Height, Ease.InOutCubic))
            .Rotate("lid-eyes", (0.9f, 0), (1.2f, 8), (1.5f, -8), (1.8f, 0))
            .Scale("lid-eyes", Axis.Y, (1.9f, 1), (2, 0.1f), (2.1f, 1), (2.9f, 1), (3, 0.1f), (3.1f, 1))).To(Open).AtEnd();
    }

    public static void Glass(Animator glass)
    {
        glass.State("Rest", new Animation("rest")
            .Move("glass-eye", (0, 0, 0), (1.2f, -0.16f, -0.08f), (2.4f, -0.1f, -0.14f), (3.4f, 0.14f, -0.1f), (4.4f, 0, 0)).Loop());
        glass.State("MagnifyingGlassSweep", new Animation("sweep")
            .Move("", (0, -15, -3), (1.2f, -9, -6), (2.2f, -4, -2), (3, 0, 0))
            .Scale("", (0, 1.5f), (2.2f, 1.5f), (3, 1))).To("Rest").Fade(0.3f);
        glass.State("MagnifyingGlassClue", new Animation("clue")
            .Rotate("", (0, 0), (0.15f, 16), (0.4f, -14), (0.65f, 12), (0.9f, -8), (1.2f, 0))
            .Scale("", (0, 1), (0.3f, 1.25f), (0.9f, 1.25f), (1.2f, 1))
            .Scale("glass-eye", Axis.Y, (0.3f, 1), (0.4f, 0.1f), (0.5f, 1))).To("Rest").Fade(0.2f);
    }

    public static void Item(Animator item)
    {
        item.State("Hidden").To("Found").When("ItemFound");
        item.State("Found", new Animation("found")
            .Scale("", (0, 1), (0.4f, 2.6f, Ease.OutBack), (2.2f, 2.4f), (2.7f, 0.8f, Ease.InOutSine), (2.71f, 0), (4, 0))
            .Rotate("", (0, 0), (0.5f, 14), (0.9f, -12), (1.3f, 12), (1.7f, -10), (2.2f, 0)));
    }

    static Animation Sound(this Animation animation, string clip, float time) =>
        animation.At(time, nameof(RoomTransitionEvents.PlayAudioClip), clip);
}
