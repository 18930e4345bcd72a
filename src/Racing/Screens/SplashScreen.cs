namespace Pao.Racing;

/// <summary>Why is nothing ever where you left it? At night everything tiptoes out of the kitchen.</summary>
static class SplashScreen
{
    const float Duration = 3.4f, StepTime = 0.28f;

    static readonly (string Thing, float Leaves, float Takes, float X, float Y)[] runaways =
        [("slipper", 0.1f, 1.4f, 4.1f, 0.5f), ("loaf", 0.5f, 1.9f, 7.1f, 0.8f), ("tub", 0.9f, 2.4f, 11.1f, 1.2f)];

    public static void Build(SceneBuilder scene, SceneBehaviour screen)
    {
        screen.loadPlayerPrefs = true;
        Artwork kitchen = scene.Draw("Screens/splash.svg", screen.GameObject);
        kitchen.GameObject.Add<Noises>();
        AudioSource voice = scene.Add("voice", kitchen.GameObject).Add(new AudioSource { PlayOnAwake = false });
        kitchen.GameObject.Add(new Getaway { duration = Duration, voice = voice });
        GameObject title = kitchen.Piece("title-0");
        title.IsActive = true;
        kitchen.GameObject.Add(new SplashSceneLocalization { splashAudio = voice, splashTitle = title.Need<SpriteRenderer>() });
        Sprite? finnish = title.Need<SpriteRenderer>().Sprite, swedish = kitchen.Piece("title-1").Need<SpriteRenderer>().Sprite;
        // Only one language is spoken. A chick's giggle is at home in all others.
        Clip giggle = scene.VehicleSound("chick-laugh-1");
        scene.Add(new LocalizationController
        {
            splashScreens = [finnish, swedish, finnish],
            splashAudios = [giggle, scene.Sound("racing-gone"), giggle],
        });
        AnimationPlayer play = kitchen.GameObject.Need<AnimationPlayer>().Add(SneakOut());
        play.PlaysByItself = false;
        foreach ((string thing, _, _, _, _) in runaways) kitchen.Alive(thing + "-feet", Tiptoe(thing));
        kitchen.Alive("clock", new Animation("tick").Rotate("", (0, -2), (0.5f, 2, Ease.InOutSine), (1, -2, Ease.InOutSine)));
    }

    static Animation SneakOut()
    {
        var sneak = new Animation("sneak out").At(0.9f, nameof(Noises.Play), "tiptoe")
            .At(1.5f, nameof(Noises.Play), "drip").At(2.3f, nameof(Noises.Play), "drip");
        foreach ((string thing, float leaves, float takes, float x, float y) in runaways)
        {
            float doorstep = leaves + takes * 0.72f, gone = leaves + takes;
            sneak.Move(thing, (0, 0, 0), (leaves, 0, 0), (doorstep, x * 0.9f, y * 0.55f, Ease.Linear), (gone, x, y, Ease.OutQuad))
                .Scale(thing, (leaves, 1), (doorstep, 0.62f, Ease.Linear), (gone, 0.2f, Ease.InQuad))
                .Show(thing, (0, true), (gone, false));
        }
        // The tub drips, and thinks that nobody notices.
        return sneak.Show("drop", (0, false), (1.5f, true), (1.85f, false), (2.3f, true), (2.6f, false))
            .Move("drop", (1.5f, 1.2f, 0), (1.85f, 1.2f, -0.4f, Ease.InQuad), (2.3f, 5.2f, 0.4f), (2.6f, 5.2f, 0.1f, Ease.InQuad));
    }

    static Animation Tiptoe(string thing) => new Animation("tiptoe " + thing)
        .Rotate("", (0, -9), (StepTime, 9, Ease.InOutSine), (2 * StepTime, -9, Ease.InOutSine))
        .Move("", Axis.Y, (0, 0), (StepTime / 2, 0.1f), (StepTime, 0), (1.5f * StepTime, 0.1f), (2 * StepTime, 0));
}
