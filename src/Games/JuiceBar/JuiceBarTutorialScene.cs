namespace Pao.Games.JuiceBar;

/// <summary>A screen on the beach that shows in four moving pictures how a juice is made.</summary>
public sealed class JuiceBarTutorialScene : BeachScene
{
    static readonly Color red = JuiceBarController.ColorToScenaColor(JuiceBarController.colors.red);

    protected override void Furnish(SceneBuilder scene, GameKit kit)
    {
        kit.isToy = true;
        Artwork screen = scene.Draw("screen.svg"), things = Hidden("things.svg"), bar = Hidden("bar.svg");
        GameObject guest = Guests.Invite(scene)[0], elephant = bar.Piece("JuiceMachine");
        GameObject wish = things.Piece("order-small"), glass = things.Piece("glass-small");
        foreach (GameObject filled in (GameObject[])[wish, glass])
        {
            GameObject juice = things.Piece(filled.Name + "-juice");
            juice.IsActive = true;
            juice.Need<SpriteRenderer>().Color = red;
        }

        foreach (string cheek in (string[])["cheek-1", "cheek-2"]) bar.Piece(cheek).Need<SpriteRenderer>().Color = JuiceMachine.empty;

        GameObject order = Slide(), fruit = Slide(), lever = Slide(), serve = Slide();
        Put(guest, order, 780, 800, 1.5f);
        Put(things.Piece("cloud"), order, 1180, 400, 1.6f);
        Move(Put(wish, order, 1180, 400, 1.8f), new Animation("wish").Scale("", (0, 1), (0.5f, 1.15f), (1, 1)));

        Put(elephant, fruit, 1110, 820, 0.8f);
        Move(Put(things.Piece("fruit-red"), fruit, 700, 640, 1.2f), new Animation("fruit")
            .Move("", (0, 0, 0), (0.4f, 0, 0), (1.6f, 4.1f, 4.4f, Ease.InOutSine), (2, 4.1f, 3.2f, Ease.InQuad), (2.6f, 4.1f, 3.2f))
            .Show("", (0, true), (2, false)));

        GameObject squeezer = Put(elephant, lever, 960, 820, 0.8f);
        Move(squeezer, new Animation("squeezer").Rotate("lever", (0, 0), (0.7f, 0), (1, -70, Ease.OutBack), (1.6f, 0), (2.6f, 0))
            .Tint("cheek-1", (0, red)).Tint("stream", (0, red)).Show("stream", (0, false), (1.2f, true), (2, false)));
        Put(glass, lever, 960, 790, 0.8f);

        GameObject happy = Put(guest, serve, 1130, 800, 1.5f);
        Move(Put(glass, serve, 640, 720, 1.7f), new Animation("serve")
            .Move("", (0, 0, 0), (0.5f, 0, 0), (1.5f, 3.1f, 0.9f, Ease.InOutSine), (2.6f, 3.1f, 0.9f)));
        foreach (SpriteRenderer part in happy.Need<Guest>().coat) part.Color = Color.Lerp(Color.White, red, 0.7f);

        GameObject[] slides = [order, fruit, lever, serve];
        var lesson = scene.Add(new JuiceBarTutorial
        {
            slides = slides,
            voiceOvers = [.. Enumerable.Range(1, slides.Length).Select(i => scene.Sound($"juice-{i}"))],
            menuScene = new SceneReference(new JuiceBarScene().Path),
            indexText = AddNumber(scene, null, Screen.FromDrawing(960, 950), 90),
            nextButton = screen.Piece("forward"),
            backButton = screen.Piece("back"),
            startButton = screen.Piece("start"),
        });
        lesson.nextButton.ShrinkOnPress().OnTap(lesson, l => l.Forward());
        lesson.startButton.ShrinkOnPress().OnTap(lesson, l => l.Forward());
        lesson.backButton.ShrinkOnPress().OnTap(lesson, l => l.Back());
        kit.hand.Shows(() => new Hint(lesson.startButton.IsActive ? lesson.startButton : lesson.nextButton));

        Artwork Hidden(string file)
        {
            Artwork sheet = scene.Draw(file);
            sheet.GameObject.IsActive = false;
            return sheet;
        }

        GameObject Slide() => scene.Add("slide");
    }

    static GameObject Put(GameObject drawn, GameObject slide, float x, float y, float size = 1)
    {
        GameObject piece = drawn.Copy(slide, Screen.FromDrawing(x, y));
        piece.LocalScale = new Vector3(size);
        return piece;
    }

    static void Move(GameObject piece, Animation way) => piece.Add<AnimationPlayer>(p => p.Add(way.Loop()));
}
