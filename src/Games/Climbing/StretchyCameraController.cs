namespace Pao.Games.Climbing;

/// <summary>Follows something, or glides to it.</summary>
public class CameraFollowTarget : Component
{
    const float Distance = 10;

    public GameObject? Target;
    public float SmoothTime = 1;

    public bool Follow { get; set; }

    public void SetTarget(GameObject target) => Target = target;

    public void TweenToTarget(float time)
    {
        Follow = false;
        GlideToTarget(time, Ease.InOutSine);
    }

    public void TweenToTargetWithDelay(float delay) => GlideToTarget(0, null).Delay(delay);

    public virtual void TweenOnComplete() => LogUtils.Log("Tween Complete");

    protected override void Update()
    {
        if (!Follow || Target == null) return;
        Vector3 speed = Vector3.Zero, ahead = Vector3.Transform(Vector3.UnitZ, Target.Rotation);
        Position = Damping.Towards(Target.Position - Distance * ahead, Position, ref speed, SmoothTime, Time.Delta);
    }

    Tween GlideToTarget(float time, Ease? ease) => GameObject
        .MoveTo(new Vector3(Target!.Position.X, Target.Position.Y, LocalPosition.Z), time, ease, Space.Local).Then(TweenOnComplete);
}

/// <summary>Shows the top first, goes down to the player, and sees the sky change on the way up.</summary>
[Requires(typeof(Camera))]
public sealed class StretchyCameraController : CameraFollowTarget
{
    public required GameEvent IntroTweenEndEvent, StartGameEvent;

    /// <summary>From the ground up to <see cref="spaceHeight"/>.</summary>
    public required Color[] skyGrad;

    public float spaceHeight;

    public void IntroTweenOver() => IntroTweenEndEvent.Raise();

    public void ToPlayerTweenOver() => StartGameEvent.Raise();

    public override void TweenOnComplete()
    {
        base.TweenOnComplete();
        switch (StretchyGameController.instance.gameState)
        {
            case StretchyGameController.GameState.ending:
                LogUtils.Log($"ending {Follow}");
                break;
            case StretchyGameController.GameState.playing:
                ToPlayerTweenOver();
                LogUtils.Log($"Playing {Follow}");
                break;
            default:
                IntroTweenOver();
                LogUtils.Log($"Intro {Follow}");
                break;
        }
    }

    protected override void Update()
    {
        base.Update();
        Need<Camera>().Background = skyGrad.At(Position.Y / spaceHeight);
    }
}
