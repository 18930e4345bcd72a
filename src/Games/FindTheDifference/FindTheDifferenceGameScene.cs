namespace Pao.Games.FindTheDifference;

/// <summary>Two stages that show the same, or should: in the right one somebody has been joking.</summary>
public sealed class FindTheDifferenceGameScene : GameScene
{
    /// <summary>Over the pictures lie the rings around what was found, then the curtain, then the lights.</summary>
    const int Rings = 1, Curtains = 2, Lights = 3;

    /// <summary>Above the screen, in points.</summary>
    const float Away = 400;

    /// <summary>What may follow hangs between the lights, so that both pictures can be seen.</summary>
    const float NextX = 6.05f, NextY = 4.28f, ButtonSize = 0.78f, AgainSize = 0.58f;

    protected override string Drawing => "stage.svg";

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        Picture picture = Picture.All[GameFlow.Level];
        var pair = new PairOfPictures(scene, picture);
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
        });
        pair.LetTheRestAnswer();
        HangCurtains(scene, game);
        HangLights(scene, game);
        kit.OnSeen.Add(game, g => g.Begin());
        kit.next.OnTap(game, g => g.GoOn());
        kit.buttonsAt = NextX;
        (kit.next.LocalPosition, kit.next.LocalScale) = (new Vector3(NextX, NextY, 0), new Vector3(ButtonSize));
    }

    /// <summary>They are shut until somebody can see them open.</summary>
    static void HangCurtains(SceneBuilder scene, FindTheDifferenceController game)
    {
        Artwork curtains = scene.Draw("curtains.svg");
        (game.curtainLeft, game.curtainRight, game.curtainTop) =
            (curtains.Piece("curtain-left"), curtains.Piece("curtain-right"), curtains.Piece("curtain-top"));
        foreach (GameObject curtain in (GameObject[])[game.curtainLeft, game.curtainRight, game.curtainTop])
        {
            curtain.Need<SpriteRenderer>().SortingOrder = Curtains;
            curtain.OnPress(curtain.Add(new Answer { sound = scene.Sound("cloth") }), a => a.Give());
        }
    }

    static void HangLights(SceneBuilder scene, FindTheDifferenceController game)
    {
        var canvas = scene.Add<Canvas>(c => c.SortingOrder = Lights);
        Artwork lights = scene.DrawOnCanvas("lights.svg", canvas.GameObject);
        game.stars = [.. Enumerable.Range(1, 5).Select(i => lights.Piece($"star-{i}").Need<Image>())];
        (game.grayStar, game.yellowStar) = (game.stars[0].Sprite!, scene.Sprite("lights.svg", "star-lit"));
        foreach (Image star in game.stars)
            star.GameObject.OnPress(star.GameObject.Add(new Answer
            {
                things = [star.GameObject],
                sound = scene.Sound("star"),
                turn = 20,
            }), a => a.Give());

        game.hintButton = lights.Piece("hint");
        game.hintButton.OnPress(game.hintButton.Add(new Answer { things = [game.hintButton], sound = scene.Sound("hoot") }),
            a => a.Give());
        game.hintButton.OnTap(game, g => g.ShowHint());

        GameObject corner = scene.Add("corner", canvas.GameObject);
        corner.Add<RectTransform>();
        (corner.Position, corner.LocalScale) = (game.hintButton.Position, new Vector3(AgainSize));
        game.playAgainButton = lights.Piece("play-again");
        game.playAgainButton.SetParent(corner);
        game.playAgainButton.LocalScale = Vector3.One;
        game.playAgainButton.LocalPosition = new Vector3(0, Away, 0);
        game.playAgainButton.Add<TouchButton>().OnClick.Add(game, g => g.PlayAgain());
    }
}
