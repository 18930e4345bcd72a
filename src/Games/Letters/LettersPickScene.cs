namespace Pao.Games.Letters;

/// <summary>A tray of letters to choose from.</summary>
public sealed class LettersPickScene : GameScene
{
    protected override string Drawing => "pick.svg";

    protected override void SetUp(SceneBuilder scene, Artwork tray, GameKit kit)
    {
        ParentsGate gate = ParentsGate.Build(scene);
        var table = scene.Add(new ShapesTable
        {
            kit = kit,
            gate = gate,
            tile = tray.Piece("tile"),
            star = tray.Piece("star"),
            progress = Progress.Build(scene, tray, kit),
            LetterClickSFX = scene.Sound("block"),
        });
        scene.Add<AudioSources>();
        var arrival = scene.Add(new PickSceneIntro
        {
            tray = tray.Piece("tray"),
            table = table,
            sound = scene.Add("page").AddSound(scene.Sound("page")),
        });
        kit.OnSeen.Add(arrival, i => i.Arrive());
        tray.Piece("snail").Tickles(scene.Sound("here"));
        var music = scene.Add(new MusicToggle { musicOff = tray.Piece("music-off") });
        tray.Piece("music").ShrinkOnPress().OnTap(music, m => m.ToggleMusic());
        gate.OnPassed.Add(table, t => t.ResetAllShapes());
        tray.Piece("grown-ups").ShrinkOnPress().OnTap(table, t => t.AskToReset()).Add<OnlyTapped>();
    }
}
