namespace Pao.Rooms.Playground;

/// <summary>The sky, a boot with a tenant, and a bush that isn't alone.</summary>
static class Corners
{
    public static readonly Animation Drift = new Animation("drift").Move("", Axis.X, (0, 0), (20, -3), (40, 0)).Loop();

    /// <summary>The sun has to go to bed too, but not yet.</summary>
    public static readonly Animation Sunset = new Animation("sunset")
        .Sound(0, "sun")
        .Move("", Axis.Y, (0, 0), (0.9f, -2.6f, Ease.InOutSine), (1.7f, -2.6f), (2.4f, 0.25f, Ease.OutQuad), (2.7f, 0));

    public static readonly Animation Visit = new Animation("visit")
        .Sound(0, "door-opens").Sound(0.5f, "tenant").Sound(2.7f, "door-shuts")
        .Scale("boot-door", Axis.X, (0, 1), (0.3f, 0.18f, Ease.OutQuad), (2.4f, 0.18f), (2.7f, 1, Ease.InQuad))
        .Scale("tenant", (0.2f, 1), (0.5f, 1.25f, Ease.OutBack), (2.2f, 1.25f), (2.5f, 1))
        .Rotate("tenant", (0.5f, 0), (0.8f, 9), (1.2f, -9), (1.6f, 9), (2, 0));

    /// <summary>The whole house tiptoes away from so much company.</summary>
    public static readonly Animation Hide = new Animation("hide")
        .Sound(0, "boot-hops").Sound(0.45f, "boot-hops").Sound(1.6f, "boot-hops")
        .Move("", Axis.Y, (0, 0), (0.2f, 0.5f, Ease.OutQuad), (0.4f, 0, Ease.InQuad), (0.65f, 0.5f, Ease.OutQuad), (0.85f, 0, Ease.InQuad),
            (1.6f, 0), (1.8f, 0.5f, Ease.OutQuad), (2, 0, Ease.InQuad))
        .Move("", Axis.X, (0, 0), (0.4f, -0.5f), (0.85f, -1), (1.6f, -1), (2, 0))
        .Rotate("", (0, 0), (0.2f, 7), (0.4f, 0), (0.65f, 7), (0.85f, 0), (1.6f, 0), (1.8f, -7), (2, 0));

    public static Animation[] TeachBush(Animator bush, Artwork room)
    {
        Animation[] acts =
        [
            new Animation("rustle").Play(0, room, "leaves").Shake(0)
                .Show("bush-eyes", (0, false), (0.5f, true), (2.2f, false))
                .Scale("bush-eyes", Axis.Y, (0.5f, 0.05f), (0.65f, 1), (1.1f, 1), (1.18f, 0.05f), (1.26f, 1), (2.1f, 1), (2.2f, 0.05f)),
            new Animation("peep").Play(0, room, "leaves").Play(0.4f, room, "bear-hello").Shake(0)
                .Move("bush-guest", Axis.Y, (0, 0), (0.5f, 0.8f, Ease.OutBack), (2, 0.8f), (2.4f, 0, Ease.InBack))
                .Rotate("bush-guest", (0.6f, 0), (0.9f, 8), (1.3f, -8), (1.7f, 0)),
            new Animation("sneeze").Play(0, room, "bear-sneezes").Shake(0.75f)
                .Move("bush-guest", Axis.Y, (0, 0), (0.4f, 0.7f), (0.7f, 0.85f), (0.8f, -0.1f, Ease.InQuad), (1.6f, 0))
                .Show("bush-leaves", (0, false), (0.78f, true), (1.9f, false))
                .Scale("bush-leaves", (0.78f, 0.5f), (1.2f, 1.7f, Ease.OutQuad), (1.9f, 1.9f))
                .Move("bush-leaves", Axis.Y, (0.78f, 0), (1.1f, 0.9f, Ease.OutQuad), (1.9f, -0.8f, Ease.InQuad))
                .Fade("bush-leaves", (0.78f, 1), (1.5f, 1), (1.9f, 0)),
        ];
        bush.State("Rest");
        for (int i = 0; i < acts.Length; i++) bush.State($"{i}", acts[i]).To("Rest").Fade(0.1f);
        return acts;
    }

    static Animation Play(this Animation animation, float time, Artwork room, string sound) =>
        animation.At(time, nameof(DividerBushInteraction.PlayAudio), room.Sound(sound));

    static Animation Shake(this Animation animation, float time) => animation
        .Rotate("bush-body", (time, 0), (time + 0.1f, 4), (time + 0.22f, -4), (time + 0.34f, 3), (time + 0.46f, -2), (time + 0.6f, 0));
}
