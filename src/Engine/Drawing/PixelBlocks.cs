namespace Pao.Engine;

/// <summary>A picture's pixels on their way to the graphics card, some rows at a time.</summary>
/// <remarks>
/// Unpacked ones lie in memory that is lent for a moment: new memory for each picture would take longer than all else, and stay.
/// </remarks>
sealed class PixelBlocks : IDisposable
{
    readonly byte[][] blocks;
    readonly int height, rowLength;
    readonly bool areLent;

    PixelBlocks(byte[][] blocks, int width, int height, bool areLent)
    {
        this.blocks = blocks;
        this.height = height;
        rowLength = width * 4;
        this.areLent = areLent;
    }

    int RowsInBlock => BlockMemory.BlockLength / rowLength;

    /// <summary>The length of each block but the last, so that it holds whole rows.</summary>
    public static int LengthFor(int width) => BlockMemory.BlockLength / (width * 4) * width * 4;

    public static PixelBlocks Of(byte[] pixels, int width, int height) => new([pixels], width, height, areLent: false);

    /// <param name="blocks">From <see cref="BlockMemory"/>, which gets them back.</param>
    public static PixelBlocks Lent(byte[][] blocks, int width, int height) => new(blocks, width, height, areLent: true);

    /// <summary>The pixels from a row on: an array, where in it they begin, and how many rows to take at once.</summary>
    public (byte[] Pixels, int Start, int Rows) From(int row)
    {
        int rows = Math.Min(RowsInBlock - row % RowsInBlock, height - row);
        return areLent ? (blocks[row / RowsInBlock], row % RowsInBlock * rowLength, rows) : (blocks[0], row * rowLength, rows);
    }

    public void Dispose()
    {
        if (!areLent) return;
        foreach (byte[] block in blocks) BlockMemory.GiveBack(block);
    }
}
