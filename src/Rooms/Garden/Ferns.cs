namespace Pao.Rooms.Garden;

/// <summary>In front of everything, and ticklish.</summary>
static class Ferns
{
    static readonly Animation sway = new Animation("sway")
        .Rotate("", (0, -2), (1.7f, 2, Ease.InOutSine), (3.4f, -2, Ease.InOutSine)).Loop();

    static readonly Animation curl = new Animation("curl").Sound(0, "fern-curls").Sound(1.5f, "fern-opens")
        .Scale("", Axis.Y, (0, 1), (0.4f, 0.42f, Ease.InOutBack), (1.5f, 0.42f), (2, 1.08f, Ease.OutQuad), (2.2f, 1))
        .Scale("", Axis.X, (0, 1), (0.4f, 0.8f), (1.5f, 0.8f), (2, 1));

    static readonly Animation shiver = new Animation("shiver").Sound(0, "nettle-2").Swing("", 13, 1.5f).Squash("", 0, 0.12f);

    public static void Add(Artwork room)
    {
        foreach (string name in (string[])["fern-1", "fern-2"])
        {
            GameObject fern = room.Piece(name);
            fern.Add<Noises>();
            fern.Add<Animator>(a =>
            {
                a.State(Prop.Rest, sway).Does(new RandomizeCycleOffsetParameter(new RangedFloat(0.1f, 0.9f)));
                foreach (Animation act in (Animation[])[curl, shiver])
                {
                    a.State(act.Name, act).To(Prop.Rest).Fade(0.2f);
                    a.FromAnyTo(act.Name).When(act.Name).Fade(0.08f);
                }
            });
            fern.Add(new GenericTouchStartController { triggers = [curl.Name, shiver.Name], preventTwiceInARow = true });
        }
    }
}
