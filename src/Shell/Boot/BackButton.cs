namespace Pao.Shell.Boot;

/// <summary>The way home: the first tap knocks and the door opens, the second one goes in.</summary>
static class BackButton
{
    const float Scale = 0.77f;

    public static void Build(SceneBuilder scene)
    {
        var canvas = scene.Add("Back button canvas").Add<Canvas>(c => c.Kind = CanvasKind.Screen);
        GameObject button = scene.Add("Back button", canvas.GameObject);
        // It grows from its corner, so that it stays on the screen.
        button.Add<RectTransform>().Pin(0, 1, new Vector2(26, -22)).Size = new Vector2(160);
        Image rim = Part("rim");
        Image face = Part("face");
        Part("shine");
        GameObject shut = Part("home-shut").GameObject, open = Part("home-open").GameObject;
        button.Add<AudioSource>();
        var verification = button.Add(new BackButtonVerification
        {
            buttonFace = face.GameObject,
            defaultSymbol = shut,
            activeSymbol = open,
            changeColors = true,
            defaultColor = new Color(65, 112, 155),
            activeColor = new Color(246, 184, 75),
            pressedColor = new Color(125, 170, 87),
            initialAudio = scene.Sound("knock"),
            confirmedAudio = scene.Sound("come-in"),
        });
        rim.GameObject.OnTap(verification, b => b.OnButtonClick());

        // All parts are drawn around the middle of the same pebble.
        Image Part(string piece)
        {
            Sprite sprite = scene.Sprite("back-button.svg", piece);
            Image image = scene.Add(piece, button).Add(new Image { Sprite = sprite });
            image.IsTouchTarget = piece == "rim";
            image.Rect.Pivot = sprite.Pivot;
            image.Rect.Size = image.NativeSize * Scale;
            image.Rect.AnchoredPosition = Vector2.Zero;
            return image;
        }
    }
}
