namespace Pao.Engine;

/// <summary>Layouts on disk. Written by hand: reading one takes less than a millisecond, the first time too.</summary>
sealed partial record Layout
{
    public byte[] ToBytes()
    {
        var stream = new MemoryStream();
        using var to = new BinaryWriter(stream);
        to.Write(Width);
        to.Write(Height);
        to.Write(Scale);
        to.Write(Pages.Length);
        foreach (Point page in Pages)
        {
            to.Write(page.X);
            to.Write(page.Y);
        }
        to.Write(Pieces.Length);
        foreach (Piece piece in Pieces)
        {
            to.Write(piece.Id);
            to.Write(piece.Parent ?? "");
            to.Write(piece.Hidden);
            to.Write(piece.PageNumber);
            foreach (float number in (float[])[piece.Depth, piece.X, piece.Y, piece.Width, piece.Height, piece.Pivot.X, piece.Pivot.Y])
                to.Write(number);
            foreach (int number in (int[])[piece.Source.X, piece.Source.Y, piece.Source.Width, piece.Source.Height]) to.Write(number);
            to.Write(piece.Ink?.Columns ?? 0);
            if (piece.Ink is not { } ink) continue;
            to.Write(ink.Rows);
            to.Write(ink.Bits);
        }
        return stream.ToArray();
    }

    public static Layout FromBytes(byte[] bytes)
    {
        using var from = new BinaryReader(new MemoryStream(bytes));
        float Number() => from.ReadSingle();
        int Whole() => from.ReadInt32();
        Ink? Outline(int columns)
        {
            if (columns == 0) return null;
            int rows = Whole();
            return new(columns, rows, from.ReadBytes((columns * rows + 7) / 8));
        }

        return new(Number(), Number(), Number(),
            [.. Enumerable.Range(0, Whole()).Select(_ => new Point(Whole(), Whole()))],
            [.. Enumerable.Range(0, Whole()).Select(_ => new Piece
            {
                Id = from.ReadString(),
                Parent = from.ReadString() is { Length: > 0 } parent ? parent : null,
                Hidden = from.ReadBoolean(),
                PageNumber = Whole(),
                Depth = Number(),
                X = Number(), Y = Number(), Width = Number(), Height = Number(),
                Pivot = new(Number(), Number()),
                Source = new(Whole(), Whole(), Whole(), Whole()),
                Ink = Outline(Whole()),
            })]);
    }
}
