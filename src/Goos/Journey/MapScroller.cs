namespace Pao.Goos.Journey;

/// <summary>Slides the picture book along under the finger and lets it glide on. Only the pages in view keep their pictures.</summary>
public sealed class MapScroller : Component
{
    /// <summary>How soon it comes to rest after a push.</summary>
    const float Friction = 3;

    /// <summary>In pages from the one in view.</summary>
    const float Shown = 1, Ready = 1.6f, Far = 2.2f;

    public GameObject view = null!;
    public List<Artwork> pages = [];

    GameObject? followed;
    float speed;
    bool isHeld;

    public void LookAt(float x)
    {
        float last = (pages.Count - 1) * MapScene.PageWidth;
        view.LocalPosition = view.LocalPosition with { X = Math.Clamp(x, 0, last) };
        ShowPages();
    }

    /// <summary>Turns the leaves to a page.</summary>
    public void TurnTo(int page, float seconds)
    {
        speed = 0;
        this.TweenValue(view.LocalPosition.X, page * MapScene.PageWidth, seconds, LookAt, Ease.InOutSine);
    }

    public void Follow(GameObject traveller) => followed = traveller;

    public void Hold(Gesture gesture) => isHeld = true;

    public void Drag(Gesture gesture)
    {
        if (followed is not null) return;
        float way = -gesture.Delta.X / Screen.UnitsPerWorldUnit;
        speed = MathHelper.Lerp(speed, way / Math.Max(Time.Delta, 0.001f), 0.4f);
        LookAt(view.LocalPosition.X + way);
    }

    public void Release(Gesture gesture) => isHeld = false;

    protected override void Start() => StartRoutine(KeepReady());

    protected override void Update()
    {
        if (followed is not null) LookAt(Damping.Towards(followed.LocalPosition.X, view.LocalPosition.X, ref speed, 0.4f, Time.Delta));
        else if (!isHeld && MathF.Abs(speed) > 0.05f)
        {
            speed *= MathF.Exp(-Friction * Time.Delta);
            LookAt(view.LocalPosition.X + speed * Time.Delta);
        }
    }

    float DistanceTo(Artwork page) => MathF.Abs(page.LocalPosition.X - view.LocalPosition.X) / MapScene.PageWidth;

    void ShowPages()
    {
        foreach (Artwork page in pages) page.GameObject.IsActive = DistanceTo(page) < Shown;
    }

    IEnumerator<Wait> KeepReady()
    {
        while (true)
        {
            foreach (Artwork page in pages)
                if (!page.IsReady && DistanceTo(page) < Ready) yield return Wait.For(page.GetReady());
                else if (page.IsReady && DistanceTo(page) > Far) page.Rest();
            yield return Wait.Frame;
        }
    }
}
