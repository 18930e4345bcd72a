namespace Pao.Rooms.Snowfield;

/// <summary>Its own object sounds.</summary>
[Requires(typeof(AudioSource))]
public sealed class TreeController : Component
{
    public GameObject tree = null!;

    public void clickTree()
    {
        tree.Need<Animator>().Trigger("ClickTree");
        Need<AudioSource>().Play();
    }
}
