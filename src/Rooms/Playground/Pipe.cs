namespace Pao.Rooms.Playground;

/// <summary>The wide pipe and who lives in it. Hidden, they are small and hold their arms in, so that nobody sees them.</summary>
static class Pipe
{
    /// <summary>Their pieces are called "host-…" and "…-arm", their sounds after what they do.</summary>
    public static readonly string[] Hosts = ["rabbit", "robot", "dragon"];

    public static readonly Animation Launch = new Animation("LaunchHost")
        .Squeeze(Axis.Y, (0, 1), (0.22f, 0.86f, Ease.OutQuad), (0.34f, 1.1f, Ease.OutBack), (0.55f, 0.97f), (0.75f, 1))
        .Squeeze(Axis.X, (0, 1), (0.22f, 1.06f), (0.34f, 0.95f), (0.55f, 1.01f), (0.75f, 1));

    public static readonly Animation Swallow = new Animation("SwallowItem")
        .Squeeze(Axis.X, (0, 1), (0.15f, 1.12f), (0.35f, 0.96f), (0.5f, 1.08f), (0.7f, 0.98f), (0.9f, 1))
        .Squeeze(Axis.Y, (0, 1), (0.15f, 0.94f), (0.35f, 1.04f), (0.5f, 0.97f), (0.9f, 1));

    /// <summary>Only the eyes come up, look left, look right, and are gone.</summary>
    static Animation Peek(string arm) => new Animation("peek").Speak(0.35f)
        .Show(arm, (0, false))
        .Scale("", Axis.Y, (0, 0.4f), (0.35f, 0.84f, Ease.OutBack), (1.9f, 0.84f), (2.05f, 0.95f), (2.3f, 0.3f, Ease.InQuad))
        .Rotate("", (0, 0), (0.5f, 0), (0.75f, 7), (1.15f, 7), (1.4f, -7), (1.8f, -7), (2, 0))
        .Show("", (0, true), (2.3f, false));

    static Animation Wave(string arm) => new Animation("wave").Speak(0.3f)
        .Show(arm, (0, false), (0.25f, true), (2.5f, false))
        .Scale("", Axis.Y, (0, 0.4f), (0.35f, 1.06f, Ease.OutBack), (0.5f, 1), (2.4f, 1), (2.75f, 0.3f, Ease.InQuad))
        .Move("", Axis.Y, (0, 0), (0.35f, 0.7f), (2.4f, 0.7f), (2.75f, 0))
        .Rotate(arm, (0.4f, 0), (0.6f, 26), (0.8f, -18), (1, 26), (1.2f, -18), (1.4f, 26), (1.6f, -18), (1.8f, 26), (2.1f, 0))
        .Rotate("", (0.4f, 0), (0.8f, 4), (1.3f, -4), (1.8f, 4), (2.3f, 0))
        .Show("", (0, true), (2.75f, false));

    /// <summary>Up, a look around, and down again.</summary>
    static Animation Jump(string arm) => new Animation("jump").Speak(0.25f)
        .Show(arm, (0, false), (0.3f, true), (1.12f, false))
        .Scale("", Axis.Y, (0, 0.4f), (0.22f, 0.35f), (0.4f, 1.2f, Ease.OutQuad), (0.75f, 1), (1.05f, 1.1f), (1.25f, 0.3f))
        .Move("", Axis.Y, (0, 0), (0.22f, 0), (0.7f, 2, Ease.OutQuad), (0.8f, 2), (1.25f, 0, Ease.InQuad))
        .Rotate("", (0.3f, 0), (0.5f, -9), (0.75f, 9), (1, -4), (1.2f, 0))
        .Rotate(arm, (0.3f, 0), (0.5f, 50), (1, 40), (1.2f, 0))
        .Show("", (0, true), (1.25f, false));

    public static GameObject Teach(Artwork room, string name)
    {
        GameObject host = room.Piece($"host-{name}");
        string arm = $"{name}-arm";
        host.Add(new PeekingHostAudioHandler
        {
            peekSounds = [room.Sound($"{name}-peeks")],
            waveSounds = [room.Sound($"{name}-waves")],
            jumpSounds = [room.Sound($"{name}-jumps")],
        });
        host.Add<Animator>(a =>
        {
            a.State("Peek", Peek(arm));
            a.State("Wave", Wave(arm));
            a.State("Jump", Jump(arm));
        });
        return host;
    }

    /// <summary>The pipe with its mouth.</summary>
    static Animation Squeeze(this Animation animation, Axis axis, params Key<float>[] keys) =>
        animation.Scale("pipe-front", axis, keys).Scale("pipe-back", axis, keys);

    static Animation Speak(this Animation animation, float time) =>
        animation.At(time, nameof(PeekingHostAudioHandler.PlayRandomAnimationSound));
}
