namespace Pao.Games.Disco;

/// <summary>How everybody dances. A second is a beat: see <see cref="InTheBeat"/>.</summary>
static class DiscoMoves
{
    static readonly Animation dance = new Animation("dance")
        .Scale("figure", Axis.Y, (0, 0.93f), (0.5f, 1.05f), (1, 0.93f), (1.5f, 1.05f), (2, 0.93f), (2.5f, 1.05f), (3, 0.93f), (3.5f, 1.05f),
            (4, 0.93f))
        .Move("figure", (0, -0.5f, 0), (0.5f, 0, 0.5f), (1, 0.5f, 0), (1.5f, 0, 0.5f), (2, -0.5f, 0), (2.5f, 0, 0.5f), (3, 0.5f, 0),
            (3.5f, 0, 0.5f), (4, -0.5f, 0))
        .Rotate("figure", (0, 5), (1, -5), (2, 5), (3, -5), (4, 5))
        .Rotate("torso", (0, -4), (1, 4), (2, -4), (3, 4), (4, -4))
        .Rotate("head", (0, -9), (0.5f, 3), (1, 9), (1.5f, -3), (2, -9), (2.5f, 3), (3, 9), (3.5f, -3), (4, -9))
        .Rotate("leg-near", (0, 0), (0.5f, -30), (1, 0), (2, 0), (2.5f, -30), (3, 0), (4, 0))
        .Rotate("leg-far", (0, 0), (1, 0), (1.5f, 30), (2, 0), (3, 0), (3.5f, 30), (4, 0))
        // A finger to the sky and one to the floor, two beats each.
        .Rotate("arm-near", (0, -150), (0.5f, -130), (1, -150), (1.5f, -130), (2, 30), (2.5f, 10), (3, 30), (3.5f, 10), (4, -150))
        .Rotate("arm-far", (0, -30), (0.5f, -10), (1, -30), (1.5f, -10), (2, 150), (2.5f, 130), (3, 150), (3.5f, 130), (4, -30))
        .Rotate("tail", (0, -25), (0.5f, 25), (1, -25), (1.5f, 25), (2, -25), (2.5f, 25), (3, -25), (3.5f, 25), (4, -25)).Loop();

    static readonly Animation jump = new Animation("jump")
        .Scale("figure", Axis.Y, (0, 0.95f), (0.25f, 0.74f), (0.5f, 1.12f), (1, 1), (1.45f, 1.05f), (1.55f, 0.74f), (1.8f, 1.06f),
            (2, 0.95f))
        .Scale("figure", Axis.X, (0, 1), (0.25f, 1.14f), (0.5f, 0.94f), (0.75f, -1), (1, 1), (1.25f, -1), (1.45f, 1), (1.55f, 1.14f),
            (2, 1))
        .Move("figure", Axis.Y, (0, 0), (0.3f, 0), (0.9f, 2.4f, Ease.OutQuad), (1.5f, 0, Ease.InQuad), (2, 0))
        .Scale("shadow", (0, 1), (0.3f, 1), (0.9f, 0.6f), (1.5f, 1))
        .Rotate("arm-near", (0, 0), (0.3f, 20), (0.6f, -140), (1.4f, -120), (2, -20))
        .Rotate("arm-far", (0, 0), (0.3f, -20), (0.6f, 140), (1.4f, 120), (2, 20))
        .Rotate("leg-near", (0, 0), (0.9f, -50), (1.5f, 0)).Rotate("leg-far", (0, 0), (0.9f, 50), (1.5f, 0));

    /// <summary>On his horns, while the bird who lives there waits beside him.</summary>
    static readonly Animation headstand = new Animation("headstand")
        .Rotate("figure", (0, 0), (0.8f, 180, Ease.InOutSine), (3.1f, 180), (3.9f, 360, Ease.InOutSine))
        .Move("figure", Axis.Y, (0, 0), (0.4f, 6.4f), (0.8f, 8.1f), (1, 7.9f), (3.1f, 7.9f), (3.5f, 6.4f), (3.9f, 0), (4, 0))
        .Scale("shadow", (0, 1), (0.4f, 0.7f), (0.8f, 0.8f), (3.1f, 0.8f), (3.9f, 1))
        .Move("lodger", (0, 0, 0), (0.3f, 0, 2.5f), (0.9f, -5.6f, -1.4f), (3.1f, -5.6f, -1.4f), (3.6f, 0, 2.5f), (4, 0, 0))
        .Rotate("lodger", (0, 0), (0.8f, -180), (3.1f, -180), (3.9f, -360))
        .Rotate("leg-near", (0, 0), (1, -40), (1.5f, 30), (2, -40), (2.5f, 30), (3, -40), (3.6f, 0))
        .Rotate("leg-far", (0, 0), (1, 40), (1.5f, -30), (2, 40), (2.5f, -30), (3, 40), (3.6f, 0))
        .Rotate("arm-near", (0, 0), (0.8f, -120), (3.1f, -120), (4, 0)).Rotate("arm-far", (0, 0), (0.8f, 120), (3.1f, 120), (4, 0));

