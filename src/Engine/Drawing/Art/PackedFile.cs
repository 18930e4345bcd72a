using System.Buffers;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using K4os.Compression.LZ4;
using Microsoft.Win32.SafeHandles;

namespace Pao.Engine;

/// <summary>Bytes on disk, compressed in blocks that are read and unpacked side by side: most of the time goes into touching new memory.</summary>
/// <remarks>The length of the content, then the header of each block, then the blocks.</remarks>
static class PackedFile
{
    const int BlockSize = 1 << 20;

    [StructLayout(LayoutKind.Sequential, Pack = 4)]
    record struct Block(long Start, int Length, ulong Checksum);

    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public static byte[] Read(string path)
    {
        using SafeFileHandle file = File.OpenHandle(path, options: FileOptions.RandomAccess);
        int length = 0;
        Fill(file, MemoryMarshal.AsBytes(new Span<int>(ref length)), 0);
        if (length < 0 || length / 256 > RandomAccess.GetLength(file)) throw new InvalidDataException(path);   // LZ4 packs 255 : 1 at best

        var blocks = new Block[BlockCount(length)];
        Fill(file, MemoryMarshal.AsBytes(blocks.AsSpan()), sizeof(int));
        byte[] content = GC.AllocateUninitializedArray<byte>(length);
        bool damaged = false;
        Parallel.For(0, blocks.Length, i =>
        {
            if (!Unpack(file, blocks[i], content.AsSpan(BlockOf(i, length)))) damaged = true;
        });
        return damaged ? throw new InvalidDataException(path) : content;
    }

    public static void Write(string path, byte[] content)
    {
        var packed = new byte[BlockCount(content.Length)][];
        Parallel.For(0, packed.Length, i =>
        {
            ReadOnlySpan<byte> block = content.AsSpan(BlockOf(i, content.Length));
            byte[] buffer = ArrayPool<byte>.Shared.Rent(LZ4Codec.MaximumOutputSize(block.Length));
            packed[i] = buffer[..LZ4Codec.Encode(block, buffer)];
            ArrayPool<byte>.Shared.Return(buffer);
        });

        var blocks = new Block[packed.Length];
        long start = sizeof(int) + MemoryMarshal.AsBytes(blocks.AsSpan()).Length;
        for (int i = 0; i < blocks.Length; i++)
        {
            blocks[i] = new(start, packed[i].Length, Checksum(packed[i]));
            start += packed[i].Length;
        }

        using FileStream file = File.Create(path);
        file.Write(BitConverter.GetBytes(content.Length));
        file.Write(MemoryMarshal.AsBytes(blocks.AsSpan()));
        foreach (byte[] block in packed) file.Write(block);
    }

    static int BlockCount(int length) => (length + BlockSize - 1) / BlockSize;

    static Range BlockOf(int index, int length) => (index * BlockSize)..Math.Min(length, (index + 1) * BlockSize);

    static bool Unpack(SafeFileHandle file, Block block, Span<byte> to)
    {
        if (block.Length < 0 || block.Length > LZ4Codec.MaximumOutputSize(BlockSize)) return false;
        byte[] buffer = ArrayPool<byte>.Shared.Rent(block.Length);
        Span<byte> packed = buffer.AsSpan(0, block.Length);
        bool good = RandomAccess.Read(file, packed, block.Start) == block.Length
            && Checksum(packed) == block.Checksum
            && LZ4Codec.Decode(packed, to) == to.Length;
        ArrayPool<byte>.Shared.Return(buffer);
        return good;
    }

    static void Fill(SafeFileHandle file, Span<byte> to, long from)
    {
        if (RandomAccess.Read(file, to, from) != to.Length) throw new InvalidDataException("the file is too short");
    }

    static ulong Checksum(ReadOnlySpan<byte> bytes)
    {
        Span<byte> hash = stackalloc byte[SHA256.HashSizeInBytes];
        SHA256.HashData(bytes, hash);
        return BitConverter.ToUInt64(hash);
    }
}
