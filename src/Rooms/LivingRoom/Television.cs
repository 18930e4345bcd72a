using Pao.Shell.Media;

namespace Pao.Rooms.LivingRoom;

/// <summary>A television that is proud of its shoes. What it shows doesn't matter so much.</summary>
static class Television
{
    static readonly Animation rest = new Animation("rest")
        .Rotate("tv-antennas", (0, 0), (1.5f, 3), (3, 0), (4.5f, -3), (6, 0))
        .Move("tv-pupils", (0, 0, 0), (2.2f, 0, 0), (2.4f, -0.07f, -0.05f), (3.6f, -0.07f, -0.05f), (3.8f, 0.07f, -0.05f),
            (4.8f, 0.07f, -0.05f), (5, 0, 0), (6, 0, 0))
        .Loop();

    static readonly Animation ohOh = new Animation("oh-oh").Awake()
        .At(0, nameof(PaoTVAnimationsScript.PlayOhOhSound)).At(1.6f, nameof(PaoTVAnimationsScript.ResetTvAnimationState))
        .Swap("tv-oh", "tv-smile", 1.6f)
        .Scale("tv-oh", (0, 0.4f), (0.12f, 1.3f, Ease.OutBack), (0.5f, 1), (1.4f, 1.1f), (1.6f, 0.5f))
        .Scale("tv-eyes", (0, 1), (0.12f, 1.25f), (1.4f, 1.2f), (1.6f, 1))
        .Move("tv-pupils", (0, 0, 0), (0.15f, 0, -0.1f), (1.4f, 0, -0.1f), (1.6f, 0, 0))
        .Rotate("tv-antennas", (0, 0), (0.12f, 14), (0.24f, -14), (0.36f, 12), (0.48f, -12), (0.7f, 8), (0.95f, -6), (1.3f, 3), (1.6f, 0))
        .Rotate("", (0, 0), (0.12f, 3), (0.2f, 1.5f), (0.28f, 3.5f), (0.36f, 2), (0.44f, 3.5f), (0.52f, 2), (0.8f, 3.5f), (1.3f, 3),
            (1.6f, 0))
        .Scale("", Axis.Y, (0, 1), (0.1f, 1.06f), (0.3f, 0.95f), (1.3f, 0.96f), (1.6f, 1));

    static readonly Animation happy = new Animation("happy").Awake()
        .At(0.05f, nameof(PaoTVAnimationsScript.PlayHappySound)).At(1.45f, nameof(PaoTVAnimationsScript.ResetTvAnimationState))
        .Swap("tv-laugh", "tv-smile", 1.45f)
        .Scale("tv-eyes", Axis.Y, (0, 1), (0.15f, 0.45f), (1.2f, 0.45f), (1.4f, 1))
        .Move("", Axis.Y, (0, 0), (0.12f, -0.08f), (0.3f, 0.32f, Ease.OutQuad), (0.48f, 0, Ease.InQuad), (0.56f, -0.06f),
            (0.74f, 0.28f, Ease.OutQuad), (0.92f, 0, Ease.InQuad), (1, -0.04f), (1.15f, 0))
        .Rotate("", (0.12f, 0), (0.3f, 5), (0.48f, 0), (0.74f, -5), (0.92f, 0))
        .Rotate("tv-antennas", (0, 0), (0.3f, -10), (0.48f, 8), (0.74f, 10), (0.92f, -8), (1.2f, 0));

    public static void Add(SceneBuilder scene, Artwork room, VistraAudioStream story)
    {
        GameObject set = room.Piece("tv");
        set.Add<Animator>(a =>
        {
            AnimatorState still = a.State("Rest", rest);
            still.To("OhOh").When("OhOh").Fade(0.05f);
            still.To("DoHappy").When("DoHappy").Fade(0.05f);
            a.State("OhOh", ohOh).To("Rest").Fade(0.2f);
            a.State("DoHappy", happy).To("Rest").Fade(0.2f);
        });
        PaoTVAnimationsScript television = set.Add(new PaoTVAnimationsScript
        {
            ohOhSound = Voice(scene, set, "tv-ohoh"),
            happySound = Voice(scene, set, "tv-happy"),
        });
        set.OnTap(television, t => t.TvHappy());
        room.Piece("night-snoring").Add<TvZController>();
        room.Alive("night-snoring", new Animation("snore")
            .Move("", (0, 0, 0), (3, 0.3f, 0.7f, Ease.Linear)).Scale("", (0, 0.3f), (3, 1.1f))
            .Fade("", (0, 0), (0.6f, 1), (2.2f, 1), (3, 0)));

        AddLeg(scene, room, television, 1);
        AddLeg(scene, room, television, 2);
        GameObject screen = room.Piece("tv-screen"), play = room.Piece("tv-play"), noise = AddNoise(scene, screen);
        VistraLatestEpisode film = BigTelevision.Build(
            scene, room, OnScreen(scene, screen, "preview"), noise, play, scene.Sound("tv-happy"));
        Artwork large = film.GameObject.GetInChildren<Artwork>(includeInactive: true)!;
        large.GameObject.Add(new RoomLook { artwork = large });
        foreach (GameObject start in (GameObject[])[screen, play])
            start.OnTap(story, s => s.MakeWay()).OnTap(film, f => f.ToggleVideoPlayback());
    }

