/*
 * Checks how tweens on game objects run, replace each other, stop, pause and call what should
 * follow them. Most tests take an object from Open, start tweens, move the stage on by frames or
 * seconds and compare the object with its goal. The stage plays 60 frames a second, so 0.5 s is 30
 * frames. Time.Scale and the active scene are reached through static members, so the stage has to
 * be open before a test uses them.
 */
namespace Pao.Tests;

public sealed class TweenTests
{
    /// <summary>
    /// The parent is moved and turned so that local and world values differ: local (1, 2, 3) turned
    /// by 90 degrees is (-2, 1, 3), and 10 further along X it is (8, 1, 3) in the world. A tween
    /// that mixes up the two spaces misses its goal.
    /// </summary>
    static GameObject Open(out Stage stage, Vector3? at = null)
    {
        GameObject? lid = null;
        stage = Stage.Open(scene =>
        {
            GameObject pot = scene.Add("pot");
            pot.LocalPosition = new Vector3(10, 0, 0);
            pot.LocalAngle = 90;
            lid = scene.Add("lid", pot);
            lid.LocalPosition = at ?? new Vector3(1, 2, 3);
        });
        return lid!;
    }

    static void Near(Vector3 expected, Vector3 actual) => Assert.True((expected - actual).Length() < 0.001f, $"{actual}, not {expected}");

    /// <summary>
    /// Every row has to last 0.5 s. There and back takes 0.25 s each way. In the row for speed the
    /// 9 does not count: the way from (1, 2, 3) to (3, 2, 3) is 2 long, which at speed 4 takes 0.5
    /// s. A turn by 270 is read back as -90.
    /// </summary>
    public static TheoryData<string, Func<GameObject, Tween>, Func<GameObject, Vector3>, Vector3> Ends => new()
    {
        { "to", o => o.MoveTo(new(4, 5, 6), 0.5f), o => o.Position, new(4, 5, 6) },
        { "to, local", o => o.MoveTo(new(4, 5, 6), 0.5f, space: Space.Local), o => o.LocalPosition, new(4, 5, 6) },
        { "one axis", o => o.MoveTo(Axis.Y, 5, 0.5f, space: Space.Local), o => o.LocalPosition, new(1, 5, 3) },
        { "by", o => o.MoveBy(new(1, 0, 0), 0.5f), o => o.Position, new(9, 1, 3) },
        { "by, local", o => o.MoveBy(new(1, 0, 0), 0.5f, space: Space.Local), o => o.LocalPosition, new(2, 2, 3) },
        { "from", o => o.MoveFrom(Vector3.Zero, 0.5f), o => o.LocalPosition, new(1, 2, 3) },
        { "punch", o => o.PunchPosition(new(1, 0, 0), 0.5f), o => o.LocalPosition, new(1, 2, 3) },
        { "shake", o => o.ShakePosition(new(1, 1, 0), 0.5f), o => o.LocalPosition, new(1, 2, 3) },
        { "scale", o => o.ScaleTo(2, 0.5f, Ease.OutElastic), o => o.LocalScale, new(2, 2, 2) },
        { "scale by", o => o.ScaleBy(0.5f, 0.5f), o => o.LocalScale, new(0.5f, 0.5f, 0.5f) },
        { "scale from", o => o.ScaleFrom(0, 0.5f), o => o.LocalScale, Vector3.One },
        { "there and back", o => o.ScaleTo(Axis.Y, 0, 0.25f).PingPong(1), o => o.LocalScale, Vector3.One },
        { "rotate", o => o.RotateTo(-30, 0.5f), o => new(o.LocalAngle), new(-30) },
        { "rotate by", o => o.RotateBy(270, 0.5f), o => new(o.LocalAngle), new(-90) },
        { "speed", o => o.MoveTo(new(3, 2, 3), 9, space: Space.Local).AtSpeed(4), o => o.LocalPosition, new(3, 2, 3) },
    };

    [Theory]
    [MemberData(nameof(Ends))]
    public void Takes_its_time_and_ends_on_its_goal(string what, Func<GameObject, Tween> start, Func<GameObject, Vector3> read, Vector3 end)
    {
        GameObject lid = Open(out Stage stage);
        using var _ = stage;
        bool isOver = false;
        Tween tween = start(lid).Then(() => isOver = true);
        // Halfway the value must still be off its goal, which also proves that punches and shakes
        // move something. After 29 frames the tween is not over, with the 30th it is.
        stage.Frame(15);
        Assert.True((read(lid) - end).Length() > 0.001f, $"{what} is already there");
        stage.Frame(14);
        Assert.False(isOver);
        stage.Frame();
        Assert.True(isOver && tween.IsDone);
        Near(end, read(lid));
    }

