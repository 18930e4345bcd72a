namespace Pao.Engine;

/// <summary>What one sees at a place of the screen and right beside it.</summary>
static class Sight
{
    /// <summary>In screen points. Small fingers miss by that much.</summary>
    const float Reach = 45;

    /// <summary>The place itself, then ever further around it.</summary>
    static readonly Vector2[] looks =
    [
        Vector2.Zero,
        .. from far in new[] { Reach / 3, Reach * 2 / 3, Reach } from eighth in Enumerable.Range(0, 8) select Aside(far, eighth),
    ];

    static readonly List<(Renderer Picture, SortKey Key)> near = [];
    static readonly Comparison<(Renderer Picture, SortKey Key)> frontFirst = static (a, b) => b.Key.CompareTo(a.Key);

    /// <summary>Of some things, the one that one sees nearest to the place; null where they hide or are far away.</summary>
    public static ITouchable? Nearest(List<ITouchable> things, Camera camera, Vector2 screen)
    {
        FindNear(camera, screen);
        foreach (Vector2 aside in looks)
            for (GameObject? seen = FrontPicture(camera.ScreenRay(screen + aside)); seen is not null; seen = seen.Parent)
                foreach (ITouchable thing in things)
                    if (ReferenceEquals(thing.GameObject, seen))
                        return thing;
        return null;
    }

    static Vector2 Aside(float far, int eighth)
    {
        (float sin, float cos) = MathF.SinCos(eighth * MathF.Tau / 8);
        return new Vector2(cos, sin) * far;
    }

    static void FindNear(Camera camera, Vector2 screen)
    {
        near.Clear();
        foreach (Renderer renderer in Renderer.All)
            if (renderer.IsOpaque && renderer.IsShownBy(camera)
                && ScreenBox.Of(camera, renderer.Bounds)?.Grow(Reach, Reach).Contains(screen) != false)
                near.Add((renderer, renderer.SortKey(camera)));
        near.Sort(frontFirst);
    }

    /// <summary>Whether it can be touched or not: a floor hides the wall behind it.</summary>
    static GameObject? FrontPicture(Ray sight)
    {
        foreach ((Renderer picture, _) in near)
            if (picture.IsPaintedAt(sight))
                return picture.GameObject;
        return null;
    }
}
