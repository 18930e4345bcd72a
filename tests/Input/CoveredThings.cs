using Pao.Rooms.Props;

namespace Pao.Tests;

/// <summary>Names each thing that one sees on the screen, but can't touch there, since another one answers in its place.</summary>
static class CoveredThings
{
    /// <summary>Screen points from one place to the next.</summary>
    const int Step = 20;

    /// <summary>Places that show a thing. Fewer are too little of it to aim at.</summary>
    const int Noticed = 10;

    /// <summary>The part of them that may belong to others.</summary>
    const float Most = 0.4f;

    /// <summary>Who may answer for others, by scene and name.</summary>
    static readonly HashSet<string> welcome =
    [
        "Climbing/Apple(Clone)", "Climbing/Grab(Clone)", // hang where chance puts them, and only hands are dragged there
        "FindTheDifferenceGame/touch", // is a difference, which is what one looks for
        "goo_garden/glow-worm-a", "goo_garden/glow-worm-b", // fly about, and rest where they like
        "GuessTheCharacter/cloth", "GuessTheCharacter/hem", // hide somebody, whose feet one sees
        "HandPrints/wall", // takes the hands, also where something is painted on it
        "JuiceBarGame/JuiceGlass small(Clone)", // stands before the other glasses
        "Kitchen/bowl-worm-face", // is the worm's own, and stays where it is when he ducks
        "mg_Math_1/intro", // is a film, which a tap ends
    ];

    readonly record struct Picture(Renderer Renderer, Camera Camera, RectF Area)
    {
        public bool IsAt(Vector2 place) => Area.Contains(place) && Renderer.IsPaintedAt(Camera.ScreenRay(place));
    }

    public static Dictionary<GameObject, string> Find()
    {
        var seen = new Dictionary<GameObject, (int All, int Taken, string By)>();
        Picture[] pictures = [.. FromFront()];
        for (int y = Step; y < Screen.Height; y += Step)
            for (int x = Step; x < Screen.Width; x += Step)
            {
                var place = new Vector2(x, y);
                if (WhoAnswers(Array.Find(pictures, picture => picture.IsAt(place)).Renderer?.GameObject) is not { } thing) continue;
                (int all, int taken, string by) = seen.GetValueOrDefault(thing);
                seen[thing] = WhoAnswers(Picking.At(place)) is { } touched && IsStranger(touched, thing)
                    ? (all + 1, taken + 1, $"{touched} at {x} {Screen.Height - y}")
                    : (all + 1, taken, by);
            }
        return seen.Where(one => one.Value.All >= Noticed && one.Value.Taken > one.Value.All * Most && CanBeTouched(one.Key))
            .ToDictionary(one => one.Key, one => $"{one.Key}: {one.Value.Taken} of {one.Value.All} places taken, as by {one.Value.By}");
    }

    static IEnumerable<Picture> FromFront() => Camera.All.Reverse().SelectMany(camera => Renderer.All
        .Where(renderer => renderer.IsOpaque && renderer.IsShownBy(camera))
        .OrderByDescending(renderer => renderer.SortKey(camera))
        .Select(renderer => new Picture(renderer, camera, ScreenBox.Of(camera, renderer.Bounds) ?? default)));

    /// <summary>Null for the room itself, which only lets itself be pushed.</summary>
    static GameObject? WhoAnswers(GameObject? touched)
    {
        GameObject? thing = (touched?.GetInParents<IPointerHandler>() as Component)?.GameObject;
        return thing?.Get<RoomView>() is null ? thing : null;
    }

    static bool IsStranger(GameObject touched, GameObject thing) => !touched.IsWithin(thing) && !thing.IsWithin(touched)
        && !welcome.Contains($"{World.Scenes.Active.Name}/{touched.Name}");

    /// <summary>A star that is joined already has become a mere picture, though its number is still there.</summary>
    static bool CanBeTouched(GameObject thing) =>
        World.Current.Touchables.Any(touchable => touchable is not Graphic && touchable.GameObject.IsWithin(thing));
}
