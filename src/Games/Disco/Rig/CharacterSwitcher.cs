using Mox.Kaprio;

namespace Pao.Games.Disco;

/// <summary>The same buttons for several characters, of whom one is on the stage. Their names stand along the top.</summary>
public sealed class CharacterSwitcher : CharacterDebugButtons
{
    public required List<GameObject> Characters;
    public int activeCharacter;

    public void Switch(int index)
    {
        activeCharacter = index;
        (animator, audioSource) = (Characters[index].Need<Animator>(), Characters[index].Need<AudioSource>());
        ClearToggles();
        Show();
    }

    protected override void Awake()
    {
        base.Awake();
        foreach ((int i, GameObject character) in Characters.Index())
        {
            Button button = DeveloperButton.Add(panel, character.Name, new Vector2(Side));
            button.GameObject.Rect!.Pin(0, 1, new Vector2(Margin + i * Side, -Margin));
            button.OnClick.AddListener(() => Switch(i));
        }
        Switch(activeCharacter);
    }

    protected override void Update()
    {
        base.Update();
        Show();
    }

    void Show()
    {
        foreach ((int i, GameObject character) in Characters.Index()) character.IsActive = i == activeCharacter;
    }
}
