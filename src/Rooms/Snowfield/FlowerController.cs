namespace Pao.Rooms.Snowfield;

/// <summary>Opens and closes, each with its own sound.</summary>
public sealed class FlowerController : Component
{
    public required GameObject flower;

    public required AudioSource soundOpen, soundClose;

    public void ClickFlower()
    {
        Animator animator = flower.Need<Animator>();
        animator.Trigger("OnFlowerClick");
        if (animator.CurrentState is "flower_opening" or "flower_open")
        {
            soundOpen.Stop();
            soundClose.Play();
        }
        else soundOpen.Play();
    }
}
