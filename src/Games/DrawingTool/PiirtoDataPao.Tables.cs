/*
 * Supplies the drawing library with its names, colours, brushes and paper lists through overrides
 * of PiirtoDataBase. Much of it is parallel arrays joined only by position: a colour's name and
 * value share an index, and a stamp's picture, menu name and brush follow the same order.
 * ToolMenus builds the menus from these lists. The brush table exists from construction but gets
 * its textures only when LoadBrushes runs. A change to one list therefore usually needs the same
 * change in its partner.
 */
using Mox.Kaprio.Piirto;
using Pao.Shell.Pictures;

namespace Pao.Games.DrawingTool;

/// <summary>What there is to draw with and on. The names are those of the scene's pieces.</summary>
public partial class PiirtoDataPao
{
    const string Pages = @"Piirto\taustakuvatPao\", Stamps = @"Piirto\StampsPao\stamp_";

    /// <summary>
    /// Entry i names the colour held in brushColors[i]; both have twelve entries, so add, remove or
    /// reorder them together.
    /// </summary>
    static readonly string[] colorNames =
        ["pink", "yellow", "lightblue", "lightgreen", "pale", "white", "red", "orange", "darkblue", "darkgreen", "brown", "black"];

    static readonly string[] toolNames = ["pencil", "brush", "spray"];

    static readonly Color[] brushColors =
    [
        new(229, 45, 112), new(251, 196, 42), new(83, 188, 207), new(161, 204, 58), new(252, 206, 167), new(255, 255, 255),
        new(228, 50, 53), new(237, 125, 43), new(40, 95, 136), new(48, 128, 63), new(177, 95, 52), new(0, 0, 0),
    ];

    /// <summary>
    /// Runs parallel to stampColors, ten entries each: "neonpurple" at index 4 is painted (181, 96,
    /// 122).
    /// </summary>
    static readonly string[] stampMenuColorNamesPAO =
    [
        "neonpink", "neonyellow", "neonblue", "neongreen", "neonpurple",
        "neonreddark", "neonyellowdark", "neonbluedark", "neongreendark", "neonpurpledark",
    ];

    static readonly Color[] stampColors =
    [
        new(238, 157, 152), new(255, 217, 120), new(106, 166, 196), new(166, 199, 107), new(181, 96, 122),
        new(222, 91, 71), new(212, 135, 58), new(65, 112, 155), new(79, 127, 78), new(91, 60, 92),
    ];

    static readonly string[] six = ["Kuva1", "Kuva2", "Kuva3", "Kuva4", "Kuva5", "Kuva6"];

    /// <summary>
    /// The four plain tools come first, so stamp i sits at index 4 + i, which LoadBrushes relies
    /// on. An instance field may read the static stamps declared below it; as a static field it
    /// would run before stamps was filled. The spray's texture is a two by two sheet, and its
    /// texCoords are the corners of the four quarters.
    /// </summary>
    readonly BrushData[] brushes =
    [
        new("Red pencil", BrushType.PENCIL_OR_PAINTBRUSH), new("Paintbrush", BrushType.PENCIL_OR_PAINTBRUSH),
        new("Spray", BrushType.PENCIL_OR_PAINTBRUSH)
        {
            countOfTexturesHorizonal = 2, countOfTexturesVertical = 2,
            texCoords = [new(0, 0.5f), new(0.5f, 0.5f), new(0, 0), new(0.5f, 0)],
            textureSizes = [32, 64, 128],
        },
        new("Eraser", BrushType.BRUSH_ERASER),
        .. stamps.Select((_, i) => new BrushData($"Stamp{i + 1}", BrushType.STAMP_TONED)),
    ];

    static readonly string[] stamps = ["PaoStamp", "tree", "heart", "star", "cloud", "flowerWheel"];

    public override List<List<string>> getDrawingBackGroundsList()
    {
        // A ratio up to 4:3 takes the narrow pages and anything wider the wide ones: 1024 by 768
        // gives "-4_3", 1920 by 1080 gives "-16_9".
        string shape = Screen.Size.X / Screen.Size.Y <= 1.3333334f ? "-4_3" : "-16_9";
        return
        [
            [.. new[] { "Space", "Castle", "Train", "UnderSea", "Orvik" }.Select(page => Pages + page + shape), "CameraViewFinder"],
            ["#ffffff", "#fef161", "#fbd2d2", "#abd7ce", "#d6d690", "#cccccc"],
            ["&1", "&2", "&3", "&4", "&5", "&6"],
        ];
    }

