namespace Pao.Games.MusicTiles;

/// <summary>Says how fast a song goes. It counts along its own x, however it is turned.</summary>
public sealed class SpeedSlider : Component
{
    const int Notches = 10;

    public required Camera mainCamera;
    public required GameController gc;
    public required GameObject handle, fill;
    public required AudioSource ticking;
    public bool isDragged;

    /// <summary>The last place that the finger asked for.</summary>
    public Vector3 newPos;

    public float fillWidth, startXPos;

    public void OnDragStart(Gesture gesture)
    {
    }

    public void OnDrag(Gesture gesture)
    {
        isDragged = true;
        Follow(gesture);
    }

    public void OnDragEnd(Gesture gesture)
    {
        Follow(gesture);
        isDragged = false;
    }

    public void SetToMin() => SetTo(0);

    public void SetToMiddle()
    {
        SetTo(startXPos);
        Tick();
    }

    public void SetToMax() => SetTo(fillWidth);

    /// <summary>The faster, the higher.</summary>
    public void Tick()
    {
        ticking.Pitch = MathF.Pow(2, gc.sliderPosition);
        ticking.Play();
        handle.PunchScale(0.15f, 0.3f);
    }

    public Vector3 ConvertPos(Vector2 screen, float depth) => mainCamera.ScreenToWorld(screen, depth);

    public float CalculateSliderPosition(float xPos) => xPos / fillWidth * 2 - 1;

    public void UpdateFill(float handleXPos) => fill.LocalScale = fill.LocalScale with { X = handleXPos / fillWidth };

    protected override void Start()
    {
        fillWidth = fill.Need<SpriteRenderer>().Area.Width;
        startXPos = fillWidth / 2;
        Show(startXPos);
    }

    void Follow(Gesture gesture)
    {
        newPos = new Vector3(GameObject.ToLocal(ConvertPos(gesture.Position, mainCamera.Near)).X, 0, 0);
        if (newPos.X < 0 || newPos.X > fillWidth) return;
        int notch = NotchAt(handle.LocalPosition.X);
        SetTo(newPos.X);
        if (NotchAt(newPos.X) != notch) Tick();
    }

    int NotchAt(float x) => (int)(x / fillWidth * Notches);

    void SetTo(float x)
    {
        Show(x);
        gc.UpdateSpeed(CalculateSliderPosition(x));
    }

    void Show(float x)
    {
        handle.LocalPosition = new Vector3(x, 0, 0);
        UpdateFill(x);
    }
}
