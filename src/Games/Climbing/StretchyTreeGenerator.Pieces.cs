namespace Pao.Games.Climbing;

/// <summary>What is put into the cells.</summary>
public sealed partial class StretchyTreeGenerator
{
    public void SpawnTreePiece(Point cell)
    {
        TreePiece way = path[cell.X, cell.Y];
        bool isStraight = way.previous == way.next;
        GameObject piece = Spawn(isStraight ? straightPiece : cornerPiece, pieces);
        var sprite = piece.Need<SpriteRenderer>();
        if (!isStraight) FlipPieceSprite(sprite, cell);
        else if (way.previous != Direction.up) piece.LocalAngle = 90;

        spriteRes = sprite.Sprite!.Size.X;
        piece.Position = new Vector3(PlaceOf(cell), piece.Position.Z);
        piece.Name = FormattableString.Invariant($"TreePiece ({way.position.X:0.00}, {way.position.Y:0.00})");
    }

    /// <summary>The corner is drawn from the lower edge to the left one.</summary>
    public void FlipPieceSprite(SpriteRenderer sprite, Point cell)
    {
        TreePiece way = path[cell.X, cell.Y];
        sprite.FlipX = (way.previous, way.next) is (Direction.up, Direction.right) or (Direction.left, Direction.up);
        sprite.FlipY = way.next == Direction.up;
    }

    /// <summary>Spreads copies along the trunk within a cell, but for the first one, where the climber hangs.</summary>
    public void SpawnTreeObjects(GameObject template, int sections, Point cell, GameObject parent)
    {
        if (cell == startPoint) return;
        for (int i = 1; i <= sections; i++)
            Spawn(template, parent).Position = new Vector3(PointAlong(cell, (i - 0.5f) / sections, i), 0);
    }

    /// <summary>A point on an arc that is a quarter of a circle in all.</summary>
    public Vector2 CircleSectionPoint(Vector2 center, float radius, int sections, int index, float rotation)
    {
        int step = sections == 0 ? 0 : 360 / (4 * sections);
        return center + radius * Towards(index * step - step / 2f + rotation);
    }

    public Vector2 RandomCircle(Vector2 center, float radius) => center + radius * Towards(Chance.Float(0, 360));

    /// <summary>Half a cell back, to where the trunk came in.</summary>
    public Vector2 EarlierAndCurrentMiddlePoint(Point cell, Vector2 point) => point + path[cell.X, cell.Y].previous switch
    {
        Direction.left => new Vector2(spriteRes / 2, 0),
        Direction.right => new Vector2(-spriteRes / 2, 0),
        _ => new Vector2(0, -spriteRes / 2),
    };

    /// <param name="share">Of the way through a straight cell.</param>
    /// <param name="section">Of a corner.</param>
    Vector2 PointAlong(Point cell, float share, int section)
    {
        Vector2 middle = PlaceOf(cell);
        TreePiece way = path[cell.X, cell.Y];
        if (way.previous == way.next)
        {
            float along = (share - 0.5f) * spriteRes,
                aside = Chance.Float(straightGrabMargin - spriteRes, spriteRes - straightGrabMargin) / 2;
            return middle + (way.next == Direction.up ? new Vector2(aside, along) : new Vector2(along, aside));
        }
        // The trunk bends around a corner of the cell.
        (int x, int y, float rotation) = (way.previous, way.next) switch
        {
            (Direction.up, Direction.left) => (-1, -1, 0),
            (Direction.up, _) => (1, -1, 270),
            (Direction.right, _) => (-1, 1, 90),
            _ => (1, 1, 180),
        };
        Vector2 corner = middle + new Vector2(x, y) * spriteRes / 2;
        return CircleSectionPoint(corner, Chance.Float(cornerGrabMargin, spriteRes - cornerGrabMargin), grabbingPointsInPiece, section,
            rotation);
    }

    GameObject Spawn(GameObject template, GameObject parent)
    {
        GameObject copy = template.Copy(parent);
        copy.IsActive = true;
        treePieces.Add(copy);
        return copy;
    }

    static Vector2 Towards(float degrees)
    {
        (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(degrees));
        return new Vector2(sin, cos);
    }
}
