using Pao.Shell.Pictures;

namespace Pao.Games.PhotoBooth;

/// <summary>
/// An old cabinet with a camera in it. Whoever sits down has a picture taken and dresses it up with what lives in the chest; without a
/// camera it is somebody who is far too big for the cabinet.
/// </summary>
public sealed class PhotoBoothScene : GameScene
{
    /// <summary>Stickers lie on the picture and the frame, but behind these.</summary>
    const int Tray = 10000, Buttons = 10001, Polaroid = 10002;

    /// <summary>In world units, within the frame.</summary>
    static readonly Vector2 pictureSize = new(12, 7.5f), photoSize = new(9.6f, 6);

    static readonly Vector3 pictureAt = new(0, 0.55f, 0), guestAt = new(0.1f, -7.3f, 0);

    static readonly string[] stickers =
        ["moustache", "hat", "glasses", "octopus", "nose", "crown", "mouth", "ears", "bow", "parrot", "beard", "wreath"];

    protected override string Drawing => "booth.svg";

    protected override void SetUp(SceneBuilder scene, Artwork booth, GameKit kit)
    {
        View.GameObject.Add<WebCamHandler>();
        SpriteRenderer picture = AddPicture(scene, booth);
        Character guest = AddGuest(scene, booth, picture);
        KoristeetController tray = AddTray(scene, booth, picture);
        var capture = View.GameObject.Add<ScreenCapturePAO2>();

        var control = picture.GameObject.Add(new WebcamCapture2
        {
            kit = kit,
            capture = capture,
            guest = guest,
            photographer = scene.Friend("pytt", 158, 846),
            buttons1 = booth.Piece("buttons1"),
            buttons2 = booth.Piece("buttons2"),
            koristeet = tray.GameObject,
            scroller = tray.scroller,
            placeholderSprite = booth.Piece("backdrop"),
            warningText = booth.Piece("lid"),
            curtains = [booth.Piece("curtain-left"), booth.Piece("curtain-right")],
            flash = booth.Piece("flash").Need<SpriteRenderer>(),
            audio = Voice("shutter"),
            trashAudio = Voice("trash"),
            switchCamsAudio = Voice("switch"),
            savePicAudio = Voice("save"),
            curtainAudio = Voice("curtain"),
            invitation = scene.Sound("omelette"),
            praise = scene.Sound("lovely"),
            polaroid = booth.Piece("polaroid"),
            photo = booth.Piece("photo").Need<SpriteRenderer>(),
            photoSize = photoSize,
            pinned = AddPinned(booth),
        });
        capture.source = control;
        kit.OnSeen.Add(control, c => c.Begin());
        kit.hand.Shows(() => NextMove(control, tray, booth));

        Bind("shutter", c => c.TakePicture());
        Bind("switch", c => c.ChangeDevice());
        Bind("keep", c => c.SavePicture());
        Bind("bin", c => c.ErasePicture());
        foreach (string button in (string[])["keep", "bin"]) booth.Piece(button).Add<OnlyTapped>(); // Stickers may hang out beside them.
        booth.Piece("polaroid").OnTap(control, c => c.OnPolaroidTouched());
        PrepareFirstSight(booth, tray);
        BoothLife.Add(booth);

        AudioSource Voice(string sound) => scene.Add($"sound of {sound}", booth.GameObject).AddSound(scene.Sound(sound));

        void Bind(string button, Action<WebcamCapture2> operation)
        {
            GameObject piece = booth.Piece(button);
            piece.OnPress(piece.Add(new ButtonPunch { button = piece }), p => p.OnButtonTouchStart()).OnTap(control, operation);
        }
    }

    /// <summary>What is shown inside the frame, behind all that is drawn there.</summary>
    static SpriteRenderer AddPicture(SceneBuilder scene, Artwork booth)
    {
        GameObject picture = scene.Add("picture", booth.GameObject);
        picture.SiblingIndex = booth.Piece("backdrop").SiblingIndex;
        picture.LocalPosition = pictureAt;
        return picture.Add(new SpriteRenderer { Sprite = new Sprite { Texture = Texture.White, Size = pictureSize } });
    }

