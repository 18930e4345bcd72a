/*
 * Checks the store of painted drawings on disk, both through Drawing and directly through
 * DrawingCache. The tests cover reading back, damaged files, several writers at once, and the
 * removal of old files. Each test works in its own temporary folder. Drawing.CacheFolder is shared
 * by the whole process, so it is remembered at the start and put back at the end.
 */
namespace Pao.Tests;

public sealed class DrawingCacheTests : IDisposable
{
    const string Icons = "Rooms/Shared/icons.svg";

    readonly string folder = Directory.CreateTempSubdirectory("drawings").FullName, usual = Drawing.CacheFolder;

    public void Dispose()
    {
        // Put back before the folder is deleted, so that Drawing is not left pointing at a folder
        // that is gone.
        Drawing.CacheFolder = usual;
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>As a new run of the program would load it.</summary>
    Drawing LoadAfresh()
    {
        // Setting the folder, even to the same path, has to make Drawing forget what it holds in
        // memory: the tests rely on getting another object from the next load.
        Drawing.CacheFolder = folder;
        return Drawing.Load(Icons);
    }

    [Fact]
    public void A_painted_drawing_is_read_back_as_it_was()
    {
        Drawing painted = LoadAfresh();
        painted.Prepare();

        Drawing read = LoadAfresh();
        Assert.NotSame(painted, read);
        Assert.Equal(Places(painted), Places(read));
        Assert.All(painted.Pages.Zip(read.Pages), pages => Assert.Equal(pages.First.Pixels, pages.Second.Pixels));

        // The pages are replaced by zeros of the same length in valid files. If the next load
        // shows zeros, its pixels came from the disk and were not painted again.
        foreach (string page in Directory.GetFiles(folder, "*.page")) PackedFile.Write(page, new byte[PackedFile.Read(page).Length]);
        Assert.All(LoadAfresh().Pages, page => Assert.False(page.Pixels.AsSpan().ContainsAnyExcept((byte)0)));

        // The page is a different object after each load, so it is taken out before the pieces are
        // compared by value.
        static IEnumerable<Piece> Places(Drawing drawing) => drawing.Pieces.Select(piece => piece with { Page = null! });
    }

    [Theory]
    [InlineData(0), InlineData(3), InlineData(100)]
    public void A_damaged_file_is_painted_again(int keptPercent)
    {
        byte[] painted = LoadAfresh().Pages[0].Pixels;
        foreach (string file in Directory.GetFiles(folder))
        {
            byte[] bytes = File.ReadAllBytes(file);
            // At 100 percent this flipped bit is the only damage. At 0 and 3 percent the byte is
            // cut off again, and what is tested is an empty or a short file.
            bytes[^5] ^= 64;
            File.WriteAllBytes(file, bytes[..(bytes.Length * keptPercent / 100)]);
        }

        // A damaged file is no error for the log: the drawing is painted again and the count stays
        // as it was.
        int errors = Log.ErrorCount;
        Assert.Equal(painted, LoadAfresh().Pages[0].Pixels);
        Assert.Equal(errors, Log.ErrorCount);
    }

    [Fact]
    public void One_damaged_bit_anywhere_in_a_file_is_noticed()
    {
        var cache = new DrawingCache(folder);
        cache.Write("page", [.. Enumerable.Range(0, 2048).Select(i => (byte)(i / 50))], blockLength: 1024);
        string path = Path.Combine(folder, "page");
        byte[] good = File.ReadAllBytes(path);
        for (int bit = 0; bit < good.Length * 8; bit++)
        {
            byte[] damaged = [.. good];
            // Each round starts from the good bytes, so exactly one bit is wrong: bit 11, for
            // example, is 1 << 3 in byte 1. Both ways of reading must then give null.
            damaged[bit / 8] ^= (byte)(1 << bit % 8);
            File.WriteAllBytes(path, damaged);
            Assert.True(cache.Read("page") is null && cache.ReadBlocks("page", 2048, 1024) is null, $"Bit {bit} of {good.Length * 8}");
        }
    }

    [Fact]
    public void Two_programs_may_write_and_read_the_same_file()
    {
        DrawingCache one = new(folder), other = new(folder);
        byte[] content = [.. Enumerable.Range(0, 3_000_000).Select(i => (byte)(i / 7))];
        one.Write("page", content);
        Parallel.For(0, 40, i =>
        {
            // Of 40 turns 10 write, five through each cache, and 30 read. A read that finds
            // nothing gives an empty span here and fails, so the file must stay whole and present
            // while it is replaced.
            if (i % 4 == 0) (i % 8 == 0 ? one : other).Write("page", content);
            else Assert.True(content.AsSpan().SequenceEqual(other.Read("page")));
        });
        Assert.Single(Directory.GetFiles(folder));
    }

    [Fact]
    public void The_longest_unused_files_make_room()
    {
        // Random bytes do not pack well, so each file takes about 1000 bytes: three fit into 3500,
        // and a fourth makes one go.
        var random = new byte[1000];
        new Random(1).NextBytes(random);
        var cache = new DrawingCache(folder, maxBytes: 3500);
        foreach (string name in (string[])["a", "b", "c"])
        {
            cache.Write(name, random);
            File.SetLastWriteTimeUtc(Path.Combine(folder, name), DateTime.UtcNow.AddDays(-(name == "a" ? 3 : 2)));
        }
        // 'a' has the oldest date, so it would be the first to go. Reading it must count as use,
        // which leaves 'b' or 'c' to make room for 'd'.
        cache.Read("a");
        cache.Write("d", random);

        Assert.NotNull(cache.Read("a"));
        Assert.NotNull(cache.Read("d"));
        Assert.Equal(3, Directory.GetFiles(folder).Length);
    }

    [Fact]
    public void What_an_ended_program_left_half_written_goes_away()
    {
        // Age tells the two apart: one hour old is a leftover, while a new one may belong to a
        // program that is still writing.
        string left = Path.Combine(folder, "left.tmp"), beingWritten = Path.Combine(folder, "new.tmp");
        File.WriteAllText(left, "");
        File.WriteAllText(beingWritten, "");
        File.SetLastWriteTimeUtc(left, DateTime.UtcNow.AddHours(-1));
        new DrawingCache(folder).Write("a", [1]);
        Assert.False(File.Exists(left));
        Assert.True(File.Exists(beingWritten));
    }

    [Fact]
    public void Programs_that_make_room_at_the_same_time_do_not_disturb_each_other()
    {
        var content = new byte[1000];
        new Random(1).NextBytes(content);
        int warnings = 0;
        void Count(LogEntry entry) => Interlocked.Increment(ref warnings);
        Log.Written += Count;
        Parallel.For(0, 8, program =>
        {
            var cache = new DrawingCache(folder, maxBytes: 5000);
            for (int i = 0; i < 100; i++)
            {
                cache.Write($"{program * i % 30}", content);
                // Thirty names compete for room for about five files, so another program may have
                // removed this one. Null is fine, but a part of the content is not.
                Assert.True(cache.Read($"{i % 30}") is null or { Length: 1000 });
            }
        });
        Log.Written -= Count;
        Assert.Equal(0, warnings);
    }
}
