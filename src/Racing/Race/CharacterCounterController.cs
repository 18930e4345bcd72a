namespace Pao.Racing;

/// <summary>The row of animals that were tapped in this race. Stickers, each half over the one before.</summary>
public sealed class CharacterCounterController : Component
{
    const float FirstX = -0.2f, Apart = -0.6f, Below = -0.2f;

    readonly List<GameObject> allIcons = [];
    float currentXPos = FirstX;

    public void ResetCounter()
    {
        foreach (GameObject icon in allIcons) icon.Destroy();
        allIcons.Clear();
        currentXPos = FirstX;
    }

    /// <summary>Shows all that have been tapped by now.</summary>
    public void UpdateCounter()
    {
        Log.Info($"CHARACTER: Update counter. Total amount: {GeneralSettings.collectedCharacters.Count}");
        ResetCounter();
        foreach (CollectibleCharacterProperties character in GeneralSettings.collectedCharacters) AddCharacter(character);
    }

    public void AddCharacter(CollectibleCharacterProperties character)
    {
        GameObject icon = character.myIconPrefab.Copy(GameObject);
        icon.LocalPosition = new Vector3(currentXPos, Below, 0);
        icon.PutAt(allIcons.Count).IsActive = true;
        icon.ScaleFrom(0, 0.5f, Ease.OutBack);
        allIcons.Add(icon);
        currentXPos += Apart;
    }

    protected override void Start() => UpdateCounter();
}
