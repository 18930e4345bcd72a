namespace Pao.Games.SlidingPuzzle;

/// <summary>How the bird who looks after the gallery behaves. She can't help sneezing.</summary>
static class Host
{
    static readonly Animation sneeze = new Animation("sneeze")
        .Rotate("neck", (0, 0), (0.42f, 16, Ease.OutQuad), (0.52f, -34, Ease.InQuad), (0.75f, -26), (1.15f, 0))
        .Rotate("head", (0, 0), (0.42f, 22, Ease.OutQuad), (0.52f, -26, Ease.InQuad), (0.75f, -14), (1.15f, 0))
        .Rotate("torso", (0, 0), (0.42f, 7), (0.52f, -12, Ease.InQuad), (1.15f, 0))
        .Hop("figure", 0.46f, 0.7f, 0.3f)
        .Rotate("tail", (0, 0), (0.42f, -20), (0.54f, 40), (0.9f, -14), (1.15f, 0));

    static readonly Animation bow = new Animation("bow")
        .Rotate("torso", (0, 0), (0.4f, -24), (0.9f, -24), (1.3f, 0)).Rotate("head", (0, 0), (0.4f, -14), (0.9f, -14), (1.3f, 0))
        .Rotate("arm-near", (0, 0), (0.4f, -70), (0.9f, -70), (1.3f, 0)).Rotate("arm-far", (0, 0), (0.4f, 60), (0.9f, 60), (1.3f, 0));

    public static void Teach(Animator animator)
    {
        animator.Layer("host");
        animator.State("waiting");
        AnimatorState intro = animator.State("intro", sneeze), outro = animator.State("outro", bow);
        intro.To("waiting").When("skipIntro").Fade(0.1f);
        intro.To("waiting").AtEnd().Fade(0.2f);
        outro.To("waiting").When("skipOutro").Fade(0.1f);
        outro.To("waiting").AtEnd().Fade(0.2f);
        animator.FromAnyTo("intro").When("intro").Fade(0.06f);
        animator.FromAnyTo("outro").When("outro").Fade(0.1f);
    }
}