    /// <summary>
    /// The camera takes the sixth place on the first sheet, matching "CameraViewFinder" in the
    /// backgrounds list and the (0, 5) given by IsCameraItemInBgMenu.
    /// </summary>
    public override List<string[]> getMenusBgIndicatorNames() => [[.. six[..5], "KuvaCamera"], six, six];

    public override string[] getMenusBgDotNames() => ["piste0", "piste1", "piste2"];

    public override string[] getMenusBgArrowNames() => ["tausta_nuoli_vasemalle", "tausta_nuoli_oikealle"];

    public override string[] getMenuNavigatorNames() => ["PencilBtn", "BrushBtn", "SprayBtn", "EraserBtn", "StampBtn"];

    public override string[] getMenuStampNames() => ["Stamp_1", "Stamp_2", "Stamp_3", "Stamp_4", "Stamp_5", "Stamp_6"];

    /// <summary>
    /// ToolMenus pairs these with its eraser pieces by position, so the order matters.
    /// </summary>
    public override string[] getMenuEraserNames() => ["Eraser", "EraserMedium", "EraserBig", "TrashCan", "Tausta"];

    /// <summary>
    /// Stamp inks have a fixed list; the other tools join colour and tool, as in "pink_pencil",
    /// with the index value picking from toolNames.
    /// </summary>
    public override string[] getMenuColorNames(BrushTypeMenuColorIndex index) =>
        index == BrushTypeMenuColorIndex.STAMPTONED_MENU_COLOR_INDEX
        ? stampMenuColorNamesPAO
        : [.. colorNames.Select(color => $"{color}_{toolNames[(int)index]}")];

    public override string getMenuColorsContainerName(BrushTypeMenuColorIndex index) => "ColorPalette_" + toolNames[(int)index];

    public override string getMenuLineWidthsContainerName(BrushTypeMenuColorIndex index) => "Strokes_" + toolNames[(int)index];

    public override string[] getMenuLineWidthNames(BrushTypeMenuColorIndex index) =>
        [.. new[] { "thin", "middle", "thick" }.Select(width => $"strokeWidth_{width}_{toolNames[(int)index]}")];

    public override Color[] getBrushTypeColorTable(BrushTypeMenuColorIndex index) =>
        index == BrushTypeMenuColorIndex.STAMPTONED_MENU_COLOR_INDEX ? stampColors : brushColors;

    public override BrushData[] getBrushData() => brushes;

    /// <summary>
    /// The pattern stamp gets the table's length, 10 with four tools and six stamps, which is one
    /// past the last brush and so must not be used to index brushes. Names outside the pencil to
    /// stamp range give -1.
    /// </summary>
    public override int getBrushIndexNames(BrushIndexNames name) => name switch
    {
        BrushIndexNames.BRUSH_INDEX_PATTERN_STAMP => brushes.Length,
        >= BrushIndexNames.BRUSH_INDEX_PENCIL and <= BrushIndexNames.BRUSH_INDEX_STAMP => (int)name,
        _ => -1,
    };

    public override void LoadBrushes()
    {
        (Func<int, Texture> Make, int Brush)[] prints =
            [(BrushPrints.Pencil, 0), (BrushPrints.Paintbrush, 1), (BrushPrints.Spray, 2), (BrushPrints.Eraser, 3)];
        // Three prints per tool, from small to large, in the same sizes as the spray's
        // textureSizes; a stamp has a single picture.
        foreach ((Func<int, Texture> make, int brush) in prints) brushes[brush].textures = [make(32), make(64), make(128)];
        for (int i = 0; i < stamps.Length; i++) brushes[4 + i].textures = [PiirtoResources.LoadWhole(Stamps + stamps[i])];
    }

    /// <summary>Its picture, for the menu.</summary>
    public static Sprite LoadStamp(int index) => PiirtoResources.Load(Stamps + stamps[index]);
}
