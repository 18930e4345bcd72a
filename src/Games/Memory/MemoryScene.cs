namespace Pao.Games.Memory;

/// <summary>Three baskets of washing to choose from: a little, some, and far too much.</summary>
public sealed class MemoryScene : WashingDay
{
    public const string Game = "Memory";

    protected override void Furnish(SceneBuilder scene, Artwork garden, GameKit kit)
    {
        garden.Piece("basket").IsActive = false;
        Invite(scene, garden, "pytt", 430, 830);
        Invite(scene, garden, "nuli", 775, 880);
        Invite(scene, garden, "dovre", 1215, 900);

        Artwork baskets = scene.Draw("baskets.svg");
        for (int level = 1; level <= 3; level++)
        {
            GameObject basket = baskets.Piece($"basket-{level}");
            basket.OnPress(basket.Add<MuistiStartGame>(b => (b.difficulty, b.GameScene) = (level, new SceneReference("Assets/Games/MemoryGame.scena"))),
                b => b.OnButtonTouchStart());
        }
        kit.ShowLevels(Game, [.. Enumerable.Range(1, 3).Select(level => baskets.Piece($"basket-{level}"))]);
        View.GameObject.Add<CameraZoom>();
        View.GameObject.LocalPosition -= new Vector3(0, 0, 2);
    }
}
