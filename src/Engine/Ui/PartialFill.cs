namespace Pao.Engine;

/// <summary>The part of a picture that a filled image shows.</summary>
static class PartialFill
{
    public static void Add(GraphicShape shape, Image image, RectF area, RectF source)
    {
        float amount = image.FillAmount;
        if (amount <= 0) return;
        switch (image.FillMethod)
        {
            case FillMethod.Horizontal:
                float left = image.FillOrigin == FillOrigin.Right ? 1 - amount : 0;
                shape.Quad(Part(area, left, 0, amount, 1), Part(source, left, 0, amount, 1), image.Color);
                break;
            case FillMethod.Vertical:
                float bottom = image.FillOrigin == FillOrigin.Top ? 1 - amount : 0;
                shape.Quad(Part(area, 0, bottom, 1, amount), Part(source, 0, 1 - bottom - amount, 1, amount), image.Color);
                break;
            default:
                AddFan(shape, image, area, source);
                break;
        }
    }

    static RectF Part(RectF whole, float x, float y, float width, float height) =>
        new(whole.X + x * whole.Width, whole.Y + y * whole.Height, width * whole.Width, height * whole.Height);

    /// <summary>
    /// Works where the hand's pivot is 0,0 and each quarter of its way covers a square with sides of 1, so that an eighth of a turn
    /// always ends in a corner of the picture.
    /// </summary>
    static void AddFan(GraphicShape shape, Image image, RectF area, RectF source)
    {
        Vector2 side = Side(image.FillOrigin);
        (Vector2 pivot, float sweep) = image.FillMethod switch
        {
            FillMethod.Radial90 => (new Vector2(side.X > 0 ? 1 : -1, side.Y > 0 ? 1 : -1), 90),
            FillMethod.Radial180 => (side.Y != 0 ? new Vector2(0, side.Y) : side, 180),
            _ => (Vector2.Zero, 360f),
        };
        // The hand's way lies evenly around the direction from the pivot into the picture.
        Vector2 inward = pivot == Vector2.Zero ? -side : -pivot;
        float direction = image.FillClockwise ? -1 : 1;
        float middle = MathHelper.ToDegrees(MathF.Atan2(inward.Y, inward.X));
        float start = middle - direction * sweep / 2, end = start + direction * sweep * image.FillAmount;

        int centre = Add(Vector2.Zero), last = Add(OnSquare(start));
        // The picture's corners lie at odd multiples of 45 degrees.
        float corner = direction * ((MathF.Floor((direction * start - 45) / 90 + 0.001f) + 1) * 90 + 45);
        for (; direction * (end - corner) > 0.01f; corner += direction * 90) Join(OnSquare(corner));
        Join(OnSquare(end));

        void Join(Vector2 at)
        {
            int next = Add(at);
            shape.Triangle(centre, last, next);
            last = next;
        }

        int Add(Vector2 at)
        {
            // An axis along which the pivot lies in the middle has a square on both sides of it.
            float x = pivot.X == 0 ? (at.X + 1) / 2 : pivot.X < 0 ? at.X : 1 + at.X;
            float y = pivot.Y == 0 ? (at.Y + 1) / 2 : pivot.Y < 0 ? at.Y : 1 + at.Y;
            return shape.Corner(
                new Vector2(area.X + x * area.Width, area.Y + y * area.Height),
                new Vector2(source.X + x * source.Width, source.Far - y * source.Height), image.Color);
        }
    }

    static Vector2 OnSquare(float degrees)
    {
        (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(degrees));
        return new Vector2(cos, sin) / Math.Max(MathF.Abs(cos), MathF.Abs(sin));
    }

    static Vector2 Side(FillOrigin origin) => origin switch
    {
        FillOrigin.Bottom => new(0, -1),
        FillOrigin.Right => new(1, 0),
        FillOrigin.Top => new(0, 1),
        FillOrigin.Left => new(-1, 0),
        FillOrigin.BottomLeft => new(-1, -1),
        FillOrigin.BottomRight => new(1, -1),
        FillOrigin.TopRight => new(1, 1),
        _ => new(-1, 1),
    };
}
