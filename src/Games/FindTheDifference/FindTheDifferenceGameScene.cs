/*
 * Builds one level: a picture hung twice, curtains in front of it, and stars and buttons on a
 * canvas over both. SetUp hangs these first, because the controller is handed their pieces
 * together with the jokes, the host and the sounds. Taps are wired last, since they go to that
 * controller, and its game starts when kit.OnSeen calls Begin.
 */
namespace Pao.Games.FindTheDifference;

/// <summary>Two stages that show the same, or should: in the right one somebody has been joking.</summary>
public sealed class FindTheDifferenceGameScene : GameScene
{
    /// <summary>Over the pictures lie the rings around what was found, then the curtain, then the lights.</summary>
    const int Rings = 1, Curtains = 2, Lights = 3;

    /// <summary>Above the screen, in points.</summary>
    const float Away = 400;

    /// <summary>What may follow hangs between the lights, so that both pictures can be seen.</summary>
    static readonly Vector2 betweenTheLights = new(6.05f, 4.28f);

    /// <summary>
    /// Both are scales: the first goes on the kit's next button, the second on the corner that
    /// carries play-again, so that button keeps a scale of 1 of its own.
    /// </summary>
    const float ButtonSize = 0.78f, AgainSize = 0.58f;

    protected override string Drawing => "stage.svg";

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        // The level is used as an index as it stands, so it must lie from 0 to 4 with the five
        // pictures there are; the foyer hangs its posters in the same order.
        Picture picture = Picture.All[GameFlow.Level];
        var pair = new PairOfPictures(scene, picture);
        Artwork curtains = HangCurtains(scene), lights = HangLights(scene);
        var game = scene.Add(new FindTheDifferenceController
        {
            kit = kit,
            host = pair.AddHost(),
            allErrors = pair.PrepareJokes(scene.Sprite("lights.svg", "ring"), Rings),
            greeting = scene.Sound($"find-{picture.Host}"),
            farewell = scene.Sound($"found-{picture.Host}"),
            pop = scene.Sound("pop"),
            errorFound = new SimpleAudio(scene.Sound("found")),
            fanfare = new SimpleAudio(scene.Sound("applause")),
            curtainSounds = new SimpleAudio(scene.Sound("curtain-shuts"), scene.Sound("curtain-opens")),
            curtainLeft = curtains.Piece("curtain-left"),
            curtainRight = curtains.Piece("curtain-right"),
            curtainTop = curtains.Piece("curtain-top"),
            stars = [.. StarsOf(lights).Select(star => star.Need<Image>())],
            grayStar = scene.Sprite("lights.svg", "star-1"),
            yellowStar = scene.Sprite("lights.svg", "star-lit"),
            hintButton = lights.Piece("hint"),
            playAgainButton = lights.Piece("play-again"),
        });
        // Passes over the jokes and the host by name only, so the "-plain" pieces get an answer
        // here as well.
        pair.LetTheRestAnswer();
        // HangLights has already put the hoot on the press of this piece; the tap comes on top of
        // it.
        game.hintButton.OnTap(game, g => g.ShowHint());
        game.playAgainButton.Add<TouchButton>().OnClick.Add(game, g => g.PlayAgain());
        kit.OnSeen.Add(game, g => g.Begin());
        kit.next.OnTap(game, g => g.GoOn());
        (kit.buttonsAt, kit.next.LocalScale) = (betweenTheLights, new Vector3(ButtonSize));
    }

    /// <summary>They are shut until somebody can see them open.</summary>
    static Artwork HangCurtains(SceneBuilder scene)
    {
        Artwork curtains = scene.Draw("curtains.svg");
        foreach (string piece in (string[])["curtain-left", "curtain-right", "curtain-top"])
        {
            GameObject curtain = curtains.Piece(piece);
            // Set on the pieces one by one: above the rings at 1, below the canvas of the lights
            // at 3, so stars and buttons stay in sight when the curtains are shut.
            curtain.Need<SpriteRenderer>().SortingOrder = Curtains;
            curtain.OnPress(curtain.Add(new Answer { sound = scene.Sound("cloth") }), a => a.Give());
        }
        return curtains;
    }

    static Artwork HangLights(SceneBuilder scene)
    {
        var canvas = scene.Add<Canvas>(c => c.SortingOrder = Lights);
        Artwork lights = scene.DrawOnCanvas("lights.svg", canvas.GameObject);
        foreach (GameObject star in StarsOf(lights))
            star.OnPress(star.Add(new Answer { things = [star], sound = scene.Sound("star"), turn = 20 }), a => a.Give());

        GameObject hint = lights.Piece("hint"), again = lights.Piece("play-again");
        hint.OnPress(hint.Add(new Answer { things = [hint], sound = scene.Sound("hoot") }), a => a.Give());

        // This corner lies where the hint hangs, so local zero is the hint's place for play-again.
        // Its scale counts for the distance too: 400 up becomes 232 in the canvas.
        GameObject corner = scene.Add("corner", canvas.GameObject);
        corner.Add<RectTransform>();
        (corner.Position, corner.LocalScale) = (hint.Position, new Vector3(AgainSize));
        again.SetParent(corner);
        again.LocalScale = Vector3.One;
        again.LocalPosition = new Vector3(0, Away, 0);
        return lights;
    }

    /// <summary>
    /// Looks the pieces up by name at each pass, from star-1 to star-5; the controller's images
    /// come in that order.
    /// </summary>
    static IEnumerable<GameObject> StarsOf(Artwork lights) => Enumerable.Range(1, 5).Select(i => lights.Piece($"star-{i}"));
}