    [Fact]
    public void Turns_the_shorter_way_and_around_any_axis()
    {
        GameObject card = Open(out Stage stage);
        using var _ = stage;
        card.LocalAngle = 170;
        card.RotateTo(-170, 1, Ease.Linear);
        stage.Wait(0.5f);
        // From 170 to -170 the short way is 20 degrees through 180; the long way would be at 0 by
        // now. The angle may read as 180 or -180, hence Abs.
        Assert.Equal(180, MathF.Abs(card.LocalAngle), 0.1f);

        card.LocalAngle = 20;
        card.StopTweens();
        card.RotateTo(Axis.Y, 180, 0.2f);
        stage.Wait(0.2f);
        // The turn of 20 around Z must survive the one around Y. It takes the X axis to (cos 20,
        // sin 20, 0), and half a turn around Y then flips only the sign of X.
        Near(new(-MathF.Cos(20 * MathF.PI / 180), MathF.Sin(20 * MathF.PI / 180), 0), Vector3.Transform(Vector3.UnitX, card.LocalRotation));
    }

    [Fact]
    public void A_newer_tween_replaces_the_older_only_in_its_own_axes()
    {
        GameObject lid = Open(out Stage stage, Vector3.Zero);
        using var _ = stage;
        string ended = "";
        lid.MoveTo(new(1, 1, 1), 0.5f, space: Space.Local).Then(() => ended += "old ");
        lid.ScaleTo(2, 0.5f);
        stage.Wait(0.1f);
        // Only X passes to the newer tween. The older one goes on in Y and Z and ends at 0.5 s,
        // the newer one at 0.6 s, so both are followed, in this order.
        lid.MoveTo(Axis.X, 7, 0.5f, space: Space.Local).Then(() => ended += "new");
        stage.Wait(0.5f);
        Near(new(7, 1, 1), lid.LocalPosition);
        Near(new(2), lid.LocalScale);
        Assert.Equal("old new", ended);
    }

    [Fact]
    public void A_tap_may_be_repeated()
    {
        GameObject wheel = Open(out Stage stage);
        using var _ = stage;
        int turns = 0;
        for (int tap = 0; tap < 5; tap++)
        {
            wheel.RotateBy(45, 0.5f).Then(() => turns++);
            wheel.PunchScale(0.5f, 0.5f);
            wheel.MoveFrom(Vector3.Zero, 0.5f, space: Space.Local);
            stage.Wait(0.1f);
        }
        stage.Wait(0.5f);
        // Five taps 0.1 s apart fall within the 0.5 s of the first turn, so they come to 45
        // degrees and one call, not 225 and five. Scale and position must return to where they
        // were before the first tap, not to a value caught on the way.
        Assert.Equal(45, wheel.LocalAngle, 0.01f);
        Assert.Equal(1, turns);
        Near(Vector3.One, wheel.LocalScale);
        Near(new(1, 2, 3), wheel.LocalPosition);
    }

    [Fact]
    public void What_should_follow_also_does_when_the_change_was_under_way_already()
    {
        GameObject wheel = Open(out Stage stage);
        using var _ = stage;
        int turns = 0;
        wheel.RotateBy(45, 0.5f);
        stage.Wait(0.1f);
        // The turn under way has nothing to follow it yet. Repeating it must neither add to the
        // angle nor lose the new callback, and the second repeat must not make it run twice.
        for (int tap = 0; tap < 2; tap++) wheel.RotateBy(45, 0.5f).Then(() => turns++);
        stage.Wait(0.5f);
        Assert.Equal((45, 1), (MathF.Round(wheel.LocalAngle), turns));
    }

    [Fact]
    public void A_knock_on_something_that_grows_lets_it_reach_its_size()
    {
        GameObject bubble = Open(out Stage stage);
        using var _ = stage;
        bubble.ScaleFrom(0, 1, Ease.Linear);
        stage.Wait(0.5f);
        // The bubble is at about half its size here. The knock has to swing around the growing
        // size: if it returned to the size it met, the bubble would stay near 0.5.
        bubble.PunchScale(0.2f, 0.5f);
        stage.Frame();
        Assert.InRange(bubble.LocalScale.X, 0.4f, 0.8f);
        stage.Wait(0.5f);
        Near(Vector3.One, bubble.LocalScale);
    }

    [Fact]
    public void What_is_stopped_in_the_middle_of_a_knock_has_its_size_again()
    {
        GameObject wheel = Open(out Stage stage);
        using var _ = stage;
        wheel.PunchScale(0.2f, 0.5f);
        stage.Wait(0.1f);
        Assert.NotEqual(Vector3.One, wheel.LocalScale);
        wheel.StopTweens();
        // The size must be back at once, with no further frame, and exactly, since this comparison
        // has no tolerance.
        Assert.Equal(Vector3.One, wheel.LocalScale);
    }

