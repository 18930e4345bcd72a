using Mox.Kaprio;

namespace Pao.Goos.Journey;

/// <summary>Slides the picture book along under the finger and lets it glide on.</summary>
[Requires(typeof(DragTracker))]
public sealed class MapScroller : Component
{
    /// <summary>How soon it comes to rest after a push.</summary>
    const float Friction = 3;

    public required GameObject view;
    public required PagesInView book;

    /// <summary>Where a child looked last, and the level that it had played last when it came.</summary>
    static (string Level, float Place) lastView;

    string playedLast = "";

    GameObject? followed;
    float speed;

    DragTracker Tracker => field ??= Need<DragTracker>();

    public void LookAt(float x)
    {
        float last = (book.pages.Count - 1) * MapScene.PageWidth;
        view.LocalPosition = view.LocalPosition with { X = Math.Clamp(x, 0, last) };
        book.ShowPages();
    }

    /// <summary>Opens the book where it was closed, or at a new place once another level was played.</summary>
    public void ReturnTo(float newPlace)
    {
        playedLast = DataStorage.GetLastLoadedLevel();
        LookAt(lastView.Level == playedLast ? lastView.Place : newPlace);
    }

    public void Follow(GameObject traveller) => followed = traveller;

    public void Drag(Gesture gesture)
    {
        if (followed is not null) return;
        float way = -gesture.Delta.X / Screen.UnitsPerWorldUnit;
        speed = MathHelper.Lerp(speed, way / Math.Max(Time.Delta, 0.001f), 0.4f);
        LookAt(view.LocalPosition.X + way);
    }

    protected override void OnDisable() => lastView = (playedLast, view.LocalPosition.X);

    protected override void Update()
    {
        if (followed is not null) LookAt(Damping.Towards(followed.LocalPosition.X, view.LocalPosition.X, ref speed, 0.4f, Time.Delta));
        else if (!Tracker.IsBeingDragged && MathF.Abs(speed) > 0.05f)
        {
            speed *= MathF.Exp(-Friction * Time.Delta);
            LookAt(view.LocalPosition.X + speed * Time.Delta);
        }
    }
}
