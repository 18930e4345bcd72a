using System.Runtime.CompilerServices;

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

    /// <summary>On its own, so that no local variable holds on to the scene.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference PlayAndLeave(Stage stage)
    {
        SceneLoad load = stage.Load(scene =>
        {
            GameObject ball = Ball(scene);
            GameObject other = Ball(scene);
            ball.Add<SpringJoint2D>(spring => spring.ConnectedBody = other.Get<Rigidbody2D>());
            scene.Add<VideoPlayer>(video => video.Url = "file:///nowhere.mp4");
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
