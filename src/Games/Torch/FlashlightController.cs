namespace Pao.Games.Torch;

/// <summary>The torch, which follows a finger and grows sleepier with everybody it finds, and the button for another night.</summary>
[Requires(typeof(AudioSource))]
public sealed class FlashlightController : Component, IHearsTouches
{
    /// <summary>The collider that spiders take for light.</summary>
    public const string LightName = "FlashLightCol";

    const float Glide = 0.12f;

    /// <summary>Where the button hangs, and where it waits above the roof.</summary>
    const float ButtonShown = 2.2f, ButtonHidden = 10;

    /// <summary>It is held from below, so it leans away from the middle.</summary>
    const float LeanPerUnit = -2.6f;

    public static FlashlightController? instance;

    public required GameObject btnAgain, flashlight;
    public required GameObject awake, asleep, mouth;
    public required Clip audioBtnAgain, click;

    Vector3 target, speed;

    GameObject BtnAgainUp => btnAgain.Children[0];

    GameObject BtnAgainDown => btnAgain.Children[1];

    public void ShowFlashlight(bool on)
    {
        flashlight.IsActive = awake.IsActive = on;
        asleep.IsActive = !on;
        awake.LocalScale = Vector3.One;
        GameObject.LocalPosition = speed = default;
        target = Position;
    }

    /// <param name="share">Of the work that is done.</param>
    public void Yawn(float share)
    {
        awake.ScaleTo(Axis.Y, 1 - 0.55f * share, 0.5f, Ease.InOutSine);
        mouth.ScaleTo(2, 0.5f, Ease.InOutSine).PingPong(1);
    }

    public void ShowBtnAgain(bool show) =>
        btnAgain.MoveTo(Axis.Y, show ? ButtonShown : ButtonHidden, 1, space: Space.Local).Delay(show ? 3 : 0);

    public void PressAgain() => ShowPressed(true);

    public void ReleaseAgain() => ShowPressed(false);

    public void Again()
    {
        Need<AudioSource>().PlayOneShot(audioBtnAgain);
        ShowBtnAgain(false);
        SpiderLighting._instance!.ReStartGame();
    }

    void ShowPressed(bool isPressed)
    {
        BtnAgainUp.IsActive = !isPressed;
        BtnAgainDown.IsActive = isPressed;
    }

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (flashlight.IsActive) Need<AudioSource>().PlayOneShot(click);
    }

    void IHearsTouches.OnTouchHeld(Gesture gesture)
    {
        if (flashlight.IsActive && gesture.Leads) target = gesture.WorldPoint(-Camera.Main!.Position.Z) with { Z = 0 };
    }

    protected override void Awake()
    {
        if (instance == null) instance = this;
        target = Position;
        ReleaseAgain();
    }

    protected override void Update()
    {
        Position = Damping.Towards(target, Position, ref speed, Glide, Time.Delta);
        GameObject.LocalAngle = flashlight.IsActive ? Position.X * LeanPerUnit : 0;
        SpiderLighting._instance!.Shine(Position, flashlight.IsActive);
    }
}
