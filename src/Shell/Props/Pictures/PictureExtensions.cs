namespace Pao.Shell;

public static class PictureExtensions
{
    /// <summary>Shows a picture in the size it was drawn in.</summary>
    public static void Show(this IPictured picture, Sprite? sprite)
    {
        picture.Sprite = sprite;
        (picture as Image)?.SetNativeSize();
    }

    /// <summary>Sets the order in which everything of an object is painted, also what is switched off.</summary>
    public static GameObject PutAt(this GameObject thing, int order)
    {
        foreach (Renderer renderer in thing.GetAllInChildren<Renderer>(includeInactive: true)) renderer.SortingOrder = order;
        return thing;
    }

    /// <summary>Paints everything of an object so many steps further in front, also what is switched off. Steps below 0 go back.</summary>
    public static void MoveInFront(this GameObject thing, int steps)
    {
        foreach (Renderer renderer in thing.GetAllInChildren<Renderer>(includeInactive: true)) renderer.SortingOrder += steps;
    }

    /// <summary>Lets the pieces of one drawing lie over one another as they were painted, however near each is to the camera.</summary>
    /// <param name="first">The order of the lowest piece; each of the others takes the next.</param>
    public static GameObject PutInOrder(this GameObject drawing, int first)
    {
        foreach (Renderer renderer in drawing.GetAllInChildren<Renderer>(includeInactive: true)) renderer.SortingOrder = first++;
        return drawing;
    }
}
