using static Mox.Kaprio.Piirto.PiirtoDataBase;

namespace Mox.Kaprio.Piirto;

/// <summary>The tools at the left, and the menu of each.</summary>
public sealed partial class PiirtoMainLogic
{
    const int EraserTool = 3, StampTool = 4;

    /// <summary>What else the eraser's menu offers: the bin, and another background.</summary>
    const int Bin = 3, OtherBackground = 4;

    const string StampColors = "ColorPalette_Stamp", StampFaces = "StampFaces";

    const float SlideTime = 0.3f;

    /// <summary>Pencil, paintbrush, spray, eraser and stamps.</summary>
    public readonly PiirtoTool[] tools = [new(), new(), new(), new(), new()];

    /// <summary>A light behind each tool.</summary>
    public List<Image> menuIndicators = [];

    GameObject? visibleMenu;

    /// <summary>The chosen tool, and the one that a finger rests on.</summary>
    int currentLeftNavigatorMenuButtonIndex, candidateLeftNavigatorMenuButtonIndex;

    public bool isVisibleSubMenu() => visibleMenu is not null;

    /// <summary>Lights one of the tools.</summary>
    public void SetMenuIndicator(int leftNavigatorMenuIndex)
    {
        candidateLeftNavigatorMenuButtonIndex = leftNavigatorMenuIndex;
        foreach ((int i, Image light) in menuIndicators.Index())
            light.Color = Data.getLeftNavigatorItemSelectionColor() with { A = (byte)(i == leftNavigatorMenuIndex ? 255 : 0) };
    }

    /// <summary>Takes a tool and opens its menu.</summary>
    public void OnSubMenuSelected(int menuIndex)
    {
        PiirtoTool tool = tools[menuIndex];
        currentLeftNavigatorMenuButtonIndex = menuIndex;
        SetMenuIndicator(menuIndex);
        if (menuIndex == EraserTool && tool.item >= Bin) tool.item = 0;
        Use(menuIndex);
        showSubMenu(tool.menu);
        PlayAudioClip(audioSelectTool);
    }

    /// <summary>For a menu of patterns: they are the stamps after the first one.</summary>
    public void OnPatternMenuItemSelected(int index)
    {
        UpdateSelectedBrushSettings(index + Data.getBrushIndexNames(BrushIndexNames.BRUSH_INDEX_STAMP) + 1);
        if (isCurrentBrush(BrushType.STAMP_TONED)) SetSelectedColorForStampToned(tools[StampTool].color);
        hideVisibleSubMenu();
    }

    public void SetSelectedColorForStampToned(int index)
    {
        tools[StampTool].color = index;
        Data.currentDrawColor = Data.getBrushTypeColorTable(BrushTypeMenuColorIndex.STAMPTONED_MENU_COLOR_INDEX)[index];
    }

    public void showSubMenu(GameObject menu)
    {
        closeOtherMenus(menu);
        visibleMenu = menu;
        Slide(menu, isIn: true);
        tweenedHidingButtonReady();
    }

    public void hideVisibleSubMenu()
    {
        if (visibleMenu is null) return;
        closeOtherMenus(null);
        tweenedShowingButtonReady();
    }

    /// <summary>Slides all menus of tools out, but this one.</summary>
    public void closeOtherMenus(GameObject? menu)
    {
        foreach (PiirtoTool tool in tools)
            if (tool.menu != menu) Slide(tool.menu, isIn: false);
        visibleMenu = null;
    }

    /// <summary>The pencil in its first colour, and all other tools as at the start.</summary>
    public void resetDefaultDrawingValues()
    {
        Data.ResetLineWeightIndicatorsToDefault();
        for (int i = tools.Length - 1; i >= 0; i--)
        {
            (tools[i].color, tools[i].item) = (0, 0);
            Use(i);
        }
        currentLeftNavigatorMenuButtonIndex = 0;
        SetMenuIndicator(0);
    }

    /// <summary>Puts a tool into the child's hand, in the colour and size that it has now, and shows these.</summary>
    void Use(int index)
    {
        PiirtoTool tool = tools[index];
        Color[] colors = Data.getBrushTypeColorTable(ColorsOf(index));
        if (index != EraserTool)
        {
            Data.currentDrawColor = colors[tool.color];
            if (tool.swatch is not null) tool.swatch.Color = colors[tool.color] with { A = 255 };
        }
        UpdateSelectedBrushSettings(index == StampTool ? Data.getBrushIndexNames(BrushIndexNames.BRUSH_INDEX_STAMP) + tool.item : index);
        switch (index)
        {
            case 0:
                Data.SetPencilColorIndicators(tool.color, tool.colorIndicators);
                Data.SetPencilLineWeightIndicators(tool.item, tool.itemIndicators);
                break;
            case 1:
                Data.SetPaintbrushColorIndicators(tool.color, tool.colorIndicators);
                Data.SetPaintbrushLineWeightIndicators(tool.item, tool.itemIndicators);
                break;
            case 2:
                Data.SetSprayColorIndicators(tool.color, tool.colorIndicators);
                Data.SetSprayLineWeightIndicators(tool.item, tool.itemIndicators);
                break;
            case EraserTool:
                Data.SetEraserIndicators(tool.item, tool.itemIndicators);
                break;
            default:
                Data.SetStampColorIndicators(tool.color, tool.colorIndicators);
                Data.SetStampIndicators(tool.item, tool.itemIndicators);
                break;
        }
    }

