/*
 * Checks the Animator: states and their transitions, parameters, events, blending, layers and
 * copies. Each test hands Open a plan that names the states, then sets parameters or plays states
 * and moves time on with Wait or Frame. Results are read from the pieces of a small owl, whose
 * body hangs under it and whose arm hangs under the body, and from the notes that animation events
 * and state callbacks write into its Figure. Time steps are chosen to fall between keys and
 * events, so the lengths in the animations and the waits in the tests belong together.
 */
namespace Pao.Tests;

public sealed class AnimatorTests
{
    /// <summary>
    /// Stands for a game's own component. Animations reach it in three ways: events call Hoot by
    /// its name, Set writes Glow by its name, and Tint and Fade need the colour. Renaming Hoot
    /// means changing the strings in the animations as well.
    /// </summary>
    sealed class Figure : Component, IColored
    {
        public float Glow { get; set; }
        internal string notes = "";

        public Color Color { get; set; } = Color.White;

        void Hoot(string sound) => notes += $"{sound} ";
    }

    /// <summary>
    /// Sway lasts 1 s and turns the body, Wave lasts 0.5 s and turns the arm. As they name
    /// different pieces, a test can tell which of them moved what. Their events mark a place within
    /// the run and, for Wave, both its ends.
    /// </summary>
    static readonly Animation
        Sway = new Animation("sway").Rotate("body", (0, 0, Ease.Linear), (1, 90, Ease.Linear)).At(0.1f, "Hoot", "sway").Loop(),
        Wave = new Animation("wave").Rotate("arm", (0, 0), (0.5f, 90, Ease.Linear)).At(0, "Hoot", "begin").At(0.5f, "Hoot", "end");

    /// <summary>
    /// The body gets no Figure, so it has no colour to animate, which the test of unknown names
    /// relies on. The animator is added last, when the pieces its plan names are there.
    /// </summary>
    static Animator Open(out Stage stage, Action<Animator> plan)
    {
        Animator? animator = null;
        stage = Stage.Open(scene =>
        {
            GameObject owl = scene.Add("owl"), body = scene.Add("body", owl);
            owl.Add<Figure>();
            scene.Add("arm", body).Add<Figure>();
            animator = owl.Add(plan);
        });
        return animator!;
    }

    /// <summary>
    /// Idle needs the trigger to leave. Wave has no condition on its way back, so it returns when
    /// its animation has run out.
    /// </summary>
    static void PlanWave(Animator a)
    {
        a.State("Idle", Sway).To("Wave").When("Wave");
        a.State("Wave", Wave).To("Idle");
    }

    static GameObject Piece(Animator owl, string name) => owl.GameObject.SelfAndDescendants().First(o => o.Name == name);

    static string Notes(Animator animator) => animator.Need<Figure>().notes.Trim();

    [Fact]
    public void A_trigger_plays_a_state_once_and_is_read_late()
    {
        Animator owl = Open(out Stage stage, PlanWave);
        using var _ = stage;
        stage.Wait(0.05f);
        owl.Trigger("Wave");
        // The trigger has been set but no frame has run yet, so the state is still the old one.
        Assert.Equal("Idle", owl.CurrentState);
        stage.Frame();
        Assert.Equal(("Wave", "wave", 0.5f), (owl.CurrentState, owl.CurrentAnimation, owl.Length));
        stage.Wait(0.25f);
        // Wave turns 180 degrees a second, so 0.25 s give 45. The tolerance leaves room for about
        // a frame, which is 3 degrees at 60 frames a second.
        Assert.Equal(45, Piece(owl, "arm").LocalAngle, 4f);
        stage.Wait(0.3f);
        Assert.Equal("Idle", owl.CurrentState);
        stage.Wait(1);
        Assert.Equal("Idle", owl.CurrentState);
        // The first Idle was left after about 0.05 s, before its event at 0.1 s. The second runs
        // for about 1.05 s, past that event once but short of its repeat at 1.1 s, hence a single
        // "sway".
        Assert.Equal("begin end sway", Notes(owl));
        // Idle says nothing of the arm, so leaving Wave has to bring it back to where it was.
        Assert.Equal(0, Piece(owl, "arm").LocalAngle, 0.01f);
    }

