namespace Pao.Games.Birthday;

/// <summary>Rolls up, and comes down as another place.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(Animator))]
public sealed class PhotoshootBackdrop : Component
{
    const string Hanging = "hanging";

    public required List<Sprite> backdrops;

    int _currentBackdrop;

    public void OnClick()
    {
        if (Need<Animator>().CurrentState != Hanging) return;
        Need<Animator>().Trigger("Change");
        Need<AudioSource>().Play();
    }

    /// <summary>While it is rolled up.</summary>
    public void ChangeBackdrop()
    {
        _currentBackdrop = (_currentBackdrop + 1) % backdrops.Count;
        Need<SpriteRenderer>().Sprite = backdrops[_currentBackdrop];
    }

    public static void Learn(Animator animator)
    {
        animator.State(Hanging);
        animator.State("rolling", new Animation("rolling").At(0.5f, nameof(ChangeBackdrop))
            .Scale("", Axis.Y, (0, 1), (0.45f, 0.01f, Ease.InQuad), (0.55f, 0.01f), (0.9f, 1.03f, Ease.OutQuad), (1.05f, 1))).To(Hanging);
        animator.FromAnyTo("rolling").When("Change");
    }
}
