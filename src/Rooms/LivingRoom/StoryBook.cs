using Pao.Shell.Media;

namespace Pao.Rooms.LivingRoom;

/// <summary>A book that sits on the sofa's back. Open, it is a castle of paper, whose windows light up while a story is told.</summary>
static class StoryBook
{
    static readonly Animation shut = new Animation("shut").Show("book-shut", (0, true))
        .Rotate("book-leg-1", (0, -7), (0.8f, 9), (1.6f, -7)).Rotate("book-leg-2", (0, 8), (0.8f, -6), (1.6f, 8))
        .Rotate("book-cover", (0, 0), (1.6f, 1.5f), (3.2f, 0)).Scale("book-cover", Axis.Y, (0, 1), (1.6f, 1.025f), (3.2f, 1)).Loop();

    static readonly Animation open = new Animation("open")
        .At(0.25f, nameof(VistraAudioStream.PlayOpenCastle))
        .Scale("book-shut", Axis.X, (0, 1), (0.22f, 0.2f, Ease.InQuad)).Move("book-shut", Axis.Y, (0, 0), (0.1f, -0.08f), (0.22f, 0.2f))
        .Show("book-shut", (0, true), (0.22f, false)).Show("book-open", (0, false), (0.2f, true))
        .Scale("book-open", Axis.X, (0.2f, 0.25f), (0.55f, 1.06f, Ease.OutBack), (0.7f, 1))
        .Show("book-castle", (0, false), (0.4f, true)).Scale("book-castle", Axis.Y, (0.4f, 0.03f), (0.9f, 1.08f, Ease.OutBack), (1.1f, 1))
        .Scale("book-towers", Axis.Y, (0.4f, 0.3f), (0.7f, 0.6f), (1.15f, 1.06f, Ease.OutBack), (1.3f, 1))
        .Scale("book-flag", Axis.Y, (0, 0), (1, 0), (1.3f, 1, Ease.OutBack));

    static readonly Animation waiting = Standing("waiting").Rotate("book-flag", (0, -3), (0.9f, 4), (1.8f, -3)).Loop();

    /// <summary>Everybody in the castle listens.</summary>
    static readonly Animation telling = Standing("telling")
        .Rotate("book-flag", (0, -8), (0.5f, 9), (1, -8), (1.5f, 9), (2, -8), (8, -8))
        .Rotate("book-towers", (0, 0), (2, 0.8f), (4, 0), (6, -0.8f), (8, 0))
        .Scale("book-wall", Axis.Y, (0, 1), (2, 1.015f), (4, 1), (6, 1.015f), (8, 1))
        .Show("book-king", (0, false), (2.6f, true), (6.8f, false))
        .Scale("book-king", Axis.Y, (2.6f, 0.1f), (2.9f, 1, Ease.OutBack), (6.5f, 1), (6.8f, 0.1f)).Loop();

    static readonly Animation fold = new Animation("fold")
        .At(0, nameof(VistraAudioStream.PlayCloseCastle)).At(0.55f, nameof(VistraAudioStream.PlayCloseBookAudio))
        .Show("book-castle", (0, true), (0.4f, false)).Scale("book-castle", Axis.Y, (0, 1), (0.4f, 0.03f, Ease.InBack))
        .Show("book-open", (0, true), (0.6f, false)).Scale("book-open", Axis.X, (0.35f, 1), (0.6f, 0.25f, Ease.InQuad))
        .Show("book-shut", (0, false), (0.6f, true)).Scale("book-shut", Axis.X, (0.6f, 0.3f), (0.8f, 1.1f, Ease.OutBack), (0.95f, 1));

    static readonly Animation openOffline = new Animation("open-offline")
        .At(0.25f, nameof(VistraAudioStream.PlayOpenOffline))
        .Swap("book-shut", "book-open", 0).Scale("book-open", Axis.X, (0, 0.25f), (0.35f, 1, Ease.OutBack))
        .Show("book-cloud", (0, false), (0.25f, true)).Scale("book-cloud", (0.25f, 0.1f), (0.7f, 1, Ease.OutBack));

    static readonly Animation foldOffline = new Animation("fold-offline")
        .At(0, nameof(VistraAudioStream.PlayCloseOffline)).At(0.35f, nameof(VistraAudioStream.PlayCloseBookAudio))
        .Show("book-cloud", (0, true), (0.3f, false)).Scale("book-cloud", (0, 1), (0.3f, 0.1f, Ease.InBack))
        .Swap("book-open", "book-shut", 0.5f).Scale("book-shut", Axis.X, (0.5f, 0.3f), (0.8f, 1, Ease.OutBack));

