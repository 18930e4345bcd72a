using Pao.Rooms.Props;

namespace Pao.Tests;

/// <summary>Names each thing that one sees on the screen, but a finger doesn't reach there, since another one answers.</summary>
static class Sights
{
    /// <summary>Screen points from one place to the next.</summary>
    const int Step = 20;

    /// <summary>Places that show a thing. Fewer are too little of it to aim at.</summary>
    const int Noticed = 6;

    /// <summary>The part of them where a finger must reach it.</summary>
    const float Enough = 0.6f;

    readonly record struct Picture(Renderer Renderer, Camera Camera, RectF Area)
    {
        public bool IsAt(Vector2 place) => Area.Contains(place) && Renderer.IsDrawnAt(Camera, place);
    }

    public static Dictionary<GameObject, string> FindMissed()
    {
        var seen = new Dictionary<GameObject, (int All, int Own, string Other)>();
        Picture[] pictures = [.. FromFront()];
        for (int y = Step; y < Screen.Height; y += Step)
            for (int x = Step; x < Screen.Width; x += Step)
            {
                var place = new Vector2(x, y);
                if (WhoAnswers(Array.Find(pictures, picture => picture.IsAt(place)).Renderer?.GameObject) is not { } thing) continue;
                if (WhoAnswers(Picking.At(place)) is not { } touched) continue;
                (int all, int own, string other) = seen.GetValueOrDefault(thing);
                bool isOwn = touched.IsWithin(thing) || thing.IsWithin(touched);
                seen[thing] = (all + 1, own + (isOwn ? 1 : 0), isOwn ? other : $"{touched.Name} at {x} {Screen.Height - y}");
            }
        return seen.Where(one => one.Value.All >= Noticed && one.Value.Own < one.Value.All * Enough)
            .ToDictionary(one => one.Key, one => $"{one.Key}: {one.Value.Own} of {one.Value.All}, else {one.Value.Other}");
    }

    static IEnumerable<Picture> FromFront() => Camera.All.Reverse().SelectMany(camera => Renderer.All
        .Where(renderer => IsOpaque(renderer) && renderer.IsShownBy(camera))
        .OrderByDescending(renderer => renderer.SortKey(camera))
        .Select(renderer => new Picture(renderer, camera, ScreenBox.Of(camera, renderer.Bounds) ?? default)));

    /// <summary>Glows and shades are seen through.</summary>
    static bool IsOpaque(Renderer renderer) => renderer is SpriteRenderer
    {
        Color.A: >= 128, IsTangible: true, Material: null or { Blend: BlendMode.Normal },
    };

    /// <summary>Null for the room itself, which only lets itself be pushed.</summary>
    static GameObject? WhoAnswers(GameObject? thing)
    {
        while (thing is not null && thing.Get<IPointerHandler>() is null) thing = thing.Parent;
        return thing?.Get<RoomView>() is null ? thing : null;
    }
}