    /// <summary>A finger that slides over the colours tries each of them.</summary>
    bool HandleToolMenuInitializer(GameObject touched) => HandleToolMenu(touched, isReleased: false);

    bool HandleToolMenuFinalizer(GameObject touched) => HandleToolMenu(touched, isReleased: true);

    bool HandleToolMenu(GameObject touched, bool isReleased)
    {
        int index = Array.FindIndex(tools, tool => touched.IsWithin(tool.menu));
        if (index < 0) return false;
        PiirtoTool tool = tools[index];
        (string colors, string items, string[] itemNames) = PartsOf(index);
        int color = TouchHelpers.hasParent(touched, colors) ? IndexOf(touched, Data.getMenuColorNames(ColorsOf(index))) : -1;
        int item = items == "" || TouchHelpers.hasParent(touched, items) ? IndexOf(touched, itemNames) : -1;
        // One that slides out takes nothing more, whatever passes under a finger.
        if (color < 0 && item < 0 || tool.menu != visibleMenu) return true;

        bool isNew = color >= 0 && color != tool.color || item >= 0 && item != tool.item;
        if (color >= 0) tool.color = color;
        if (item >= 0) tool.item = item;
        if (isNew) Use(index);
        if (isReleased) Pick(index, tool, isStamp: index == StampTool && item >= 0);
        return true;
    }

    void Pick(int index, PiirtoTool tool, bool isStamp)
    {
        hideVisibleSubMenu();
        if (index == EraserTool && tool.item >= Bin) DoClearOrBackgroundSwitch(doFullClear: tool.item != OtherBackground);
        else PlayAudioClip(isStamp ? audioStamp : audioSelectTool);
    }

    bool HandleMenuSelectionInitializer(GameObject touched)
    {
        if (!touched.IsWithin(navigationMenu)) return false;
        if (IndexOf(touched, Data.getMenuNavigatorNames()) is >= 0 and int tool) SetMenuIndicator(tool);
        return true;
    }

    bool HandleMenuSelectionFinalizer(GameObject touched)
    {
        if (!touched.IsWithin(navigationMenu)) return false;
        int index = IndexOf(touched, Data.getMenuNavigatorNames());
        if (index < 0 || isBackgroundMenuVisible) return true;
        if (visibleMenu == tools[index].menu && Data.CloseSubMenuIfOpenAndClickedAgain()) hideVisibleSubMenu();
        else OnSubMenuSelected(index);
        return true;
    }

    /// <summary>A finger that went down on a tool may look around among them, and leave.</summary>
    bool? HandleMenuSelectionLeaving(GameObject from, GameObject to)
    {
        if (!from.IsWithin(navigationMenu)) return null;
        string[] names = Data.getMenuNavigatorNames();
        if (IsPaper(to)) return isVisibleSubMenu() && IndexOf(from, names) >= 0;
        return to.IsWithin(navigationMenu) ? IndexOf(to, names) < 0 : null;
    }

    (string Colors, string Items, string[] ItemNames) PartsOf(int tool) => tool switch
    {
        EraserTool => ("", "", Data.getMenuEraserNames()),
        StampTool => (StampColors, StampFaces, Data.getMenuStampNames()),
        _ => (Data.getMenuColorsContainerName(ColorsOf(tool)), Data.getMenuLineWidthsContainerName(ColorsOf(tool)),
            Data.getMenuLineWidthNames(ColorsOf(tool))),
    };

    static BrushTypeMenuColorIndex ColorsOf(int tool) =>
        (BrushTypeMenuColorIndex)Math.Min(tool, (int)BrushTypeMenuColorIndex.STAMPTONED_MENU_COLOR_INDEX);

    /// <summary>Which of the named things a finger is on, or -1.</summary>
    static int IndexOf(GameObject touched, string[] names) => Array.FindIndex(names, name => TouchHelpers.hasParent(touched, name));

    /// <summary>Brings a menu or button to one of its two places.</summary>
    Tween Slide(GameObject what, bool isIn, float seconds = SlideTime)
    {
        MenuPositions places = Data.getMenuPositions()[what];
        return what.MoveTo(isIn ? places.visiblePosition : places.hiddenPosition, seconds, space: Space.Local);
    }
}
