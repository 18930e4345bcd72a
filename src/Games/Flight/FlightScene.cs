/*
 * Builds the flight and connects its parts. SetUp makes the land first, as landscape, flyers,
 * sleepers, lights and anchors are hung on it, and then hands everything to GameControl. Being
 * seen doesn't start the flight at once: it starts FlappingCameraDrive, which travels from the
 * mouse back to the bird and then calls GameControl.StartFlappingGame.
 */
namespace Pao.Games.Flight;

/// <summary>
/// All the land is asleep but a mouse far away. A small bird brings her a good-night letter that is larger than both of them.
/// </summary>
public sealed class FlightScene : GameScene
{
    /// <summary>Where the first and the last of them are, and how far they lie apart.</summary>
    const float FirstSleeper = 20, LastSleeper = 152, SleepersApart = 13, FirstLight = 7, LastLight = 158, LightsApart = 4.4f;

    /// <summary>The lights lead up and down between the sleepers, and past the middle of each.</summary>
    const float Swing = 2;

    /// <summary>So far the picture rises with the bird: the snow must stay in sight.</summary>
    const float HighestView = 1.1f;

    protected override string Drawing => "night.svg";

    protected override void SetUp(SceneBuilder scene, Artwork night, GameKit kit)
    {
        Artwork post = scene.Draw("post.svg"), places = scene.Draw("land.svg");
        // Both drawings serve as a store: their pieces are hidden, and others take what they need
        // by name, as Air does with the cloud and the snow puff.
        foreach (GameObject piece in (GameObject[])[.. post.GameObject.Children, .. places.GameObject.Children]) piece.IsActive = false;

        GameObject land = AddLand(scene, night);
        new Landscape(scene, places, land).Build();
        var flyers = new Flyers(scene, post, land);
        flyers.AddSender();
        HiiriAnimReveiver mouse = flyers.AddMouse(night);
        Bird bird = flyers.AddBird(mouse);
        var air = new Air(scene, View.GameObject);
        air.AddSnow(post);

        // These sparks wait until they are set off. The ones given to BuildLights further down
        // play by themselves.
        scene.Add(new Twinkle { sparks = air.AddSparks(post, playsByItself: false), ring = scene.Sound("light") });

        (ScoreBoard.Panel score, ScoreBoard.Panel finalScore) = new ScoreBoard(scene, kit, post).Build();
        // The letter's parent is noted here, while it still hangs where AddBird put it; the throw
        // later gives it to the mouse's hand.
        GameControl game = scene.Add(new GameControl
        {
            kit = kit,
            scoreBoard = score.Board,
            scoreText = score.Text,
            scoreShadowText = score.Shadow,
            finalScoreBoard = finalScore.Board,
            finalScoreText = finalScore.Text,
            finalScoreShadowText = finalScore.Shadow,
            follower = View.GameObject.Add(new Q7_CameraSmoothFollowBird
            {
                target = bird.GameObject,
                smoothTime = 0.15f,
                lowest = 0,
                highest = HighestView,
            }),
            btnAgain = kit.again,
            hiiri = mouse,
            bird = bird.GameObject,
            clickableBackground = land,
            pilviContainer = air.AddClouds(places),
            kirjekuori = bird.kirjekuori,
            kirjekuoriStartPH = bird.kirjekuori.Parent!,
            startFlappingAudio = scene.Sound("begin"),
            restartButtonClickAudio = scene.Sound("again"),
            kirjeSounds = [scene.Sound("throw"), scene.Sound("catch")],
            kirjeAS = scene.Add("letter").Add<AudioSource>(),
            endAS = flyers.Speaker("flight-sleep"),
            eyelid = air.AddEyelid(night),
            esteList = Sleepers.Build(scene, land),
            collectibleList = Sleepers.BuildLights(scene, land, air.AddSparks(post)),
        }, g =>
        {
            // Eleven places, from 20 to 150, as the next would be past 152.
            for (float x = FirstSleeper; x <= LastSleeper; x += SleepersApart) g.estePositions.Add(Anchor(x, 0));
            // Thirty-five lights, the last at 156.6. The wave is at its middle, 0.4, beside each
            // sleeper, and swings to 2.4 or -1.6 halfway between two: 2.4 at 26.5, -1.6 at 39.5.
            for (float x = FirstLight; x <= LastLight; x += LightsApart)
                g.collectiblePositions.Add(Anchor(x, 0.4f + Swing * MathF.Sin((x - FirstSleeper) / SleepersApart * MathF.PI)));
        });
        kit.again.OnTap(game, g => g.Restart());
        kit.again.Add<FlappingRestartButtonController>();

        // Its Awake puts the camera at the mouse, so the picture opens there and not at the bird.
        var drive = View.GameObject.Add(new FlappingCameraDrive
        {
            mouse = mouse,
            request = scene.Sound("flight-hold"),
        });
        kit.OnSeen.Add(game, g => Sound.Play(g.startFlappingAudio));
        kit.OnSeen.Add(drive, d => d.Begin());
        // One pilot serves both the hand that shows the next move and the kit's own player.
        var pilot = scene.Add(new Pilot { bird = bird.GameObject });
        kit.hand.Shows(pilot.NextMove);
        kit.ownPlayer = pilot.Play;

        GameObject Anchor(float x, float y)
        {
            // A child of the land, so x is measured along the land and the place scrolls with it.
            GameObject anchor = scene.Add("anchor", land);
            anchor.LocalPosition = new Vector3(x, y, 0);
            return anchor;
        }
    }

    static GameObject AddLand(SceneBuilder scene, Artwork night)
    {
        GameObject land = scene.Add("land");
        // The land is what travels; the bird's X is frozen.
        land.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, IsSmooth = true });
        GameObject sky = scene.Add("behind everything", land);
        sky.LocalPosition = new Vector3(0, 0, 9);
        // Catches a finger on the empty sky. It reaches from -20 to 200, beyond the last light,
        // and lies at depth 9, behind the night at 8.
        sky.Add(new TouchArea { Area = new RectF(-20, -8, 220, 16) });
        land.Add<ScrollingObject>();
        SoundShelf.Fill(scene, land);

        night.GameObject.LocalPosition = new Vector3(0, 0, 8);
        night.Piece("glow").LocalPosition += new Vector3(0, 2.4f, 0);
        night.Piece("moon").HopOnPress().LocalPosition += new Vector3(0, 0, -2);
        // Share stays 0, so the night goes wholly with the camera. Distance takes its height from
        // the position set above.
        night.GameObject.Add(new Distance { land = land });
        night.GameObject.Add(new NightSky
        {
            land = land,
            sky = night.Piece("sky").Need<SpriteRenderer>(),
            glow = night.Piece("glow").Need<SpriteRenderer>(),
        });
        return land;
    }
}
