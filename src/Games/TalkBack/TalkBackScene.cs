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
        var pumlo = echo.Add<PumloController>(p =>
        {
            (p.startClip, p.jumpClip, p.noseClip) = (scene.Sound("pop"), scene.Sound("jump"), scene.Sound("nose"));
            (p.kissClip, p.kiss2Clip) = (scene.Sound("kiss"), scene.Sound("kiss-back"));
            p.giggleClip = [scene.Sound("giggle-1"), scene.Sound("giggle-2"), scene.Sound("giggle-3")];
            p.kisses = [valley.Piece("kiss-1"), valley.Piece("kiss-2"), valley.Piece("kiss-3")];
        });
        Acts.Teach(echo.Need<Animator>());
        valley.Piece("eyes").Add<Blinking>();
        valley.Prop("sun", null, Acts.Glow);
        valley.Prop("cloud", null, Acts.Puff);

        var intro = scene.Add("tune").AddSound(scene.Sound("alphorn"));
        hairController hair = AddHair(scene, valley);
        var ear = scene.Add<Microphone>();
        PumloMicrophoneController button = AddButton(scene, valley, pumlo, ear);
        button.introVoiceover = intro;
        var listener = scene.Add<Recorder>(r =>
        {
            r.ear = ear;
            r.targetObject = echo;
            r.button = button;
            r.Enabled = false;
            (r.introSound, r.hairSound) = (intro, hair.Need<AudioSource>());
            // Between a fan and a shy child.
            r.endSensitivity = 0.025f;
        });
        (pumlo.recorder, button.listener) = (button, listener);

        var song = scene.Add<EchoSong>(s =>
        {
            (s.kit, s.pumlo, s.button) = (kit, pumlo, button);
            (s.la, s.drums) = (scene.Sound("la"), scene.Add("drums").AddSound(scene.Sound("drums")));
            s.mountains = [AddMountain(valley, 1), AddMountain(valley, 2)];
            s.guest = scene.Friend("silke", 222, 1035);
            s.places = [valley.Piece("nose"), valley.Piece("cheek-left"), valley.Piece("figure"), valley.Piece("mouth-area")];
        });
        (button.song, listener.song) = (song, song);
        pumlo.OnReacted.Add(song, s => s.NoteAnswer());
        valley.Piece("mouth-open").Add<Lips>(l => l.voices =
            [pumlo.Need<AudioSource>(), button.Need<AudioSource>(), listener.Need<AudioSource>(), song.Need<AudioSource>()]);
        echo.Add<SmallTalk>(t => (t.pumlo, t.lines) = (pumlo,
            [scene.Sound("echo-hello"), scene.Sound("hum"), scene.Sound("echo-who"), scene.Sound("echo-poke"), scene.Sound("hum")]));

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
        hair.Add<TouchArea>(area => area.Area = new RectF(-1.8f, -0.3f, 3.6f, 1.8f)); // a bald head can be combed, too
        return hair.AddOnTap<hairController>(h => h.ChangeHair(), h =>
        {
            h.hairSprites.Add(hair.Need<SpriteRenderer>().Sprite!);
            for (int i = 2; i <= Hairdos; i++) h.hairSprites.Add(valley.Piece($"hair-{i}").Need<SpriteRenderer>().Sprite!);
            h.Need<AudioSource>().Clip = scene.Sound("hair");
        });
    }

    static Animator AddMountain(Artwork valley, int number)
    {
        Animator mountain = valley.Prop($"mountain-{number}", null, Acts.Yodel(number)).Need<Animator>();
        mountain.State(EchoSong.InChoir, Acts.Sing(number)).To(Prop.Rest);
        return mountain;
    }

    static PumloMicrophoneController AddButton(SceneBuilder scene, Artwork valley, PumloController pumlo, Microphone ear)
    {
        GameObject start = valley.Piece("start"), stop = valley.Piece("stop"), access = valley.Piece("access"),
            stand = valley.Piece("microphone");
        var button = scene.Add<PumloMicrophoneController>(b =>
        {
            b.ear = ear;
            b.pumloController = pumlo;
            b.pumloAnimator = pumlo.Need<Animator>();
            b.PumloHolder = pumlo.GameObject;
            b.AccessButton = access;
            b.RecButtonHolder = valley.Piece("controls");
            b.StartButton = start;
            b.StopButton = stop;
            (b.microphone, b.progressFill) = (stand, Ring(scene, valley.Piece("progress")));
            b.micRecPos = Place("microphone's place", stand, new Vector3(-0.9f, 0.4f, 0));
            b.pumloRecPos = Place("echo's place", pumlo.GameObject, new Vector3(0, -0.5f, 0));
            (b.deafSound, b.silenceSound, b.noPermissionsVO) =
                (scene.Sound("echo-poke"), scene.Sound("echo-who"), scene.Sound("echo-grown-ups"));
            b.noPermissionsIcon = valley.Piece("access").Need<SpriteRenderer>().Sprite!;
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
        Image image = scene.Add("ring", canvas).Add<Image>(i =>
        {
            i.Sprite = drawn.Sprite;
            i.IsTouchTarget = false;
            i.FillMethod = FillMethod.Radial360;
            i.FillOrigin = FillOrigin.Top;
            i.FillAmount = 0;
        });
        image.SetNativeSize();
        return image;
    }
}
