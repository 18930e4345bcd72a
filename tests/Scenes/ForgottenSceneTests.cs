using System.Runtime.CompilerServices;
using Pao.Play;
using Pao.Shell.Content;

namespace Pao.Tests;

public class ForgottenSceneTests
{
    [Fact]
    public void What_a_left_scene_gave_to_the_solver_and_the_video_library_does_not_keep_it_in_memory()
    {
        using var stage = new Stage();
        WeakReference left = PlayAndLeave(stage);
        for (int i = 0; i < 3 && left.IsAlive; i++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
        }
        Assert.False(left.IsAlive);
    }

    [Fact]
    public void No_game_stays_in_memory_when_the_child_has_gone_on()
    {
        AppAssets.Register(AllScenes.Rooms().Paths);
        using var stage = new Stage(AllScenes.List());
        List<WeakReference> left = [.. AllScenes.Games().Paths.Select(path => Visit(stage, path))];
        stage.Load(_ => { });
        stage.Frame(3);
        for (int i = 0; i < 3; i++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
        }
        string kept = string.Join(", ", left.Where(scene => scene.IsAlive).Select(scene => ((Scene)scene.Target!).Name));
        Assert.True(kept == "", $"Something still knows {kept}.");
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Visit(Stage stage, string path)
    {
        SceneLoad load = World.Scenes.Load(path);
        stage.Wait(0.5f);
        return new WeakReference(load.Scene);
    }

    /// <summary>On its own, so that no local variable holds on to the scene.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference PlayAndLeave(Stage stage)
    {
        SceneLoad load = stage.Load(scene =>
        {
            GameObject ball = Ball(scene);
            GameObject other = Ball(scene);
            ball.Add(new SpringJoint2D { ConnectedBody = other.Get<Rigidbody2D>() });
            scene.Add(new VideoPlayer { Url = "file:///nowhere.mp4" });
        });
        World.Scenes.FindAll<VideoPlayer>()[0].Prepare();
        stage.Wait(0.2f);
        stage.Load(_ => { });
        stage.Wait(0.2f);
        return new WeakReference(load.Scene);
    }

    static GameObject Ball(SceneBuilder scene)
    {
        GameObject ball = scene.Add("ball");
        ball.Add<Rigidbody2D>();
        ball.Add<CircleCollider2D>();
        return ball;
    }
}