    static readonly Animation twinkle = new Animation("twinkle").Rotate("", (0, 0), (1.4f, -144, Ease.InOutSine))
        .Scale("", (0, 1), (0.7f, 0.84f), (1.4f, 1)).Loop();

    public static VistraAudioStream Add(SceneBuilder scene, Artwork room)
    {
        GameObject book = room.Piece("book"), teller = scene.Add("teller", book), cover = room.Piece("book-shut");
        book.Add<Animator>(Plan);
        room.Piece("book-wait").Add<AnimationPlayer>().Add(twinkle);
        // Nothing else is heard while a story is told, wherever the child goes.
        NearbySound voice = teller.Add(new NearbySound
        {
            playsByItself = false,
            leads = true,
            loops = false,
            volume = 1,
            reach = float.PositiveInfinity,
        });
        var stream = book.Add(new VistraAudioStream
        {
            storySource = teller.Need<AudioSource>(),
            openBookAudio = Voice("book-open"),
            closeBookAudio = Voice("book-shut"),
            openCastleAudio = Voice("castle-up"),
            closeCastleAudio = Voice("castle-down"),
            openOfflineAudio = Voice("cloud-up"),
            closeOfflineAudio = Voice("cloud-down"),
            openBtn = cover.Button(),
            playBtn = room.Piece("book-play").Button(),
            pauseBtn = room.Piece("book-pause").Button(),
            bufferingIcon = room.Piece("book-wait"),
            progressFill = Lights(scene, room.Piece("book-lights")),
        });
        voice.OnMakeWay.Add(stream, s => s.MakeWay());
        BookTouch touch = book.Add(new BookTouch { story = stream });
        cover.OnTap(touch, t => t.Open()); // Many a child pulls it open.
        stream.playBtn.OnClick.Add(touch, t => t.Play());
        stream.pauseBtn.OnClick.Add(touch, t => t.Pause());
        // A slide over them doesn't end the story.
        foreach (string page in (string[])["book-open", "book-cloud"]) room.Piece(page).OnTap(touch, t => t.Close()).Add<OnlyTapped>();
        // Behind its towers hangs a picture that leads to a game, and a lamp stands there.
        room.Piece("book-castle").Tickles(scene.Sound("book-open"), wriggle: 5);
        return stream;

        AudioSource Voice(string sound) => scene.Add(sound, book).AddSound(scene.Sound(sound));
    }

    static void Plan(Animator a)
    {
        AnimatorState closed = a.State("Closed", shut);
        closed.To("Opening").When("Open").Unless("Offline");
        closed.To("OpeningOffline").When("Open").When("Offline");
        a.State("Opening", open).To("Waiting");
        AnimatorState standing = a.State("Waiting", waiting), speaking = a.State("Telling", telling);
        standing.To("Closing").Unless("Open");
        standing.To("Telling").When("Playing").Fade(0.2f);
        speaking.To("Closing").Unless("Open");
        speaking.To("Waiting").Unless("Playing").Fade(0.2f);
        a.State("Closing", fold).To("Closed");
        a.State("OpeningOffline", openOffline).To("Offline");
        a.State("Offline", new Animation("offline").Swap("book-shut", "book-open", 0).Show("book-cloud", (0, true))
            .Scale("book-cloud", (0, 1), (1.5f, 1.04f), (3, 1)).Loop()).To("ClosingOffline").Unless("Open");
        a.State("ClosingOffline", foldOffline).To("Closed");
    }

    static Animation Standing(string name) => new Animation(name).Swap("book-shut", "book-open", 0).Show("book-castle", (0, true));

    /// <summary>The lit windows, from left to right, in the place of the piece.</summary>
    static Image Lights(SceneBuilder scene, GameObject piece)
    {
        SpriteRenderer drawn = piece.Need<SpriteRenderer>();
        drawn.Enabled = false;
        GameObject lights = scene.Add("lights", piece);
        Image image = lights.Add(new Image
        {
            Sprite = drawn.Sprite,
            IsTouchTarget = false,
            FillMethod = FillMethod.Horizontal,
            FillAmount = 0,
        });
        (image.Rect.Pivot, image.Rect.Size) = (drawn.Sprite!.Pivot, drawn.Sprite.Size);
        lights.Add<Canvas>(c => c.OverrideSorting = true);
        return image;
    }
}
