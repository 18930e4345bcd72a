using Pao.Shell.Boot;

namespace Pao.Shell.Media;

/// <summary>The television that steps to the front of a room when a film begins.</summary>
public static class BigTelevision
{
    const int StillWidth = 960, StillHeight = 540;

    /// <summary>Away from loading screens, which have their stage below all rooms.</summary>
    static readonly Vector3 behindTheRooms = new(0, -500, 0);

    static readonly Vector2 screenSize = new(11.92f, 6.72f);

    static readonly Animation comeForward = new Animation("come forward")
        .Show("front", (0, true)).Fade("dusk", (0, 0), (0.3f, 1)).Scale("set", (0, 0.25f), (0.45f, 1.04f, Ease.OutQuad), (0.6f, 1))
        .Move("set", Axis.Y, (0, 0.6f), (0.25f, 1.6f, Ease.OutQuad), (0.45f, 0, Ease.InQuad))
        .Scale("away", (0, 0), (0.5f, 0), (0.8f, 1, Ease.OutBack));

    static readonly Animation goBack = new Animation("go back")
        .Show("front", (0, true), (0.35f, false)).Fade("dusk", (0, 1), (0.35f, 0)).Scale("set", (0, 1), (0.35f, 0.2f, Ease.InBack))
        .Scale("away", (0, 1), (0.15f, 0));

    static readonly Animation twinkle = new Animation("twinkle").Rotate("", (0, 0), (1.4f, -144, Ease.InOutSine))
        .Scale("", (0, 1), (0.7f, 0.84f), (1.4f, 1)).Loop();

    static string Folder => AppFiles.PathOf("Shell", "Media", "Television");

    /// <param name="room">Where it belongs: it comes and goes with that, in its colours.</param>
    /// <param name="preview">On the small television, over the snow.</param>
    /// <param name="playButton">There, too.</param>
    /// <param name="giggle">At a tap on its face or its shoes.</param>
    public static VistraLatestEpisode Build(
        SceneBuilder scene, Artwork room, RawImage preview, GameObject noise, GameObject playButton, Clip giggle)
    {
        GameObject television = scene.Add("PaoTV", room.GameObject);
        television.LocalPosition = behindTheRooms;
        var steps = television.Add<Animator>(Plan);
        GameObject front = LoadingStage.Build(scene, "front", television);
        front.IsActive = false;
        front.Add<OnlyTapped>();
        Artwork drawing = scene.Draw(Path.Combine(Folder, "television.svg"), front, room.Palette);
        GameObject sign = drawing.Piece("set-play"), screen = drawing.Piece("set-screen");
        drawing.Piece("set-wait").Add<AnimationPlayer>().Add(twinkle);

        var film = scene.Add("film", television).Add<VideoPlayer>();
        var episode = television.Add(new VistraLatestEpisode
        {
            videoPlayer = film,
            PaoTV = steps,
            previewPicture = preview,
            noise = noise,
            playButton = playButton,
            renderTexForPlayback = OnScreen<RawImage>(scene, screen, "picture"),
            loadingAnimation = drawing.Piece("set-wait"),
            pauseSign = sign,
            toggleClickSound = scene.Add("click", television).AddSound(Clip.Load(Path.Combine(Folder, "sounds", "tv-click.ogg"))),
            offlineContent = AddSlides(scene, screen),
        });
        front.Add(new Audience { film = film, television = episode });
        episode.OnOffline.Add(episode, e => e.ShowOfflineContent());
        episode.renderTexForPlayback.GameObject.OnTap(episode, e => e.PauseVideo());
        // All of the still picture goes on, not only the sign on it.
        sign.Add(new TouchArea { Area = new RectF(-screenSize.X / 2, -screenSize.Y / 2, screenSize.X, screenSize.Y) });
        sign.OnTap(episode, e => e.ResumeVideo());
        Tickle(drawing, giggle);
        drawing.Piece("away").OnTap(episode, e => e.TurnOff());
        return episode;
    }

    /// <summary>All of it wriggles, with the film.</summary>
    static void Tickle(Artwork drawing, Clip giggle)
    {
        var set = drawing.Piece("set").Add(new Ticklish { giggle = giggle, wriggle = 4 });
        foreach (string piece in (string[])["set-face", "set-legs"]) drawing.Piece(piece).OnTap(set, s => s.Giggle());
    }

    static void Plan(Animator a)
    {
        a.State("Back").To("Coming").When("Playing");
        a.State("Coming", comeForward).To("Front");
        a.State("Front", new Animation("front").Show("front", (0, true))).To("Going").Unless("Playing");
        a.State("Going", goBack).To("Back");
    }

    /// <summary>Stills of the film, each with a sentence that tells it.</summary>
    static PaoTVController AddSlides(SceneBuilder scene, GameObject screen)
    {
        Image picture = OnScreen<Image>(scene, screen, "slides");
        picture.GameObject.IsActive = false;
        var voice = picture.GameObject.Add<AudioSource>();
        var show = picture.GameObject.Add(new PaoTVController { image = picture, audio = voice });
        foreach (string file in Directory.GetFiles(Path.Combine(Folder, "slides")).Order())
        {
            // Read when somebody sees it, which may be never.
            var still = new Picture(StillWidth, StillHeight, () => Images.Load(file)!.Pixels);
            show.slides.Add(Sprite.Of(new Texture(still)));
            show.slideSounds.Add(Clip.Load(Path.Combine(Folder, "sounds", Path.GetFileNameWithoutExtension(file) + ".ogg")));
        }
        picture.Sprite = show.slides[0];
        picture.GameObject.OnTap(show, s => s.OnTVClicked());
        return show;
    }

    static T OnScreen<T>(SceneBuilder scene, GameObject screen, string name) where T : Graphic, new()
    {
        GameObject picture = scene.Add(name, screen);
        var graphic = picture.Add<T>();
        graphic.Rect.Size = screenSize;
        // The hub lifts a room's canvas over its drawing; this belongs between the drawing's pieces.
        picture.Add<Canvas>(c => c.OverrideSorting = true);
        return graphic;
    }
}
