namespace Pao.Rooms.Snowfield;

/// <summary>Its own object sounds.</summary>
[Requires(typeof(AudioSource))]
public sealed class TreeController : Component
{
    public required GameObject tree;

    /// <summary>What hung in its branches.</summary>
    public required ParticleSystem snow;

    public void clickTree()
    {
        tree.Need<Animator>().Trigger("ClickTree");
        Need<AudioSource>().Play();
    }

    /// <summary>Called by the animation when the branches shake.</summary>
    public void snowShower() => snow.Play();
}