    static void AddLeg(SceneBuilder scene, Artwork room, PaoTVAnimationsScript television, int number)
    {
        string bow = $"tv-bow-{number}", loose = $"tv-loose-{number}", shoe = $"tv-shoe-{number}";
        Animation untied = new Animation("untied").Swap(bow, loose, 0);
        Animation untie = new Animation("untie")
            .At(0, nameof(TvLegController.PlayUntieSound)).At(0.4f, nameof(TvLegController.TvOhOh))
            .At(1.2f, nameof(TvLegController.ResetAnimationState))
            .Scale(bow, (0, 1), (0.12f, 1.25f), (0.35f, 0.3f, Ease.InQuad))
            .Swap(bow, loose, 0.35f)
            .Scale(loose, (0.35f, 0.2f), (0.6f, 1.12f, Ease.OutBack), (0.8f, 1))
            .Rotate(shoe, (0, 0), (0.15f, 8), (0.4f, -8), (0.6f, 5), (0.8f, 0));
        Animation tie = new Animation("tie")
            .At(0, nameof(TvLegController.PlayTieSound)).At(0.5f, nameof(TvLegController.TvHappy))
            .At(1.2f, nameof(TvLegController.ResetAnimationState))
            .Scale(loose, (0, 1), (0.3f, 0.2f, Ease.InQuad))
            .Swap(loose, bow, 0.3f)
            .Scale(bow, (0.3f, 0.3f), (0.5f, 1.35f, Ease.OutBack), (0.75f, 0.95f), (0.9f, 1))
            .Squash(shoe, 0.45f, 0.12f);

        GameObject leg = room.Piece($"tv-leg-{number}");
        leg.Add<Animator>(a =>
        {
            a.State("Tied").To("Untying").When("Untie");
            a.State("Untying", untie).To("Untied");
            a.State("Untied", untied).To("Tying").When("Tie");
            a.State("Tying", tie).To("Tied");
        });
        TvLegController laces = leg.Add(new TvLegController
        {
            TvAnimatorMain = television,
            untieSound = Voice(scene, leg, "lace-untie"),
            tieSound = Voice(scene, leg, "lace-tie"),
        });
        leg.OnTap(laces, l => l.OnLegTapped());
    }

    static GameObject AddNoise(SceneBuilder scene, GameObject screen)
    {
        RawImage noise = OnScreen(scene, screen, "noise");
        noise.Picture = MakeSnow(48, 29);
        noise.GameObject.Add<TVNoise>();
        return noise.GameObject;
    }

    static RawImage OnScreen(SceneBuilder scene, GameObject screen, string name)
    {
        GameObject picture = scene.Add(name, screen);
        RawImage image = picture.Add(new RawImage { IsTouchTarget = false });
        image.Rect.Size = new Vector2(2.72f, 1.64f);
        // The hub lifts a room's canvas over its drawing; this picture belongs between the drawing's pieces.
        picture.Add<Canvas>(c => c.OverrideSorting = true);
        return image;
    }

    /// <summary>Bluish specks, calm enough to stay on all evening.</summary>
    static Texture MakeSnow(int width, int height)
    {
        var random = new Random(7);
        var pixels = new byte[width * height * 4];
        for (int i = 0; i < pixels.Length; i += 4)
        {
            float light = 0.3f + 0.4f * random.NextSingle() * random.NextSingle();
            pixels[i] = (byte)(140 * light);
            pixels[i + 1] = (byte)(200 * light);
            pixels[i + 2] = (byte)(255 * light);
            pixels[i + 3] = 255;
        }
        var snow = new Texture(width, height) { Repeats = true };
        snow.SetPixels(pixels);
        return snow;
    }

    static AudioSource Voice(SceneBuilder scene, GameObject owner, string sound) => owner.AddSound(scene.Sound(sound));

    static Animation Awake(this Animation animation) => animation.Fade("night-lids", (0, 0)).Fade("night-snoring", (0, 0));
}
