using Mox.Kaprio.App;

namespace Pao.Shell.Boot;

/// <summary>Where loading screens play: over everything else.</summary>
public static class LoadingStage
{
    public static GameObject Build(SceneBuilder scene, string name, GameObject? parent = null)
    {
        GameObject stage = Overlay.Build(scene, float.PositiveInfinity, name, parent).GameObject;
        // Fingers must not reach the room behind it.
        stage.Add(new TouchArea { Area = RectF.Between(-Screen.Size / 200, Screen.Size / 200) });
        return stage;
    }

    /// <summary>Plays both transitions, and the waiting between them for as long as it takes.</summary>
    public static Animator AddScreen<T>(GameObject stage, Animation comeIn, Animation wait, Animation leave)
        where T : AppFlowManagerLoadingWithTransition, new()
    {
        stage.Add<AudioSource>();
        var animator = stage.Add<Animator>(a =>
        {
            a.InRealTime = true; // A game may have stopped time.
            a.State("TransitionIn", comeIn.At(comeIn.Length, nameof(AppFlowManagerLoadingWithTransition.TransitionInFinished)))
                .To("Waiting");
            a.State("Waiting", wait.Loop());
            a.State("TransitionOut", leave.At(leave.Length, nameof(AppFlowManagerLoadingWithTransition.TransitionOutFinished)));
        });
        stage.Add(new T { _screenAnimator = animator });
        return animator;
    }
}
