/*
 * Build creates a menu for each of five tools, then the roll that opens them, and hands the pieces
 * to PiirtoMainLogic and its PiirtoTool entries. Names and colours come from PiirtoDataPao, and
 * the artwork from the SVG pieces. The indicator lists are filled in menu order, since
 * PiirtoDataPao later marks the chosen item by its index. Menus start off to the left, and
 * initControlPositions works out where they slide to.
 */
using Mox.Kaprio.Piirto;
using static Mox.Kaprio.Piirto.PiirtoDataBase;

namespace Pao.Games.DrawingTool;

/// <summary>Lays out the roll of tools, and what slides out beside it for each.</summary>
static class ToolMenus
{
    const string Pieces = "menus.svg";

    /// <summary>A menu is placed by its left edge, under the roll.</summary>
    static readonly Vector2 away = new(-900, 520), board = new(540, 0);

    /// <summary>
    /// Follows the order of tool.tools, and each name is also the ending of artwork pieces such as
    /// "light-pencil". The first three double as BrushTypeMenuColorIndex values 0 to 2 in Build.
    /// </summary>
    static readonly string[] names = ["pencil", "brush", "spray", "eraser", "stamp"];

    /// <summary>
    /// Needs PiirtoDataPao on the same object as the tool, and five entries already in tool.tools.
    /// </summary>
    public static void Build(DeskParts parts, PiirtoMainLogic tool)
    {
        PiirtoDataPao data = tool.Need<PiirtoDataPao>();
        for (int i = 0; i < 3; i++) AddColoursAndWidths(parts, tool.tools[i], names[i], data, (BrushTypeMenuColorIndex)i);
        AddErasers(parts, tool.tools[3], data.getMenuEraserNames());
        AddStamps(parts, tool.tools[4], data);

        tool.navigationMenu = parts.Add("tools", new(-112, 432));
        Artwork roll = parts.Draw("tools.svg", tool.navigationMenu);
        foreach ((int i, string name) in names.Index())
        {
            tool.menuIndicators.Add(roll.Piece("light-" + name).Need<Image>());
            // A swatch is optional in the artwork; a tool without one keeps its swatch unset.
            if (roll.Has("swatch-" + name)) tool.tools[i].swatch = roll.Piece("swatch-" + name).Get<Image>();
        }
        tool.buttonReady = parts.Show("sheets.svg", "ready", new(1790, 130)).GameObject.ShrinkOnPress();
    }

    static void AddColoursAndWidths(DeskParts parts, PiirtoTool tool, string name, PiirtoDataPao data, BrushTypeMenuColorIndex kind)
    {
        tool.menu = AddBoard(parts, name);
        GameObject colours = parts.Add(data.getMenuColorsContainerName(kind), board, tool.menu);
        AddColours(parts, tool, colours, "dab-" + name, data.getMenuColorNames(kind), data.getBrushTypeColorTable(kind), new(-232, 268),
            columns: 4, apart: 155);

        GameObject widths = parts.Add(data.getMenuLineWidthsContainerName(kind), board, tool.menu);
        foreach ((int i, string width) in data.getMenuLineWidthNames(kind).Index())
        {
            // Plates stand at X -205, 0 and 205, from thin to thick.
            GameObject plate = parts.Show(Pieces, "plate", new(-205 + i * 205, -252), widths, width).GameObject;
            parts.Show(Pieces, $"width-{i + 1}", Vector2.Zero, plate);
            // Has to come after the width's picture, because ShowWidth switches the plate's second
            // child.
            parts.Show(Pieces, "plate-chosen", Vector2.Zero, plate);
            // The whole plate is the indicator here, whereas erasers and stamps hand over only
            // their ring or frame.
            tool.itemIndicators.Add(plate);
        }
    }

    static void AddErasers(DeskParts parts, PiirtoTool tool, string[] items)
    {
        tool.menu = AddBoard(parts, "eraser");
        (string Piece, Vector2 At)[] places =
            [("eraser-1", new(-170, 240)), ("eraser-2", new(-150, 40)), ("eraser-3", new(-130, -210)), ("bin", new(190, 130)),
                ("papers", new(190, -210))];
        // Zip pairs by position and stops at the shorter list, so a missing name would silently
        // drop the last piece.
        foreach (((string piece, Vector2 at), string item) in places.Zip(items))
        {
            Image eraser = parts.Show(Pieces, piece, board + at, tool.menu, item);
            eraser.GameObject.LocalScale = new Vector3(1.35f);
            // A child of the eraser, so it grows with the 1.35 scale too.
            tool.itemIndicators.Add(parts.Show(Pieces, "ring", Vector2.Zero, eraser.GameObject).GameObject);
            // Only some data sets let the paper be changed under a drawing.
            eraser.GameObject.IsActive = piece != "papers";
        }
    }

    static void AddStamps(DeskParts parts, PiirtoTool tool, PiirtoDataPao data)
    {
        tool.menu = AddBoard(parts, "stamp");
        GameObject colours = parts.Add("ColorPalette_Stamp", board, tool.menu), faces = parts.Add("StampFaces", board, tool.menu);
        var kind = BrushTypeMenuColorIndex.STAMPTONED_MENU_COLOR_INDEX;
        AddColours(parts, tool, colours, "dab-ink", data.getMenuColorNames(kind), data.getBrushTypeColorTable(kind), new(-248, 290),
            columns: 5, apart: 124);
        // Three to a row, then down: stamp 4 lands in column 1 of row 1, at (0, -235).
        foreach ((int i, string stamp) in data.getMenuStampNames().Index())
        {
            // The data set paints the stamps in the chosen colour.
            GameObject plate = parts.Show(Pieces, "plate", new(-205 + i % 3 * 205, -30 - i / 3 * 205), faces, stamp).GameObject;
            // SetStampIndicators looks this child up by the name "print" to tint it.
            GameObject print = parts.Add("print", Vector2.Zero, plate);
            print.Rect!.Size = new Vector2(136);
            // The same index picks the picture, so there may not be more menu names than stamps.
            print.Add(new Image { Sprite = PiirtoDataPao.LoadStamp(i) });
            tool.itemIndicators.Add(parts.Show(Pieces, "plate-chosen", Vector2.Zero, plate).GameObject);
        }
    }

    /// <summary>
    /// The board hangs 540 to the right of the menu's origin, which makes that origin the left edge
    /// that is slid about.
    /// </summary>
    static GameObject AddBoard(DeskParts parts, string name)
    {
        GameObject menu = parts.Add("menu of " + name, away);
        parts.Show(Pieces, "board", board, menu);
        return menu;
    }

    static void AddColours(
        DeskParts parts, PiirtoTool tool, GameObject palette, string shape, string[] names, Color[] colours, Vector2 first, int columns,
        float apart)
    {
        foreach ((int i, string name) in names.Index())
        {
            // Whole division gives the row. With 4 columns 155 apart from (-232, 268), colour 5 is
            // in column 1 of row 1, at (-77, 113).
            Image dab = parts.Show(Pieces, shape, first + new Vector2(i % columns, -(i / columns)) * apart, palette, name);
            // There must be a colour for each name, or this throws.
            dab.Color = colours[i];
            tool.colorIndicators.Add(parts.Show(Pieces, "ring", Vector2.Zero, dab.GameObject).GameObject);
        }
    }
}
