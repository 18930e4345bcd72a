namespace Pao.Engine;

/// <summary>Finds what lies under a point of the screen: the drawn-in-front first, be it a collider, a canvas or a touch area.</summary>
public static class Picking
{
    /// <summary>Small things can be hit up to this width and height.</summary>
    public const float SmallestArea = 130;

    static HashSet<ITouchable> Touchables => World.Current.Touchables;

    /// <summary>What a finger at this point means: the thing in front, or a small one just beside the finger.</summary>
    public static GameObject? At(Vector2 screen)
    {
        for (int i = Camera.All.Count - 1; i >= 0; i--)
        {
            Camera camera = Camera.All[i];
            ITouchable? front = Front(camera, screen);
            if ((SmallNear(camera, screen, front) ?? front) is { } found) return found.GameObject;
        }
        return null;
    }

    /// <summary>All that lie exactly under the point, the front one first.</summary>
    public static List<PickHit> All(Vector2 screen)
    {
        var all = new List<PickHit>();
        for (int i = Camera.All.Count - 1; i >= 0; i--)
        {
            Camera camera = Camera.All[i];
            int first = all.Count;
            foreach (ITouchable touchable in Touchables)
                if (IsSeen(touchable, camera) && touchable.IsHit(camera, screen))
                    all.Add(new PickHit(touchable.GameObject, touchable.SortKeyAt(camera, screen), camera, screen));
            all.Sort(first, all.Count - first, PickHit.FrontFirst);
        }
        return all;
    }

    /// <summary>Whether the thing, or a part of it, lies exactly under the point, be it behind others.</summary>
    public static bool Hits(GameObject thing, Vector2 screen)
    {
        foreach (ITouchable touchable in Touchables)
            if (touchable.GameObject.IsWithin(thing))
                foreach (Camera camera in Camera.All)
                    if (IsSeen(touchable, camera) && touchable.IsHit(camera, screen))
                        return true;
        return false;
    }

    /// <summary>Whether it still takes touches: another finger's tap may have ended that.</summary>
    public static bool CanTouch(GameObject? thing) => Touchables.Any(touchable => ReferenceEquals(touchable.GameObject, thing));

    /// <summary>Areas are boxes. Who touches what one sees behind such a box, where nothing of its own thing is drawn, means that.</summary>
    static ITouchable? Front(Camera camera, Vector2 screen)
    {
        ITouchable? front = FrontArea(camera, screen);
        if (front is null || front.IsSeenAt(camera, screen) || FrontPicture(camera, screen) is not { } seen) return front;
        return FrontArea(camera, screen, behind: front.GameObject, seen) ?? front;
    }

    /// <param name="behind">Then only what answers for itself, and holds the picture that is seen there.</param>
    static ITouchable? FrontArea(Camera camera, Vector2 screen, GameObject? behind = null, GameObject? seen = null)
    {
        ITouchable? front = null;
        SortKey key = default;
        foreach (ITouchable touchable in Touchables)
        {
            if (!IsSeen(touchable, camera) || !touchable.IsHit(camera, screen)) continue;
            SortKey its = touchable.SortKeyAt(camera, screen);
            if (front is not null && its.CompareTo(key) <= 0) continue;
            if (behind is not null && !(seen!.IsWithin(touchable.GameObject) && IsBeside(touchable, behind))) continue;
            (front, key) = (touchable, its);
        }
        return front;
    }

    /// <summary>Whether it can be touched or not: a floor hides the wall behind it.</summary>
    static GameObject? FrontPicture(Camera camera, Vector2 screen)
    {
        Renderer? front = null;
        SortKey key = default;
        foreach (Renderer renderer in Renderer.All)
        {
            if (renderer is not SpriteRenderer { Color.A: >= Ink.Solid } || !renderer.IsShownBy(camera)) continue;
            SortKey its = renderer.SortKey(camera);
            if (front is not null && its.CompareTo(key) <= 0 || !renderer.IsDrawnAt(camera, screen)) continue;
            (front, key) = (renderer, its);
        }
        return front?.GameObject;
    }

    /// <summary>
    /// The small thing whose widened area holds the point, by the nearest centre. It yields to a thing that was hit exactly, unless
    /// it lies on that thing, like a pea on a plate.
    /// </summary>
    static ITouchable? SmallNear(Camera camera, Vector2 screen, ITouchable? hit)
    {
        RectF? ground = hit?.ScreenArea(camera);
        if (hit is not null && (ground is null || IsSmall(ground.Value))) return null;

        ITouchable? nearest = null;
        float distance = float.MaxValue;
        foreach (ITouchable touchable in Touchables)
        {
            if (!IsSeen(touchable, camera) || touchable.ScreenArea(camera) is not { } area) continue;
            if (!IsSmall(area) || !Widen(area).Contains(screen) || !IsMeantToBeTouched(touchable)) continue;
            float its = Vector2.Distance(area.Center, screen);
            if (its >= distance || hit is not null && !LiesOn(touchable, area)) continue;
            if (FrontArea(camera, area.Center) != touchable) continue;
            (nearest, distance) = (touchable, its);
        }
        return nearest;

        bool LiesOn(ITouchable small, RectF area) =>
            ground!.Value.Contains(area.Center) && small.SortKey(camera).CompareTo(hit!.SortKeyAt(camera, screen)) > 0;
    }

    /// <summary>It answers, and doesn't hold the other one, as a room holds all that stands in it.</summary>
    static bool IsBeside(ITouchable touchable, GameObject other)
    {
        if (!IsMeantToBeTouched(touchable)) return false;
        GameObject? answers = touchable.GameObject;
        while (answers is not null && answers.Get<IPointerHandler>() is null) answers = answers.Parent;
        return answers is not null && !other.IsWithin(answers);
    }

    static bool IsSeen(ITouchable touchable, Camera camera) => touchable is Renderer renderer
        ? renderer.IsShownBy(camera)
        : !camera.ShowsScreenCanvases && (camera.Layers >> touchable.GameObject.Layer & 1) != 0;

    /// <summary>Mere pictures of a canvas and walls for balls don't reach beyond their outline.</summary>
    static bool IsMeantToBeTouched(ITouchable touchable) =>
        touchable is TouchArea || touchable.GameObject.Get<IPointerHandler>() is not null;

    /// <summary>What has shrunk to nothing isn't there any more.</summary>
    static bool IsSmall(RectF area) => area.Size != Vector2.Zero && (area.Width < SmallestArea || area.Height < SmallestArea);

    static RectF Widen(RectF area)
    {
        var size = new Vector2(Math.Max(area.Width, SmallestArea), Math.Max(area.Height, SmallestArea));
        Vector2 corner = area.Center - size / 2;
        return new RectF(corner.X, corner.Y, size.X, size.Y);
    }
}

/// <summary>Something under a point of the screen.</summary>
public readonly record struct PickHit(GameObject GameObject, SortKey SortKey, Camera Camera, Vector2 Screen)
{
    internal static readonly Comparer<PickHit> FrontFirst = Comparer<PickHit>.Create((a, b) => b.SortKey.CompareTo(a.SortKey));

    public Vector3 WorldPoint => Camera.ScreenToWorld(Screen, SortKey.Distance);
}
