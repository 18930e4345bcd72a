namespace Pao.Shell;

/// <summary>Sets up the buttons of all games in one evenly spaced row.</summary>
[Requires(typeof(RectTransform))]
public sealed class MinigameMenu : Component
{
    public int padding = 300, buttonWidth, yOffset;

    public float scale = 1;

    /// <summary>What a finger pulls the row by, as wide as the row.</summary>
    public required RectTransform bgTouchArea;

    /// <summary>Inactive, to be copied.</summary>
    public required List<GameObject> minigames;

    protected override void Start()
    {
        int width = 2 * minigames.Count * (padding + buttonWidth);
        GameObject.Rect!.SizeDelta = new Vector2(width, 0);
        bgTouchArea.SizeDelta = bgTouchArea.SizeDelta with { X = width };
        for (int i = 0; i < minigames.Count; i++)
        {
            GameObject button = minigames[i].Copy(GameObject);
            button.LocalPosition = new Vector3((i + 1) * (padding + 2 * buttonWidth), yOffset, 0);
            button.LocalScale = new Vector3(scale, scale, 1);
            button.IsActive = true;
        }
    }
}
