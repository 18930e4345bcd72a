namespace Pao.Racing;

/// <summary>The row of animals that were tapped in this race.</summary>
public sealed class CharacterCounterController : Component
{
    const float FirstX = 0.2f, Apart = 0.4f, Below = -0.2f;

    readonly List<GameObject> allIcons = [];

    public void AddCharacter(CollectibleCharacterProperties character)
    {
        if (character.myIconPrefab == null) return;
        GameObject icon = character.myIconPrefab.Copy(GameObject);
        icon.LocalPosition = new Vector3(FirstX + allIcons.Count * Apart, Below, 0);
        icon.IsActive = true;
        icon.ScaleFrom(0, 0.5f, Ease.OutBack);
        allIcons.Add(icon);
    }
}
