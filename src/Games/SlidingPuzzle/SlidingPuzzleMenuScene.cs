namespace Pao.Games.SlidingPuzzle;

/// <summary>Three pictures to choose from: a little mixed up, well mixed, and a terrible mess.</summary>
public sealed class SlidingPuzzleMenuScene : GameScene
{
    protected override string Drawing => "menu-gallery.svg";

    protected override void SetUp(SceneBuilder scene, Artwork gallery, GameKit kit)
    {
        scene.Friend("pytt", gallery.Piece("visitor-1"));
        scene.Friend("nuli", gallery.Piece("visitor-2"));
        kit.Levels<SlidingPuzzleScene>([.. SlidingPuzzleDifficulty.All.Select(level => gallery.Piece(level.picture))], first: 1);
    }
}
