namespace Pao.Games.Flight;

/// <summary>First the mouse who can't sleep, then all the way back to the one who has a letter for her.</summary>
public sealed class FlappingCameraDrive : Component
{
    public static FlappingCameraDrive _instance = null!;

    const float AtMouse = 166.82f, Rest = 1.5f, Drive = 8, Breath = 1;

    public required HiiriAnimReveiver mouse;
    public required Clip request;
    public bool cameraDriveDone;

    /// <summary>Once it can be seen.</summary>
    public void Begin()
    {
        mouse.Complain();
        this.MoveTo(Axis.X, 0, Drive, Ease.InOutSine).Delay(Rest).Then(this, nameof(StartFlappingGame));
    }

    public void StartFlappingGame()
    {
        Sound.Play(request);
        CallLater(nameof(StartGameAfterDelay), Breath);
    }

    public void StartGameAfterDelay()
    {
        CamDriveDone();
        GameControl.instance.StartFlappingGame();
    }

    public void CamDriveDone() => cameraDriveDone = true;

    protected override void Awake()
    {
        if (_instance == null) _instance = this;
        Position = Position with { X = AtMouse };
    }
}