    [Fact]
    public void One_store_holds_every_kind_of_parameter()
    {
        Animator owl = Open(out Stage stage, a =>
        {
            a.State("Idle").To("Wave").When("Wave").WhenAbove("Speed", 1.5f).Unless("Asleep");
            a.State("Wave", Wave);
            a.Parameter("Pose", 3);
        });
        using var _ = stage;
        owl.Trigger("Wave");
        // Setting it to false takes the waiting trigger back. Speed is above 1.5 and Asleep is
        // unset, so this alone keeps the owl in Idle.
        owl.Set("Wave", false);
        owl.Set("Speed", 2f);
        stage.Frame();
        Assert.Equal("Idle", owl.CurrentState);
        owl.Trigger("Wave");
        // Now Asleep blocks the way. The trigger is not used up by the failed attempt: it still
        // waits when Asleep is cleared below, and is spent by the transition that it lets through.
        owl.Set("Asleep", true);
        stage.Frame();
        Assert.Equal("Idle", owl.CurrentState);
        owl.Set("Asleep", false);
        stage.Frame();
        Assert.Equal("Wave", owl.CurrentState);
        Assert.False(owl.IsSet("Wave"));
        Assert.Equal(3, owl.Get("Pose"));
    }

    [Fact]
    public void Unknown_names_are_errors_that_say_what_exists()
    {
        Animator owl = Open(out Stage stage, a =>
        {
            // Two errors come from this animation: there is no piece called tail, and the body has
            // nothing that takes a colour.
            a.State("Idle", new Animation("lost").Rotate("tail", (0, 1)).Tint("body", (0, Color.Red))).To("Wave").When("Wave");
            a.State("Wave", Wave);
        });
        using var _ = stage;
        owl.Play("Dance");
        owl.Trigger("Jump");
        // The order matters: errors about the animation come before those of the two calls above.
        Assert.Collection(stage.TakeErrors(),
            error => Assert.Contains("'tail'", error),
            error => Assert.Contains("body", error),
            error => Assert.Contains("Idle, Wave", error),
            error => Assert.Contains("'Jump'", error));
    }

    [Fact]
    public void Events_fire_although_slow_frames_leap_over_them()
    {
        Animator owl = Open(out Stage stage, a =>
        {
            // A round lasts 0.04 s, up to the last event. With speed 0 the owl stands at the very
            // start, where the event at 0 has already fired.
            a.State("Idle", new Animation("tick").At(0, "Hoot", "0").At(0.03f, "Hoot", "3").At(0.04f, "Hoot", "4").Loop());
            a.Speed = 0;
        });
        using var _ = stage;
        Assert.Equal("0", Notes(owl));
        owl.Speed = 1;
        stage.World.Frame(0.1f);
        // One frame of 0.1 s covers 2.5 rounds: the rest of the first gives 3 4, the second 0 3 4,
        // and the third just 0, as it has got to 0.02 s.
        Assert.Equal("0 3 4 0 3 4 0", Notes(owl));
        Assert.Equal(2.5f, owl.NormalizedTime, 0.01f);
    }

    [Fact]
    public void It_moves_only_what_it_names_and_adds_to_what_tweens_do()
    {
        Animator owl = Open(out Stage stage, a => a.State("Idle", new Animation("bob")
            .Move("body", (0, 0, 0), (0.5f, 0, 1), (1, 0, 0)).Scale("body", (0, 1), (0.5f, 2), (1, 1)).Loop()));
        using var _ = stage;
        GameObject body = Piece(owl, "body");
        Piece(owl, "arm").LocalAngle = 20;
        // Each wait of 0.33 s outlasts the tweens of 0.3 s, so every round adds a full 1 to X and
        // to Y, 9 in the end. Both moves run at once and alongside the animation, so none may
        // overwrite what another has added.
        for (int i = 0; i < 9; i++)
        {
            body.PunchScale(0.3f, 0.3f);
            body.MoveBy(new(1, 0, 0), 0.3f);
            body.MoveBy(new(0, 1, 0), 0.3f);
            stage.Wait(0.33f);
        }
        // Switching off takes away what the animator itself added, leaving the sum of the tweens.
        // The 2.97 s until here end within a round of the animation, so its own share is not zero
        // by chance.
        owl.GameObject.IsActive = false;
        Assert.Equal(20, Piece(owl, "arm").LocalAngle, 0.01f);
        Assert.True((body.LocalPosition - new Vector3(9, 9, 0)).Length() < 0.001f, $"{body.LocalPosition}");
        Assert.True((body.LocalScale - Vector3.One).Length() < 0.001f, $"{body.LocalScale}");
    }

