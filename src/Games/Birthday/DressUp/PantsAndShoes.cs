namespace Pao.Games.Birthday;

public sealed class Pants : ClothingPiece
{
    public Sprite? hip, hipBehind, legUpper, legLower;

    /// <summary>Its legs fall over the shoes.</summary>
    public bool shoesBehind;

    /// <summary>A skirt hangs over the shirt, trousers are worn under it.</summary>
    public bool hipInFront;

    public override void Dress(Character character)
    {
        character.pants = this;
        character.Actor.Wear("body", hip, Body, "pants").SiblingIndex = hipInFront ? int.MaxValue : 0;
        character.Actor.WearBehind("body", hipBehind, Body, "tail-piece");
        foreach (string leg in Legs.Both)
        {
            character.Actor.Wear(leg, legLower, Legs.Size, "stocking");
            character.Actor.Wear(leg, legUpper, Legs.Size, "pants");
        }
        Legs.Sort(character);
    }
}

public sealed class Shoe : ClothingPiece
{
    public Sprite? shoe;

    /// <summary>Toes look out of it, in a picture of their own.</summary>
    public bool visibleFeet;

    public bool hasShaft;
    public Sprite? foot, shaft;

    public override void Dress(Character character)
    {
        character.shoes = this;
        foreach (string leg in Legs.Both)
        {
            GameObject toes = character.Actor.Wear(leg, visibleFeet ? foot : null, Legs.Size, "foot");
            ColorSprite(visibleFeet, character, toes.Need<SpriteRenderer>());
            character.Actor.Wear(leg, hasShaft ? shaft : null, Legs.Size, "shaft");
            character.Actor.Wear(leg, shoe, Legs.Size, "shoes");
        }
        Legs.Sort(character);
    }
}

static class Legs
{
    /// <summary>How large a leg things were drawn for.</summary>
    public static readonly Vector2 Size = new(1.12f, 1.48f);

    public static readonly string[] Both = ["leg-near", "leg-far"];

    static readonly string[] shoesOnTop = ["stocking", "pants", "foot", "shoes", "shaft"],
        shoesBehind = ["stocking", "foot", "shoes", "shaft", "pants"];

    /// <summary>Clothes lie over one another as they should, whatever was put on first.</summary>
    public static void Sort(Character character)
    {
        foreach (string leg in Both)
            foreach (string layer in character.pants is { shoesBehind: true } ? shoesBehind : shoesOnTop)
                if (character.Actor.Piece(leg).Find(layer) is { } worn)
                    worn.SiblingIndex = int.MaxValue;
    }
}
