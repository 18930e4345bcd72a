namespace Pao.Rooms.Snowfield;

/// <summary>Its own object sounds.</summary>
[Requires(typeof(AudioSource))]
public sealed class TreeController : Component
{
    public GameObject tree = null!;

    public void clickTree()
    {
        tree.Get<Animator>()!.Trigger("ClickTree");
        Get<AudioSource>()!.Play();
    }
}
