using Mox.Kaprio.App;

namespace Pao.Shell.Boot;

/// <summary>Where loading screens play: far from all rooms, seen by a camera of its own over everything else.</summary>
public static class LoadingStage
{
    static readonly Vector3 FarAway = new(0, -1000, 0);

    public static GameObject Build(SceneBuilder scene, string name, GameObject? parent = null)
    {
        GameObject stage = scene.Add(name, parent);
        stage.LocalPosition = FarAway;
        GameObject eye = scene.Add("camera", stage);
        eye.LocalPosition = new Vector3(0, 0, -10);
        eye.Add<Camera>(camera => camera.Depth = float.PositiveInfinity);
        // Fingers must not reach the room behind it.
        stage.Add<TouchArea>(area => area.Area = RectF.Between(-Screen.Size / 200, Screen.Size / 200));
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
        stage.Add<T>(screen => screen._screenAnimator = animator);
        return animator;
    }
}
