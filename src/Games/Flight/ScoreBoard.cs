/*
 * Builds the two score panels on one canvas and hands back what is needed to slide them and write
 * on them. AddPanel makes both; they differ only in anchor, pivot, size and scale.
 */
namespace Pao.Games.Flight;

/// <summary>How many lights came along: small while he flies, large when he has landed.</summary>
sealed class ScoreBoard(SceneBuilder scene, GameKit kit, Artwork post)
{
    /// <summary>Beside the way home. The panel is so wide that it leaves the picture when it moves by its width.</summary>
    const float Left = 0.12f, Width = 500;

    static readonly Color ink = new(58, 42, 68), butter = new(255, 224, 143);

    /// <summary>
    /// Text and Shadow show the same number, so whoever writes one has to write the other.
    /// </summary>
    public readonly record struct Panel(RectTransform Board, Label Text, Label Shadow);

    public (Panel Small, Panel Large) Build()
    {
        GameObject screen = scene.Add("score", kit.GameObject);
        screen.Add<Canvas>(c => c.TakesTouches = false);
        return (AddPanel(screen, Left, new Vector2(0, 0.5f), new Vector2(Width, 110), 0.85f),
            AddPanel(screen, 0.5f, new Vector2(0.5f, 1), new Vector2(270, 150), 1.2f));
    }

    Panel AddPanel(GameObject screen, float anchor, Vector2 pivot, Vector2 size, float scale)
    {
        GameObject panel = scene.Add("panel", screen);
        RectTransform rect = panel.GetOrAdd<RectTransform>();
        // Both anchors are the same point on the upper edge, so the panel keeps its size on any
        // screen and a negative Y moves it down.
        rect.AnchorMin = new Vector2(anchor, 1);
        rect.AnchorMax = new Vector2(anchor, 1);
        rect.Pivot = pivot;
        rect.Size = size;
        GameObject content = scene.Add("content", panel);
        content.GetOrAdd<RectTransform>().Pin(pivot.X, 0.5f, new Vector2(pivot.X == 0 ? 120 : 0, 0));
        // Only the content is scaled. The panel's own Size, by which GameControl moves it out of
        // sight, stays as given.
        content.LocalScale = new Vector3(scale);
        AddImage("panel", Vector3.Zero, 1);
        AddImage("light", new Vector3(-56, 0, 0), 0.62f);
        // The shadow is added first, so the number is drawn over it, 4 to the left and 5 higher.
        Label shadow = AddNumber(ink, new Vector3(46, -5, 0)), number = AddNumber(butter, new Vector3(42, 0, 0));
        return new Panel(rect, number, shadow);

        void AddImage(string piece, Vector3 place, float size)
        {
            Image image = scene.Add(piece, content).Add(new Image { Sprite = post.Piece(piece).Need<SpriteRenderer>().Sprite });
            image.SetNativeSize();
            (image.LocalPosition, image.LocalScale) = (place, new Vector3(size));
        }

        Label AddNumber(Color color, Vector3 place)
        {
            Label label = scene.Add("number", content).Add(new Label { FontSize = 84, Color = color });
            label.Rect.Size = new Vector2(130, 110);
            label.LocalPosition = place;
            return label;
        }
    }
}
