/*
 * Checks how Drawing turns an SVG file into pieces with places, pages of pixels, palettes and
 * patterns, and what it does with broken input. Some tests load the program's own drawings, others
 * write a small one to a temporary folder. Each test listens to the log from its constructor to
 * Dispose, so that it can count the entries its own loads cause. Scale and the log are shared by
 * the process and are put back after use.
 */
namespace Pao.Tests;

public sealed class DrawingTests : IDisposable
{
    const string Kitchen = "Rooms/Kitchen/kitchen.svg", Meadow = "Rooms/Meadow/meadow.svg", Nuli = "Shell/Characters/nuli.svg";

    readonly List<LogEntry> errors = [];
    readonly string folder = Directory.CreateTempSubdirectory("drawings").FullName;

    public DrawingTests() => Log.Written += Note;

    public void Dispose()
    {
        Log.Written -= Note;
        // The broken drawings below log errors on purpose; they must not remain in the log's count
        // for other tests.
        Log.Reset();
        Directory.Delete(folder, recursive: true);
    }

    void Note(LogEntry entry) => errors.Add(entry);

    /// <summary>
    /// This name hides System.IO.File within the class, hence the full name below. Each call writes
    /// to the same path, so a test can have only one such drawing at a time.
    /// </summary>
    string File(string svg)
    {
        string path = Path.Combine(folder, "test.svg");
        System.IO.File.WriteAllText(path, svg);
        return path;
    }

    [Fact]
    public void Pieces_stand_where_they_were_drawn()
    {
        Drawing kitchen = Drawing.Load(Kitchen);
        Piece door = kitchen.Piece("fridge-door");

        Assert.Equal((1920, 1080), (kitchen.Width, kitchen.Height));
        Assert.Equal(new Vector2(84, 560), door.Pivot);
        Assert.InRange(door.X, 70, 80);
        Assert.InRange(door.Y + door.Height, 836, 850);
        Assert.Equal("cat", kitchen.Piece("cat-head").Parent);
        Assert.Equal(0.9f, kitchen.Piece("layer-view").Depth);
        Assert.True(Drawing.Load(Nuli).Piece("mouth-laugh").Hidden);
    }

    [Fact]
    public void Everything_is_listed_in_painting_order()
    {
        string[] order = [.. Drawing.Load(Meadow).Pieces.Select(piece => piece.Id)];
        string[] expected =
            ["layer-sky", "layer-far", "sheep-cloud", "layer-mid", "teapot", Drawing.Background, "tree", "frog",
                "layer-near", "flowers-near"];
        // Only the listed pieces are compared, so others may be added to the meadow without
        // breaking this. The background has a place of its own in the order, between the teapot
        // and the tree.
        Assert.Equal(expected, order.Where(expected.Contains));
    }

    [Fact]
    public void A_group_without_shapes_spans_what_hangs_on_it()
    {
        Drawing kitchen = Drawing.Load(Kitchen);
        Piece cat = kitchen.Piece("cat"), tail = kitchen.Piece("cat-tail");
        Assert.False(cat.HasPicture);
        // The cat has no shapes of its own, so its right edge must come from the piece that
        // reaches furthest to the right, its tail.
        Assert.Equal(tail.X + tail.Width, cat.X + cat.Width);
        Assert.InRange(cat.Pivot.X, 200, 220);
    }

