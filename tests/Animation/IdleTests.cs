/*
 * Checks two components that give a still figure some life. Sway has to add its swing to an
 * animator and tweens on the same piece, and Blink has to swap two eye objects now and then. Both
 * tests run many frames and judge the range or the count they saw, not a single moment.
 */
namespace Pao.Tests;

public sealed class IdleTests
{
    [Fact]
    public void Swaying_adds_to_animations_and_tweens_of_the_same_piece()
    {
        using Stage stage = Stage.Open(scene =>
        {
            GameObject reed = scene.Add("reed");
            reed.Add(new Sway { Degrees = 5, Stretch = 0.1f });
            reed.Add<Animator>(a => a.State("Bent", new Animation("bent").Rotate("", (0, 30))));
        });
        GameObject reed = World.Scenes.Find("reed")!;
        reed.RotateTo(10, 1);
        stage.Wait(1);
        // The limits start the wrong way round, so the first angle replaces both.
        float least = 90, most = -90;
        for (int i = 0; i < 200; i++)
        {
            // A punch of size 0 changes nothing itself, but puts a tween on the same scale that
            // Sway stretches, each frame anew.
            reed.PunchScale(0, 0.1f);
            stage.Frame();
            (least, most) = (Math.Min(least, reed.LocalAngle), Math.Max(most, reed.LocalAngle));
        }
        // The animation's 30 and the tween's 10 make 40, and Sway swings 5 to either side.
        Assert.Equal((35f, 45f), (MathF.Round(least), MathF.Round(most)));
        Assert.InRange(reed.LocalScale.Y, 0.89f, 1.11f);
    }

    [Fact]
    public void Blinks_now_and_then_and_leaves_other_faces_alone()
    {
        using Stage stage = Stage.Open(scene =>
        {
            GameObject owl = scene.Add("owl"), head = scene.Add("head", owl);
            scene.Add("eyes-open", head);
            scene.Add("eyes-shut", head).IsActive = false;
            owl.Add<Blink>();
        });
        GameObject open = World.Scenes.Find("owl")!.FindAnywhere("eyes-open")!, shut = open.Parent!.Find("eyes-shut")!;
        int blinks = 0;
        bool wasShut = false;
        for (int i = 0; i < 60 * 60; i++)
        {
            stage.Frame();
            Assert.NotEqual(open.IsActive, shut.IsActive);
            // Counts the moment of closing, not each frame with shut eyes.
            if (shut.IsActive && !wasShut) blinks++;
            wasShut = shut.IsActive;
        }
        // In a minute of 60 frames a second, that is one blink in 3 to 7 s.
        Assert.InRange(blinks, 9, 20);
        // With both hidden, as when another face is shown, Blink must not bring either back.
        open.IsActive = shut.IsActive = false;
        stage.Wait(10);
        Assert.False(open.IsActive || shut.IsActive);
    }
}
