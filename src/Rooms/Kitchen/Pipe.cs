/*
 * Builds the stove pipe's clips and the state graph that plays them. A start signal leads from
 * rest to a rumble, which draws a number, and when the rumble ends that number picks soot, a knock
 * or a pair of eyes. The eyes set the puff trigger on leaving, and rest answers it with soot, so a
 * look is followed by a cough. Open and Tremble supply the hatch and the shaking.
 */
namespace Pao.Rooms.Kitchen;

/// <summary>Something is in the stove's pipe. What it is, nobody knows beforehand.</summary>
static class Pipe
{
    const string Who = "who", Puff = "puff";

    static readonly Animation rumble = new Animation("rumble").Sound(0, "pipe-rumbles").Tremble(0, 0.9f);

    static readonly Animation soot = Open(new Animation("soot").Sound(0.1f, "pipe-coughs"), 0, 1.4f)
        .Show("pipe-soot", (0, false), (0.1f, true), (1.3f, false)).Fade("pipe-soot", (0.1f, 1), (0.7f, 1), (1.3f, 0))
        .Scale("pipe-soot", (0.1f, 0.3f), (0.5f, 1.6f, Ease.OutQuad), (1.3f, 2.1f)).Move("pipe-soot", Axis.X, (0.1f, 0), (1.3f, -0.9f));

    static readonly Animation knock = new Animation("knock").Sound(0, "mouse-knock").Tremble(0, 0.2f).Tremble(0.35f, 0.55f);

    static readonly Animation look = Open(new Animation("look").Sound(0.3f, "lodger-hello"), 0, 2.4f)
        .Show("pipe-eyes", (0, false), (0.25f, true), (2.3f, false))
        .Scale("pipe-eyes", Axis.Y, (0.25f, 0.1f), (0.4f, 1.1f), (0.9f, 1), (1, 0.1f), (1.1f, 1), (2.2f, 1), (2.3f, 0.1f))
        .Move("pipe-eyes", Axis.X, (0.4f, 0), (0.6f, -0.07f), (1.2f, -0.07f), (1.4f, 0.07f), (2, 0.07f), (2.2f, 0));

    public static void Add(Artwork room)
    {
        GameObject pipe = room.Piece("pipe");
        pipe.Add<Noises>();
        pipe.Add<Animator>(a =>
        {
            AnimatorState still = a.State(Prop.Rest);
            still.To(rumble.Name).When(SingleAnimation.StartAnimation);
            still.To(soot.Name).When(Puff);
            // The rumble has no exit besides the three numbered ones below, so a further outcome
            // needs both a wider range here and its own transition.
            AnimatorState choice = a.State(rumble.Name, rumble).Does(new RandomParameterInt(Who, 1, 3));
            choice.To(soot.Name).AtEnd().WhenEqual(Who, 1);
            choice.To(knock.Name).AtEnd().WhenEqual(Who, 2);
            choice.To(look.Name).AtEnd().WhenEqual(Who, 3);
            a.State(soot.Name, soot).To(Prop.Rest);
            a.State(knock.Name, knock).To(Prop.Rest);
            // Whoever lives in soot sneezes.
            a.State(look.Name, look).Does(new SetTriggerOnEvent(Puff, StateBehaviour.State.OnExit)).To(Prop.Rest);
        });
        pipe.AddOnTap(new TriggerAttachedAnimation { animClip = look }, p => p.TriggerAnimation());
    }

    /// <summary>
    /// A width of -0.4 mirrors the hatch, as if it had swung round its hinge. With 0 and 1.4 it
    /// stands open from 0.15 to 1.25.
    /// </summary>
    static Animation Open(Animation animation, float from, float to) => animation
        .Show("pipe-hole", (0, false), (from, true), (to, false))
        .Scale("pipe-hatch", Axis.X, (from, 1), (from + 0.15f, -0.4f, Ease.OutBack), (to - 0.15f, -0.4f), (to, 1, Ease.InQuad));

    static Animation Tremble(this Animation animation, float from, float to)
    {
        return animation.Move("", Axis.X, Steps(0.03f)).Rotate("pipe-hatch", Steps(14));

        Key<float>[] Steps(float size)
        {
            var steps = new List<Key<float>> { (from, 0) };
            // The zero key is already counted, so the first step goes to -size and the next to
            // +size: from 0 that is -size at 0.05, +size at 0.1, -size at 0.15.
            for (float time = from + 0.05f; time < to; time += 0.05f) steps.Add((time, steps.Count % 2 == 0 ? size : -size));
            return [.. steps, (to, 0)];
        }
    }
}
