namespace Pao.Shell.Boot;

/// <summary>The two letters that <see cref="ParentsPanelController"/> shows over whatever the child is doing.</summary>
static class ParentsPanel
{
    const int OverEverything = 100;

    static readonly Color ink = new(58, 42, 68);

    static string Drawing => AppFiles.PathOf("Shell", "ParentsPanel", "parents-panel.svg");

    public static void Build(SceneBuilder scene)
    {
        var canvas = scene.Add("Parents' panel").Add<Canvas>(c => (c.Kind, c.SortingOrder) = (CanvasKind.Screen, OverEverything));
        var voice = canvas.GameObject.Add<AudioSource>();
        canvas.GameObject.Add(new ParentsPanelController
        {
            voiceoverAudioSource = voice,
            defaultIconQuestionmark = scene.Sprite(Drawing, "question"),
            defaultIconNoInternet = scene.Sprite(Drawing, "no-network"),
            defaultIllustration = scene.Sprite(Drawing, "nibbled"),
        }, panel =>
        {
            panel.panelSmall =
                Letter(scene, panel, "small-card", new Vector2(-365, -10), new Vector2(90, 0), new Vector2(720, 220),
                    new Vector2(290, 205));
            panel.panelLarge =
                Letter(scene, panel, "large-card", new Vector2(-330, 110), new Vector2(0, -110), new Vector2(840, 270),
                    new Vector2(200, 130));
        });
    }

    static ParentsPanelController.Panel Letter(
        SceneBuilder scene, ParentsPanelController panel, string card, Vector2 iconPlace, Vector2 textPlace, Vector2 textSize,
        Vector2 illustrationPlace)
    {
        Image paper = Picture(card, panel.GameObject, Vector2.Zero);
        GameObject holder = paper.GameObject;
        holder.IsActive = false;
        Image icon = Picture("question", holder, iconPlace), illustration = Picture("nibbled", holder, illustrationPlace);
        Label text = scene.Add("text", holder).Add(new Label { FontSize = 54, Color = ink, FitsRect = true });
        (text.Rect.AnchoredPosition, text.Rect.Size) = (textPlace, textSize);
        var version = scene.Add("version", holder).Add(new Label { FontSize = 26, Color = ink });
        version.Rect.Pin(0, 0, new Vector2(66, 64)).Size = new Vector2(300, 34);
        version.GameObject.Add(new AppVersionTextSetter { versionText = "Pao %U" });
        Image close = Picture("close", holder, paper.Rect.Size / 2 - new Vector2(30, 40));
        close.GameObject.OnTap(panel, p => p.Close());
        return new(holder, text, icon, illustration);

        Image Picture(string piece, GameObject parent, Vector2 place)
        {
            Sprite sprite = scene.Sprite(Drawing, piece);
            Image image = scene.Add(piece, parent).Add(new Image { Sprite = sprite, PreserveAspect = true });
            image.SetNativeSize();
            image.Rect.AnchoredPosition = place;
            return image;
        }
    }
}
