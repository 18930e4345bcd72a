namespace Pao.Games.SlidingPuzzle;

/// <summary>Three pictures to choose from: a little mixed up, well mixed, and a terrible mess.</summary>
public sealed class SlidingPuzzleMenuScene : GameScene
{
    static readonly (string Picture, int Turns, float Pause)[] levels = [("little", 3, 0.4f), ("some", 17, 0.24f), ("much", 42, 0.12f)];

    protected override string Drawing => "menu-gallery.svg";

    protected override void SetUp(SceneBuilder scene, Artwork gallery, GameKit kit)
    {
        scene.Character("pytt", gallery.Piece("visitor-1"));
        scene.Character("nuli", gallery.Piece("visitor-2"));
        var difficulty = scene.Add(SlidingPuzzleDifficulty.ObjectName).Add<SlidingPuzzleDifficulty>();
        foreach ((string picture, int turns, float pause) in levels)
            gallery.Piece(picture)
                .OnTap(difficulty, (d, t) => d.SetTimesToShuffle(t), turns)
                .OnTap(difficulty, (d, p) => d.SetShuffleTime(p), pause);
        kit.Levels(SlidingPuzzleScene.Game, [.. levels.Select(level => gallery.Piece(level.Picture))])
            .OnChosen.Add(difficulty, (d, level) => d.Begin(level));
    }
}
