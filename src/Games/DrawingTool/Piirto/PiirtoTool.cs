namespace Mox.Kaprio.Piirto;

/// <summary>A tool beside the paper, with the menu that slides in for it: colours, and sizes or stamps.</summary>
public sealed class PiirtoTool
{
    public GameObject menu = null!;

    /// <summary>What the data set lights to show which one is chosen.</summary>
    public List<GameObject> colorIndicators = [], itemIndicators = [];

    /// <summary>Shows the chosen colour on the tool itself.</summary>
    public Image? swatch;

    /// <summary>The chosen ones.</summary>
    public int color, item;
}
