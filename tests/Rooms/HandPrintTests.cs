using Pao.Rooms.Bathroom;

namespace Pao.Tests;

public sealed class HandPrintTests : IDisposable
{
    readonly Stage stage = Stage.Open<BathroomScene>();
    readonly Artwork room = World.Scenes.Find<Artwork>()!;

    SpriteRenderer Prints => World.Scenes.Find("prints")!.Need<SpriteRenderer>();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Prints_stay_until_they_are_washed_off()
    {
        Vector3 place = Prints.Position;
        int before = Painted();
        Assert.True(before > 0, "Somebody was here before.");
        stage.Tap(room.Piece("bucket-yellow"));
        Assert.Equal([true, false, false], Array.ConvertAll(["yellow", "pink", "blue"], color => room.Piece($"brush-{color}").IsActive));
        Leave(1);
        TouchWall();
        int after = Painted();
        Assert.True(after > before + 5000);
        Leave(1);
        Assert.Equal(after, Painted());

        stage.Tap(room.Piece("wash-cord"));
        stage.Wait(0.5f);
        Assert.True(Prints.Position.Y < place.Y);
        TouchWall();
        stage.Wait(3);
        Assert.Equal(0, Painted());
        Assert.Equal(place, Prints.Position);
        TouchWall();
        Assert.True(Painted() > 5000);
    }

    [Fact]
    public void Whoever_leaves_the_shower_finds_a_clean_wall()
    {
        Vector3 place = Prints.Position;
        stage.Tap(room.Piece("wash-cord"));
        stage.Wait(1);
        Leave(0.2f);
        Assert.Equal(0, Painted());
        Assert.Equal(place, Prints.Position);
        TouchWall();
        stage.Wait(3);
        Assert.True(Painted() > 5000, "The old shower must not come back.");
    }

    [Fact]
    public void Paint_covers_paint_and_ends_at_the_edge()
    {
        var paint = new PaintSheet(100, 60);
        Sprite red = Square(255, 0, 0), blue = Square(0, 0, 255);
        paint.Stamp(red, 0, 0);
        paint.Stamp(blue, 10, 0);
        paint.Stamp(red, 99, 59);
        paint.Stamp(red, -500, 700);
        Assert.Equal((255, 0), At(0, 0));
        Assert.Equal((0, 255), At(5, 0));
        Assert.Equal((0, 0), At(5, 20));
        Assert.Equal((255, 0), At(99, 59));

        (int Red, int Blue) At(int x, int y)
        {
            int pixel = ((59 - y) * 100 + x) * 4;
            return (paint.Texture.GetPixels()[pixel], paint.Texture.GetPixels()[pixel + 2]);
        }
    }

    [Fact]
    public void Hands_remember_whom_they_turned_into()
    {
        HandPrintSwitcher[] hands = World.Scenes.Find<HandPrintController>()!.handPrints;
        Sprite first = hands[1].handSprites[0];
        foreach (int expected in (int[])[1, 2, 0, 1])
        {
            stage.Tap(hands[1].GameObject);
            stage.Wait(0.4f);
            Assert.Equal((expected, 1), (hands[1].GetHandNum(), hands[1].LocalScale.X));
        }
        Preferences.SetInt("hp_2", 77);
        World.Scenes.Load(new BathroomScene());
        stage.Frame(3);
        Assert.Equal([0, 1, 0], World.Scenes.Find<HandPrintController>()!.handPrints.Select(hand => hand.GetHandNum()));
    }

    void TouchWall() => stage.Tap(room.Piece("hand-wall"));

    void Leave(float seconds)
    {
        GameObject canvas = World.Scenes.Find("MainCanvas")!;
        canvas.IsActive = false;
        stage.Wait(seconds);
        canvas.IsActive = true;
        stage.Frame();
    }

    int Painted()
    {
        byte[] pixels = Prints.Sprite!.Texture.GetPixels();
        return Enumerable.Range(0, pixels.Length / 4).Count(i => pixels[i * 4 + 3] != 0);
    }

    static Sprite Square(byte red, byte green, byte blue)
    {
        var texture = new Texture(10, 10);
        texture.SetPixels([.. Enumerable.Range(0, 100).SelectMany(_ => new[] { red, green, blue, (byte)255 })]);
        return Sprite.Of(texture);
    }
}
