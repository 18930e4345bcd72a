namespace Pao.Shell.Characters;

public sealed partial class Character
{
    /// <summary>Puts something on the head that fits everybody: it becomes as wide as that. Null takes it off.</summary>
    /// <param name="place">"hat", "hat-back", or a hand, which it fits as well.</param>
    /// <param name="width">Of the width it covers: 1.2 for a broad brim.</param>
    public GameObject Wear(string place, Sprite? thing, float width = 1)
    {
        GameObject worn = PutOn(Piece(place), "worn", thing);
        if (thing is not null) worn.LocalScale = new Vector3(width * Piece("skull").Need<SpriteRenderer>().Sprite!.Size.X / thing.Size.X);
        return worn;
    }

    /// <summary>Puts clothes over a piece, such as "body", "upper-arm-near" or "leg-far". Null takes them off.</summary>
    /// <param name="garment">With its pivot in the middle of what it covers.</param>
    /// <param name="cutFor">How large a piece it was drawn for. It stretches to the one of whoever wears it.</param>
    /// <param name="layer">Several can lie over one another.</param>
    /// <returns>What is worn there, the topmost of its siblings when it is new.</returns>
    public GameObject Wear(string piece, Sprite? garment, Vector2 cutFor, string layer)
    {
        GameObject worn = PutOn(Piece(piece), layer, garment);
        Fit(worn, piece, cutFor);
        return worn;
    }

    /// <summary>Puts clothes behind a piece, and behind all that is joined to the same one.</summary>
    public void WearBehind(string piece, Sprite? garment, Vector2 cutFor, string layer)
    {
        GameObject over = Piece(piece), worn = PutOn(over.Parent!, layer, garment);
        worn.SiblingIndex = 0;
        Fit(worn, piece, cutFor);
        worn.LocalPosition += over.LocalPosition;
    }

    void Fit(GameObject worn, string piece, Vector2 cutFor)
    {
        RectF covered = Piece(piece).Need<SpriteRenderer>().Sprite!.Area;
        worn.LocalPosition = new Vector3(covered.Center, 0);
        worn.LocalScale = new Vector3(covered.Size / cutFor, 1);
    }

    /// <summary>As far in front as the head, so that clothes stay on whoever was brought forward.</summary>
    GameObject PutOn(GameObject under, string layer, Sprite? thing)
    {
        GameObject worn = under.Find(layer) ?? new GameObject(layer, under);
        SpriteRenderer picture = worn.GetOrAdd<SpriteRenderer>();
        (picture.Sprite, picture.SortingOrder) = (thing, Piece("skull").Need<SpriteRenderer>().SortingOrder);
        return worn;
    }

    /// <summary>Null is the hair's own colour.</summary>
    public void DyeHair(Color? color)
    {
        GameObject dyed = Piece("tuft-pale");
        dyed.IsActive = color is not null;
        if (color is { } wanted) dyed.Need<SpriteRenderer>().Color = wanted;
    }
}