    [Theory]
    [InlineData(0.5f), InlineData(1f), InlineData(1.5f)]
    public void A_piece_names_its_own_part_of_a_page(float scale)
    {
        // The scale is read from a static property, so it is set before the load and back to 1
        // before the first assertion can fail.
        Drawing.Scale = scale;
        Drawing drawing = Drawing.Load(File("""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 600">
              <path d="M0 0H800V600H0Z" fill="#F7E7C9"/>
              <g id="red"><path d="M100 100H300V200H100Z" fill="#DE5B47"/></g>
              <g transform="translate(400 300)"><g id="blue"><path d="M0 0H100V200H0Z" fill="#41709B"/></g></g>
            </svg>
            """));
        Drawing.Scale = 1;

        // Places stay in drawing units at each scale. Red spans 100 to 300 and 100 to 200, so its
        // middle is 200, 150. Blue is moved by 400, 300 and is 100 by 200, so its middle is 450,
        // 400.
        AssertMiddle(drawing.Piece("red"), 200, 150, 0xDE, 0x5B, 0x47);
        AssertMiddle(drawing.Piece("blue"), 450, 400, 0x41, 0x70, 0x9B);
        Assert.Same(drawing.Piece("red").Page, drawing.Piece("blue").Page);
        Assert.NotSame(drawing.Piece("red").Page, drawing.Piece(Drawing.Background).Page);

        void AssertMiddle(Piece piece, float x, float y, int red, int green, int blue)
        {
            Assert.InRange(piece.X + piece.Width / 2, x - 4, x + 4);
            Assert.InRange(piece.Y + piece.Height / 2, y - 4, y + 4);
            Picture picture = piece.Picture;
            // Four bytes per pixel, row after row: this is the pixel in the middle. The colour may
            // be off by 25, because paint is not quite even, but it must be opaque.
            ReadOnlySpan<byte> pixel = picture.Pixels.AsSpan((picture.Height / 2 * picture.Width + picture.Width / 2) * 4, 4);
            Assert.InRange(pixel[0], red - 25, red + 25);
            Assert.InRange(pixel[1], green - 25, green + 25);
            Assert.InRange(pixel[2], blue - 25, blue + 25);
            Assert.Equal(255, pixel[3]);
            Assert.Equal(0, picture.Pixels[3]);   // the corner lies outside the shape, and outside its neighbours
        }
    }

    [Theory]
    [InlineData("night"), InlineData("spring"), InlineData("autumn"), InlineData("winter")]
    public void Every_palette_has_the_same_pages_in_other_colours(string palette)
    {
        Drawing day = Drawing.Load(Meadow), other = Drawing.Load(Meadow, palette);

        // Since pieces have the same page and source rectangle in each palette, another palette
        // can be shown by exchanging the pages alone.
        Assert.Equal(day.Pieces.Select(piece => (piece.Id, piece.PageNumber, piece.Source)),
            other.Pieces.Select(piece => (piece.Id, piece.PageNumber, piece.Source)));
        Assert.Equal(day.Pages.Select(page => (page.Width, page.Height)), other.Pages.Select(page => (page.Width, page.Height)));
        // One differing page is enough, as a page may hold nothing that the palette changes.
        Assert.Contains(day.Pages.Zip(other.Pages), pages => !pages.First.Pixels.AsSpan().SequenceEqual(pages.Second.Pixels));
        Assert.Empty(errors);
    }

    [Fact]
    public void Many_threads_get_one_drawing()
    {
        // The new id makes this content unlike any other, so nothing that was painted earlier can
        // be served in its place.
        string file = File($"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 60"><circle id="{Guid.NewGuid()}" cx="40" cy="30" r="20"/></svg>
            """);
        var drawings = new Drawing[32];
        // All 32 loads ask for the same file at about the same time, and each must get the same
        // object.
        Parallel.For(0, drawings.Length, i => drawings[i] = Drawing.Load(file));
        Assert.Single(drawings.Distinct());
    }

    /// <summary>They do wait for it when the first thing is painted.</summary>
    [Fact]
    public void The_grain_of_paint_is_made_while_all_other_threads_wait() => DoWhileAllThreadsWait(() => Noise.Tile(1, (40, 1f)));

    /// <summary>They do when many scenes that are built at once show the same thing.</summary>
    [Fact]
    public void A_drawing_is_painted_while_all_other_threads_wait()
    {
        string file = File($"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 600"><circle id="{Guid.NewGuid()}" cx="400" cy="300" r="200"/></svg>
            """);
        DoWhileAllThreadsWait(() => Assert.NotEmpty(Drawing.Load(file).Pages[0].Pixels));
    }

    /// <summary>
    /// Fills the thread pool with waiting work and then runs the action on a thread of its own. An
    /// action that needs the pool to go on would get no thread and not finish in time.
    /// </summary>
    static void DoWhileAllThreadsWait(Action work)
    {
        var done = new ManualResetEvent(false);
        // The pool adds a thread now and then: it must not run out of those that wait.
        for (int i = 0; i < 1000; i++) ThreadPool.QueueUserWorkItem(_ => done.WaitOne());
        // Not a task: that would itself have to queue behind the thousand that wait.
        var worker = new Thread(() => work());
        worker.Start();
        bool isDone = worker.Join(TimeSpan.FromSeconds(30));
        // Comes before the assertion, so that the waiting threads are let go even if the work got
        // stuck.
        done.Set();
        Assert.True(isDone);
    }

