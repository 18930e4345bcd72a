using System.Collections.Concurrent;
using K4os.Compression.LZ4;

namespace Pao.Engine;

/// <summary>
/// Arrays for a block of a packed file each, packed or not, used again and again: new memory costs more than unpacking into it.
/// </summary>
static class BlockMemory
{
    public const int BlockLength = 1 << 20;

    const int MostWaiting = 16;

    static readonly int length = LZ4Codec.MaximumOutputSize(BlockLength);
    static readonly ConcurrentBag<byte[]> waiting = [];

    public static byte[] Take() => waiting.TryTake(out byte[]? block) ? block : GC.AllocateUninitializedArray<byte>(length);

    public static void GiveBack(byte[] block)
    {
        if (waiting.Count < MostWaiting) waiting.Add(block);
    }
}
