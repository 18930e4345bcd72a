namespace Pao.Games.Counting;

/// <summary>Something that is counted as it falls into its box.</summary>
public abstract class SortingItem : Sortable
{
    protected abstract SortingStage Stage { get; }

    protected override float Fall => 1.2f;

    protected override void OnSorted()
    {
        Stage.allObjects.Remove(GameObject);
        Stage.audioSource.PlayOneShot(Stage.dropItem.audioClips[0]); // The last one is heard under the fanfare.
        Home.Need<Crate>().Receive();
        Stage.CheckForEnding();
    }

    protected override void OnMissed() => Stage.audioSource.Play(Stage.dropItem, 1);
}
