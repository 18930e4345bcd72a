namespace Pao.Engine;

/// <summary>Finds what lies under a point of the screen: the drawn-in-front first, be it a collider, a canvas or a touch area.</summary>
public static class Picking
{
    /// <summary>Small things can be hit up to this width and height.</summary>
    public const float SmallestArea = 130;

    static readonly List<(ITouchable Touchable, RectF? Area)> near = [];
    static readonly List<ITouchable> under = [];

    static HashSet<ITouchable> Touchables => World.Current.Touchables;

    /// <summary>What a finger at this point means: the thing in front, or a small one just beside the finger.</summary>
    public static GameObject? At(Vector2 screen)
    {
        for (int i = Camera.All.Count - 1; i >= 0; i--)
        {
            Camera camera = Camera.All[i];
            FindNear(camera, screen);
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
                if (IsShownBy(touchable, camera) && touchable.IsHit(camera, screen))
                    all.Add(new PickHit(touchable.GameObject, touchable.SortKeyAt(camera, screen, out _), camera, screen));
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
                    if (IsShownBy(touchable, camera) && touchable.IsHit(camera, screen))
                        return true;
        return false;
    }

    /// <summary>Whether it still takes touches: another finger's tap may have ended that.</summary>
    public static bool CanTouch(GameObject? thing) => Touchables.Any(touchable => ReferenceEquals(touchable.GameObject, thing));

    /// <summary>All that the finger could mean. Measuring the others once is what picking costs.</summary>
    static void FindNear(Camera camera, Vector2 screen)
    {
        near.Clear();
        foreach (ITouchable touchable in Touchables)
            if (IsShownBy(touchable, camera) && touchable.ScreenArea(camera) is var area
                && area?.Grow(SmallestArea / 2, SmallestArea / 2).Contains(screen) != false)
                near.Add((touchable, area));
    }

    /// <summary>The front one. But areas are boxes: where nothing of it is painted, one means what one sees there, or beside.</summary>
    static ITouchable? Front(Camera camera, Vector2 screen)
    {
        ITouchable? front = FrontArea(camera, screen, out bool isSeen);
        if (front is null || isSeen) return front;
        under.Clear();
        foreach ((ITouchable touchable, _) in near)
            if (touchable == front || touchable.IsHit(camera, screen) && IsBeside(touchable, front.GameObject))
                under.Add(touchable);
        return under.Count == 1 ? front : Sight.Nearest(under, camera, screen) ?? front;
    }

    static ITouchable? FrontArea(Camera camera, Vector2 screen, out bool isSeen)
    {
        ITouchable? front = null;
        SortKey key = default;
        isSeen = false;
        foreach ((ITouchable touchable, RectF? area) in near)
        {
            if (area?.Contains(screen) == false || !touchable.IsHit(camera, screen)) continue;
            SortKey its = touchable.SortKeyAt(camera, screen, out bool isPainted);
            if (front is not null && its.CompareTo(key) <= 0) continue;
            (front, key, isSeen) = (touchable, its, isPainted);
        }
        return front;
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
        foreach ((ITouchable touchable, RectF? its) in near)
        {
            if (its is not { } area || !IsSmall(area) || !Widen(area).Contains(screen) || !IsMeantToBeTouched(touchable)) continue;
            float away = Vector2.Distance(area.Center, screen);
            if (away >= distance || hit is not null && !LiesOn(touchable, area)) continue;
            if (FrontArea(camera, area.Center, out _) != touchable) continue;
            (nearest, distance) = (touchable, away);
        }
        return nearest;

        // A long one does so only on what holds it, as a cord on its room, or on a canvas, as the bar below a train.
        bool LiesOn(ITouchable small, RectF area) =>
            (small is Graphic || Math.Max(area.Width, area.Height) < SmallestArea || small.GameObject.IsWithin(hit!.GameObject))
            && ground!.Value.Contains(area.Center) && small.SortKey(camera).CompareTo(hit!.SortKeyAt(camera, screen, out _)) > 0;
    }

    /// <summary>It answers, and doesn't hold the other one, as a room holds all that stands in it.</summary>
    static bool IsBeside(ITouchable touchable, GameObject other)
    {
        if (!IsMeantToBeTouched(touchable)) return false;
        GameObject? answers = touchable.GameObject;
        while (answers is not null && answers.Get<IPointerHandler>() is null && answers.Get<IHearsTouches>() is null)
            answers = answers.Parent;
        return answers is not null && !other.IsWithin(answers);
    }

    static bool IsShownBy(ITouchable touchable, Camera camera) => touchable is Renderer renderer
        ? renderer.IsShownBy(camera)
        : !camera.ShowsScreenCanvases && (camera.Layers >> touchable.GameObject.Layer & 1) != 0;

    /// <summary>Mere pictures of a canvas and walls for balls don't reach beyond their outline.</summary>
    static bool IsMeantToBeTouched(ITouchable touchable) =>
        touchable is TouchArea || touchable.GameObject.Get<IPointerHandler>() is not null;

    /// <summary>What has shrunk to nothing isn't there any more.</summary>
    static bool IsSmall(RectF area) => area.Size != Vector2.Zero && (area.Width < SmallestArea || area.Height < SmallestArea);

    static RectF Widen(RectF area) =>
        area.Grow(Math.Max(0, SmallestArea - area.Width) / 2, Math.Max(0, SmallestArea - area.Height) / 2);
}

/// <summary>Something under a point of the screen.</summary>
public readonly record struct PickHit(GameObject GameObject, SortKey SortKey, Camera Camera, Vector2 Screen)
{
    internal static readonly Comparer<PickHit> FrontFirst = Comparer<PickHit>.Create((a, b) => b.SortKey.CompareTo(a.SortKey));

    public Vector3 WorldPoint => Camera.ScreenToWorld(Screen, SortKey.Distance);
}
