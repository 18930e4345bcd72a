/*
 * Tries the components that swap, recolour or blend pictures, on objects in a stage that starts
 * with only a camera. Card makes sprites that are told apart by name, and Shown reads that name
 * back through IPictured, so the same check serves sprite renderers and canvas images. Repeat
 * makes a change several times and collects the results, which lets an order of pictures be
 * compared with a list. Depending on the component, a change comes from a tap, a direct call,
 * switching the object on or passing frames.
 */
namespace Pao.Tests;

public sealed class PicturePropTests : IDisposable
{
    readonly Stage stage = Stage.Open(scene => scene.AddCamera());

    public void Dispose() => stage.Dispose();

    static Sprite Card(string name, float size = 1) => new() { Name = name, Texture = Texture.White, Size = new Vector2(size) };

    static GameObject Show(Sprite? sprite = null)
    {
        var piece = new GameObject("piece");
        piece.Add(new SpriteRenderer { Sprite = sprite });
        return piece;
    }

    /// <summary>
    /// An empty slot becomes "nothing", so a missing picture can be compared as text like the
    /// others.
    /// </summary>
    static string Shown(Component on) => on.Need<IPictured>().Sprite?.Name ?? "nothing";

    static string[] Repeat(int times, Func<string> what) => [.. Enumerable.Range(0, times).Select(_ => what())];

    [Fact]
    public void A_tap_toggles_between_two_pictures_with_their_sounds()
    {
        GameObject lid = Show(Card("shut"));
        // The lid starts out shut, so the first tap must bring the secondary picture and sound,
        // and the second tap the primary ones.
        ToggleSprite toggle = lid.AddOnTap(new ToggleSprite
        {
            primarySprite = Card("shut"),
            secondarySprite = Card("open"),
            primaryAudio = new Clip(9000, name: "clap"),
            secondaryAudio = new Clip(9000, name: "creak"),
        }, t => t.ToggleBetween());
        stage.Tap(lid);
        Assert.Equal(("open", "creak"), (Shown(toggle), lid.Need<AudioSource>().Clip!.Name));
        stage.Tap(lid);
        Assert.Equal(("shut", "clap"), (Shown(toggle), lid.Need<AudioSource>().Clip!.Name));
    }

    [Fact]
    public void Pictures_of_a_list_come_in_turn_or_by_number()
    {
        ChangeSVG face = Show().Add(new ChangeSVG { sprites = [Card("a"), Card("b"), Card("c")] });
        // Index 1 is b, so the turn goes on with c and then wraps round to a.
        face.SwitchSVGSprite(1);
        Assert.Equal(["c", "a", "b"], Repeat(3, () =>
        {
            face.SwitchToNext();
            return Shown(face);
        }));
    }

