namespace Pao.Racing;

/// <summary>A part of the strip under the road. It drives while any finger rests on it, and takes up again after a repair.</summary>
public sealed class Pedal : Component, IPointerDown, IPointerUp
{
    const float Sunk = 0.9f, PressTime = 0.08f, RiseTime = 0.35f;

    public PlayerInputController input = null!;
    public bool isBrake;

    /// <summary>What sinks under the foot.</summary>
    public GameObject sole = null!;

    public Clip? press;

    int fingers;
    bool isOn;

    void IPointerDown.OnPointerDown(Gesture gesture)
    {
        fingers++;
        Sound.Play(press, 0.5f);
        sole.ScaleTo(new Vector3(1, Sunk, 1), PressTime);
        Update();
    }

    void IPointerUp.OnPointerUp(Gesture gesture)
    {
        fingers = Math.Max(0, fingers - 1);
        if (fingers == 0) sole.ScaleTo(Vector3.One, RiseTime, Ease.OutBack);
        Update();
    }

    protected override void Update()
    {
        bool isWanted = fingers > 0 && !input.IsControlsDisabled();
        if (isWanted == isOn) return;
        isOn = isWanted;
        switch (isBrake, isOn)
        {
            case (false, true): input.EnableGas(); break;
            case (false, false): input.DisableGas(); break;
            case (true, true): input.EnableBrakes(); break;
            case (true, false): input.DisableBrakes(); break;
        }
    }
}