    [Fact]
    public void A_knock_in_the_very_frame_in_which_it_begins_to_grow_does_so_too()
    {
        GameObject bubble = Open(out Stage stage);
        using var _ = stage;
        bubble.ScaleTo(2, 0.3f);
        // No frame has passed, so the scale still reads 1. The knock must end at the goal of 2 all
        // the same.
        bubble.PunchScale(0.2f, 0.3f);
        stage.Wait(0.5f);
        Near(new(2), bubble.LocalScale);
    }

    [Fact]
    public void What_follows_one_may_end_another_in_the_same_frame()
    {
        GameObject pin = Open(out Stage stage);
        using var _ = stage;
        var balloon = new GameObject("balloon");
        bool landed = false;
        // Both tweens end in the same frame. What follows the first destroys the balloon at once,
        // so the balloon's own callback must not run any more, though its time is up too.
        pin.MoveTo(Vector3.Zero, 0.1f).Then(balloon.DestroyNow);
        balloon.MoveTo(Vector3.Zero, 0.1f).Then(() => landed = true);
        stage.Wait(0.2f);
        Assert.False(landed);
    }

    [Fact]
    public void One_that_is_started_in_every_frame_still_gets_there()
    {
        GameObject cart = Open(out Stage stage, Vector3.Zero);
        using var _ = stage;
        for (int i = 0; i < 30; i++)
        {
            // Y changes a little each time, so no call merely repeats the last one. The 30 frames
            // are longer than the 0.3 s of a single tween, and X must be nearly there, without
            // passing 10.
            cart.MoveTo(new(10, i * 0.01f, 0), 0.3f, space: Space.Local);
            stage.Frame();
        }
        Assert.InRange(cart.LocalPosition.X, 9.5f, 10);
    }

    [Fact]
    public void What_code_puts_elsewhere_starts_from_there()
    {
        GameObject card = Open(out Stage stage, Vector3.Zero);
        using var _ = stage;
        card.MoveTo(new(10, 0, 0), 1, Ease.Linear, Space.Local);
        stage.Wait(0.5f);
        card.LocalPosition = Vector3.Zero;
        // This is the same call as before, but the card was put back to 0 in between. It must
        // start anew and be at 5 after half its time; carried on from the first call, it would be
        // at 10.
        card.MoveTo(new(10, 0, 0), 1, Ease.Linear, Space.Local);
        stage.Wait(0.5f);
        Assert.Equal(5, card.LocalPosition.X, 0.2f);
    }

    [Fact]
    public void One_that_takes_no_time_is_done_before_the_next_one_begins()
    {
        GameObject card = Open(out Stage stage, Vector3.Zero);
        using var _ = stage;
        card.MoveTo(new(5, 0, 0), 0, space: Space.Local);
        // No frame passes between the two calls, so the first must have set X to 5 already for the
        // second to end at 6.
        card.MoveBy(new(1, 0, 0), 0.5f, space: Space.Local);
        stage.Wait(0.6f);
        Near(new(6, 0, 0), card.LocalPosition);
    }

    [Fact]
    public void A_delayed_one_lets_the_one_before_it_finish()
    {
        GameObject tail = Open(out Stage stage);
        using var _ = stage;
        string heard = "";
        tail.RotateBy(15, 0.2f).Then(() => heard += "there ");
        // Both turn the same axis, but while the second waits out its delay it must not replace
        // the first. It then takes the angle from 15 back to 0.
        tail.RotateBy(-15, 0.2f).Delay(0.2f).Then(() => heard += "back");
        stage.Wait(0.2f);
        Assert.Equal("there ", heard);
        stage.Wait(0.2f);
        Assert.Equal("there back", heard);
        Assert.Equal(0, tail.LocalAngle, 0.01f);
    }

    [Fact]
    public void Stops_pauses_and_goes_on_by_name_and_through_children()
    {
        GameObject lid = Open(out Stage stage, Vector3.Zero);
        using var _ = stage;
        GameObject pot = lid.Parent!;
        lid.MoveTo(new(1, 0, 0), 1, Ease.Linear, Space.Local).PingPong().Named("sway");
        lid.ScaleTo(2, 1, Ease.Linear);
        stage.Wait(0.5f);
        pot.PauseTweens("sway", withChildren: true);
        float x = lid.LocalPosition.X;
        stage.Wait(0.25f);
        Assert.Equal(x, lid.LocalPosition.X);
        // Only the sway is paused, by way of the parent. The scale has gone on for 0.75 s in all,
        // from 1 to 1.75.
        Assert.Equal(1.75f, lid.LocalScale.X, 0.01f);

        lid.Scene.ResumeTweens();
        stage.Wait(1);
        // From 0.5 the sway needs half a second to reach 1 and another half to come back to 0.5.
        // PingPong without a number goes on until it is stopped.
        Assert.Equal(0.5f, lid.LocalPosition.X, 0.05f);
        Assert.True(lid.IsTweening("sway"));
        lid.StopTweens();
        Assert.False(lid.IsTweening());
    }

