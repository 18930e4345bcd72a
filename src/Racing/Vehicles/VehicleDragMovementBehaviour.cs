namespace Pao.Racing;

public enum movementState { gas, idle, brake }

/// <summary>Drives by a finger on the vehicle itself: to the right is gas, to the left brakes, and a tap or a push upwards jumps.</summary>
public sealed class VehicleDragMovementBehaviour : ScreenPart, IPointerDown, IPointerUp, IDrag, IEndDrag, IStaysWithFirst
{
    const float MostGas = 200, MostBrakes = 100, Push = 4;

    /// <summary>In screen points. As much as any tap of small fingers may slide.</summary>
    public float dragTolerance = Gestures.Wobble;

    public float jumpDistanceTolerance = 90, tapDurationMax = 0.5f;
    public movementState myState = movementState.idle;

    PlayerInputController? myController;

    public void InitializeController()
    {
        myController = screen?.Get<PlayerInputController>();
        myState = movementState.idle;
    }

    /// <summary>It is soft, and whoever sits in it notices.</summary>
    public void Poke()
    {
        foreach (Wobble soft in GameObject.GetAllInChildren<Wobble>()) soft.Push(new Vector2(0, Push));
        GameObject.GetInChildren<PassengerReactionsBehaviour>()?.PassengerTap();
    }

    protected override void Awake() => TouchArea.Ensure(GameObject);

    protected override void Start() => InitializeController();

    void IPointerDown.OnPointerDown(Gesture gesture) => Poke();

    void IDrag.OnDrag(Gesture gesture)
    {
        if (myController == null) return;
        float way = gesture.Swipe.X;
        movementState wanted = way > dragTolerance ? movementState.gas : way < -dragTolerance ? movementState.brake : movementState.idle;
        if (wanted != myState)
        {
            myController.TriggerControls();
            LetGo(myController);
            myState = wanted;
        }
        if (wanted == movementState.gas) myController.EnableGas(Math.Min(way - dragTolerance, MostGas));
        if (wanted == movementState.brake) myController.EnableBrakes(Math.Min((dragTolerance - way) * 0.5f, MostBrakes));
    }

    /// <summary>Also when something on the vehicle that the finger pressed hears of its leaving instead.</summary>
    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        if (myController != null) LetGo(myController);
    }

    void IPointerUp.OnPointerUp(Gesture gesture)
    {
        if (myController == null) return;
        if (gesture.Picked?.GetInParents<DroppablePassengerBehaviour>() is not null) return; // It was meant for a chick.
        Vector2 way = gesture.Swipe;
        bool isTap = gesture.Duration < tapDurationMax && way.Length() < dragTolerance;
        bool isPushUp = way.Y > jumpDistanceTolerance && way.Y > MathF.Abs(way.X);
        if (isTap || isPushUp) myController.Jump();
    }

    /// <summary>Only of what a drag has switched on: another finger may hold a pedal.</summary>
    void LetGo(PlayerInputController controller)
    {
        if (myState == movementState.gas) controller.DisableGas();
        if (myState == movementState.brake) controller.DisableBrakes();
        myState = movementState.idle;
    }
}
