namespace Pao.Games.TalkBack;

/// <summary>
/// An echo lives in a horn between mountains. It says what it hears, lets itself be poked, kissed and combed, and then it sings.
/// </summary>
public sealed class TalkBackScene : GameScene
{
    const int Hairdos = 5;

    protected override string Drawing => "valley.svg";

    protected override void SetUp(SceneBuilder scene, Artwork valley, GameKit kit)
    {
        GameObject echo = valley.Piece("echo");
        var pumlo = echo.Add(new PumloController
        {
            startClip = scene.Sound("pop"),
            jumpClip = scene.Sound("jump"),
            noseClip = scene.Sound("nose"),
            kissClip = scene.Sound("kiss"),
            kiss2Clip = scene.Sound("kiss-back"),
            giggleClip = [scene.Sound("giggle-1"), scene.Sound("giggle-2"), scene.Sound("giggle-3")],
            kisses = [valley.Piece("kiss-1"), valley.Piece("kiss-2"), valley.Piece("kiss-3")],
        });
        Acts.Teach(echo.Need<Animator>());
        valley.Piece("eyes").Add<Blinking>();
        valley.Prop("sun", null, Acts.Glow);
        valley.Prop("cloud", null, Acts.Puff);

        var intro = scene.Add("tune").AddSound(scene.Sound("alphorn"));
        hairController hair = AddHair(scene, valley);
        var ear = scene.Add<Microphone>();
        PumloMicrophoneController button = AddButton(scene, valley, pumlo, ear, intro);
        var listener = scene.Add(new Recorder
        {
            ear = ear,
            targetObject = echo,
            button = button,
            Enabled = false,
            introSound = intro,
            hairSound = hair.Need<AudioSource>(),
            // A shy child, some steps away.
            sensitivity = 0.02f,
            endSensitivity = 0.015f * 0.015f,
        });
        (pumlo.recorder, button.listener) = (button, listener);

        var song = scene.Add(new EchoSong
        {
            kit = kit,
            pumlo = pumlo,
            button = button,
            la = scene.Sound("la"),
            drums = scene.Add("drums").AddSound(scene.Sound("drums")),
            mountains = [AddMountain(valley, 1), AddMountain(valley, 2)],
            guest = scene.Friend("silke", 248, 1035),
            places = [valley.Piece("nose"), valley.Piece("cheek-left"), valley.Piece("figure"), valley.Piece("mouth-area")],
        });
        (button.song, listener.song) = (song, song);
        pumlo.OnReacted.Add(song, s => s.NoteAnswer());
        valley.Piece("mouth-open").Add(new Lips
        {
            voices = [pumlo.Need<AudioSource>(), button.Need<AudioSource>(), listener.Need<AudioSource>(), song.Need<AudioSource>()],
        });
        echo.Add(new SmallTalk
        {
            kit = kit,
            pumlo = pumlo,
            lines = [scene.Sound("echo-hello"), scene.Sound("hum"), scene.Sound("echo-who"), scene.Sound("echo-poke"), scene.Sound("hum")],
        });

        Touch(valley, pumlo);
        kit.OnSeen.Add(intro, i => i.Play());
        kit.OnSeen.Add(pumlo, p => p.Begin());
        kit.OnSeen.Add(button, b => b.OnLoadingEnd());
        kit.OnSeen.Add(song, s => s.Begin());
        kit.again.OnTap(song, s => s.Begin());
        kit.hand.Shows(song.NextMove);
    }

    static void Touch(Artwork valley, PumloController pumlo)
    {
        foreach (string piece in (string[])["figure", "horn", "hand-left", "hand-right"])
            valley.Piece(piece).OnTap(pumlo, p => p.JumpAnim());
        valley.Piece("nose").OnTap(pumlo, p => p.NoseAnim());
        valley.Piece("mouth-area").OnTap(pumlo, p => p.MouthAnim());
        valley.Piece("cheek-left").OnTap(pumlo, p => p.CheekAnim());
        valley.Piece("cheek-right").OnTap(pumlo, p => p.CheekAnim());
    }

    static hairController AddHair(SceneBuilder scene, Artwork valley)
    {
        GameObject hair = valley.Piece("hair");
        hair.AddSound(scene.Sound("hair"));
        GameObject[] hairdos = [hair, .. Enumerable.Range(2, Hairdos - 1).Select(i => valley.Piece($"hair-{i}"))];
        return hair.AddOnTap(new hairController
        {
            hairSprites = [.. hairdos.Select(hairdo => hairdo.Need<SpriteRenderer>().Sprite!)],
        }, h => h.ChangeHair());
    }

    static Animator AddMountain(Artwork valley, int number)
    {
        Animator mountain = valley.Prop($"mountain-{number}", null, Acts.Yodel(number)).Need<Animator>();
        mountain.State(EchoSong.InChoir, Acts.Sing(number)).To(Prop.Rest);
        return mountain;
    }

    static PumloMicrophoneController AddButton(SceneBuilder scene, Artwork valley, PumloController pumlo, Microphone ear,
        AudioSource intro)
    {
        GameObject start = valley.Piece("start"), stop = valley.Piece("stop"), access = valley.Piece("access"),
            stand = valley.Piece("microphone");
        var button = scene.Add(new PumloMicrophoneController
        {
            ear = ear,
            pumloController = pumlo,
            pumloAnimator = pumlo.Need<Animator>(),
            PumloHolder = pumlo.GameObject,
            AccessButton = access,
            RecButtonHolder = valley.Piece("controls"),
            StartButton = start,
            StopButton = stop,
            microphone = stand,
            introVoiceover = intro,
            progressFill = Ring(scene, valley.Piece("progress")),
            micRecPos = Place("microphone's place", stand, new Vector3(-0.9f, 0.4f, 0)),
            pumloRecPos = Place("echo's place", pumlo.GameObject, new Vector3(0, -0.5f, 0)),
            deafSound = scene.Sound("echo-poke"),
            silenceSound = scene.Sound("echo-who"),
            noPermissionsVO = scene.Sound("echo-grown-ups"),
            noPermissionsIcon = valley.Piece("access").Need<SpriteRenderer>().Sprite!,
        });
        button.RecButtonHolder.IsActive = false;
        start.ShrinkOnPress().OnTap(button, b => b.StartRecording());
        stop.ShrinkOnPress().OnTap(button, b => b.StopRecording());
        stand.OnTap(button, b => b.TapMicrophone());
        access.ShrinkOnPress().OnTap(button, b => b.TryAgain()).OnPress(button, b => b.AwaitGrownUp()).OnRelease(button, b => b.LetGo());
        return button;

        GameObject Place(string name, GameObject thing, Vector3 away)
        {
            GameObject place = scene.Add(name);
            place.Position = thing.Position + away;
            return place;
        }
    }

    /// <summary>Fills like a clock, in the place of the piece.</summary>
    static Image Ring(SceneBuilder scene, GameObject piece)
    {
        SpriteRenderer drawn = piece.Need<SpriteRenderer>();
        drawn.Enabled = false;
        GameObject canvas = scene.Add("canvas", piece).Add<Canvas>().GameObject;
        Image image = scene.Add("ring", canvas).Add(new Image
        {
            Sprite = drawn.Sprite,
            IsTouchTarget = false,
            FillMethod = FillMethod.Radial360,
            FillOrigin = FillOrigin.Top,
            FillAmount = 0,
        });
        image.SetNativeSize();
        return image;
    }
}
