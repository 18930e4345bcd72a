namespace Pao.Games.Flight;

/// <summary>Follows somebody up and down, once the opening is over and until the end show has begun.</summary>
public sealed class Q7_CameraSmoothFollowBird : Component
{
    const float Behind = 10, Top = 148.5f;

    public required GameObject target;
    public float smoothTime = 0.3f, lowest = -3, highest = Top;
    public bool showStartClimbingAnimation = true, animationComplete, endShow;

    public void StartRavavGame() => endShow = animationComplete = false;

    public void DisableAnimAndEnableDragging() => animationComplete = true;

    /// <summary>Up to where the story ends.</summary>
    public void GameEndShow()
    {
        endShow = true;
        this.MoveTo(Axis.Y, highest, 1, Ease.InOutSine, Space.Local);
    }

    protected override void Start() => StartRavavGame();

    protected override void LateUpdate()
    {
        if (!animationComplete || endShow) return;
        Vector3 wanted = target.Position - Behind * Vector3.UnitZ;
        float speed = 0, y = Damping.Towards(wanted.Y, Position.Y, ref speed, smoothTime, Time.Delta);
        Position = new Vector3(0, Math.Clamp(y, lowest, highest), Position.Z);
    }
}
