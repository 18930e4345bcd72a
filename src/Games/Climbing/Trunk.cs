namespace Pao.Games.Climbing;

/// <summary>What the tree is made of.</summary>
static class Trunk
{
    const int Wood = -6, Bark = -5, Hold = -2, Fruit = -1;

    const float CellSize = 5, HoldReach = 0.7f, AppleReach = 0.6f;

    public static StretchyTreeGenerator Build(SceneBuilder scene, Artwork parts, GameObject top)
    {
        foreach (string parent in (string[])["Tree Pieces", "Collectables", "Bark"]) scene.Add(parent);
        var holds = scene.Add("Holds of the first cell");
        GameObject hold = AddTouchable(parts, "grab", "Grab", Hold, HoldReach, scene.Sound("spring"));
        foreach (Vector2 place in (Vector2[])[new(-0.85f, Climber.Holds), new(0.85f, Climber.Holds)]) Place(hold, holds, place);
        foreach (Vector2 place in (Vector2[])[new(-0.5f, -3.7f), new(0.5f, -2.6f), new(-0.4f, -1.5f)]) Place(hold, top, place);

        GameObject apple = AddTouchable(parts, "apple", "Apple", Fruit, AppleReach, scene.Sound("core"));
        apple.Tag = "Collectable";
        GameObject decor = scene.Add("Bark piece");
        decor.Add(new SpriteRenderer { SortingOrder = Bark });
        decor.Add(new RandomSpriteOnEnable { sprites = [.. Enumerable.Range(1, 4).Select(i => Picture(parts, $"bark-{i}"))] });
        decor.IsActive = false;

        return scene.Add(new StretchyTreeGenerator
        {
            width = 3,
            grabbingPointsInPiece = 3,
            straightGrabMargin = 3.5f,
            cornerGrabMargin = 1.8f,
            straightPiece = AddCell("straight"),
            cornerPiece = AddCell("corner"),
            grabbingPoint = hold,
            endHolder = top,
            wind = top.GetInChildren<Wind>()!,
            apple = apple,
            treeDecor = decor,
        });

        GameObject AddCell(string piece)
        {
            GameObject cell = scene.Add($"{piece} piece");
            cell.Add(new SpriteRenderer { Sprite = CutOut(Picture(parts, piece)), SortingOrder = Wood });
            cell.IsActive = false;
            return cell;
        }
    }

    public static Sprite Picture(Artwork parts, string piece) => parts.Piece(piece).Need<SpriteRenderer>().Sprite!;

    static GameObject AddTouchable(Artwork parts, string piece, string name, int order, float reach, Clip answer)
    {
        GameObject thing = parts.Piece(piece).PutAt(order);
        thing.Name = name;
        thing.Add(new CircleCollider2D { Radius = reach, IsTrigger = true });
        thing.AddOnTap(new Springy { sound = answer }, s => s.Bounce());
        return thing;
    }

    static void Place(GameObject hold, GameObject parent, Vector2 place)
    {
        GameObject copy = hold.Copy(parent);
        copy.LocalPosition = new Vector3(place, 0);
        copy.IsActive = true;
    }

    /// <summary>The trunk is drawn a little beyond its cell, so that its painted ends don't show.</summary>
    static Sprite CutOut(Sprite drawn)
    {
        RectF area = drawn.Area, source = drawn.Source;
        float left = (-CellSize / 2 - area.X) / area.Width, above = (area.Y + area.Height - CellSize / 2) / area.Height;
        return new Sprite
        {
            Name = drawn.Name,
            Texture = drawn.Texture,
            Size = new Vector2(CellSize),
            Source = new RectF(
                source.X + left * source.Width, source.Y + above * source.Height,
                CellSize / area.Width * source.Width, CellSize / area.Height * source.Height),
        };
    }
}

/// <summary>Too small for a joke of its own, but it answers.</summary>
public sealed class Springy : Component
{
    public required Clip sound;

    public void Bounce()
    {
        GameObject.PunchRotation(14, 0.6f);
        Sound.Play(sound);
    }
}
