namespace Pao.Games.DrawingTool;

/// <summary>Puts pieces of drawings on the canvas of the tools.</summary>
sealed class DeskParts(SceneBuilder scene, GameObject desk)
{
    /// <summary>An empty thing to hang others on.</summary>
    /// <param name="at">From the middle of the parent, or from the lower left of the desk.</param>
    public GameObject Add(string name, Vector2 at, GameObject? parent = null)
    {
        GameObject made = scene.Add(name, parent ?? desk);
        made.Add<RectTransform>().Size = Vector2.Zero;
        made.LocalPosition = new Vector3(at, 0);
        return made;
    }

    /// <param name="name">The piece's own unless given.</param>
    public Image Show(string file, string piece, Vector2 at, GameObject? parent = null, string? name = null)
    {
        Sprite sprite = scene.Sprite(file, piece);
        GameObject made = Add(name ?? piece, at, parent);
        Image image = made.Add(new Image { Sprite = sprite });
        image.Rect.Pivot = sprite.Pivot;
        image.SetNativeSize();
        made.LocalPosition = new Vector3(at, 0);
        return image;
    }

    public Artwork Draw(string file, GameObject parent) => scene.DrawOnCanvas(file, parent);
}
