/*
 * Furnishes the garden with three baskets, one for each level. A press shrinks a basket, and a
 * release on it stores the level and opens the game scene.
 */
namespace Pao.Games.Memory;

/// <summary>Three baskets of washing to choose from: a little, some, and far too much.</summary>
public sealed class MemoryScene : WashingDay
{
    protected override void Furnish(SceneBuilder scene, Artwork garden, GameKit kit)
    {
        garden.Piece("basket").IsActive = false;
        scene.Friend("pytt", 430, 830, garden.GameObject);
        scene.Friend("nuli", 775, 880, garden.GameObject);
        scene.Friend("dovre", 1215, 900, garden.GameObject);

        Artwork baskets = scene.Draw("baskets.svg");
        // The number names the piece and is also the difficulty, which the board uses as
        // levels[difficulty - 1].
        for (int level = 1; level <= 3; level++)
        {
            GameObject basket = baskets.Piece($"basket-{level}");
            basket.OnPress(basket.Add(new MuistiStartGame
            {
                difficulty = level,
                GameScene = new SceneReference(new MemoryGameScene().Path),
            }),
                b => b.OnButtonTouchStart());
        }
        kit.ShowLevels<MemoryGameScene>([.. Enumerable.Range(1, 3).Select(level => baskets.Piece($"basket-{level}"))], first: 1);
        View.GameObject.Add<CameraZoom>();
        // Starts two units farther away, the stretch that CameraZoom then glides forward.
        View.GameObject.LocalPosition -= new Vector3(0, 0, 2);
    }
}
