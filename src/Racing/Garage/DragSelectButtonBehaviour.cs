namespace Pao.Racing;

/// <summary>Something on a shelf, to be tapped or dragged to where it is worn. Let go elsewhere, it flies home.</summary>
public abstract class DragSelectButtonBehaviour : SelectButtonBehaviour
{
    const int Lifted = 200;
    const float HomeTime = 0.4f;

    public VehiclesController myGarage = null!;
    public Clip? dragStartAudio;

    /// <summary>Where the finger has it, above its foot.</summary>
    static readonly Vector3 held = new(0, 0.3f, 0);

    Vector3 home;
    bool isLifted;

    public void DragStart(Gesture gesture)
    {
        if (isLocked)
        {
            PressButton();
            return;
        }
        if (!picture.IsActive) return;
        isLifted = true;
        picture.StopTweens();
        mySparkleEffect.IsActive = false;
        Need<AudioSource>().PlayOneShot(dragStartAudio);
        MoveInFront(Lifted);
        Drag(gesture);
    }

    public void Drag(Gesture gesture)
    {
        if (isLifted) picture.Position = gesture.InWorld() - held;
    }

    public void DragEnd(Gesture gesture)
    {
        if (!isLifted) return;
        isLifted = false;
        MoveInFront(-Lifted);
        if (!TryToWear(picture.Position + held)) picture.MoveTo(home, HomeTime, Ease.OutBack, Space.Local);
        else picture.LocalPosition = home;
    }

    protected abstract bool TryToWear(Vector3 place);

    protected override void Awake() => home = picture.LocalPosition;

    void MoveInFront(int steps)
    {
        foreach (SpriteRenderer part in picture.GetAllInChildren<SpriteRenderer>(includeInactive: true)) part.SortingOrder += steps;
    }
}