    [Theory]
    [InlineData("""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 60"><g></svg>""", "'g'")]
    [InlineData("""<svg xmlns="http://www.w3.org/2000/svg"><circle r="20"/></svg>""", "viewBox")]
    [InlineData("""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 60"/>""", "nothing")]
    [InlineData("""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 60"><g id="a" data-pivot="1"><circle r="20"/></g></svg>""",
        "data-pivot")]
    [InlineData(null, "test.svg")]
    public void A_broken_drawing_is_an_error_and_a_card(string? svg, string reason)
    {
        // Without a text no file is written, so the last row loads a path that does not exist.
        Drawing drawing = Drawing.Load(svg is null ? Path.Combine(folder, "test.svg") : File(svg));

        // Asking a broken drawing for a piece still gives a picture, and adds no second error to
        // the one from loading.
        Assert.True(drawing.Piece("missing").HasPicture);
        LogEntry error = Assert.Single(errors);
        Assert.Contains("test.svg", error.Text);
        Assert.Contains(reason, error.Text);
    }

    [Fact]
    public void An_unknown_piece_is_an_error_and_a_card()
    {
        // Here the drawing itself is intact, so the error comes from asking for the piece, and it
        // must name both the file and the piece.
        Piece piece = Drawing.Load(Kitchen).Piece("dragon");

        Assert.True(piece.HasPicture);
        string error = Assert.Single(errors).Text;
        Assert.Contains("kitchen.svg", error);
        Assert.Contains("dragon", error);
    }

    [Fact]
    public void A_pattern_is_as_large_as_its_piece_and_has_no_seam()
    {
        // A pole that reaches beyond the right edge, on a plain ground.
        string svg = File("""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1920 1080">
            <g id="sand"><rect x="101" y="203" width="210" height="150" fill="#7DAA57"/>
            <path d="M291 213h40v10h-40z" fill="#3A2A44"/></g></svg>
            """);
        (Picture tile, Point size) = Drawing.Load(svg).Pattern("sand");
        // The size is that of the rectangle, 210 by 150, although the pole makes the whole piece
        // 230 wide.
        Assert.Equal(new Point(210, 150), size);
        Assert.Equal((210, 150), (tile.Width, tile.Height));
        Assert.All(tile.Pixels.Where((_, i) => i % 4 == 3), alpha => Assert.Equal(255, alpha));
        // The pole runs from 291 to 331 and the ground ends at 311. In the tile it covers 190 to
        // 210 and goes on at 0 to 20, so these four points are dark. At 183 and 30 the ground
        // shows, with a green of about 170.
        Assert.All([195, 205, 5, 15], x => Assert.InRange(tile.Pixel(x, 15).G, 0, 80));
        Assert.All([183, 30], x => Assert.InRange(tile.Pixel(x, 15).G, 130, 200));

        // Over the edge, colours differ no more than inside.
        int[] rows = [.. Enumerable.Range(60, 80)], columns = [.. Enumerable.Range(40, 130)];
        // Column 209 meets column 0 when tiles lie side by side. That step is compared with the
        // one between 104 and 105, with 30 percent to spare for the grain. Rows 60 to 139 keep
        // clear of the pole, which would hide a seam in its own contrast.
        Assert.InRange(rows.Average(y => Difference(tile.Pixel(209, y), tile.Pixel(0, y))), 0,
            1.3 * rows.Average(y => Difference(tile.Pixel(104, y), tile.Pixel(105, y))));
        Assert.InRange(columns.Average(x => Difference(tile.Pixel(x, 149), tile.Pixel(x, 0))), 0,
            1.3 * columns.Average(x => Difference(tile.Pixel(x, 74), tile.Pixel(x, 75))));

        static int Difference(Color a, Color b) => Math.Abs(a.R - b.R) + Math.Abs(a.G - b.G) + Math.Abs(a.B - b.B);
    }

    [Fact]
    public void One_thin_shape_is_a_pattern_too()
    {
        string svg = File("""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1920 1080">
            <g id="rope"><path d="M10 10H110V12H10Z" fill="#DE5B47"/></g></svg>
            """);
        (Picture tile, Point size) = Drawing.Load(svg).Pattern("rope");
        // The tile of a rope 100 long and 2 high has hardly any inside, so each pixel lies at an
        // edge and must still have the full red of the fill, about 222.
        Assert.Equal(new Point(100, 2), size);
        Assert.All(tile.Pixels.Chunk(4), pixel => Assert.InRange(pixel[0], 180, 255));
    }
}
