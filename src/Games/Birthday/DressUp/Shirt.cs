namespace Pao.Games.Birthday;

public sealed class Shirt : ClothingPiece
{
    /// <summary>How large an arm it was drawn for.</summary>
    static readonly Vector2 upperArm = new(1.01f, 1.08f), foreArm = new(0.6f, 0.95f);

    public Sprite? neck, torso, armUpper, armLower, hand;

    /// <summary>The arm can be seen under it.</summary>
    public bool isShortSleeve;

    /// <summary>Its picture shows skin there.</summary>
    public bool hasBareNeck, hasBareArm, hasBareHand;

    public override void Dress(Character character)
    {
        character.shirt = this;
        character.Actor.Wear("body", torso, Body, "shirt");
        ColorSprite(hasBareNeck, character, character.Actor.Wear("body", neck, Body, "collar").Need<SpriteRenderer>());
        foreach (string side in (string[])["near", "far"])
        {
            character.Actor.Piece($"upper-arm-{side}").Need<SpriteRenderer>().Enabled = isShortSleeve || armUpper is null;
            Cover(hasBareArm, character.Actor.Wear($"upper-arm-{side}", armUpper, upperArm, "shirt"));
            Cover(hasBareArm, character.Actor.Wear($"fore-arm-{side}", armLower, foreArm, "shirt"));
            Cover(hasBareHand, character.Actor.Wear($"hand-{side}", hand, hand is null ? 1 : hand.Size.X / Head));

            void Cover(bool isBare, GameObject worn)
            {
                SpriteRenderer picture = worn.Need<SpriteRenderer>();
                picture.FlipX = side == "far";
                ColorSprite(isBare, character, picture);
            }
        }
    }
}
