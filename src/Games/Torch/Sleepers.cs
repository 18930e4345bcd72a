namespace Pao.Games.Torch;

/// <summary>Everything else in the attic is asleep, and only turns over.</summary>
static class Sleepers
{
    public static void LayDown(Artwork attic)
    {
        attic.Prop("moon", null, new Animation("turn").Sound(0, "bells")
            .Rotate("", (0, 0), (0.5f, 14, Ease.InOutSine), (1.6f, -8, Ease.InOutSine), (2.4f, 0, Ease.InOutSine)));

        attic.Prop("clock",
            new Animation("tick").Rotate("clock-pendulum", (0, -9), (1.2f, 9, Ease.InOutSine), (2.4f, -9, Ease.InOutSine))
                .Scale("clock-mouth", (0, 0.6f), (1.2f, 1.1f), (2.4f, 0.6f)).Loop(),
            new Animation("strike").Sound(0, "clock").Swing("clock-cap", 9).Squash("", 0, 0.03f)
                .Scale("clock-mouth", (0, 0.6f), (0.3f, 2.4f, Ease.OutBack), (1.3f, 2.2f), (1.7f, 0.6f)));
        attic.Prop("hammock", Breathe("hammock", 1.5f), new Animation("rock").Sound(0, "bear").Swing("", 7, 3));
        for (int i = 1; i <= 3; i++) attic.Prop($"sheep-{i}", null, CountedSheep(i));

        attic.Prop("moose",
            new Animation("dream").Scale("moose-bubble", (0, 0.2f), (1.5f, 1.1f, Ease.InOutSine), (3.2f, 0.2f, Ease.InOutSine)).Loop(),
            new Animation("snort").Sound(0, "moose").Swing("moose-sock-1", 28).Swing("moose-sock-2", -28).Swing("moose-head", 4)
                .Scale("moose-bubble", (0, 0.6f), (0.45f, 2, Ease.OutQuad), (0.5f, 0), (1.6f, 0.2f)));
        // In the dark its buttons look like one more pair of eyes.
        attic.Prop("coat", Breathe("coat", 1),
            new Animation("shrug").Sound(0, "coat").Swing("", 6).Rotate("buttons", (0, 0), (0.5f, 8), (1, -8), (1.5f, 0))
                .Scale("coat-mouth", Axis.Y, (0, 1), (0.3f, -1), (1.2f, -1), (1.5f, 1)));
        attic.Prop("chair",
            new Animation("snooze").Scale("chair-mouth", (0, 0.5f), (1.5f, 1, Ease.InOutSine), (3, 0.5f, Ease.InOutSine)).Loop(),
            new Animation("gulp").Sound(0, "chair").Squash("chair-seat", 0, 0.2f)
                .Scale("chair-mouth", (0, 0.5f), (0.5f, 1.6f, Ease.OutBack), (1.2f, 1.5f), (1.6f, 0.5f)));

        attic.Prop("gramophone", new Animation("nod").Rotate("horn", (0, 0), (1.8f, -6, Ease.InOutSine), (3.6f, 0, Ease.InOutSine)).Loop(),
            new Animation("yawn").Sound(0, "gramophone")
                .Rotate("horn", (0, 0), (0.5f, -16, Ease.OutBack), (2, -12), (2.7f, 0, Ease.InOutSine))
                .Scale("horn", (0, 1), (0.5f, 1.12f), (2, 1.1f), (2.7f, 1)));
        attic.Prop("portrait", new Animation("puff")
            .Scale("lady-mouth", (0, 0.5f), (1.6f, 1.2f, Ease.InOutSine), (3.2f, 0.5f, Ease.InOutSine)).Loop(),
            new Animation("turn over").Sound(0, "lady").Swing("", -5)
                .Rotate("lady", (0, 0), (0.4f, 16, Ease.InOutSine), (1.6f, 16), (2.2f, 0, Ease.InOutSine))
                .Scale("lady-mouth", (0, 0.5f), (0.3f, 1.9f), (1.5f, 1.7f), (2, 0.5f)));
        attic.Prop("cello", Breathe("cello", 1.5f), new Animation("hum").Sound(0, "cello").Swing("", 6, 2));
    }

    static Animation Breathe(string name, float degrees) =>
        new Animation(name + " breathes").Rotate("", (0, -degrees), (1.9f, degrees, Ease.InOutSine), (3.8f, -degrees, Ease.InOutSine))
            .Loop();

    /// <summary>A counted sheep jumps over a fence that isn't there.</summary>
    static Animation CountedSheep(int number) => new Animation("jump").Sound(0, $"sheep-{number}")
        .Move("", (0, 0, 0), (0.35f, 0, 0.95f, Ease.OutQuad), (0.7f, 0, 0, Ease.InQuad)).Rotate("", (0, 0), (0.7f, 360))
        .Squash("", 0.7f, 0.2f);
}