    [Fact]
    public void Ends_with_its_object_and_outlasts_a_still_world()
    {
        GameObject lid = Open(out Stage stage);
        using var _ = stage;
        float value = 0;
        Tween still = lid.TweenValue(0, 1, 0.5f, v => value = v, Ease.Linear);
        Tween real = lid.ScaleTo(2, 0.5f).InRealTime();
        Time.Scale = 0;
        stage.Wait(0.5f);
        Assert.True(real.IsDone);
        // At a time scale of 0 the tween in real time finishes, while the other has not left its
        // start.
        Assert.Equal(0, value);

        Time.Scale = 1;
        stage.Wait(0.25f);
        lid.Destroy();
        stage.Wait(0.25f);
        Assert.True(still.IsDone);
        // Destroying the object ends the tween where it is: it counts as done, but the value stays
        // at the 0.5 reached in 0.25 s and does not jump to 1.
        Assert.Equal(0.5f, value, 0.05f);
    }

    [Fact]
    public void Fades_and_tints_do_not_disturb_each_other()
    {
        GameObject lid = Open(out Stage stage);
        using var _ = stage;
        Image image = lid.Add<Image>();
        image.ColorTo(Color.Red, 0.3f);
        lid.FadeTo(0, 0.5f);
        stage.Wait(0.2f);
        Assert.InRange(image.Color.A, 1, 254);
        stage.Wait(0.3f);
        // Both tweens write to the same color. The tint must leave the alpha to the fade, and the
        // fade the other three parts to the tint.
        Assert.Equal(new Color(255, 0, 0, 0), image.Color);
    }

    sealed class Cook : Component
    {
        public string notes = "";

        public IEnumerator<Wait> Lift(GameObject lid)
        {
            yield return Wait.For(lid.MoveBy(new(0, 1, 0), 0.2f));
            notes += $"up {lid.LocalPosition.Y:0.##} ";
        }

        public void Fall() => notes += "fell ";

        /// <summary>
        /// Done and Serve are private and are reached by their names in the tests, so renaming them
        /// means changing those strings too.
        /// </summary>
        void Done(int times) => notes += $"done {times} ";

        IEnumerator<Wait> Serve()
        {
            yield return Wait.Frame;
            notes += "served";
        }
    }

    [Fact]
    public void Routines_wait_for_it_and_named_methods_follow_it()
    {
        GameObject lid = Open(out Stage stage, Vector3.Zero);
        using var _ = stage;
        // MoveBy works in world space by default, so the parent is turned straight to make one up
        // in the world one up in local Y.
        lid.Parent!.LocalAngle = 0;
        Cook cook = lid.Parent.Add<Cook>();
        cook.StartRoutine(cook.Lift(lid));
        stage.Wait(0.25f);
        Cook guest = new GameObject("guest").Add<Cook>();
        // Done gets the 3 as its argument, and Serve is run as a routine that adds its note a
        // frame later. The guest is destroyed before the tween ends, so neither its delegate nor
        // its named method may be called.
        lid.ScaleTo(2, 0.1f).Then(cook, "Done", 3).Then(cook, "Serve").Then(guest.Fall).Then(guest, nameof(Cook.Fall));
        guest.Destroy();
        stage.Wait(0.2f);
        Assert.Equal("up 1 done 3 served", cook.notes);
        Assert.Equal("", guest.notes);
    }

    [Fact]
    public void Running_tweens_allocate_nothing()
    {
        using Stage stage = Stage.Open(scene =>
        {
            for (int i = 0; i < 100; i++) scene.Add($"{i}");
        });
        foreach (GameObject o in World.Scenes.Active.Roots)
        {
            o.MoveBy(new(1, 0, 0), 1, Ease.InOutSine).PingPong();
            o.RotateTo(20, 1).PingPong();
        }
        // The first frames are played outside the measurement, so what is allocated at the start
        // does not count. After them the tweens are updated directly, which keeps the rest of a
        // frame out of the sum.
        stage.Frame(10);
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (int i = 0; i < 60; i++) stage.World.Tweens.Update();
        }));
    }
}
