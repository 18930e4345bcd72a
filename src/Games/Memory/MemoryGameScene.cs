/*
 * Furnishes the garden for play and ties the board to everything that reacts to it. The board
 * copies a hidden card for each place; its events then stretch the lines, praise a found pair and
 * stir the two friends.
 */
namespace Pao.Games.Memory;

public sealed class MemoryGameScene : WashingDay
{
    /// <summary>In world units, whatever size they are drawn in.</summary>
    static readonly Vector2 cardSize = new(2.8f, 2.6f);

    protected override void Furnish(SceneBuilder scene, Artwork garden, GameKit kit)
    {
        garden.Piece("basket").Tickles(scene.Sound("pegs"), 4).Need<SpriteRenderer>().SortingOrder = 2;

        GridManager board = scene.Add(new GridManager
        {
            difficulty = GameFlow.Level,
            spacing = 0.3f,
            cardPrefab = MakeCard(scene),
            EndScene = new SceneReference(new MemoryEndScene().Path),
            foundPairSound = scene.Add("found").AddSound(scene.Sound("found")),
        });
        var lines = scene.Add(new ClothesLines { board = board, line = scene.Sprite("cards.svg", "line") });
        // Has to be added before the board's Start runs, since that is where OnBuilt is invoked,
        // once.
        board.OnBuilt.Add(lines, l => l.Stretch());
        // The board invokes this before it removes the card, so the position is still that of its
        // place on the line.
        board.OnFound.Add(kit, (k, card) => k.Praise(card.Position));

        var helpers = scene.Add(new Helpers { board = board, kit = kit, friends = [InFront("nuli", 215), InFront("pytt", 1700)] });
        board.OnFound.Add(helpers, h => h.Cheer());
        board.OnMissed.Add(helpers, h => h.Wonder());

        Character InFront(string name, float x)
        {
            Character friend = scene.Friend(name, x, 975, garden.GameObject);
            friend.GameObject.PutAt(1);
            return friend;
        }
    }

    /// <summary>
    /// Makes the pattern that the board copies, not a card that is played with.
    /// </summary>
    static GameObject MakeCard(SceneBuilder scene)
    {
        Artwork pictures = scene.Draw("pictures.svg");
        pictures.GameObject.IsActive = false;
        GameObject card = scene.Add("card");
        // Stays off: the board switches on each copy only after giving it its grid and symbol.
        card.IsActive = false;
        card.Add(new SpriteRenderer { Sprite = scene.Sprite("cards.svg", "back"), Size = cardSize });
        GameObject symbol = scene.Add("symbol", card);
        symbol.IsActive = false;
        symbol.LocalScale = new Vector3(0.72f);
        symbol.LocalPosition = new Vector3(0, -0.12f, 0);
        symbol.Add<SpriteRenderer>();
        // The largest level needs 5 * 4 / 2 = 10 different symbols, so the drawing must hold at
        // least ten pictures, each with a sprite.
        var script = card.Add(new CardScript
        {
            cardBackSprite = scene.Sprite("cards.svg", "face"),
            symbolSprites = [.. pictures.GameObject.Children.Select(picture => picture.Need<SpriteRenderer>().Sprite!)],
            flipCardSound = card.AddSound(scene.Sound("flip")),
        });
        return card.OnTap(script, c => c.OnTouch());
    }
}
