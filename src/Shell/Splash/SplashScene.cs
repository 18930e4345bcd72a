/*
 * Builds the intro on a stage that stays off until PAOAppIntro starts and switches it on. The
 * Animator then plays the morning, and its End call reaches PAOAppIntro through MorningPlay, which
 * opens the hub. Taps go to MorningPlay too.
 */
using Mox.PAO;
using Pao.Shell.Characters;

namespace Pao.Shell.Splash;

/// <summary>The app's first picture: Nuli wakes the sun by blowing his nose like a trumpet.</summary>
public sealed class SplashScene : Scene
{
    public override string Path => "Assets/Splash.scena";

    protected override void Build(SceneBuilder scene)
    {
        GameObject eye = scene.Add("Camera");
        eye.Tag = "MainCamera";
        eye.LocalPosition = new Vector3(0, 0, -10);
        eye.Add(new Camera { Background = Color.Black });

        GameObject stage = scene.Add("Morning");
        stage.IsActive = false;
        Artwork hills = scene.Draw("splash.svg", stage);
        Artwork nuli = Nuli.Draw(scene, stage);
        nuli.LocalPosition = new Vector3(-2.9f, -1.1f, 0);
        nuli.LocalScale = new Vector3(0.86f);

        var nose = scene.Add("nose sound", stage).AddSound(scene.Sound("toot"));
        stage.Add<AudioSource>();
        // MorningPlay.Toot asks for "Run off" by this name, so rename it in both places.
        stage.Add<Animator>(animator =>
        {
            animator.State("Wake the sun", Morning.Break(nuli, scene.Sound("morning"))).To("Run off");
            animator.State("Run off", Morning.RunOff).To("Day");
            animator.State("Day", Morning.Day);
        });
        var play = stage.Add(new MorningPlay { musician = nuli.GameObject, sun = hills.Piece("sun-face"), nose = nose });
        var intro = scene.Add(new PAOAppIntro { introAnimation = stage });
        // This can come twice, from a hurried tap and from the animation; EndIntro heeds only the
        // first.
        play.OnEnd.Add(intro, i => i.EndIntro());

        // Centred on the stage: a screen 1920 wide gives -9.6 to 9.6.
        stage.Add(new TouchArea { Area = RectF.Between(-Screen.Size / 200, Screen.Size / 200) });
        stage.OnTap(play, p => p.Toot());
        hills.Piece("sun-face").OnTap(play, p => p.TurnSun());
    }
}
