namespace Pao.Games.Birthday;

/// <summary>What hangs on each rack, in this order. The names are those of the drawing.</summary>
sealed class Wardrobe(Artwork drawing)
{
    public (string Name, ClothingPiece Piece)[] Hats =>
    [
        ("cone", new Hat { hatFore = Picture("cone") }),
        ("mane", new Hat { hatFore = Picture("mane-front"), hatBack = Picture("mane"), hasBackPiece = true, hidesHair = true }),
        ("cake-hat", new Hat { hatFore = Picture("cake-hat") }),
        ("curls", new Hair { hair = Picture("curls"), hairColoring = Picture("curls-pale") }),
        ("duck-hat", new Hat { hatFore = Picture("duck-hat") }),
        ("crown", new Hat { hatFore = Picture("crown") }),
        ("pot", new Hat { hatFore = Picture("pot"), hidesHair = true }),
    ];

    public (string Name, ClothingPiece Piece)[] Shirts =>
    [
        ("hero", new Shirt { torso = Picture("hero"), armUpper = Picture("hero-sleeve"), isShortSleeve = true }),
        ("muscles", new Shirt
        {
            torso = Picture("muscles"), neck = Picture("muscles-neck"), hasBareNeck = true, hasBareArm = true, hasBareHand = true,
            armUpper = Picture("muscles-arm"), armLower = Picture("muscles-fore-arm"), hand = Picture("muscles-fist"),
        }),
        ("heart", new Shirt
        {
            torso = Picture("heart"), neck = Picture("heart-collar"),
            armUpper = Picture("heart-sleeve"), armLower = Picture("heart-cuff"), hand = Picture("heart-mitten"),
        }),
        ("raincoat", new Shirt { torso = Picture("raincoat"), armUpper = Picture("raincoat-sleeve"), armLower = Picture("raincoat-cuff") }),
        ("sailor", new Shirt { torso = Picture("sailor"), armUpper = Picture("sailor-sleeve"), isShortSleeve = true }),
        ("flowers", new Shirt { torso = Picture("flowers"), armUpper = Picture("flowers-sleeve"), isShortSleeve = true }),
    ];

    public (string Name, ClothingPiece Piece)[] Pants =>
    [
        ("swim-ring", new Pants { hip = Picture("swim-ring"), hipInFront = true }),
        ("fox", new Pants { hip = Picture("fox-hip"), hipBehind = Picture("fox"), legUpper = Picture("fox-leg") }),
        ("pyjamas", new Pants { hip = Picture("pyjamas"), legUpper = Picture("pyjamas-leg") }),
        ("tutu", new Pants { hip = Picture("tutu"), legLower = Picture("tutu-stocking"), hipInFront = true }),
        ("jeans", new Pants { hip = Picture("jeans"), legUpper = Picture("jeans-leg"), shoesBehind = true }),
        ("straw-skirt", new Pants { hip = Picture("straw-skirt"), hipInFront = true }),
    ];

    public (string Name, ClothingPiece Piece)[] Shoes =>
    [
        ("bunnies", new Shoe { shoe = Picture("bunnies") }),
        ("monsters", new Shoe { shoe = Picture("monsters"), shaft = Picture("monsters-fur"), hasShaft = true }),
        ("flippers", new Shoe { shoe = Picture("flippers") }),
        ("sandals", new Shoe { shoe = Picture("sandals-strap"), foot = Picture("sandals"), visibleFeet = true }),
        ("boots", new Shoe { shoe = Picture("boots") }),
        ("skates", new Shoe { shoe = Picture("skates") }),
    ];

    Sprite Picture(string piece) => drawing.Piece(piece).Need<SpriteRenderer>().Sprite!;
}
