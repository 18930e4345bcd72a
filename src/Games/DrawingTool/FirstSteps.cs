using Mox.Kaprio.Piirto;

namespace Pao.Games.DrawingTool;

/// <summary>Shows a child that hesitates how it goes: take some paper, draw a line, and hang the picture up.</summary>
public sealed class FirstSteps : Component
{
    /// <summary>Seconds of drawing after which there is something to hang up, and for which one looks at it.</summary>
    const float Enough = 4, Admiration = 8;

    static readonly Vector3[] wave = [.. Enumerable.Range(0, 25).Select(i => new Vector3(-3 + i * 0.25f, 1.2f * MathF.Sin(i * 0.55f), 0))];

    public required GameKit kit;
    public required PiirtoMainLogic tool;
    public required PiirtoDataPao data;

    float drawn, admired;

    protected override void Start() => kit.hand.Shows(() => Next());

    protected override void Update()
    {
        if (tool.drawing) drawn += Time.Delta;
        if (tool.isBackgroundMenuVisible) drawn = 0;
        admired = data.drawingReadyBg.IsActive ? admired + Time.Delta : 0;
    }

    Hint? Next()
    {
        if (data.drawingReadyBg.IsActive) return admired > Admiration ? new Hint(data.againButton) : null;
        if (tool.isBackgroundMenuVisible)
        {
            // On the last sheet there are as many as the child has drawn.
            GameObject sheet = tool.backgroundMenus[tool.currentBgMenuIndex];
            string[] papers = ["Kuva2", "Kuva1", data.getMenusBgArrowNames()[1]];
            return new Hint(papers.Select(name => sheet.Find(name)!).First(paper => paper.IsActive));
        }
        if (drawn < Enough) return new Hint(tool.rawImage) { Along = wave };
        return tool.buttonReady.LocalPosition.X < Screen.Width ? new Hint(tool.buttonReady) : null;
    }
}
