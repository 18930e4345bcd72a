using System.Runtime.InteropServices;
using System.Security.Cryptography;
using K4os.Compression.LZ4;
using Microsoft.Win32.SafeHandles;

namespace Pao.Engine;

/// <summary>
/// Bytes on disk, compressed in blocks that are read and unpacked side by side: most of the time goes into touching new memory.
/// </summary>
/// <remarks>
/// The length of the content and of a block, then the header of each block, then the checksum of all that, then the blocks.
/// </remarks>
static class PackedFile
{
    [StructLayout(LayoutKind.Sequential, Pack = 4)]
    record struct Block(long Start, int Length, ulong Checksum);

    record struct Header(int Length, int BlockLength);

    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public static byte[] Read(string path)
    {
        using SafeFileHandle file = File.OpenHandle(path, options: FileOptions.RandomAccess);
        (Header header, Block[] blocks) = ReadHeaders(file);
        byte[] content = GC.AllocateUninitializedArray<byte>(header.Length);
        Unpack(file, blocks, i => content.AsSpan(BlockOf(i, header)));
        return content;
    }

    /// <summary>The blocks of a file, each in an array from <see cref="BlockMemory"/>.</summary>
    /// <exception cref="InvalidDataException">The file is damaged, or not of this length and in such blocks.</exception>
    public static byte[][] ReadBlocks(string path, int length, int blockLength)
    {
        using SafeFileHandle file = File.OpenHandle(path, options: FileOptions.RandomAccess);
        (Header header, Block[] blocks) = ReadHeaders(file);
        if (header != new Header(length, blockLength)) throw new InvalidDataException(path);
        var content = new byte[blocks.Length][];
        Unpack(file, blocks, i =>
        {
            content[i] = BlockMemory.Take();
            (int start, int end) = (BlockOf(i, header).Start.Value, BlockOf(i, header).End.Value);
            return content[i].AsSpan(0, end - start);
        });
        return content;
    }

    public static void Write(string path, byte[] content, int blockLength = BlockMemory.BlockLength)
    {
        var header = new Header(content.Length, blockLength);
        var packed = new byte[BlockCount(header)][];
        SideBySide.For(packed.Length, i =>
        {
            ReadOnlySpan<byte> block = content.AsSpan(BlockOf(i, header));
            byte[] buffer = BlockMemory.Take();
            packed[i] = buffer[..LZ4Codec.Encode(block, buffer)];
            BlockMemory.GiveBack(buffer);
        });

        var blocks = new Block[packed.Length];
        long start = Marshal.SizeOf<Header>() + MemoryMarshal.AsBytes(blocks.AsSpan()).Length + sizeof(ulong);
        for (int i = 0; i < blocks.Length; i++)
        {
            blocks[i] = new(start, packed[i].Length, Checksum(packed[i]));
            start += packed[i].Length;
        }

        using FileStream file = File.Create(path);
        file.Write(MemoryMarshal.AsBytes(new Span<Header>(ref header)));
        file.Write(MemoryMarshal.AsBytes(blocks.AsSpan()));
        file.Write(BitConverter.GetBytes(Checksum(header, blocks)));
        foreach (byte[] block in packed) file.Write(block);
    }

    static (Header, Block[]) ReadHeaders(SafeFileHandle file)
    {
        Header header = default;
        Fill(file, MemoryMarshal.AsBytes(new Span<Header>(ref header)), 0);
        if (header.Length < 0 || header.BlockLength <= 0 || BlockCount(header) > RandomAccess.GetLength(file) / Marshal.SizeOf<Block>())
            throw new InvalidDataException("the header is damaged");
        var blocks = new Block[BlockCount(header)];
        Span<byte> bytes = MemoryMarshal.AsBytes(blocks.AsSpan()), checksum = stackalloc byte[sizeof(ulong)];
        Fill(file, bytes, Marshal.SizeOf<Header>());
        Fill(file, checksum, Marshal.SizeOf<Header>() + bytes.Length);
        if (BitConverter.ToUInt64(checksum) != Checksum(header, blocks)) throw new InvalidDataException("the header is damaged");
        return (header, blocks);
    }

    static long BlockCount(Header header) => (header.Length + (long)header.BlockLength - 1) / header.BlockLength;

    static Range BlockOf(int index, Header header) =>
        (index * header.BlockLength)..Math.Min(header.Length, (index + 1) * header.BlockLength);

    delegate Span<byte> PlaceOf(int block);

    static void Unpack(SafeFileHandle file, Block[] blocks, PlaceOf place)
    {
        bool damaged = false;
        SideBySide.For(blocks.Length, i =>
        {
            if (!Unpack(file, blocks[i], place(i))) damaged = true;
        });
        if (damaged) throw new InvalidDataException("a block is damaged");
    }

    static bool Unpack(SafeFileHandle file, Block block, Span<byte> to)
    {
        if (block.Length < 0 || block.Length > LZ4Codec.MaximumOutputSize(to.Length)) return false;
        byte[] buffer = BlockMemory.Take();
        Span<byte> packed = buffer.AsSpan(0, block.Length);
        bool good = RandomAccess.Read(file, packed, block.Start) == block.Length
            && Checksum(packed) == block.Checksum
            && LZ4Codec.Decode(packed, to) == to.Length;
        BlockMemory.GiveBack(buffer);
        return good;
    }

    static void Fill(SafeFileHandle file, Span<byte> to, long from)
    {
        if (RandomAccess.Read(file, to, from) != to.Length) throw new InvalidDataException("the file is too short");
    }

    static ulong Checksum(Header header, Block[] blocks) =>
        Checksum([.. MemoryMarshal.AsBytes(new Span<Header>(ref header)), .. MemoryMarshal.AsBytes(blocks.AsSpan())]);

    static ulong Checksum(ReadOnlySpan<byte> bytes)
    {
        Span<byte> hash = stackalloc byte[SHA256.HashSizeInBytes];
        SHA256.HashData(bytes, hash);
        return BitConverter.ToUInt64(hash);
    }
}
