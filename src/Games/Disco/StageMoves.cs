namespace Pao.Games.Disco;

/// <summary>How the snowman works, and how things move around the dancers.</summary>
static class StageMoves
{
    /// <summary>Turns the records, and looks at whatever his hands do.</summary>
    static readonly Animation mix = new Animation("mix")
        .Rotate("dj-head", (0, -7), (0.5f, 2), (1, 7), (1.5f, -2), (2, -7), (2.5f, 2), (3, 7), (3.5f, -2), (4, -7))
        .Move("hand-left", (0, -0.14f, 0), (0.5f, 0.14f, 0), (1, -0.14f, 0), (1.5f, 0.14f, 0), (2, -0.14f, 0), (4, -0.14f, 0))
        .Move("hand-right", (0, 0, 0), (1.9f, 0, 0), (2.1f, 0.7f, 1.1f), (2.5f, 0.6f, 0.85f), (3, 0.7f, 1.1f), (3.5f, 0.6f, 0.85f),
            (4, 0, 0))
        .At(0, nameof(HandsAnimator.RightHandShapeExpressionEvent), DiscJockey.OnRecord)
        .At(0, nameof(EyeAnimator.eyeExpressionEvent), DiscJockey.Open)
        .At(2, nameof(HandsAnimator.RightHandShapeExpressionEvent), DiscJockey.Pointing)
        .At(1, nameof(EyeAnimator.eyeExpressionEvent), DiscJockey.Glad)
        .At(2, nameof(EyeAnimator.eyeExpressionEvent), DiscJockey.Open)
        .Set<EyeAnimator>("", nameof(EyeAnimator.SeparateEyes), (0, false), (2, true), (3, false))
        .At(3.9f, nameof(HandsAnimator.RightHandShapeExpressionEvent), DiscJockey.OnRecord).Loop();

    static readonly Animation scratch = new Animation("scratch")
        .Move("hand-left", (0, 0, 0), (0.12f, -0.35f, 0), (0.3f, 0.35f, 0), (0.5f, 0, 0))
        .Move("hand-right", (0, 0, 0), (0.12f, 0.35f, 0), (0.3f, -0.35f, 0), (0.5f, 0, 0))
        .Rotate("carrot", (0, 0), (0.15f, 24), (0.35f, -20), (0.5f, 0))
        .At(0, nameof(EyeAnimator.eyeExpressionEvent), DiscJockey.Dizzy)
        .At(0, nameof(HandsAnimator.LeftHandShapeExpressionEvent), DiscJockey.Fist)
        .At(1, nameof(HandsAnimator.LeftHandShapeExpressionEvent), DiscJockey.OnRecord)
        .At(1, nameof(EyeAnimator.eyeExpressionEvent), DiscJockey.Open);

    static readonly Animation chatter = new Animation("chatter")
        .Set<MouthAnimator>("", nameof(MouthAnimator.MouthAnimation), (0, 1f), (0.11f, 3f), (0.2f, 2f), (0.3f, 3f), (0.42f, 1f)).Loop();

    public static void TeachJockey(Animator animator)
    {
        animator.Layer("disco");
        InTheBeat.Add(animator, mix);
        animator.Layer("tricks");
        animator.State("ready").To("scratch").When("Scratch");
        animator.State("scratch", scratch).To("ready");
        animator.Layer("mouth");
        animator.State("silent").To("chatter").When("Speaking");
        animator.State("chatter", chatter).To("silent").Unless("Speaking");
    }

    /// <summary>Who is awake hops, until somebody taps.</summary>
    public static void TeachPads(Animator animator, int count)
    {
        animator.State("quiet");
        animator.FromAnyTo("quiet").When("Clicked");
        for (int i = 1; i <= count; i++)
        {
            string pad = $"pad-{i}";
            animator.State(pad, new Animation(pad)
                .Move(pad, Axis.Y, (0, 0), (0.2f, 0.2f, Ease.OutQuad), (0.4f, 0, Ease.InQuad), (0.6f, 0))
                .Scale(pad, Axis.Y, (0, 0.92f), (0.15f, 1.06f), (0.4f, 1), (0.48f, 0.9f), (0.6f, 0.92f)).Loop());
            animator.FromAnyTo(pad).When(pad);
        }
    }

    public static void TeachBlaster(Animator animator)
    {
        animator.State("away", new Animation("away").Move("", Axis.X, (0, 7.5f))).To("here").When("show").Fade(0.8f);
        animator.State("here", new Animation("here").Move("", Axis.X, (0, 0))).To("away").Unless("show").Fade(0.8f);
    }

    public static void TeachLight(Animator animator)
    {
        string[] beams = ["beam-1", "beam-2", "beam-3"];
        Animation dark = new("dark"), bright = new("bright");
        for (int i = 0; i < beams.Length; i++)
        {
            float lean = i % 2 == 0 ? 14 : -14;
            dark.Fade(beams[i], (0, 0));
            bright.Fade(beams[i], (0, 1)).Rotate(beams[i], (0, -lean), (1.2f, lean), (2.4f, -lean));
        }
        animator.State("dark", dark).To("bright").When("lightOn").Fade(0.4f);
        animator.State("bright", bright.Loop()).To("dark").Unless("lightOn").Fade(0.4f);
    }

    /// <summary>Softly and once a second: faster flashes can harm.</summary>
    public static void TeachStrobe(Animator animator) =>
        animator.State("flash", new Animation("flash").Fade("flash", (0, 0.2f), (0.25f, 1), (0.7f, 0.2f), (1, 0.2f)).Loop());
}
