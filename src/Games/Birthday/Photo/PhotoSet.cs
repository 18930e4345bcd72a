namespace Pao.Games.Birthday;

/// <summary>
/// A photographer's studio behind the curtain: poses, faces, places to be, and pictures that stay when the party is over.
/// </summary>
sealed class PhotoSet : PartySet
{
    /// <summary>What the photos show, in the drawing's places.</summary>
    static readonly RectF view = new(248, 209, 1016, 762);

    static readonly Vector2 place = new(756, 950);

    protected override string Drawing => "Photo/photo.svg";

    protected override bool IsOffscreen => true;

    protected override void SetUp(Artwork drawing, Set set, GameController party)
    {
        GameObject studio = drawing.GameObject, camera = drawing.Piece("camera"), toy = drawing.Piece("squeaker"),
            back = drawing.Piece("way-back");
        foreach (GameObject piece in (GameObject[])[back, toy, camera]) DrawBeforeGuests(piece);
        set.selecetedCharacterPos = At(studio, "place", place);

        var capture = camera.ShrinkOnPress().AddOnTap(new PhotoCapture { eye = AddEye(studio) }, c => c.TakePhoto());
        camera.Need<AudioSource>().Clip = Sound("cuckoo");
        (capture.ambAudio, capture.takePicWithSnare) = (AddDrum(drawing), Sound("drum-beat"));
        HangPlaceOfHonour(drawing);
        TeachCamera(camera.Need<Animator>());
        List<PictureFrame> frames = [.. Enumerable.Range(0, capture.maxImagesToSave).Select(i => AddFrame(drawing, i))];
        drawing.Piece("screen").Add(new PhotoshootCameraDisplay { capture = capture, frames = frames });

        set.poses = set.selecetedCharacterPos.Add(new PoseSelector { party = party });
        set.poses.Need<AudioSource>().Clip = Sound("pose");
        toy.AddOnTap(new PhotoshootFaceSelector
        {
            party = party,
            expressionTypes = [.. party.allCharacters[0].GetAllFacialExpressions().Except([Feeling.Calm])],
        }, f => f.RandomExpression()).Need<AudioSource>().Clip = Sound("squeak");
        GameObject backdrop = drawing.Piece("moon");
        backdrop.AddOnTap(new PhotoshootBackdrop
        {
            backdrops = [.. ((string[])["moon", "sea", "castle", "volcano"])
                .Select(scene => drawing.Piece(scene).Need<SpriteRenderer>().Sprite!)],
        }, b => b.OnClick());
        backdrop.Need<AudioSource>().Clip = Sound("roll");
        PhotoshootBackdrop.Learn(backdrop.Need<Animator>());

        AddFinish(drawing, party);
        back.OnTap(party, p => p.LeaveOffscreenSet());
        drawing.Alive("drape", new Animation("draught").Scale("", Axis.X, (0, 1), (1.6f, 0.9f), (3.2f, 1)));
        set.nextMove = () => new Hint(Chance.Pick([camera, camera, toy, party.Guest.GameObject]));
    }

    GameObject At(GameObject parent, string name, Vector2 drawn)
    {
        GameObject thing = Scene.Add(name, parent);
        thing.LocalPosition = Screen.FromDrawing(drawn.X, drawn.Y);
        return thing;
    }

    Camera AddEye(GameObject studio)
    {
        GameObject lens = At(studio, "eye", view.Center);
        lens.LocalPosition = lens.LocalPosition with { Z = -10 };
        return lens.Add(new Camera
        {
            Enabled = false,
            Layers = ~(1u << PhotoCapture.Unseen),
            Background = Color.Black,
            OrthographicSize = view.Height / 2 / Screen.UnitsPerWorldUnit,
            Aspect = view.Width / view.Height,
        });
    }

    PictureFrame AddFrame(Artwork drawing, int number)
    {
        GameObject peg = drawing.Piece($"peg-{number}"), paper = Scene.Add($"print-{number}", drawing.GameObject),
            photo = Scene.Add("photo", paper);
        paper.LocalPosition = peg.LocalPosition - new Vector3(0, 0.62f, 0);
        paper.Add(new SpriteRenderer { Sprite = drawing.Piece("paper").Need<SpriteRenderer>().Sprite, Size = new Vector2(1.74f, 1.38f) });
        photo.LocalPosition = new Vector3(0, -0.02f, 0);
        PictureFrame frame = paper.Add(new PictureFrame
        {
            pictureIndex = number,
            photo = photo.Add(new SpriteRenderer { Size = new Vector2(1.48f, 1.11f) }),
        });
        DrawBeforeGuests(paper);
        DrawBeforeGuests(peg, BeforeGuests + 1);
        paper.Layer = photo.Layer = PhotoCapture.Unseen;
        paper.AddOnTap(new HungPhoto
        {
            front = Screen.FromDrawing(view.Center.X, view.Center.Y),
            hang = Sound("hang"),
        }, h => h.ComeForward());
        return frame;
    }

