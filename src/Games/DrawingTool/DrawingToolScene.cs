using Mox.Kaprio.Piirto;

namespace Pao.Games.DrawingTool;

/// <summary>A large sheet of paper and a roll of tools. What is finished hangs in a golden frame.</summary>
public class DrawingToolScene : GameScene
{
    /// <summary>Nearer than the gallery, and the tools nearer than the paper.</summary>
    const float PaperDistance = -1, ToolsDistance = -3;

    protected override string Drawing => "gallery.svg";

    protected override void SetUp(SceneBuilder scene, Artwork gallery, GameKit kit)
    {
        Func<string, Clip?> sound = gallery.Need<SoundShelf>().Find;
        scene.Add<WebCamHandler>();
        scene.Add<ImageDataHandler>();
        GameObject paper = AddCanvas(scene, "paper", PaperDistance), desk = AddCanvas(scene, "desk", ToolsDistance);

        GameObject drawing = scene.Add("drawing", paper);
        drawing.Add<RawImage>().Rect.Cover();
        drawing.Add<AudioSource>();
        scene.Add("shutter sound", drawing).Add<AudioSource>();
        PiirtoDataPao data = AddData(drawing, kit);
        var tool = drawing.Add(new PiirtoMainLogic
        {
            drawingCanvas = paper,
            rawImage = drawing,
            audioTrash = sound("trash"),
            audioSelectTool = sound("tool"),
            audioStamp = sound("stamp"),
            audioSelectBg = sound("paper"),
            audioShowMenu = sound("folder"),
            audioCameraCapture = sound("shutter"),
        });
        var parts = new DeskParts(scene, desk);
        BackgroundSheets.Build(parts, tool);
        ToolMenus.Build(parts, tool);
        AddGallery(scene, gallery, parts, data, sound);
        kit.OnSeen.Add(tool, t => t.OnSetNewBackground());
        DeveloperCorner.Build(scene, new DrawingCheats { tool = tool, data = data });
        scene.Add(new FirstSteps { kit = kit, tool = tool, data = data });
        Onlooker.Invite(scene, parts, tool, sound("heart"));
        scene.Add(new StrokeSound { tool = tool, clips = [sound("pencil"), sound("paintbrush"), sound("spray"), sound("eraser")] });
    }

    /// <summary>A pencil is hardly heard, and its tune has long pauses.</summary>
    protected override float TuneVolume => 0.8f;

    protected virtual PiirtoDataPao AddData(GameObject drawing, GameKit kit) => drawing.Add(new PiirtoDataPao { kit = kit });

    /// <summary>Covers the view, and counts from its lower left corner.</summary>
    static GameObject AddCanvas(SceneBuilder scene, string name, float distance)
    {
        GameObject canvas = scene.Add(name).Add<Canvas>().GameObject;
        canvas.Rect!.Pivot = Vector2.Zero;
        canvas.LocalPosition = new Vector3(Screen.Size / -2 / Screen.UnitsPerWorldUnit, distance);
        return canvas;
    }

    static void AddGallery(SceneBuilder scene, Artwork gallery, DeskParts parts, PiirtoDataPao data, Func<string, Clip?> sound)
    {
        (data.drawingReadyBg, data.drawingReadyFrame) = (gallery.Piece(Pao.Engine.Drawing.Background), gallery.Piece("frame"));
        data.drawingReadyHolder = scene.Add("picture", gallery.GameObject);
        data.drawingReadyHolder.SiblingIndex = data.drawingReadyFrame.SiblingIndex;
        data.drawingReadyHolder.Add<SpriteRenderer>();
        data.endAnimation = Visitors.Invite(scene, data.kit);
        (data.buttonClickSound, data.endSound, data.failedSound) = (sound("hammer"), sound("applause"), sound("full"));
        data.againButton = parts.Show("sheets.svg", "again", new(1790, 430)).GameObject.ShrinkOnPress();
        data.buttonSaveAndDownload = parts.Show("sheets.svg", "save", new(1790, 180)).GameObject;
        data.buttonSaveAndDownload.AddSound(sound("kept"));
        foreach (GameObject thing in (GameObject[])[data.drawingReadyBg, data.drawingReadyFrame, data.drawingReadyHolder,
            data.endAnimation])
            thing.IsActive = false;
    }
}
