using Mox.Kaprio.App;
using Pao.Shell.Boot;

namespace Pao.Goos.Journey;

/// <summary>Covers the way from one level to the next. <see cref="Bushes"/> draws it.</summary>
public sealed class BushTransition : AppFlowManagerLoadingWithTransition;

/// <summary>Two hedges close, somebody bounces before them, and they open upon another place.</summary>
public static class Bushes
{
    const float Aside = 11.5f;

    public static void Build(SceneBuilder scene, GameObject parent)
    {
        string folder = AppFiles.PathOf("Goos", "Journey");
        GameObject stage = LoadingStage.Build(scene, "Bushes", parent);
        GameObject bars = Film.DrawBars(scene, stage);
        bars.IsActive = false;
        scene.Draw(Path.Combine(folder, "bushes.svg"), stage);
        LoadingStage.AddScreen<BushTransition>(stage, Close(Sound("bushes-close")), Wait(), Open(Sound("bushes-open")));
        stage.Add(new LevelStartObjectEnabled { letterboxBars = bars });

        Clip Sound(string name) => Clip.Load(Path.Combine(folder, "sounds", name + ".ogg"));
    }

    static Animation Close(Clip rustle) => new Animation("close_scene")
        .Move("left", Axis.X, (0, -Aside), (0.55f, 0, Ease.InOutSine))
        .Move("right", Axis.X, (0, Aside), (0.55f, 0, Ease.InOutSine))
        .Move("bouncy", Axis.Y, (0, -8), (0.4f, -8), (0.65f, 0, Ease.OutBack))
        .Move("gooey", Axis.Y, (0, -9), (0.65f, -9))
        .At(0, nameof(AudioSource.PlayOneShot), rustle);

    static Animation Wait() => new Animation("wait")
        .Hop("bouncy", 0, 0.6f, 1.8f)
        .Scale("bouncy", Axis.Y, (0, 0.84f), (0.12f, 1.08f), (0.5f, 1.04f), (0.6f, 0.84f))
        .Rotate("bouncy", (0, -4), (0.3f, 6), (0.6f, -4));

    static Animation Open(Clip rustle) => new Animation("open_scene")
        .Move("left", Axis.X, (0, 0), (0.65f, -Aside, Ease.InOutSine))
        .Move("right", Axis.X, (0, 0), (0.65f, Aside, Ease.InOutSine))
        .Move("gooey", Axis.Y, (0, 0), (0.3f, 0), (0.65f, -11, Ease.InBack))
        .Move("bouncy", Axis.Y, (0, 0), (0.3f, -8, Ease.InQuad))
        .Scale("film", Axis.Y, (0, 1), (0.35f, 1), (0.65f, 1.3f, Ease.InQuad))
        .At(0, nameof(AudioSource.PlayOneShot), rustle);
}
