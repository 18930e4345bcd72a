namespace Pao.Rooms.Attic;

/// <summary>The head of a jack-in-the-box. A finger pulls it as far as it likes; then the spring has its turn.</summary>
public sealed class JackInTheBox : Component, IBeginDrag, IDrag, IEndDrag, IPointerClick
{
    /// <summary>What the head follows.</summary>
    public required GameObject hand;

    public required AudioSource creak;
    public required ChangePitchOnDrag pitch;
    public required Clip boing;

    Vector3 home;
    bool isHeld;

    public void Nod()
    {
        Sound.Play(boing);
        if (!isHeld) hand.MoveFrom(Axis.Y, hand.LocalPosition.Y + 0.8f, 0.9f, Ease.OutElastic, Space.Local);
    }

    void IPointerClick.OnPointerClick(Gesture gesture) => Nod();

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        isHeld = true;
        hand.StopTweens();
        creak.Play();
    }

    void IDrag.OnDrag(Gesture gesture)
    {
        hand.Position = gesture.WorldPoint(Camera.Main!.DistanceTo(hand.Position));
        pitch.StretchAudio();
    }

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        if (isHeld) LetGo();
    }

    protected override void Awake()
    {
        TouchArea.Ensure(GameObject);
        home = hand.LocalPosition;
    }

    protected override void OnDisable()
    {
        if (isHeld) LetGo();
        hand.StopTweens();
        hand.LocalPosition = home;
    }

    void LetGo()
    {
        isHeld = false;
        creak.Stop();
        pitch.ResetAudio();
        Sound.Play(boing);
        hand.MoveTo(home, 1, Ease.OutElastic, Space.Local);
    }
}
