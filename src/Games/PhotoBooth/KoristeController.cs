namespace Pao.Games.PhotoBooth;

/// <summary>A sticker in the tray. Pulled upwards, it puts one like itself into the hand; sideways, it pushes the tray.</summary>
[Requires(typeof(TouchArea))]
public sealed class KoristeController : Component, IPointerDown, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>Screen points upwards that pull a sticker out.</summary>
    const float PullOut = 50;

    /// <summary>What is placed on the picture.</summary>
    public required GameObject koristePrefab;

    public required KoristeetController koristeet;
    public required Clip pluck, wiggle;

    TwistPinchDrag? createdKoriste;
    bool isCreated;

    void IPointerDown.OnPointerDown(Gesture gesture)
    {
        Sound.Play(wiggle);
        GameObject.PunchRotation(12, 0.6f);
    }

    void IBeginDrag.OnBeginDrag(Gesture gesture) => koristeet.OnBeginDrag(gesture);

    void IDrag.OnDrag(Gesture gesture)
    {
        if (gesture.IsPaired) return;
        if (isCreated)
        {
            if (createdKoriste != null) createdKoriste.PlaceUnder(gesture);
        }
        else if (gesture.Swipe.Y >= PullOut) Create(gesture);
        else koristeet.OnDrag(gesture);
    }

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        if (isCreated && createdKoriste != null) createdKoriste.LetGo(gesture);
        isCreated = false;
        koristeet.Held = null;
    }

    void Create(Gesture gesture)
    {
        isCreated = true;
        GameObject sticker = koristePrefab.Copy();
        sticker.Need<SpriteRenderer>().Sprite = Need<SpriteRenderer>().Sprite;
        sticker.IsActive = true;
        createdKoriste = sticker.Need<TwistPinchDrag>();
        createdKoriste.PlaceUnder(gesture);
        koristeet.Held = sticker;
        sticker.ScaleFrom(0.5f, 0.35f, Ease.OutBack);
        Sound.Play(pluck);
    }
}