    static readonly Animation splits = new Animation("spagaatti")
        .Move("figure", Axis.Y, (0, 0), (0.4f, 1, Ease.OutQuad), (0.8f, -1.15f, Ease.InQuad), (2.9f, -1.15f), (3.3f, 0.8f),
            (3.7f, 0, Ease.InQuad), (4, 0))
        .Scale("figure", Axis.Y, (0, 1), (0.4f, 1.08f), (0.8f, 0.82f), (1.1f, 1), (2.9f, 0.92f), (3.2f, 1.08f), (3.8f, 0.9f), (4, 1))
        .Rotate("leg-near", (0, 0), (0.8f, -84), (2.9f, -84), (3.4f, 0)).Rotate("leg-far", (0, 0), (0.8f, 84), (2.9f, 84), (3.4f, 0))
        .Rotate("arm-near", (0, 0), (0.8f, -110), (1.3f, -130), (1.8f, -110), (2.3f, -130), (2.9f, -110), (4, 0))
        .Rotate("arm-far", (0, 0), (0.8f, 110), (1.3f, 130), (1.8f, 110), (2.3f, 130), (2.9f, 110), (4, 0))
        .Rotate("head", (0, 0), (0.8f, 8), (1.3f, -8), (1.8f, 8), (2.3f, -8), (2.9f, 0));

    /// <summary>Over like a tree, and there he lies. The bird takes a seat on top.</summary>
    static readonly Animation fall = new Animation("fall")
        .Rotate("figure", (0, 0), (0.3f, 12), (0.9f, -98, Ease.InQuad), (1.15f, -84), (1.4f, -92), (1.6f, -90))
        .Move("figure", (0, 0, 0), (0.3f, -0.4f, 0.6f), (0.9f, -4.4f, 3.6f), (1.15f, -4.4f, 4.3f), (1.4f, -4.4f, 3.8f))
        .Scale("shadow", (0, 1), (0.9f, 1.15f))
        .Rotate("leg-near", (0, 0), (0.4f, -40), (0.9f, 24), (1.2f, -16), (1.5f, 12), (2, -14), (2.5f, 8), (3, 0))
        .Rotate("leg-far", (0, 0), (0.4f, 40), (0.9f, -24), (1.2f, 16), (1.5f, -12), (2, 14), (2.5f, -8), (3, 0))
        .Rotate("arm-near", (0, 0), (0.4f, -150), (1, -70), (1.4f, -90)).Rotate("arm-far", (0, 0), (0.4f, 150), (1, 40))
        .Move("lodger", (0, 0, 0), (0.3f, 0, 2), (1.1f, -6, -2), (1.6f, -4.4f, -3.2f))
        .Rotate("lodger", (0, 0), (0.9f, 90), (1.6f, 90));

    /// <summary>Legs, head and back, so that hands stay free to wave.</summary>
    static readonly Animation stamp = new Animation("stamp")
        .Rotate("leg-near", (0, 0), (0.5f, -46), (1, 0), (2, 0), (2.5f, -46), (3, 0), (4, 0))
        .Rotate("leg-far", (0, 0), (1, 0), (1.5f, 46), (2, 0), (3, 0), (3.5f, 46), (4, 0))
        .Rotate("torso", (0, 0), (0.5f, -12), (1, 0), (1.5f, 12), (2, 0), (2.5f, -12), (3, 0), (3.5f, 12), (4, 0))
        .Scale("facing", Axis.Y, (0, 0.9f), (0.5f, 1.07f), (1, 0.9f), (1.5f, 1.07f), (2, 0.9f), (2.5f, 1.07f), (3, 0.9f), (3.5f, 1.07f),
            (4, 0.9f))
        .Rotate("head", (0, 10), (1, -10), (2, 10), (3, -10), (4, 10)).Loop();

    /// <summary>The star of the evening: whatever else he does goes on below it.</summary>
    public static void TeachStar(Animator animator)
    {
        animator.Layer("disco");
        animator.State("still");
        InTheBeat.Add(animator, dance);
        foreach (Animation trick in (Animation[])[jump, headstand, splits]) InTheBeat.Add(animator, trick).To("dance").Fade(0.1f);
        InTheBeat.Add(animator, fall);
        animator.FromAnyTo("fall").When("fall").Fade(0.05f);
        animator.FromAnyTo("still").When("newGame").Fade(0.3f);
        foreach (string move in (string[])["dance", "jump", "headstand", "spagaatti"]) animator.FromAnyTo(move).When(move).Fade(0.1f);

        animator.Layer("face");
        animator.State("calm");
        foreach ((string trigger, Feeling feeling) in (ReadOnlySpan<(string, Feeling)>)[("mouthOpen", Feeling.Silliness),
            ("mouthHappy", Feeling.Joy)])
        {
            animator.State(trigger).OnEnter(layer => layer.Animator.Need<Character>().face.Show(feeling));
            animator.FromAnyTo(trigger).When(trigger);
        }
    }

    public static void TeachCrowd(Animator animator)
    {
        animator.Layer("disco");
        InTheBeat.Add(animator, stamp);
    }
}
