using static Pao.Goos.LevelLoadAnimation;

namespace Pao.Goos;

/// <summary>Plays any level.</summary>
public sealed class LevelScene(Level level) : GameScene
{
    /// <summary>One for each level that is built.</summary>
    public static SceneList All() =>
        Goos.Level.Names.Aggregate(new SceneList(), (list, name) => list.Add(PathOf(name), () => new LevelScene(name)));

    public LevelScene(string level) : this(Goos.Level.Make(level)) { }

    public override string Path => PathOf(level.Name);

    public override string Folder => AppFiles.PathOf("Goos", level.GooWorld.Folder);

    protected override string Drawing => level.Name + ".svg";

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        stage.GameObject.LocalScale = LevelPlan.Scale;
        scene.Add<PhysicsSettingsAdapter>();
        Darkness? darkness = level.IsDark ? Darkness.Build(scene, View, level.Night.Air) : null;
        var builder = new LevelBuilder(scene, stage, kit, darkness, level.Night.Lamp);
        Vector3 seen = builder.Plan.View;
        (View.Position, View.OrthographicSize) = (seen with { Z = View.Position.Z }, seen.Z);
        builder.Build(level);
        SimpleTouchManager.Build(scene);
        MusicControl.Build(scene);
    }
}
