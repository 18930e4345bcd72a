namespace Pao.Games.Birthday;

/// <summary>What a thing from the racks does to whoever puts it on. One without pictures leaves them bare.</summary>
public abstract class ClothingPiece
{
    public virtual void ApplyClothing(Character character) =>
        character.Expression(0.75f, true, Feeling.Joy, Feeling.Fondness, Feeling.Surprise, Feeling.Silliness);
}

public sealed class Shirt : ClothingPiece
{
    /// <summary>How large a body and an arm it was drawn for.</summary>
    static readonly Vector2 body = new(2.45f, 2.88f), arm = new(1.01f, 1.08f);

    public Sprite? torso, armUpper;

    public override void ApplyClothing(Character character)
    {
        base.ApplyClothing(character);
        character.shirt = this;
        character.Actor.Wear("body", torso, body, "shirt");
        character.Actor.Wear("upper-arm-near", armUpper, arm, "shirt");
        character.Actor.Wear("upper-arm-far", armUpper, arm, "shirt").Need<SpriteRenderer>().FlipX = true;
    }
}

public sealed class Pants : ClothingPiece
{
    static readonly Vector2 body = new(2.45f, 2.88f);

    public Sprite? hip, legUpper;

    /// <summary>A skirt hangs over the shirt, trousers are worn under it.</summary>
    public bool hipInFront;

    public override void ApplyClothing(Character character)
    {
        base.ApplyClothing(character);
        character.pants = this;
        character.Actor.Wear("body", hip, body, "pants").SiblingIndex = hipInFront ? int.MaxValue : 0;
        foreach (string leg in Shoe.Legs) character.Actor.Wear(leg, legUpper, Shoe.Leg, "pants").SiblingIndex = 0;
    }
}

public sealed class Shoe : ClothingPiece
{
    internal static readonly Vector2 Leg = new(1.12f, 1.48f);
    internal static readonly string[] Legs = ["leg-near", "leg-far"];

    public Sprite? shoe;

    public override void ApplyClothing(Character character)
    {
        base.ApplyClothing(character);
        character.shoes = this;
        foreach (string leg in Legs) character.Actor.Wear(leg, shoe, Leg, "shoes");
    }
}

/// <summary>A hat, or a wig.</summary>
public sealed class Hat : ClothingPiece
{
    const float Head = 3.6f;

    public Sprite? hatFore;
    public bool hidesHair;

    public override void ApplyClothing(Character character)
    {
        base.ApplyClothing(character);
        character.hat = this;
        character.Actor.Wear("hat", hatFore, hatFore is null ? 1 : hatFore.Size.X / Head);
        character.Actor.Piece("tuft").IsActive = !hidesHair;
    }
}
