namespace Pao.Games.Counting;

public sealed class SortingObject : SortingItem
{
    public GameObject myContainer = null!;

    public override GameObject Home => myContainer;

    protected override SortingStage Stage => SortingController.Instance!;

    protected override bool IsBox(GameObject thing) => SortingController.Instance!.sortingObjects.Exists(pair => pair.container == thing);
}
