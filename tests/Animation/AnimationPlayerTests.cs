/*
 * Checks how an AnimationPlayer runs, queues, blends and ends its animations. Most tests get their
 * player from Open, let the stage's time pass with Wait, and then read angle and scale from the
 * object itself. The expected numbers follow from the key times in the animations, so a change to
 * those changes the sums in the tests.
 */
namespace Pao.Tests;

public sealed class AnimationPlayerTests
{
    /// <summary>
    /// The stage builds the scene inside Stage.Open, which sets gate before it returns. Both
    /// animations last 0.5 s: one turns from 0 to 90 degrees, the other grows from 1 to 2.
    /// </summary>
    static AnimationPlayer Open(out Stage stage)
    {
        AnimationPlayer? gate = null;
        stage = Stage.Open(scene => gate = scene.Add("gate").Add<AnimationPlayer>(p => p.Add(
            new Animation("open").Rotate("", (0, 0, Ease.Linear), (0.5f, 90, Ease.Linear)),
            new Animation("shine").Scale("", (0, 1), (0.5f, 2)))));
        return gate!;
    }

    [Fact]
    public void Plays_the_first_by_itself_then_what_is_queued_and_leaves_things_there()
    {
        AnimationPlayer gate = Open(out Stage stage);
        using var _ = stage;
        // The queued one follows at 0.5 s, so the checks at 0.4, 0.6 and 1.1 s fall into the
        // first, the second and after both.
        gate.Queue("shine");
        stage.Wait(0.4f);
        Assert.True(gate.IsPlayingNow("open"));
        stage.Wait(0.2f);
        Assert.True(gate.IsPlayingNow("shine"));
        stage.Wait(0.5f);
        Assert.False(gate.IsPlaying);
        Assert.Equal(90, gate.GameObject.LocalAngle, 0.01f);
        Assert.Equal(2, gate.LocalScale.X, 0.01f);
    }

    [Fact]
    public void Plays_by_name_at_its_speed_and_blends_in()
    {
        AnimationPlayer gate = Open(out Stage stage);
        using var _ = stage;
        stage.Wait(0.5f);
        // At speed 0 the animation stays at its first pose, 0 degrees, so the fade alone moves the
        // gate: halfway from 90 it is at 45.
        gate.SetSpeed("open", 0);
        gate.Play("open", fade: 0.5f);
        stage.Wait(0.25f);
        Assert.Equal(45, gate.GameObject.LocalAngle, 0.1f);
        gate.Stop();
        stage.Wait(0.25f);
        Assert.Equal(45, gate.GameObject.LocalAngle, 0.1f);
        gate.Play("close");
        Assert.Contains("open, shine", Assert.Single(stage.TakeErrors()));
    }

    [Fact]
    public void A_piece_can_be_moved_again_later_in_the_same_animation()
    {
        // The second Rotate starts at 1 s. In the gap, at 0.7 s, the first one's last key still
        // holds.
        AnimationPlayer? bell = null;
        using Stage stage = Stage.Open(scene => bell = scene.Add("bell").Add<AnimationPlayer>(p => p.Add(
            new Animation("ring").Rotate("", (0, 0), (0.2f, 10), (0.4f, 0)).Rotate("", (1, 0), (1.2f, 20), (1.4f, 0)))));
        stage.Wait(0.2f);
        Assert.Equal(10, bell!.GameObject.LocalAngle, 1f);
        stage.Wait(0.5f);
        Assert.Equal(0, bell.GameObject.LocalAngle, 0.1f);
        stage.Wait(0.5f);
        Assert.Equal(20, bell.GameObject.LocalAngle, 1f);
    }

    [Fact]
    public void Switched_off_in_the_middle_it_has_ended()
    {
        AnimationPlayer gate = Open(out Stage stage);
        using var _ = stage;
        gate.Queue("shine");
        stage.Wait(0.2f);
        gate.GameObject.IsActive = false;
        // After 0.2 s neither had ended, yet both end poses are there, that of the queued one too.
        Assert.Equal((90, 2), (MathF.Round(gate.GameObject.LocalAngle), gate.LocalScale.X));
    }

    [Fact]
    public void Whenever_it_is_switched_on_its_first_pose_shows_at_once()
    {
        AnimationPlayer gate = Open(out Stage stage);
        using var _ = stage;
        stage.Wait(0.6f);
        gate.GameObject.IsActive = false;
        gate.GameObject.IsActive = true;
        // No frame runs between switching on and this check, so the pose has to be set by the
        // switch itself.
        Assert.Equal(0, gate.GameObject.LocalAngle);
    }
}
