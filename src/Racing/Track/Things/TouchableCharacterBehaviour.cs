namespace Pao.Racing;

/// <summary>An animal that shows its trick once, and gives a candy for it.</summary>
public sealed class TouchableCharacterBehaviour : TouchableObjectBehaviour
{
    const float CandyHeight = 2.5f, CandyDelay = 0.5f;

    public required CollectibleItemBehaviour characterCandyPrefab;

    protected override void React()
    {
        Perform();
        if (GeneralSettings.disableExtras) return;
        Race?.AddCollectibleCharacter(Need<CollectibleCharacterProperties>());
        GameObject candy = characterCandyPrefab.GameObject.Copy(screen?.GameObject, Position + new Vector3(0, CandyHeight, 0));
        candy.IsActive = true;
        candy.Need<CollectibleItemBehaviour>().CollectThisItemDelayed(CandyDelay);
        candy.Destroy(CandyDelay + 1);
    }
}
