namespace Pao.Racing;

/// <summary>A part of the strip under the road. It drives while any finger rests on it, and takes up again after a repair.</summary>
public sealed class Pedal : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    const float Sunk = 0.9f, PressTime = 0.08f, RiseTime = 0.35f;

    public required PlayerInputController input;
    public bool isBrake;

    /// <summary>What sinks under the foot.</summary>
    public required GameObject sole;

    public required Clip press;

    /// <summary>Points at it, for whoever hasn't found it.</summary>
    public TutorialLureBehaviour? myLure;

    /// <summary>A bit for each finger: those that came down on it, and those that already waited there when it appeared.</summary>
    int pressing, waiting;

    bool isOn;

    bool IsPressed => (pressing | waiting) != 0;

    void IPointerDown.OnPointerDown(Gesture gesture) => Press(ref pressing, gesture);

    void IPointerUp.OnPointerUp(Gesture gesture) => Release(ref pressing, gesture);

    void IPointerEnter.OnPointerEnter(Gesture gesture)
    {
        if (!gesture.HasLeft && gesture.Duration > 0) Press(ref waiting, gesture);
    }

    void IPointerExit.OnPointerExit(Gesture gesture) => Release(ref waiting, gesture);

    void Press(ref int fingers, Gesture gesture)
    {
        if (!IsPressed) myLure?.StartPress();
        fingers |= 1 << gesture.Finger;
        Sound.Play(press, 0.5f);
        sole.ScaleTo(new Vector3(1, Sunk, 1), PressTime);
        Update();
    }

    void Release(ref int fingers, Gesture gesture)
    {
        if (fingers == 0) return;
        fingers &= ~(1 << gesture.Finger);
        if (!IsPressed)
        {
            myLure?.StopPress();
            sole.ScaleTo(Vector3.One, RiseTime, Ease.OutBack);
        }
        Update();
    }

    protected override void Update()
    {
        bool isWanted = IsPressed && !input.IsControlsDisabled();
        // A finger that drove by dragging may have let go of what this one holds.
        if (isWanted == isOn && (!isOn || input.IsGiven(isBrake))) return;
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
