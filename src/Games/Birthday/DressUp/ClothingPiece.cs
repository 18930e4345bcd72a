namespace Pao.Games.Birthday;

/// <summary>What a thing from the racks does to whoever puts it on. One without pictures leaves them bare.</summary>
public abstract class ClothingPiece
{
    protected static readonly Vector2 Body = new(2.45f, 2.88f);

    /// <summary>How wide the head was that things for heads and hands were drawn for.</summary>
    protected const float Head = 3.6f;

    /// <summary>They like what they have put on.</summary>
    public void ApplyClothing(Character character)
    {
        character.Expression(0.75f, true, Feeling.Joy, Feeling.Fondness, Feeling.Surprise, Feeling.Silliness);
        Dress(character);
    }

    /// <summary>Without a word.</summary>
    public abstract void Dress(Character character);

    /// <summary>Bare parts are drawn pale, and take on the skin of whoever wears them.</summary>
    public static void ColorSprite(bool shouldColor, Character c, SpriteRenderer s) => s.Color = shouldColor ? c.skinColor : Color.White;

    private protected static void WearOnHead(Character character, string place, Sprite? thing, Color? dye = null) =>
        character.Actor.Wear(place, thing, thing is null ? 1 : thing.Size.X / Head).Need<SpriteRenderer>().Color = dye ?? Color.White;
}

/// <summary>Instead of the hair, and of any hat.</summary>
public sealed class Hair : ClothingPiece
{
    /// <summary>The second one is pale, and takes on any colour.</summary>
    public Sprite? hair, hairColoring;

    public override void Dress(Character character)
    {
        (character.hat, character.hair) = (null, this);
        Dye(character, null);
        WearOnHead(character, "hat-back", null);
        character.Actor.Piece("tuft").IsActive = false;
    }

    public void Dye(Character character, Color? color) => WearOnHead(character, "hat", color is null ? hair : hairColoring, color);
}

public sealed class Hat : ClothingPiece
{
    public Sprite? hatFore, hatBack;
    public bool hasBackPiece, hidesHair;

    public override void Dress(Character character)
    {
        (character.hat, character.hair) = (this, null);
        WearOnHead(character, "hat", hatFore);
        WearOnHead(character, "hat-back", hasBackPiece ? hatBack : null);
        character.Actor.Piece("tuft").IsActive = !hidesHair;
    }
}
