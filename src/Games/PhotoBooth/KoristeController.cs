namespace Pao.Games.PhotoBooth;

/// <summary>A sticker in the tray. Pulled upwards, it puts one like itself into the hand; sideways, it pushes the tray.</summary>
[Requires(typeof(TouchArea))]
public sealed class KoristeController : Component, IPointerDown, IDrag, IEndDrag
{
    /// <summary>Screen points upwards that pull a sticker out.</summary>
    const float PullOut = 50;

    /// <summary>What is placed on the picture.</summary>
    public required GameObject koristePrefab;

    public required KoristeetController koristeet;
    public required Clip pluck, wiggle;

    /// <summary>What each finger has pulled out; null for one that only came along.</summary>
    readonly Dictionary<int, TwistPinchDrag?> createdKoriste = [];

    void IPointerDown.OnPointerDown(Gesture gesture)
    {
        Sound.Play(wiggle);
        GameObject.PunchRotation(12, 0.6f);
    }

    void IDrag.OnDrag(Gesture gesture)
    {
        if (createdKoriste.TryGetValue(gesture.Finger, out TwistPinchDrag? sticker))
        {
            if (sticker != null) sticker.PlaceUnder(gesture);
        }
        else if (gesture.Swipe.Y >= PullOut) Create(gesture);
        else koristeet.OnDrag(gesture);
    }

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        koristeet.OnEndDrag(gesture);
        if (createdKoriste.Remove(gesture.Finger, out TwistPinchDrag? sticker) && sticker != null) sticker.LetGo(gesture);
    }

    void Create(Gesture gesture)
    {
        koristeet.OnEndDrag(gesture); // Another finger may push the tray now.
        bool isTaken = createdKoriste.Count > 0;
        createdKoriste[gesture.Finger] = null;
        if (isTaken) return;
        GameObject sticker = koristePrefab.Copy();
        sticker.Need<SpriteRenderer>().Sprite = Need<SpriteRenderer>().Sprite;
        sticker.IsActive = true;
        createdKoriste[gesture.Finger] = sticker.Need<TwistPinchDrag>();
        sticker.Need<TwistPinchDrag>().PlaceUnder(gesture);
        sticker.ScaleFrom(0.5f, 0.35f, Ease.OutBack);
        Sound.Play(pluck);
    }
}
