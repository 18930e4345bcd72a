namespace Pao.Games.Memory;

/// <summary>A line for each row of cards, from tree to tree.</summary>
public sealed class ClothesLines : Component
{
    /// <summary>Round the trunks, on the screen.</summary>
    const float Left = -10, Right = 1930;

    /// <summary>From the middle of a card up to its pegs.</summary>
    const float Pegs = 1.05f;

    public required GridManager board;
    public required Sprite line;

    public void Stretch()
    {
        Camera camera = Camera.Main!;
        float distance = -camera.Position.Z;
        float from = camera.ScreenToWorld(new Vector2(Left, 0), distance).X, to = camera.ScreenToWorld(new Vector2(Right, 0), distance).X;
        foreach (IGrouping<float, GameObject> row in board.GameObject.Children.GroupBy(card => card.Position.Y))
        {
            // A little behind the cards.
            var rope = new GameObject("line", GameObject) { Position = new Vector3((from + to) / 2, row.Key + Pegs, 0.05f) };
            rope.Add(new SpriteRenderer { Sprite = line, Size = new Vector2(to - from, 0.012f * distance) });
        }
    }
}
