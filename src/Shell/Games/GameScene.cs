namespace Pao.Shell.Games;

/// <summary>
/// A scene of a game: a drawing that fills the screen, its sounds and music, and the <see cref="GameKit"/>.
/// <code>
/// public sealed class PondScene : GameScene
/// {
///     protected override string Drawing => "pond.svg";
///
///     protected override void SetUp(SceneBuilder scene, Artwork pond, GameKit kit) =>
///         pond.Piece("frog").AddOnTap(new Frog { kit = kit }, f => f.Jump());
/// }
/// </code>
/// </summary>
/// <remarks>What lies in the folder "music" beside the class plays for ever.</remarks>
public abstract class GameScene : Scene
{
    public override string Path => $"Assets/Games/{GetType().Name.Replace("Scene", "")}.scena";

    /// <summary>See <see cref="GameFlow.Level"/>.</summary>
    public int Level { get; set; }

    /// <summary>The file beside the class.</summary>
    protected abstract string Drawing { get; }

    protected virtual float TuneVolume => 0.6f;

    /// <summary>Sees the drawing exactly. A game that scrolls or looks into the distance sets it up otherwise.</summary>
    protected Camera View { get; private set; } = null!;

    /// <summary>Says what the pieces do.</summary>
    protected abstract void SetUp(SceneBuilder scene, Artwork stage, GameKit kit);

    protected sealed override void Build(SceneBuilder scene)
    {
        GameObject eye = scene.Add("camera");
        eye.Tag = "MainCamera";
        eye.LocalPosition = new Vector3(0, 0, -10);
        View = eye.Add<Camera>();

        Artwork stage = scene.Draw(Drawing);
        SoundShelf.Fill(scene, stage.GameObject);
        AddMusic(scene);
        SetUp(scene, stage, GameKit.Build(scene));
    }

    void AddMusic(SceneBuilder scene)
    {
        var folder = new DirectoryInfo(scene.File("music"));
        if (!folder.Exists) return;
        foreach (FileInfo file in folder.EnumerateFiles("*.ogg"))
        {
            string name = System.IO.Path.GetFileNameWithoutExtension(file.Name);
            scene.Add(name).Add(new Tune
            {
                Clip = scene.Music(name),
                Loop = true,
                PlayOnAwake = true,
                Volume = TuneVolume,
            });
        }
    }
}
