using Mox.Kaprio.Permissions;
using static Mox.Kaprio.WebCamHandler;

namespace Pao.Games.PhotoBooth;

/// <summary>
/// The booth itself, on the object that shows the camera: a picture is taken, dressed up with stickers, and kept. Without a camera
/// somebody else sits for it.
/// </summary>
public sealed partial class WebcamCapture2 : Component
{
    enum CamFunc { SnapPic, Decorate }

    /// <summary>Everything placed on the picture has it.</summary>
    public const string StickerTag = "Floor";

    const float Away = 13, SlideTime = 0.8f, TimeToLook = 0.5f;

    /// <summary>Seconds that a camera, or the answer whether it may be used, can take before somebody else sits down.</summary>
    const float Patience = 6;

    /// <summary>To take a picture, with the button for the other camera as its second; and to keep it or begin anew.</summary>
    public required GameObject buttons1, buttons2;

    /// <summary>Shown when there is no camera: who sits here then, and that the camera sleeps.</summary>
    public required GameObject placeholderSprite, warningText;

    public required Character guest, photographer;
    public required GameObject[] curtains;
    public required SpriteRenderer flash;
    public required AudioSource audio, trashAudio, switchCamsAudio, savePicAudio, curtainAudio;
    public required Clip invitation, praise;
    public required GameKit kit;

    WebCamHandler wch = null!;
    CamFunc camFunc;
    bool isRefused;

    /// <summary>The curtain is open: there is something to take a picture of.</summary>
    public bool IsOpen { get; private set; }

    bool IsLive => Need<SpriteRenderer>().Sprite!.Texture != Texture.White;

    public bool IsDecorating => camFunc == CamFunc.Decorate;

    /// <summary>For when the booth can be seen: a question about the camera would come too early before.</summary>
    public void Begin()
    {
        photographer.Say(invitation);
        StartRoutine(Open());
        // Opened on its own, the booth has nobody to ask.
        if (Permissions.Instance is not { } permissions) OnPermissionDecided(EPermission.Camera, false);
        else permissions.RequestPermission(EPermission.Camera);
    }

    public void TakePicture()
    {
        if (!IsOpen)
        {
            if (Permissions.Instance?.IsPermissionDecided(EPermission.Camera) == false)
                Permissions.Instance.RequestPermission(EPermission.Camera);
            return;
        }
        if (IsDecorating) return;
        audio.Play();
        flash.Color = Color.White;
        flash.FadeTo(0, 0.6f);
        wch.PauseWebCamForGO(GameObject);
        SetGuestFrozen(true);
        StartRoutine(Enter(CamFunc.Decorate));
    }

    /// <summary>Throws the picture away with all that was stuck on it.</summary>
    public void ErasePicture()
    {
        if (!IsDecorating) return;
        trashAudio.Play();
        wch.ResumeWebCamForGO(GameObject);
        SetGuestFrozen(false);
        guest.Show(Feeling.Silliness, 1.5f);
        foreach (GameObject sticker in World.Scenes.FindAllTagged(StickerTag)) sticker.Destroy();
        StartRoutine(Enter(CamFunc.SnapPic));
    }

    public void ChangeDevice()
    {
        switchCamsAudio.Play();
        wch.SwitchBetweenFrontAndBackCameras();
    }

    public void TweenOutButtons()
    {
        (IsDecorating ? buttons1 : buttons2).MoveTo(Axis.X, Away, SlideTime, Ease.OutExpo, Space.Local).Then(TweenInButtons);
        if (IsDecorating) ShowTray();
        else HideTray();
    }

    public void TweenInButtons()
    {
        buttons1.IsActive = !IsDecorating;
        buttons2.IsActive = koristeet.IsActive = scroller.IsActive = IsDecorating;
        (IsDecorating ? buttons2 : buttons1).MoveTo(Axis.X, 0, SlideTime, Ease.OutExpo, Space.Local);
    }

    protected override void Awake()
    {
        wch = WebCamHandler.Instance!;
        polaroidOrigPos = polaroid.LocalPosition;
    }

    protected override void OnEnable() => Permissions.OnPermissionDecided += OnPermissionDecided;

    protected override void OnDisable() => Permissions.OnPermissionDecided -= OnPermissionDecided;

    /// <summary>The first picture of the camera sends away who sat there instead, however late it comes.</summary>
    protected override void Update()
    {
        if (!placeholderSprite.IsActive || !IsLive || IsDecorating) return;
        placeholderSprite.IsActive = warningText.IsActive = false;
    }

    void OnPermissionDecided(EPermission permission, bool given)
    {
        if (permission != EPermission.Camera) return;
        isRefused = !given;
        if (isRefused || wch.HandledGo(GameObject) >= 0) return;
        wch.AddGameObject(
            GameObject, GOsTextureType.IsRendererMaterialMainTexture, null, GOsTextureApplyMode.CutMaxWithSameAspectAsClientTexture);
        wch.StartWebCamForGO(GameObject, FIRST_FRONT_CAMERA_NAME);
        // The first one may give no picture.
        buttons1.Children[1].IsActive = IsCameraSwitchingPossible();
    }

    /// <summary>In the picture he neither blinks nor answers, nor looks after the stickers.</summary>
    void SetGuestFrozen(bool isFrozen)
    {
        guest.BeQuiet();
        foreach (Component part in guest.GameObject.GetAllInChildren<Component>())
            if (part is not (Renderer or AudioSource)) part.Enabled = !isFrozen;
    }

    IEnumerator<Wait> Open()
    {
        double latest = Time.Now + Patience;
        yield return Wait.Until(() => isRefused || IsLive || Time.Now > latest);
        curtainAudio.Play();
        foreach (GameObject curtain in curtains) curtain.ScaleTo(Axis.X, 0, 1.1f, Ease.InOutCubic);
        yield return Wait.Seconds(TimeToLook);
        IsOpen = true;
    }

    IEnumerator<Wait> Enter(CamFunc next)
    {
        camFunc = next;
        yield return Wait.Seconds(TimeToLook);
        TweenOutButtons();
    }
}
