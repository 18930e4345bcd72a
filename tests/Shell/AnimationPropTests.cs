/*
 * Checks the components that let props play animations, sounds and smoke, and the behaviours tied
 * to animator states. The tests build a small prop with its Animator, let time pass through the
 * stage and compare angles, counters, parameters or logged errors. Two shared animations set the
 * time scale: sway turns at 180 degrees a second without end, and jump lasts one second, so the
 * waits in the tests depend on their lengths.
 */
namespace Pao.Tests;

public sealed class AnimationPropTests
{
    static readonly Animation sway = new Animation("sway").Rotate("", (0, 0), (2, 360, Ease.Linear)).Loop();
    static readonly Animation jump = new Animation("jump").Move("", (0, 0, 0), (0.5f, 0, 1), (1, 0, 0));

    /// <summary>
    /// Jump goes back to Sit without a trigger of its own, so only the way out of Sit has to be set
    /// off.
    /// </summary>
    static Animator AddFrog(SceneBuilder scene) => scene.Add("frog").Add<Animator>(a =>
    {
        a.State("Sit").To("Jump").When(SingleAnimation.StartAnimation);
        a.State("Jump", jump).To("Sit");
    });

    [Fact]
    public void A_prop_answers_one_tap_for_each_play()
    {
        int jumps = 0;
        GameObject frog = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            frog = scene.AddPatch("frog", 800, 400, 300, 300);
            frog.Add(new AudioSource { Clip = new Clip(Mixer.Rate / 2) });
            frog.Add<Animator>(a =>
            {
                a.State("Sit").To("Jump").When(SingleAnimation.StartAnimation);
                // Counted as the state is entered, so a tap that the prop ignores leaves the
                // number as it was.
                a.State("Jump", jump).OnEnter(_ => jumps++).To("Sit");
            });
            frog.Add(new TriggerSingleAnimation { animClip = jump, hasAudio = true });
        });
        stage.Tap(frog);
        Assert.True(frog.Need<AudioSource>().IsPlaying);
        stage.Wait(0.1f);
        // Counting the waits alone, the taps at 0.1 and 0.6 seconds are refused and the one at 0.8
        // is answered.
        stage.Tap(frog);
        stage.Wait(0.5f);
        stage.Tap(frog);
        Assert.Equal(1, jumps);
        stage.Wait(0.2f);
        stage.Tap(frog);
        Assert.Equal(2, jumps);

        // Switching off cuts the second jump short after 0.6 seconds, and the tap after switching
        // on must be answered at once. Half a second later the second jump's own end would have
        // passed, while the third is still under way, so a leftover call would let the last tap
        // through and make four.
        stage.Wait(0.6f);
        frog.IsActive = false;
        frog.IsActive = true;
        stage.Tap(frog);
        Assert.Equal(3, jumps);
        // The call that would have ended the interrupted jump must not end this one.
        stage.Wait(0.5f);
        stage.Tap(frog);
        Assert.Equal(3, jumps);
    }

    [Fact]
    public void A_merry_go_round_starts_stops_and_stands_still_after_a_pause()
    {
        GameObject ride = null!;
        using Stage stage = Stage.Open(scene =>
        {
            ride = scene.Add("ride");
            ride.Add<Animator>(a => a.State("Turn", sway));
            ride.Add(new AudioSource { Clip = new Clip(Mixer.Rate), Loop = true });
            ride.Add<ToggleLoopingAnimation>();
        });
        ToggleLoopingAnimation toggle = ride.Need<ToggleLoopingAnimation>();
        AudioSource music = ride.Need<AudioSource>();
        stage.Wait(0.5f);
        // The ride has an animation and a looping sound, but neither may run before the first
        // toggle.
        Assert.Equal((0f, false), (ride.Angle, music.IsPlaying));
        toggle.ToggleAnimation();
        stage.Wait(0.5f);
        // Half a second at 180 degrees a second is 90 degrees. The margin of 4 allows for a frame
        // more or less.
        Assert.Equal(90, ride.Angle, 4f);
        Assert.True(music.IsPlaying);
        toggle.ToggleAnimation();
        stage.Wait(0.5f);
        // Still 90: stopping holds the pose and does not turn the ride back to its start.
        Assert.Equal(90, ride.Angle, 4f);
        toggle.ToggleAnimation();
        // Disabling the toggle while the ride runs must stop both turning and music.
        toggle.Enabled = false;
        Assert.Equal((0f, false), (ride.Need<Animator>().Speed, music.IsPlaying));
    }

    [Fact]
    public void Smoke_is_off_until_it_is_wanted()
    {
        ToggleParticleSystem smoke = null!, hidden = null!;
        using Stage stage = Stage.Open(scene =>
        {
            smoke = scene.Add<ToggleParticleSystem>();
            hidden = scene.Add<ToggleParticleSystem>();
            // This one is off before it could wake, so its first toggle must work without anything
            // that waking prepares. The other has woken and is found switched off as well.
            hidden.GameObject.IsActive = false;
        });
        foreach (ToggleParticleSystem toggle in new[] { smoke, hidden })
        {
            ParticleSystem particles = toggle.Need<ParticleSystem>();
            Assert.False(toggle.GameObject.IsActive);
            toggle.ToggleParticles();
            stage.Wait(0.5f);
            Assert.Equal((true, true, true), (toggle.GameObject.IsActive, particles.IsPlaying, particles.Count > 0));
            // With false the smoke only stops coming: the object stays on while the particles
            // already in the air live out their time.
            toggle.ToggleParticles(false);
            Assert.Equal((true, false, true), (toggle.GameObject.IsActive, particles.IsPlaying, particles.IsAlive));
            // On and off again, this time without the argument, which switches the object off at
            // once.
            toggle.ToggleParticles();
            toggle.ToggleParticles();
            Assert.False(toggle.GameObject.IsActive);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Chance_chooses_a_trigger(bool preventTwice)
    {
        var played = new List<string>();
        TriggerRandomAnimation tickle = null!;
        using Stage stage = Stage.Open(scene =>
        {
            tickle = scene.Add("bear").Add(new TriggerRandomAnimation { preventTwiceInARow = preventTwice, triggers = ["Laugh", "Dance"] });
            // The Animator hangs on a child, so the component on the bear has to look below itself
            // for it.
            scene.Add("body", tickle.GameObject).Add<Animator>(a =>
            {
                a.State("Rest");
                foreach (string trigger in tickle.triggers)
                {
                    // Allowed from any state, so a new trigger need not wait for the one-second
                    // jump to end, and two frames for each of the 40 rounds are enough.
                    a.FromAnyTo(trigger).When(trigger);
                    a.State(trigger, jump).OnEnter(_ => played.Add(trigger));
                }
            });
        });
        for (int i = 0; i < 40; i++)
        {
            tickle.TriggerAnimation();
            stage.Frame(2);
        }
        Assert.Equal((40, 2), (played.Count, played.Distinct().Count()));
        // With two triggers, preventing repeats means strict alternation. Without it, at least one
        // of the 39 neighbouring pairs has to be equal.
        Assert.Equal(preventTwice, played.Zip(played.Skip(1)).All(pair => pair.First != pair.Second));

        tickle.triggers.Clear();
        tickle.TriggerAnimation();
        // Made in play, it wakes at once and logs that there is no Animator. This comes after the
        // bear's complaint about its empty list, as the expected order shows.
        new GameObject("stone").Add<TriggerRandomAnimation>();
        Assert.Equal(["bear: Zero Triggers Set!", "stone: Animator Not Found!"], stage.TakeErrors());
    }

    [Fact]
    public void Copies_of_a_flower_sway_out_of_step_each_time_they_appear()
    {
        GameObject flower = null!;
        using Stage stage = Stage.Open(scene =>
        {
            flower = scene.Add("flower");
            flower.Add<Animator>(a => a.State("Sway", sway).StartAt(RandomizeAnimationOffset.Parameter));
            flower.Add<RandomizeAnimationOffset>();
        });
        // The original and seven copies, made while the scene runs.
        GameObject[] bed = [flower, .. Enumerable.Range(0, 7).Select(_ => flower.Copy())];
        var angles = new HashSet<int>();
        for (int round = 0; round < 2; round++)
        {
            stage.Frame();
            foreach (GameObject f in bed) angles.Add((int)f.Angle);
            foreach (GameObject f in bed) f.IsActive = false;
            // Appearing again must draw a new offset for each flower, otherwise the second round
            // would add hardly any new angles.
            foreach (GameObject f in bed) f.IsActive = true;
        }
        // Eight flowers in two rounds give at most 16 angles. Cut to whole degrees, a few may
        // coincide, so 12 are enough.
        Assert.InRange(angles.Count, 12, 16);
    }

    [Fact]
    public void States_set_parameters_as_they_come_and_go()
    {
        Animator animator = null!;
        using Stage stage = Stage.Open(scene => animator = scene.Add("cat").Add<Animator>(a =>
        {
            // No transition names Dream or Warm, so they are declared here. Yawn is named by the
            // way out of Awake.
            a.Parameter("Dream");
            a.Parameter("Warm");
            a.State("Sleep", sway)
                .Does(new RandomizeCycleOffsetParameter(new(0.25f, 0.25f)))
                .Does(new RandomParameterInt("Dream", 1, 3))
                .Does(new SetBoolOnEvent("Warm", true, StateBehaviour.State.OnUpdate))
                .Does(new SetTriggerOnEvent("Yawn", StateBehaviour.State.OnExit));
            a.State("Awake").To("Yawning").When("Yawn");
            a.State("Yawning");
        }));
        // Half a round may read as 180 or -180, hence the absolute value below, and the margin
        // covers the turning during these frames.
        stage.Frame(2);
        // A quarter of two seconds is half a round.
        Assert.Equal(180, Math.Abs(animator.GameObject.Angle), 10f);
        Assert.True(animator.IsSet("Warm"));
        var dreams = new HashSet<float>();
        for (int i = 0; i < 60; i++)
        {
            // Playing the state that is already current must enter it anew, or Dream would be
            // drawn only once. Sixty draws make it very unlikely that 1, 2 or 3 is missed.
            animator.Play("Sleep");
            stage.Frame();
            dreams.Add(animator.Get("Dream"));
        }
        Assert.Equal([1, 2, 3], dreams.Order());
        // Leaving Sleep sets Yawn, and the second state uses it within two frames to go on to
        // Yawning.
        animator.Play("Awake");
        stage.Frame(2);
        Assert.Equal("Yawning", animator.CurrentState);
    }

    [Fact]
    public void What_a_state_raises_stays_within_each_copy()
    {
        Animator frog = null!;
        using Stage stage = Stage.Open(scene =>
        {
            frog = AddFrog(scene);
            GameObject splash = scene.Add("splash", frog.GameObject);
            splash.IsActive = false;
            // The splash is handed over as a target and reaches the action as its argument. Had
            // the lambda captured it, a copy could not swap it for its own child, and the twin
            // would switch on the splash of the first frog.
            frog.State("Dive").Raises(frog, StateBehaviour.State.OnEnter).Add(splash, s => s.IsActive = true);
        });
        GameObject twin = frog.GameObject.Copy();
        twin.Need<Animator>().Play("Dive");
        stage.Frame();
        Assert.Equal((false, true), (frog.GameObject.Children[0].IsActive, twin.Children[0].IsActive));
    }
}
