namespace Pao.Shell.Characters;

public sealed partial class Character
{
    /// <summary>Puts something on that fits everybody: it lies over a piece and becomes as wide as that. Null takes it off.</summary>
    /// <param name="place">"hat" and "hat-back" are as wide as the head. Else a piece: "body", "upper-arm-near", "fore-arm-far", "leg-near".</param>
    /// <param name="width">Of the width it covers: 1.2 for a broad brim.</param>
    public void Wear(string place, Sprite? thing, float width = 1)
    {
        GameObject under = Piece(place);
        GameObject worn = under.Find("worn") ?? new GameObject("worn", under);
        worn.GetOrAdd<SpriteRenderer>().Sprite = thing;
        if (thing is null) return;
        Sprite measure = Piece(place.StartsWith("hat") ? "skull" : place).Get<SpriteRenderer>()!.Sprite!;
        worn.LocalScale = new Vector3(width * measure.Size.X / thing.Size.X);
    }

    /// <summary>Null is the hair's own colour.</summary>
    public void DyeHair(Color? color)
    {
        GameObject dyed = Piece("tuft-pale");
        dyed.IsActive = color is not null;
        if (color is { } wanted) dyed.Get<SpriteRenderer>()!.Color = wanted;
    }
}
