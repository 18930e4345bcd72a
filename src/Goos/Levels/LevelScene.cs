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

    public override string Folder => System.IO.Path.Combine(AppContext.BaseDirectory, "Goos", level.GooWorld.Folder);

    protected override string Drawing => level.Name + ".svg";

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        View.OrthographicSize = LevelPlan.Height / 2;
        stage.GameObject.LocalScale = LevelPlan.Scale;
        scene.Add<PhysicsSettingsAdapter>();
        new LevelBuilder(scene, stage, kit, level.IsDark ? Darkness.Build(scene, View, level.Night.Air) : null, level.Night.Lamp)
            .Build(level);
        SimpleTouchManager.Build(scene);
        MusicControl.Build(scene);
    }
}
