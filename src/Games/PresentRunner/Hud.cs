namespace Pao.Games.PresentRunner;

/// <summary>What lies over the run: the way to the goal, the points, and who sits down to count down.</summary>
sealed class Hud
{
    /// <summary>Half the screen's points: numbers are large, and places small.</summary>
    public const float Scale = 2;

    const float NumberSize = 46;

    /// <summary>Of what flies over it.</summary>
    public const int Front = Order + 1;

    const int Order = 30;

    static readonly Color cream = new(255, 247, 230), ink = new(58, 42, 68);

    public Hud(SceneBuilder scene, Artwork finish, Artwork presents, GameKit kit)
    {
        GameObject sheet = scene.Add("hud", kit.GameObject);
        Canvas = sheet.Add<Canvas>(c => (c.TakesTouches, c.SortingOrder) = (false, Order));
        sheet.Rect!.Size = Screen.Size / Scale;
        sheet.LocalScale = new Vector3(Scale / Screen.UnitsPerWorldUnit);

        Sum = scene.Add("sum", sheet);
        Sum.Add<RectTransform>();
        Picture(scene, Sum, finish.Piece("plate"), -301, 172);
        Picture(scene, Sum, finish.Piece("nest"), -337, 168, 0.8f);
        Label points = Number(scene, Sum, -277, 172, NumberSize);
        points.Text = "0";
        Counter = points.GameObject.Add<PresentCounter>();
        Popup = Number(scene, sheet, 0, 0, NumberSize).GameObject.Add(new ScoreLerper { _lerpTime = 0.7f, _endScale = new Vector3(0.6f) });
        Popup.GameObject.IsActive = false;
        Progress = AddProgress(scene, sheet, finish);
        for (int count = 3; count > 0; count--) Countdown.Add(AddSitters(scene, sheet, presents, count));
    }

    public Canvas Canvas { get; }

    /// <summary>The board with all points.</summary>
    public GameObject Sum { get; }

    public PresentCounter Counter { get; }

    public ScoreLerper Popup { get; }

    public Slider Progress { get; }

    /// <summary>Three presents sit in a row, then two, then one.</summary>
    public List<GameObject> Countdown { get; } = [];

    public static Label Number(SceneBuilder scene, GameObject under, float x, float y, float size)
    {
        Label label = scene.Add("number", under).Add(new Label
        {
            FontSize = size,
            Color = cream,
            Outline = size / 12,
            OutlineColor = ink,
        });
        label.Rect.Size = new Vector2(size * 2, size * 1.4f);
        label.LocalPosition = new Vector3(x, y, 0);
        return label;
    }

    /// <summary>Puts a present onto a canvas.</summary>
    public static void Sit(SceneBuilder scene, GameObject under, Artwork presents, string present, Vector2 place, float size)
    {
        foreach (string part in (ReadOnlySpan<string>)["", "-left", "-right"])
        {
            GameObject piece = presents.Piece(present + part);
            Vector2 from = part == "" ? Vector2.Zero
                : new Vector2(piece.LocalPosition.X, piece.LocalPosition.Y) * (size * Screen.UnitsPerWorldUnit / Scale);
            Image image = Picture(scene, under, piece, place.X + from.X, place.Y + from.Y, size);
            image.Rect.Pivot = image.Sprite!.Pivot;
        }
    }

    static Image Picture(SceneBuilder scene, GameObject under, GameObject piece, float x, float y, float size = 1)
    {
        Image image = scene.Add(piece.Name, under).Add(new Image { Sprite = piece.Need<SpriteRenderer>().Sprite });
        image.Rect.Size = image.NativeSize / Scale * size;
        image.LocalPosition = new Vector3(x, y, 0);
        return image;
    }

    static Slider AddProgress(SceneBuilder scene, GameObject sheet, Artwork finish)
    {
        Image road = Picture(scene, sheet, finish.Piece("road"), 110, 226);
        Picture(scene, sheet, finish.Piece("goal"), 110 + road.Rect.Size.X / 2 + 22, 232);
        GameObject line = scene.Add("line", road.GameObject);
        line.Add<RectTransform>().Cover(12);
        Image knob = Picture(scene, line, finish.Piece("runner"), 0, 0);
        knob.Rect.AnchoredPosition = new Vector2(0, 4);
        return road.GameObject.Add(new Slider { Handle = knob.Rect, Interactable = false });
    }

    static GameObject AddSitters(SceneBuilder scene, GameObject sheet, Artwork presents, int count)
    {
        GameObject row = scene.Add($"countdown {count}", sheet);
        row.Add<RectTransform>();
        string[] colors = ["red", "yellow", "green"];
        for (int i = 0; i < count; i++)
        {
            float x = (i - (count - 1) / 2f) * 150;
            Sit(scene, row, presents, $"{colors[i]}-1", new Vector2(x, 60), 2.2f);
        }
        row.Add<AnimationPlayer>(p => p.Add(new Animation("hop")
            .Scale("", (0, 0.3f), (0.25f, 1.1f, Ease.OutQuad), (0.4f, 1), (0.85f, 1), (1, 0.2f, Ease.InQuad))));
        row.IsActive = false;
        return row;
    }
}
