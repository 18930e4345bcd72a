/*
 * Tells the drawing library how chosen things are marked and where its menus rest when hidden and
 * shown. The positions go into menuPositions as pairs of hidden and shown place. Nearly everything
 * works on the lists held by the one PiirtoMainLogic instance, so that must exist and its menus
 * must be built before the init methods run. The indicator setters share two helpers, ShowOnly and
 * ShowWidth, which compare an item's place in its list with the chosen index.
 */
using Mox.Kaprio.Piirto;
using Pao.Shell.Pictures;

namespace Pao.Games.DrawingTool;

/// <summary>This app's drawing tool: how chosen things look, and where everything slides to.</summary>
public partial class PiirtoDataPao : PiirtoDataBase
{
    static readonly Color highlight = new(153, 192, 61);

    public override bool DebugThisClass => false;

    static PiirtoMainLogic Tool => PiirtoMainLogic.Instance!;

    public override string GetMaterialNameForDrawing() => "Piirto/Materials/Brush2";

    public override bool SavingDrawingsAsJpg(out int quality)
    {
        quality = 80;
        return true;
    }

    public override string SavedFilesPrefix() => SavedDrawings.Prefix;

    public override bool CloseSubMenuIfOpenAndClickedAgain() => true;

    public override Color getMenusBgDotTransitioningToBeSelectedColor() => new(247, 147, 30);

    public override Color getMenusBgDotSelectedColor() => new(130, 130, 129);

    public override Color getLeftNavigatorItemSelectionColor() => Color.White;

    public override string GetCameraButtonPng() => Pages + "CameraAccessIcon";

    public override string GetCameraButtonNoAccessPng() => Pages + "NoCameraAccessIcon";

    /// <summary>
    /// Sheet 0, item 5 is where the background lists put the camera, after the five pictures.
    /// </summary>
    public override bool IsCameraItemInBgMenu(ref int cameraBgMenuSheetIndex, ref int cameraBgMenuItemInSheet)
    {
        (cameraBgMenuSheetIndex, cameraBgMenuItemInSheet) = (0, 5);
        return true;
    }

    /// <summary>
    /// Depends on initBgIndicators having filled the lists, and on the camera item's first child
    /// carrying the RawImage.
    /// </summary>
    public override RawImage GetCameraButtonRawImage() =>
        Tool.bgIndicators[Tool.cameraBgMenuSheetIndex][Tool.cameraBgMenuItemInSheetIndex].Children[0].Need<RawImage>();

    /// <summary>
    /// Call once, after layout. The menus are recorded where they stand, as hidden, while the
    /// buttons are moved away here; a second call would record a button's hidden place as its shown
    /// one.
    /// </summary>
    public override void initControlPositions()
    {
        // The same as -0.9375 times X, so a roll laid out at -112 slides in to 105.
        Add(Tool.navigationMenu, place => place with { X = 0.0625f * place.X - place.X });
        foreach (GameObject sheet in Tool.backgroundMenus) Add(sheet, place => place with { Y = Screen.Height / 2 });
        foreach (PiirtoTool tool in Tool.tools) Add(tool.menu, place => place with { X = 10 });
        foreach (GameObject button in (GameObject[])[Tool.buttonReady, againButton, buttonSaveAndDownload])
        {
            Vector3 shown = button.LocalPosition;
            // Past the right edge by the button's own width: 200 wide on a 1920 screen gives 2120.
            // The laid out place was kept first as the shown one.
            button.LocalPosition = shown with { X = button.Rect!.Size.X + Screen.Width };
            menuPositions[button] = new(button.LocalPosition, shown);
        }

        void Add(GameObject menu, Func<Vector3, Vector3> shown) => menuPositions[menu] = new(menu.LocalPosition, shown(menu.LocalPosition));
    }

    /// <summary>
    /// Keeps the children's order, because items are later found by index. Children with other
    /// names, such as dots or arrows, would shift the count and are left out.
    /// </summary>
    public override void initBgIndicators() => Tool.bgIndicators = [.. Tool.backgroundMenus.Select(sheet => sheet.Children
        .Where(item => item.Name.StartsWith("Bg_", StringComparison.Ordinal) || item.Name.StartsWith("Kuva", StringComparison.Ordinal))
        .ToList())];

    /// <summary>
    /// The index counts within the current sheet only. With sheet 1 open and bgIndex 2, the third
    /// item there is highlighted and the third items of other sheets turn white.
    /// </summary>
    public override void SetBgIndicators(int bgIndex)
    {
        foreach ((int sheet, List<GameObject> items) in Tool.bgIndicators.Index())
            foreach ((int i, GameObject item) in items.Index())
                item.Need<Image>().Color = i == bgIndex && sheet == Tool.currentBgMenuIndex ? highlight : Color.White;
    }

    public override void SetPencilLineWeightIndicators(int lineWeight, List<GameObject> indicators) => ShowWidth(lineWeight, indicators);

    public override void SetPaintbrushLineWeightIndicators(int lineWeight, List<GameObject> indicators) =>
        ShowWidth(lineWeight, indicators);

    public override void SetSprayLineWeightIndicators(int lineWeight, List<GameObject> indicators) => ShowWidth(lineWeight, indicators);

    public override void SetPencilColorIndicators(int colorIndex, List<GameObject> indicators) => ShowOnly(colorIndex, indicators);

    public override void SetPaintbrushColorIndicators(int colorIndex, List<GameObject> indicators) => ShowOnly(colorIndex, indicators);

    public override void SetSprayColorIndicators(int colorIndex, List<GameObject> indicators) => ShowOnly(colorIndex, indicators);

    public override void SetStampColorIndicators(int colorIndex, List<GameObject> indicators) => ShowOnly(colorIndex, indicators);

    /// <summary>Shows the stamps as they will look on paper.</summary>
    public override void SetStampIndicators(int stampIndex, List<GameObject> indicators)
    {
        ShowOnly(stampIndex, indicators);
        // Tints the chosen and the unchosen stamps alike. The indicator is a sibling of "print"
        // under the same plate, hence the way through the parent.
        foreach (GameObject indicator in indicators) indicator.Parent!.Find("print")!.Need<Image>().Color = currentDrawColor;
    }

    public override void SetEraserIndicators(int eraserIndex, List<GameObject> indicators) => ShowOnly(eraserIndex, indicators);

    /// <summary>
    /// Switches the second child of the plate, the "plate-chosen" frame that ToolMenus adds after
    /// the picture of the width. The plate itself stays visible.
    /// </summary>
    static void ShowWidth(int lineWeight, List<GameObject> widths)
    {
        foreach ((int i, GameObject width) in widths.Index()) width.Children[1].IsActive = i == lineWeight;
    }

    /// <summary>
    /// An index outside the list, such as -1, matches nothing and so hides them all.
    /// </summary>
    static void ShowOnly(int index, List<GameObject> indicators)
    {
        foreach ((int i, GameObject indicator) in indicators.Index()) indicator.IsActive = i == index;
    }
}
