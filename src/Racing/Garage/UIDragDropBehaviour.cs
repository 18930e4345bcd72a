namespace Pao.Racing;

/// <summary>Something on a shelf, to be tapped or dragged to where it is worn. Let go elsewhere, it flies home.</summary>
public abstract class UIDragDropBehaviour : SelectButtonBehaviour
{
    const int Lifted = 200;
    const float HomeTime = 0.4f;

    public required VehiclesController myGarage;
    public Clip? dragStartAudio, dragEndAudio;

    /// <summary>Where the finger has it, above its foot.</summary>
    static readonly Vector3 held = new(0, 0.3f, 0);

    Vector3 myOrigin;

    /// <summary>The one that holds it.</summary>
    int? currentTouchID;

    public bool IsHeld => currentTouchID is not null;

    public void DragStart(Gesture gesture)
    {
        if (isLocked)
        {
            PressButton();
            return;
        }
        if (!picture.IsActive || IsHeld) return;
        currentTouchID = gesture.Finger;
        picture.StopTweens();
        mySparkleEffect.IsActive = false;
        Need<AudioSource>().PlayOneShot(dragStartAudio);
        MoveInFront(Lifted);
        ShowPlaces();
        Drag(gesture);
    }

    public void Drag(Gesture gesture)
    {
        if (gesture.Finger == currentTouchID) picture.Position = gesture.InWorld() - held;
    }

    public void DragEnd(Gesture gesture)
    {
        if (gesture.Finger != currentTouchID) return;
        currentTouchID = null;
        MoveInFront(-Lifted);
        ShowPlaces();
        if (CheckSlotSnap(picture.Position + held)) picture.LocalPosition = myOrigin;
        else FlyHome(picture.Position + held);
    }

    /// <summary>From where a finger has let it go.</summary>
    public void FlyHome(Vector3 from)
    {
        Need<AudioSource>().PlayOneShot(dragEndAudio);
        picture.Position = from - held;
        picture.MoveTo(myOrigin, HomeTime, Ease.OutBack, Space.Local).Then(this, nameof(Land));
    }

    protected abstract bool CheckSlotSnap(Vector3 place);

    /// <summary>Where it may go, while a finger holds it.</summary>
    protected virtual void ShowPlaces() { }

    protected override void Awake() => myOrigin = picture.LocalPosition;

    void Land() => myGarage.SnapToSlotEffect.ShowEffect(picture.Position + held, myGarage.GameObject);

    void MoveInFront(int steps)
    {
        foreach (SpriteRenderer part in picture.GetAllInChildren<SpriteRenderer>(includeInactive: true)) part.SortingOrder += steps;
    }
}
