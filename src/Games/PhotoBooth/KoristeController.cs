namespace Pao.Games.PhotoBooth;

/// <summary>A sticker in the tray. Pulled upwards, it puts one like itself into the hand; sideways, it pushes the tray.</summary>
[Requires(typeof(TouchArea))]
public sealed class KoristeController : Component, IPointerDown, IDrag
{
    /// <summary>Screen points upwards that pull a sticker out.</summary>
    const float PullOut = 50;

    /// <summary>What is placed on the picture.</summary>
    public required GameObject koristePrefab;

    public required KoristeetController koristeet;
    public required Clip pluck, wiggle;

    public void Wiggle()
    {
        Sound.Play(wiggle);
        GameObject.PunchRotation(12, 0.6f);
    }

    void IPointerDown.OnPointerDown(Gesture gesture) => Wiggle();

    void IDrag.OnDrag(Gesture gesture)
    {
        if (gesture.Swipe.Y >= PullOut) Create(gesture);
        else koristeet.Push(gesture);
    }

    void Create(Gesture gesture)
    {
        GameObject sticker = koristePrefab.Copy();
        sticker.Need<SpriteRenderer>().Sprite = Need<SpriteRenderer>().Sprite;
        sticker.IsActive = true;
        sticker.Need<TwistPinchDrag>().ComeTo(gesture);
        gesture.Take(sticker);
        sticker.ScaleFrom(0.5f, 0.35f, Ease.OutBack);
        Sound.Play(pluck);
    }
}
