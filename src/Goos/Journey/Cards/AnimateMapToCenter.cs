namespace Pao.Goos.Journey;

/// <summary>
/// A strip of cards, of which one stands in the middle. A swipe moves it on by one, and when it is let go it snaps to the nearest.
/// </summary>
public sealed class AnimateMapToCenter : Component, IGoesSideways
{
    /// <summary>Screen points of a swipe.</summary>
    const float SwipeLength = 35;

    /// <summary>Parts of the rest of the way in a second: while it glides to a card, and while it only comes to rest.</summary>
    const float Glide = 12, Snap = 6;

    public List<GameObject> cards = [];
    public required MenuSfxScript sfxScript;

    float pace = Snap;
    float way;
    bool isDragged;

    /// <summary>The card in the middle, or on its way there.</summary>
    public int currentCenter { get; private set; }

    /// <summary>One card is unfolded: the others hide, and nothing moves.</summary>
    public bool mapOpen { get; private set; }

    float Target => -cards[currentCenter].LocalPosition.X;

    /// <summary>Without any way.</summary>
    public void SetCenter(GameObject card)
    {
        currentCenter = cards.IndexOf(card);
        LocalPosition = LocalPosition with { X = Target };
    }

    public void Center(GameObject card)
    {
        if (mapOpen) return;
        (currentCenter, pace) = (cards.IndexOf(card), Glide);
    }

    public void StartDrag() => (isDragged, way) = (!mapOpen, 0);

    public void Drag(Gesture gesture)
    {
        if (!isDragged) return;
        way -= gesture.Delta.X;
        LocalPosition += new Vector3(gesture.Delta.X / Screen.UnitsPerWorldUnit, 0, 0);
    }

    public void StopDrag()
    {
        if (!isDragged) return;
        isDragged = false;
        int before = currentCenter;
        SnapToClosest();
        if (currentCenter == before && MathF.Abs(way) > SwipeLength)
            (currentCenter, pace) = (Math.Clamp(before + Math.Sign(way), 0, cards.Count - 1), Glide);
        if (currentCenter != before) sfxScript.PlayMenuMove();
    }

    /// <summary>Wherever a swipe has led meanwhile.</summary>
    public void MapOpen(GameObject card)
    {
        (currentCenter, isDragged) = (cards.IndexOf(card), false);
        ShowOthers(false);
    }

    public void MapClosed() => ShowOthers(true);

    protected override void Update()
    {
        if (isDragged) return;
        float share = 1 - MathF.Exp(-pace * Time.Delta);
        LocalPosition = LocalPosition with { X = MathHelper.Lerp(LocalPosition.X, Target, share) };
    }

    void SnapToClosest()
    {
        GameObject closest = cards.MinBy(card => MathF.Abs(card.LocalPosition.X + LocalPosition.X))!;
        (currentCenter, pace) = (cards.IndexOf(closest), Snap);
    }

    void ShowOthers(bool isShown)
    {
        mapOpen = !isShown;
        foreach ((int i, GameObject card) in cards.Index()) card.IsActive = isShown || i == currentCenter;
    }
}
