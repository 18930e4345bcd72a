namespace Pao.Games.DrawingTool;

/// <summary>Whoever watches the child draw likes to be touched: a hop, and a heart.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class DrawingToolVimpeAnim : Component
{
    static readonly Animation hop = new Animation("hop")
        .At(0.3f, nameof(PlayHeartAnimation)).At(1.4f, nameof(ResetAnimationState))
        .Scale("", Axis.Y, (0, 1), (0.12f, 0.9f), (0.3f, 1.08f), (0.55f, 1), (0.65f, 0.94f), (0.8f, 1))
        .Hop("", 0.12f, 0.6f, 0.7f);

    static readonly Animation rise = new Animation("rise")
        .Show("heart", (0, true), (1.5f, false))
        .Scale("heart", (0, 0.2f), (0.35f, 1.15f, Ease.OutBack), (0.6f, 1), (1.5f, 0.8f))
        .Move("heart", Axis.Y, (0, 0), (1.5f, 1.9f, Ease.OutQuad)).Move("heart", Axis.X, (0, 0), (0.5f, 0.2f), (1, -0.2f), (1.5f, 0.1f))
        .Fade("heart", (0, 1), (0.9f, 1), (1.5f, 0));

    public required GameObject heartAnimation;

    bool isAnimating;

    public static void Teach(Animator friend, Animator heart)
    {
        friend.State("sitting").To("hopping").When("Animate");
        friend.State("hopping", hop).To("sitting").AtEnd();
        heart.State("hidden").To("rising").When("Animate");
        heart.State("rising", rise).To("hidden").AtEnd();
    }

    public void OnTouchStart()
    {
        if (isAnimating) return;
        isAnimating = true;
        Need<Animator>().Trigger("Animate");
    }

    public void PlayHeartAnimation()
    {
        heartAnimation.Need<Animator>().Trigger("Animate");
        Need<AudioSource>().Play();
    }

    public void ResetAnimationState() => isAnimating = false;

    protected override void OnEnable() => isAnimating = false;
}