    [Fact]
    public void Blends_over_from_the_pose_it_is_in()
    {
        Animator owl = Open(out Stage stage, a =>
        {
            a.State("Up", new Animation("up").Rotate("arm", (0, 80)).Fade("arm", (0, 0.5f)));
            a.State("Side", new Animation("side").Rotate("arm", (0, 0)));
            a.State("Rest");
        });
        using var _ = stage;
        GameObject arm = Piece(owl, "arm");
        Assert.Equal(80, arm.LocalAngle, 0.01f);
        owl.Play("Side", fade: 0.5f);
        stage.Wait(0.25f);
        // Halfway through the fade from 80 to 0.
        Assert.Equal(40, arm.LocalAngle, 0.1f);
        owl.Play("Up", fade: 0.5f);
        stage.Wait(0.25f);
        // The new fade starts from the 40 where the last one was interrupted, so halfway to 80 is
        // 60. Starting from the end pose of Side would give 40.
        Assert.Equal(60, arm.LocalAngle, 0.1f);
        owl.Play("Rest", fade: 0.5f);
        stage.Wait(0.25f);
        // Rest has no animation, so the arm fades to its own pose: from 60 by way of 30 to 0, and
        // its colour becomes opaque again.
        Assert.Equal(30, arm.LocalAngle, 0.1f);
        stage.Wait(0.25f);
        Assert.Equal(0, arm.LocalAngle, 0.01f);
        Assert.Equal(255, arm.Need<Figure>().Color.A);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-720)]
    public void What_has_turned_once_fades_the_short_way_also_into_what_goes_on_turning(float turn)
    {
        Animator owl = Open(out Stage stage, a =>
        {
            // 360 degrees look the same as 0, so a blend towards 0 must not unwind the whole turn.
            a.State("Turned", new Animation("turned").Rotate("arm", (0, 360)));
            a.State("Next", new Animation("next").Rotate("arm", (0, 0, Ease.Linear), (1, turn, Ease.Linear)));
        });
        using var _ = stage;
        GameObject arm = Piece(owl, "arm");
        owl.Play("Next", fade: 0.5f);
        for (int frame = 0; frame < 60; frame++)
        {
            float before = arm.LocalAngle;
            stage.Frame();
            // The remainder drops whole turns and leaves the visible step. With a turn of 0 it may
            // be 0.01 at most. With -720 the animation makes 12 degrees a frame at 60 frames a
            // second, and twice that is allowed.
            Assert.Equal(0, MathF.IEEERemainder(arm.LocalAngle - before, 360), MathF.Abs(turn) / 60 * 2 + 0.01f);
        }
    }

    [Fact]
    public void Higher_layers_win_by_their_weight()
    {
        Animator owl = Open(out Stage stage, a =>
        {
            a.State("Down", new Animation("down").Rotate("arm", (0, 10)).Set<Figure>("arm", nameof(Figure.Glow), (0, 4)));
            a.Layer("Mood", weight: 0.5f);
            a.State("Up", new Animation("up").Rotate("arm", (0, 50)));
        });
        using var _ = stage;
        GameObject arm = Piece(owl, "arm");
        // The upper layer moves the arm half of the way from 10 to 50, which is 30. Glow is not
        // named there, so it keeps the lower layer's full 4.
        Assert.Equal(30, arm.LocalAngle, 0.01f);
        Assert.Equal(4, arm.Need<Figure>().Glow);
        owl.Layers[1].Weight = 0;
        stage.Frame();
        Assert.Equal(10, arm.LocalAngle, 0.01f);
    }

    [Theory]
    [InlineData(false, "Idle", true)]
    [InlineData(true, "Gone", false)]
    public void Switching_the_object_off_starts_it_anew_unless_it_keeps_its_state(bool keeps, string state, bool isShown)
    {
        Animator owl = Open(out Stage stage, a =>
        {
            a.KeepsState = keeps;
            a.State("Idle").To("Gone").When("Popped");
            a.State("Gone", new Animation("gone").Show("body", (0, false)));
        });
        using var _ = stage;
        GameObject body = Piece(owl, "body");
        owl.Set("Popped", true);
        // Unlike a trigger, a value given by Set is still there after the transition. Without
        // KeepsState, being in Idle two frames after the restart thus shows that the parameter was
        // forgotten too.
        stage.Frame();
        Assert.False(body.IsActive);
        owl.GameObject.IsActive = false;
        owl.GameObject.IsActive = true;
        // Checked before a frame runs: the body has to be shown or hidden by the switch itself.
        Assert.Equal(isShown, body.IsActive);
        stage.Frame(2);
        Assert.Equal(state, owl.CurrentState);
    }

    [Fact]
    public void States_tell_when_they_are_entered_updated_and_left_also_in_copies()
    {
        Animator owl = Open(out Stage stage, a =>
        {
            // Writes to the Figure of the layer's own animator, not to a captured owl. A copy
            // shares the plan's callbacks, and its notes would otherwise end up with the owl.
            void Note(AnimatorLayer layer, string what) => layer.Animator.Need<Figure>().notes += $"{what}{layer.State} ";
            a.State("A").OnEnter(l => Note(l, "+")).OnUpdate(l => Note(l, "=")).OnLeave(l => Note(l, "-")).To("B").When("Go");
            a.State("B", Wave).OnEnter(l => Note(l, "+"));
        });
        using var _ = stage;
        Animator copy = owl.GameObject.Copy().Need<Animator>();
        // Replaces Wave in the copy by name. The new animation moves nothing and gets its length
        // of 3 from Lasts.
        copy.Override("wave", new Animation("bow").Lasts(3));
        copy.Trigger("Go");
        stage.Frame();
        Assert.Equal("+A =A =A", Notes(owl));
        // The copy's trigger is read before its first update, so A is left without a "=". B has no
        // update callback.
        Assert.Equal("+A -A +B", Notes(copy));
        Assert.Equal(("bow", 3), (copy.CurrentAnimation, copy.Length));
    }

    [Fact]
    public void A_loop_finishes_its_round_before_it_goes_on()
    {
        Animator owl = Open(out Stage stage, a =>
        {
            a.State("Idle", Sway).StartAt("Offset").To("Wave").When("Tired").AtEnd();
            a.State("Wave", Wave);
            a.Parameter("Offset", 0.5f);
        });
        using var _ = stage;
        stage.Wait(0.6f);
        // It starts at 0.5 of a round of 1 s, so 0.6 s bring it to 1.1. Whole rounds stay in the
        // number.
        Assert.Equal(1.1f, owl.NormalizedTime, 0.03f);
        owl.Set("Tired", true);
        // The condition holds from 1.1 on, but the round ends at 2: at 1.9 it is still Idle, at
        // 2.05 it has moved on.
        stage.Wait(0.8f);
        Assert.Equal("Idle", owl.CurrentState);
        stage.Wait(0.15f);
        Assert.Equal("Wave", owl.CurrentState);
    }

    [Fact]
    public void Running_animators_allocate_nothing()
    {
        Animator owl = Open(out Stage stage, PlanWave);
        using var _ = stage;
        for (int i = 0; i < 50; i++) owl.GameObject.Copy();
        // Runs everything in before measuring, so that first-time allocations do not count.
        stage.Frame(200);
        // Gives the measured run a little time to animate. The step is tiny because passing Sway's
        // event would call Hoot, which builds a new string.
        stage.World.Clock.Advance(0.001f);
        Assert.Equal(0, Garbage.Of(stage.World.Callbacks.Animate.Run));
    }

    [Fact]
    public void What_an_upper_layer_leaves_goes_on_as_the_lower_one_wants_it()
    {
        var lean = new Animation("lean").Rotate("body", (0, 40)).Show("arm", (0, false));
        Animator owl = Open(out Stage stage, a =>
        {
            a.Layer("lower");
            a.State("Lean", lean);
            a.Layer("upper");
            a.State("Free").To("Sway").When("Sway");
            a.State("Sway", Sway).SpeedBy("Pace").To("Free").Unless("Sway").Fade(0.2f);
        });
        using var _ = stage;
        owl.Set("Pace", 2f);
        owl.Set("Sway", true);
        stage.Wait(0.4f);
        // Pace doubles the speed: 0.4 s count as 0.8 of a round, and 0.8 of 90 degrees is 72.
        Assert.Equal(72, Piece(owl, "body").LocalAngle, 4f);
        owl.Set("Sway", false);
        for (int frame = 0; frame < 20; frame++)
        {
            stage.Frame();
            // The fade has to lead from about 72 straight to the lower layer's 40. Falling below
            // that would mean a blend towards the body's own pose of 0. The arm is named by the
            // lower layer alone and stays hidden throughout.
            Assert.InRange(Piece(owl, "body").LocalAngle, 39.9f, 76);
            Assert.False(Piece(owl, "arm").IsActive);
        }
        Assert.Equal(40, Piece(owl, "body").LocalAngle, 0.1f);
    }
}