    [Fact]
    public void Chance_never_shows_the_same_picture_twice_and_shows_them_all()
    {
        RandomSprite hat = Show().Add(new RandomSprite { sprites = [Card("a"), Card("b"), Card("c")] });
        // Sixty draws from three pictures leave practically no chance that one is missing by
        // accident in the count below.
        string[] shown = Repeat(60, () =>
        {
            hat.ChangeSprite();
            return Shown(hat);
        });
        // The first change already passes over a, the first entry, although the renderer began
        // without a sprite.
        Assert.NotEqual("a", shown[0]);
        // Pairs the list with itself shifted by one, so each picture is compared with the one that
        // follows it.
        Assert.All(shown.Zip(shown.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
        Assert.Equal(3, shown.Distinct().Count());
    }

    [Fact]
    public void Another_guest_comes_each_time_in_its_own_size()
    {
        var window = new GameObject("window");
        Image image = window.Add<Image>();
        // With two entries and no repeats there is only one possible guest each time, so the
        // outcome is certain despite the chance: tall first, then small.
        RandomSpriteOnEnable guests = window.Add(new RandomSpriteOnEnable { sprites = [Card("small"), Card("tall", 3)] });
        // One unit of a sprite is 100 units on the canvas, so the tall card of size 3 gives 300.
        Assert.Equal(("tall", new Vector2(300)), (Shown(guests), image.Rect.Size));
        // Switching the window off and on again is what calls the next guest.
        window.IsActive = false;
        window.IsActive = true;
        Assert.Equal(("small", new Vector2(100)), (Shown(guests), image.Rect.Size));
    }

    [Theory]
    [InlineData(false, "b", "c", "a", "b")]
    [InlineData(true, "b")]
    public void A_touch_shows_the_next_picture(bool random, params string[] inOrder)
    {
        GameObject piece = Show();
        SpriteSwitcher switcher = piece.Add(new SpriteSwitcher
        {
            sprites = [Card("a"), Card("b"), Card("c")],
            startAt = 1,
            randomizeOrder = random,
        });
        stage.Frame();
        List<string> shown = [Shown(switcher)];
        for (int i = 1; i < 4; i++)
        {
            stage.Tap(piece);
            shown.Add(Shown(switcher));
        }
        // In turn, all four names are known: from index 1 they run b, c, a, b. At random only the
        // first is certain, so Take cuts the list to the one expected name.
        Assert.Equal(inOrder, shown.Take(inOrder.Length));
        Assert.All(shown.Zip(shown.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
        // A disabled switcher must ignore the tap, so the last picture stays.
        switcher.Enabled = false;
        stage.Tap(piece);
        Assert.Equal(shown[^1], Shown(switcher));
    }

    [Fact]
    public void An_empty_entry_makes_a_canvas_picture_invisible()
    {
        var piece = new GameObject("bubble");
        Image image = piece.Add<Image>();
        SpriteSwitcherCanvas switcher = piece.Add(new SpriteSwitcherCanvas { sprites = [Card("a"), null, Card("c")] });
        // The first change shows index 0. The null entry sets alpha to 0, and c must bring back
        // 255, or the picture would stay invisible from then on.
        Assert.Equal(["a 255", "nothing 0", "c 255", "a 255"], Repeat(4, () =>
        {
            switcher.ChangeSprite();
            return $"{Shown(switcher)} {image.Color.A}";
        }));
    }

    [Fact]
    public void One_of_several_objects_is_there_at_a_time()
    {
        GameObject[] plants = [new("tulip"), new("cactus"), new("empty")];
        GameObject pot = Show(Card("pot"));
        pot.AddOnTap(new GameObjectSwitcher { gos = [.. plants], startAt = 1 }, s => s.ChangeGo());
        stage.Frame();
        var seen = new List<string>();
        for (int i = 0; i < 4; i++)
        {
            // Read before the tap, so the first name is that of startAt, index 1. Assert.Single
            // also requires that the other two plants are off.
            seen.Add(Assert.Single(plants, plant => plant.IsActive).Name);
            stage.Tap(pot);
        }
        Assert.Equal(["cactus", "empty", "tulip", "cactus"], seen);
    }

    [Fact]
    public void A_glow_rises_and_falls_between_its_limits()
    {
        PulseSpriteColorChannel glow = Show().Add(new PulseSpriteColorChannel
        {
            channel = PulseSpriteColorChannel.Channel.Alpha,
            pulseRange = new(0.2f, 1),
        });
        var byTime = new Dictionary<double, Color>();
        for (int i = 0; i < 100; i++)
        {
            stage.Frame();
            // Several frames round to the same tenth of a second, and the last of them overwrites
            // the others. The loop must run past 1.6 seconds, the latest time looked up below.
            byTime[Math.Round(Time.Now, 1)] = glow.Need<SpriteRenderer>().Color;
        }
        // The alpha takes 0.8 seconds from 0.2 up to 1 and as long back down. At 0.4 seconds it is
        // halfway, 0.6 * 255 = 153, and the tolerance of 15 makes up for the rounded times.
        foreach ((double time, float alpha) in new[] { (0.4, 0.6f), (0.8, 1f), (1.2, 0.6f), (1.6, 0.2f) })
            Assert.Equal(alpha * 255, byTime[time].A, 15f);
        // Only the chosen channel may move, so red stays full.
        Assert.Equal(255, byTime[0.4].R);
    }

    [Fact]
    public void A_sky_blends_upwards_over_the_whole_area()
    {
        var sky = new GameObject("sky") { LocalScale = new Vector3(3.5f, 10, 1) };
        SpriteRenderer card = sky.Add(new GradientTex { gradient = [Color.White, Color.Blue] }).Need<SpriteRenderer>();
        Picture texture = card.Sprite!.Texture.Take();
        // A width of 3.5 takes 4 pixels, yet the card must still cover the 10 units of height.
        Assert.Equal((4, 10, 10f), (texture.Width, texture.Height, card.Bounds.Max.Y - card.Bounds.Min.Y));
        Assert.Equal(Color.White, texture.Pixel(3, 9));
        // White fills row 9 and blue lies towards row 0, which keeps about a tenth of the white:
        // 255 / 10 is roughly 25.
        Assert.InRange(texture.Pixel(0, 0).R, 20, 30);
    }
}
