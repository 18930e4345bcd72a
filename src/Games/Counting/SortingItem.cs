namespace Pao.Games.Counting;

/// <summary>Something that is counted as it falls into its box.</summary>
public abstract class SortingItem : Sortable
{
    public Clip noise = null!;

    protected abstract SortingStage Stage { get; }

    /// <summary>For a tap, which can't carry it.</summary>
    public void Wriggle()
    {
        Sound.Play(noise);
        this.PunchRotation(25, 0.6f);
    }

    protected override void OnSorted()
    {
        Stage.allObjects.Remove(GameObject);
        Stage.audioSource.Play(Stage.dropItem, 0);
        Home.Need<Crate>().Receive();
        Stage.CheckForEnding();
    }

    protected override void OnMissed() => Stage.audioSource.Play(Stage.dropItem, 1);
}
