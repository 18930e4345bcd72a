namespace Pao.Games.Counting;

public sealed class MathSortingObject : SortingItem
{
    public override GameObject Home => GameObject.Name.Contains("Carrot") ? Harvest.carrotBox : Harvest.bubblegumBox;

    protected override SortingStage Stage => Harvest;

    static MathSortingController Harvest => MathSortingController.Instance!;

    protected override bool IsBox(GameObject thing) => thing == Harvest.carrotBox || thing == Harvest.bubblegumBox;
}
