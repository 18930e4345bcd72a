namespace Pao.Racing;

/// <summary>Lets a finger take something from its shelf to where it is worn. Let go elsewhere, it flies home.</summary>
public abstract class UIDragDropBehaviour : Component, IStaysWithFirst
{
    const int Lifted = 200;
    const float HomeTime = 0.4f;

    public required UIDragDropController myController;

    /// <summary>Where the finger has it, above its foot.</summary>
    static readonly Vector3 held = new(0, 0.3f, 0);

    Vector3 myOrigin;

    public bool IsHeld { get; private set; }

    SelectButtonBehaviour Button => field ??= Need<SelectButtonBehaviour>();

    GameObject Picture => Button.picture;

    public void DragStart(Gesture gesture)
    {
        if (Button.isLocked)
        {
            Button.PressButton();
            return;
        }
        if (!Picture.IsActive) return;
        IsHeld = true;
        Need<TouchArea>().Enabled = false; // Its place on the shelf is empty: whoever touches that doesn't hold it.
        Picture.StopTweens();
        Button.mySparkleEffect.IsActive = false;
        Need<AudioSource>().PlayOneShot(myController.dragStartAudio);
        Picture.MoveInFront(Lifted);
        ShowPlaces();
        Drag(gesture);
    }

    public void Drag(Gesture gesture)
    {
        if (IsHeld) Picture.Position = gesture.InWorld() - held;
    }

    public void DragEnd(Gesture gesture)
    {
        if (!IsHeld) return;
        IsHeld = false;
        Need<TouchArea>().Enabled = true;
        Picture.MoveInFront(-Lifted);
        ShowPlaces();
        if (CheckSlotSnap(Picture.Position + held)) Picture.LocalPosition = myOrigin;
        else FlyHome(Picture.Position + held);
    }

    /// <summary>From where a finger has let it go.</summary>
    public void FlyHome(Vector3 from)
    {
        Need<AudioSource>().PlayOneShot(myController.dragEndAudio);
        Picture.Position = from - held;
        Picture.MoveTo(myOrigin, HomeTime, Ease.OutBack, Space.Local).Then(this, nameof(Land));
    }

    /// <returns>Whether it is worn now.</returns>
    protected abstract bool CheckSlotSnap(Vector3 place);

    /// <summary>Where it may go, while a finger holds it.</summary>
    protected virtual void ShowPlaces() { }

    protected override void Awake() => myOrigin = Picture.LocalPosition;

    void Land() => myController.ShowSnap(Picture.Position + held);
}

public sealed class UIDragDropHelmetBehaviour : UIDragDropBehaviour
{
    /// <summary>On the eldest chick's head, or on one in the vehicle.</summary>
    protected override bool CheckSlotSnap(Vector3 place)
    {
        HelmetSelectButtonBehaviour button = Need<HelmetSelectButtonBehaviour>();
        if (!button.myGarage.Heads.Exists(head => Vector3.Distance(place, head.Position) <= myController.helmetDropSnapDistance))
            return false;
        button.PressButton();
        return true;
    }
}

public sealed class UIDragDropDecorationBehaviour : UIDragDropBehaviour
{
    protected override void ShowPlaces() => myController.HighlightDecorationDropPoints();

    protected override bool CheckSlotSnap(Vector3 place)
    {
        if (myController.FindNearestSlot(place) is not { } nearest) return false;
        Need<DecorationSelectButtonBehaviour>().PressButton(nearest);
        return true;
    }
}