    /// <summary>Only what fits into the frame can be seen of him.</summary>
    static Character AddGuest(SceneBuilder scene, Artwork booth, SpriteRenderer picture)
    {
        GameObject backdrop = booth.Piece("backdrop"), window = scene.Add("window", backdrop);
        window.Position = picture.Position;
        window.LocalScale = new Vector3(1.02f);
        window.Add(new SpriteMask { Sprite = picture.Sprite });
        Character guest = scene.Friend("dovre", backdrop);
        guest.Position = guestAt;
        guest.LocalScale = new Vector3(2.1f);
        foreach (SpriteRenderer part in guest.GameObject.GetAllInChildren<SpriteRenderer>(includeInactive: true))
            part.Mask = MaskMode.VisibleInside;
        return guest;
    }

    static KoristeetController AddTray(SceneBuilder scene, Artwork booth, SpriteRenderer picture)
    {
        GameObject tray = booth.Piece("Koristeet"), scroller = scene.Add("scroller", booth.GameObject);
        GameObject item = scene.Add("item", booth.GameObject), sticker = scene.Add("sticker", booth.GameObject);
        item.IsActive = sticker.IsActive = false;
        item.Add(new SpriteRenderer { SortingOrder = Tray });
        sticker.Add<SpriteRenderer>();
        sticker.LocalScale = new Vector3(1.2f);
        sticker.Tag = WebcamCapture2.StickerTag;

        var control = tray.Add(new KoristeetController
        {
            scroller = scroller,
            koristePrefab = item,
            koristeet = [.. stickers.Select(name => scene.Sprite("stickers.svg", name))],
        });
        item.Add(new KoristeController
        {
            koristeet = control,
            koristePrefab = sticker,
            pluck = scene.Sound("pluck"),
            wiggle = scene.Sound("wiggle"),
        });
        sticker.Add(new TwistPinchDrag
        {
            picture = picture,
            touch = scene.Sound("touch"),
            fall = scene.Sound("fall"),
        });
        return control;
    }

    static SetTextureFromWebcam AddPinned(Artwork booth)
    {
        GameObject frame = booth.Piece("nobody").Parent!, place = new("pinned photo", frame);
        place.SiblingIndex = booth.Piece("peg").SiblingIndex;
        place.Add<Canvas>();
        place.Add(new RawImage { Enabled = false, IsTouchTarget = false });
        place.Rect!.Size = new Vector2(176, 110);
        place.Position = new Vector3(-7.98f, 2, 0);
        place.LocalAngle = 1.4f;
        return place.Add(new SetTextureFromWebcam { pictureBg = booth.Piece("nobody") });
    }

    static void PrepareFirstSight(Artwork booth, KoristeetController tray)
    {
        booth.Piece("Koristeet").PutAt(Tray);
        booth.Piece("buttons1").PutAt(Buttons);
        booth.Piece("buttons2").PutAt(Buttons);
        booth.Piece("polaroid").PutAt(Polaroid);
        booth.Piece("flash").Need<SpriteRenderer>().Color = Color.White with { A = 0 };
        foreach (GameObject part in (GameObject[])[tray.GameObject, tray.scroller, booth.Piece("buttons2"), booth.Piece("polaroid"),
            booth.Piece("switch")])
            part.IsActive = false;
    }

    static Hint? NextMove(WebcamCapture2 control, KoristeetController tray, Artwork booth)
    {
        if (!control.IsOpen || booth.Piece("polaroid").IsActive) return null;
        if (!control.IsDecorating) return new Hint(booth.Piece("shutter"));
        if (!booth.Piece("buttons2").IsActive) return null;
        int placed = World.Scenes.FindAllTagged(WebcamCapture2.StickerTag).Length;
        return placed < 2 ? new Hint(tray.Items[placed + 1].GameObject, control.GameObject) : new Hint(booth.Piece("keep"));
    }
}
