/*
 * Takes the sky's picture from the package once at the start, but its place and size from the game
 * in each frame, so changes to them show during the race.
 */
namespace Pao.Games.ChristmasRace;

/// <summary>The card with the sky, far behind everything.</summary>
public sealed class Background : Component
{
    public required SpriteRenderer card;

    protected override void Start() => card.Sprite = Game.Instance!.gamePackage.backgroundCard;

    protected override void Update()
    {
        Game game = Game.Instance!;
        LocalPosition = new Vector3(0, game.backgroundY, game.backgroundZ);
        LocalScale = new Vector3(game.backgroundScale, game.backgroundScale, 1);
    }
}
