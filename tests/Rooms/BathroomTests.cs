using Pao.Rooms.Bathroom;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class BathroomTests : IDisposable
{
    readonly Stage stage = Stage.Open<BathroomScene>();
    readonly Artwork room = World.Scenes.Find<Artwork>()!;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Everything_answers_with_a_sound_and_comes_to_rest()
    {
        string[] visible = Visible();
        List<Prop> props = room.GameObject.GetAllInChildren<Prop>();
        Assert.True(props.Count >= 10);
        foreach (Prop prop in props)
        {
            stage.Tap(prop.GameObject);
            stage.Frame(8);
            Assert.True(!prop.IsResting && prop.IsSounding, $"{prop} should answer");
        }
        foreach (string other in (string[])["chain", "puzzle", "mouse-bath-1", "letter-a"]) stage.Tap(room.Piece(other));
        stage.Wait(15);
        Assert.All(props, prop => Assert.True(prop.IsResting, $"{prop} should rest"));
        Assert.Equal(visible, Visible());
    }

    [Fact]
    public void The_letters_bathe_when_they_are_pressed_in_order()
    {
        GameObject k = room.Piece("letter-k");
        var sign = room.Piece("sign").Need<PAOLetterController>();
        float hanging = k.Position.Y;
        Spell("PLAKPLPLAS"); // The second P begins anew, and so does the third.
        Assert.Equal(hanging, k.Position.Y);
        Spell("K");
        stage.Wait(0.5f);
        Assert.True(sign.isAnimating);
        stage.Wait(1.3f);
        Assert.True(k.Position.Y < hanging - 3);

        stage.Wait(3);
        Assert.False(sign.isAnimating);
        Assert.Equal(hanging, k.Position.Y, 0.01f);
        Spell("PLASK");
        stage.Wait(0.5f);
        Assert.True(sign.isAnimating, "They like to do it again.");
    }

    [Fact]
    public void A_letter_pressed_twice_at_once_counts_once()
    {
        var p = room.Piece("letter-p").Need<PAOLetter>();
        p.OnLetterClicked();
        p.OnLetterClicked();
        Assert.False(p.buttonUpGraphic.IsActive);
        stage.Wait(0.25f);
        Assert.True(p.buttonUpGraphic.IsActive);
        Spell("LASK");
        stage.Wait(0.5f);
        Assert.True(room.Piece("sign").Need<PAOLetterController>().isAnimating);
    }

    [Fact]
    public void Nupsa_catches_the_ball_and_throws_it_back()
    {
        GameObject ball = room.Piece("ball-sprite"), caught = room.Piece("nupsa-catch");
        var office = room.Piece("office").Need<Hittegodsbyra_Controller>();
        Vector3 home = ball.Position;
        office.TouchStart();
        Assert.Equal(Camera.Main!.Position.X, ball.Position.X, 0.01f);
        stage.Wait(1);
        float halfway = ball.Position.X;
        office.TouchStart();
        Assert.Equal(halfway, ball.Position.X);
        stage.Wait(1.2f);
        Assert.True(caught.IsActive && !ball.IsActive);
        stage.Wait(4);
        Assert.True(!caught.IsActive && ball.IsActive);
        Assert.Equal(0, Vector3.Distance(home, ball.Position), 0.01f);
    }

    [Fact]
    public void A_child_who_leaves_in_the_middle_finds_everything_ready()
    {
        var office = room.Piece("office").Need<Hittegodsbyra_Controller>();
        GameObject ball = room.Piece("ball-sprite"), canvas = World.Scenes.Find("MainCanvas")!;
        Vector3 home = ball.Position;
        office.TouchStart();
        RaiseFlag(1);
        stage.Tap(room.Piece("train"));
        stage.Wait(0.9f);
        canvas.IsActive = false;
        stage.Wait(1);
        canvas.IsActive = true;
        stage.Frame(2);

        Assert.Equal(0, Vector3.Distance(home, ball.Position), 0.01f);
        office.TouchStart();
        Assert.NotEqual(home.X, ball.Position.X, 0.1f);
        Assert.True(IsFlat(1));
        RaiseFlag(2);
        Assert.False(IsFlat(2));
        GameObject engine = room.Piece("engine");
        float station = engine.Position.X;
        stage.Tap(room.Piece("train"));
        stage.Wait(1.5f);
        Assert.True(engine.Position.X > station + 1);
    }

    [Fact]
    public void One_flag_flies_at_a_time()
    {
        RaiseFlag(1);
        RaiseFlag(2);
        Assert.False(IsFlat(1));
        Assert.True(IsFlat(2));
        stage.Wait(4.6f);
        Assert.True(IsFlat(1));
        Assert.DoesNotContain(Enumerable.Range(1, 4), mouse => room.Piece($"mouse-{mouse}").IsActive);
    }

    [Fact]
    public void The_neighbour_feels_a_finger_also_while_the_ball_is_on_its_way()
    {
        GameObject neighbour = room.Piece("nupsa");
        stage.Tap(neighbour);
        stage.Wait(5);
        float height = neighbour.LocalScale.Y;
        ScriptedFinger finger = stage.Finger();
        finger.Press(ScriptedFinger.PlaceOf(neighbour));
        stage.Wait(0.2f);
        Assert.InRange(neighbour.LocalScale.Y, 0.9f, height - 0.03f);
        finger.Release();
    }

    [Fact]
    public void A_flag_stays_turned_up_until_it_comes_down()
    {
        RaiseFlag(1);
        for (int frame = 0; frame < 55; frame++)
        {
            stage.Frame();
            Assert.True(Vector3.Transform(Vector3.UnitY, room.Piece("flag-1").LocalRotation).Y < 0);
        }
    }

    [Fact]
    public void The_giraffe_shines_in_five_colours()
    {
        var giraffe = room.Piece("giraffe").Need<GiraffeController>();
        var light = room.Piece("giraffe-light").Need<SpriteRenderer>();
        var colours = new List<Color>();
        for (int i = 0; i < 6; i++)
        {
            giraffe.OnGiraffeTap();
            stage.Wait(0.3f);
            Assert.True(light.GameObject.IsActive);
            colours.Add(light.Color);
            giraffe.OnGiraffeTap();
            stage.Wait(0.3f);
            Assert.False(light.GameObject.IsActive);
        }
        Assert.Equal([new(255, 228, 51), new(165, 122, 175), new(250, 204, 216), new(69, 194, 197), new(150, 207, 146), new(255, 228, 51)],
            colours);
    }

    [Fact]
    public void The_train_takes_the_dirty_through_the_foam()
    {
        GameObject engine = room.Piece("engine"), mud = room.Piece("pig-mud"), octopus = room.Piece("octopus");
        float station = engine.Position.X, below = octopus.Position.Y;
        stage.Tap(room.Piece("chain"));
        stage.Wait(3.3f);
        Assert.True(mud.IsActive && octopus.Position.Y > below + 1);
        stage.Tap(room.Piece("chain"));
        stage.Wait(2.5f);
        Assert.False(mud.IsActive);
        Assert.True(engine.Position.X > station + 5, "Whistling again doesn't call it back.");
        stage.Wait(8);
        Assert.True(mud.IsActive);
        Assert.Equal(station, engine.Position.X, 0.01f);
    }

    [Fact]
    public void Four_eels_follow_each_other_through_the_pipe()
    {
        stage.Tap(room.Piece("spout"));
        foreach (int swimming in (int[])[1, 2, 3, 4, 4, 3, 2, 1])
        {
            stage.Wait(swimming == 4 ? 0.3f : 0.4f);
            Assert.InRange(Enumerable.Range(1, 4).Count(eel => room.Piece($"eel-{eel}").Need<SpriteRenderer>().Enabled),
                swimming - 1, swimming + 1);
        }
        stage.Wait(1);
        Assert.DoesNotContain(Enumerable.Range(1, 4), eel => room.Piece($"eel-{eel}").Need<SpriteRenderer>().Enabled);
    }

    [Fact]
    public void The_tractor_comes_along_with_a_finger_and_drives_off_from_where_it_was_left()
    {
        GameObject tractor = room.Piece("tractor");
        float view = Camera.Main!.Position.X;
        foreach (float way in (float[])[600, -300])
        {
            float start = tractor.Position.X;
            Vector2 hood = ScriptedFinger.PlaceOf(tractor);
            stage.Drag(hood, hood + new Vector2(way, 20), 0.8f);
            stage.Wait(5);
            float left = tractor.Position.X;
            Assert.True((left - start) * Math.Sign(way) > 2);

            stage.Tap(tractor);
            stage.Wait(2.4f);
            Assert.InRange(tractor.Position.X, left - 6, left - 4);
            stage.Wait(6);
            Assert.Equal(left, tractor.Position.X, 0.2f);
        }
        Assert.Equal(view, Camera.Main!.Position.X);

        Vector2 driver = ScriptedFinger.PlaceOf(tractor);
        stage.Drag(driver, driver + new Vector2(20, 250));
        Assert.False(tractor.Need<Prop>().IsResting, "Pulled up, it drives off too.");
    }

    [Theory]
    [InlineData("foam")]
    [InlineData("tub")]
    public void Who_sits_in_the_bath_answers_under_the_foam_and_out_of_it(string cover)
    {
        Animator octopus = room.Piece("bath").Need<Animator>();
        stage.Tap(room.Piece(cover));
        stage.Wait(0.8f);
        Assert.Equal("scrub", octopus.CurrentState);
        Vector3 eyes = Camera.Main!.WorldToScreen(room.Piece("octopus-eyes").Position);
        stage.Tap(eyes.X, eyes.Y);
        Assert.Equal("stare", octopus.CurrentState);
    }

    [Fact]
    public void Nothing_hides_the_tractor_at_the_end_of_its_way()
    {
        GameObject tractor = room.Piece("tractor");
        stage.Drag(new Vector2(1500, 200), new Vector2(300, 200));
        tractor.LocalPosition = tractor.LocalPosition with { X = tractor.Need<RollingToy>().right };
        stage.Wait(1);
        Vector3 middle = Camera.Main!.WorldToScreen(tractor.Position);
        Assert.True(Picking.At(new Vector2(middle.X, middle.Y))!.IsWithin(tractor));
    }

    void Spell(string word)
    {
        foreach (char letter in word)
        {
            stage.Tap(room.Piece($"letter-{char.ToLowerInvariant(letter)}"));
            stage.Wait(0.25f);
        }
    }

    void RaiseFlag(int number)
    {
        room.Piece($"mouse-bath-{number}").Need<MouseFlag>().OnTap();
        stage.Wait(0.5f);
    }

    bool IsFlat(int number) => room.Piece($"flag-{number}").LocalRotation == Quaternion.Identity;

    /// <summary>The pieces that are switched on; bubbles come and go by themselves.</summary>
    string[] Visible() =>
        [.. room.GameObject.SelfAndDescendants().Where(o => o.IsActive && !o.Name.StartsWith("bubble") && !o.Name.StartsWith("puff"))
            .Select(o => o.Name)];
}
