using Mox.Kaprio.Piirto;

namespace Pao.Games.DrawingTool;

/// <summary>Lays out the folder with all that can be drawn on: pages and a photo, coloured paper, and the child's own drawings.</summary>
static class BackgroundSheets
{
    const string Pieces = "sheets.svg";

    static readonly Vector2 away = new(960, 1700), picture = new(384, 216);

    public static void Build(DeskParts parts, PiirtoMainLogic tool)
    {
        PiirtoDataPao data = tool.Need<PiirtoDataPao>();
        foreach ((List<string> backgrounds, string[] names) in data.getDrawingBackGroundsList().Zip(data.getMenusBgIndicatorNames()))
        {
            GameObject sheet = parts.Show(Pieces, "folder", away, name: $"sheet {tool.backgroundMenus.Count + 1}").GameObject;
            tool.backgroundMenus.Add(sheet);
            foreach ((int i, string name) in names.Index())
                AddCard(parts, sheet, new((i % 3 - 1) * 450, 150 - i / 3 * 288), name, backgrounds[i]);
            foreach ((int i, string dot) in data.getMenusBgDotNames().Index())
            {
                Image rim = parts.Show(Pieces, "dot-rim", new((i - 1) * 110, -338), sheet, dot);
                parts.Show(Pieces, "dot", Vector2.Zero, rim.GameObject);
            }
            foreach ((int i, string arrow) in data.getMenusBgArrowNames().Index())
            {
                GameObject holder = parts.Add(arrow, new(i == 0 ? -745 : 745, 0), sheet);
                holder.LocalScale = new Vector3(i == 0 ? 1 : -1, 1, 1);
                Image button = parts.Show(Pieces, "arrow", Vector2.Zero, holder);
                parts.Show(Pieces, "arrow-pressed", Vector2.Zero, button.GameObject).GameObject.IsActive = false;
            }
        }
        AddViewfinder(parts, tool);
    }

    static void AddCard(DeskParts parts, GameObject sheet, Vector2 at, string name, string background)
    {
        parts.Show(Pieces, "place", at, sheet);
        Image card = parts.Show(Pieces, "card", at, sheet, name);
        GameObject inside = parts.Add("picture", Vector2.Zero, card.GameObject);
        inside.Rect!.Size = picture;
        if (background[0] == '#') inside.Add(new Image { Color = PiirtoMainLogic.OfHtml(background) });
        else if (background[0] == '&' || name == "KuvaCamera") inside.Add<RawImage>();
        else inside.Add(new Image { Sprite = PiirtoResources.Load(background, (int)(picture.Y * 1.5f)) });
    }

    static void AddViewfinder(DeskParts parts, PiirtoMainLogic tool)
    {
        tool.webCam = parts.Add("mirror", new(960, 550));
        tool.webCam.Rect!.Size = new Vector2(1236, 700);
        tool.webCam.Add<RawImage>();
        tool.webCamRoundedFrame = Hidden("mirror", new(960, 550));
        tool.takePhotoButton = Hidden("shutter", new(960, 130));
        tool.takePhotoButtonPressed = parts.Show(Pieces, "shutter-pressed", Vector2.Zero, tool.takePhotoButton).GameObject;
        tool.cameraSwitcherButton = Hidden("switcher", new(1260, 130));
        tool.cameraSwitcherButtonPressed = parts.Show(Pieces, "switcher-pressed", Vector2.Zero, tool.cameraSwitcherButton).GameObject;
        tool.webCam.IsActive = false;

        GameObject Hidden(string piece, Vector2 at)
        {
            GameObject made = parts.Show(Pieces, piece, at).GameObject;
            made.IsActive = false;
            return made;
        }
    }
}