    /// <summary>The photographer's own portrait hangs in it until there is a photo.</summary>
    void HangPlaceOfHonour(Artwork drawing)
    {
        GameObject picture = Scene.Add("latest photo", drawing.Piece("honour-paper"));
        picture.Add<Canvas>();
        picture.Add(new RawImage { IsTouchTarget = false }).Rect.Size = new Vector2(0, 150);
        picture.Add(new PictureFrame { useLatestPicture = true, inCanvas = true });
        drawing.Prop("honour", null, new Animation("swing").Sound(0, "hang").Swing("", 9));
    }

    /// <summary>A photo that is taken during the roll of the drum gets its beat.</summary>
    AudioSource AddDrum(Artwork drawing)
    {
        DrawBeforeGuests(drawing.Piece("drum"));
        AudioSource roll = AddSource(Scene.Add("drum roll", drawing.Piece("drum")), "drum-roll");
        drawing.Piece("drum").OnTap(roll, r => r.Play());
        PhotoCapture.LeaveOut(drawing.Piece("drum"));
        drawing.Prop("drum", null,
            new Animation("roll").Squash("", 0, 0.06f).Rotate("stick-1", Shaken(20, -24)).Rotate("stick-2", Shaken(-24, 20)));
        return roll;

        static Key<float>[] Shaken(float from, float to) =>
            [.. Enumerable.Range(0, 40).Select(i => new Key<float>(0.08f * i, i % 2 == 0 ? from : to)), (3.3f, 0)];
    }

    void AddFinish(Artwork drawing, GameController party)
    {
        DrawBeforeGuests(drawing.Piece("flash"), 45);
        drawing.Piece("flash").Layer = PhotoCapture.Unseen;
        GameObject sky = At(drawing.GameObject, "confetti", new Vector2(Screen.Width / 2, -40));
        sky.Layer = PhotoCapture.Unseen;
        ParticleSystem confetti = sky.Add(new ParticleSystem
        {
            Sprite = drawing.Piece("scrap").Need<SpriteRenderer>().Sprite,
            Rate = 0,
            PlaysByItself = false,
            SortingOrder = 44,
            Area = new Vector2(18, 3),
            Speed = (1, 4),
            Direction = (250, 290),
            Gravity = 3,
            Drag = 0.8f,
            Sway = 1,
            Lifetime = (3, 4.5f),
            Size = (0.4f, 0.9f),
            Angle = (0, 360),
            Spin = (-250, 250),
            Colors = [new(255, 224, 143), new(245, 142, 108), new(169, 214, 196), new(238, 157, 152), new(166, 211, 220)],
        });
        drawing.Piece("studio").Add(new PhotoFinish
        {
            party = party,
            flash = drawing.Piece("flash"),
            confetti = confetti,
            words = party.allCharacters.ToDictionary(guest => guest, guest => Sound($"{guest.Name}-keeps")),
        }).Need<AudioSource>().Clip = Sound("kept");
    }

    /// <summary>"Look, here comes the bird." Now and then it peeps out by itself.</summary>
    static void TeachCamera(Animator camera)
    {
        const float hidden = -1.8f;
        camera.State("ready", new Animation("ready")
            .Move("birdie", Axis.Y, (0, hidden), (2.5f, hidden), (2.8f, -0.9f, Ease.OutBack), (3.8f, -0.9f), (4, hidden), (6, hidden))
            .Loop());
        camera.State("shooting", new Animation("shooting").At(0.95f, nameof(PhotoCapture.Capture)).Squash("box", 0, 0.1f)
            .Move("birdie", Axis.Y, (0, hidden), (0.3f, 0.15f, Ease.OutBack), (0.5f, 0), (1.5f, 0), (1.75f, hidden, Ease.InQuad))
            .Rotate("birdie", (0.3f, 0), (0.45f, 10), (0.65f, -10), (0.85f, 0))).To("ready");
        camera.FromAnyTo("shooting").When("TakePhoto");
    }
}
