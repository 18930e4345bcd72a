using Mox.Kaprio.App;
using Mox.Kaprio.Permissions;

namespace Mox.Kaprio.Piirto;

/// <summary>A photo to draw on: one item of the sheets is a small mirror, and leads to a large one with a shutter.</summary>
public sealed partial class PiirtoMainLogic
{
    /// <summary>The large mirror with its frame, and its buttons with their pressed looks.</summary>
    public GameObject webCam = null!, webCamRoundedFrame = null!;
    public GameObject takePhotoButton = null!, takePhotoButtonPressed = null!, cameraSwitcherButton = null!,
        cameraSwitcherButtonPressed = null!;

    /// <summary>Where the small mirror is.</summary>
    public int cameraBgMenuSheetIndex, cameraBgMenuItemInSheetIndex = 5;

    bool cameraItemInUseInBgMenu, loadedNoCameraAccessImage, pausedCamera;

    /// <summary>The small mirror, once it shows something.</summary>
    GameObject? cameraButtonGameObject;

    static WebCamHandler Camera => WebCamHandler.Instance!;

    static Permissions.Permissions? Rights => Permissions.Permissions.Instance;

    /// <summary>A quiet moment to ask for the camera: the sheets lie there, and nothing is on its way.</summary>
    public bool isNowProperTimeForCameraAccessRightCheck() =>
        isBackgroundMenuVisible && !isAnyTweeningOngoing() && AppFlowManager.Instance is not { IsLoading: true };

    static bool IsAsked => Rights != null && Rights.IsPermissionDecided(EPermission.Camera);

    bool isCameraButton(int sheet, int item) =>
        cameraItemInUseInBgMenu && (sheet, item) == (cameraBgMenuSheetIndex, cameraBgMenuItemInSheetIndex);

    void OnPermissionDecided(EPermission permission, bool given)
    {
        if (permission == EPermission.Camera && isBackgroundMenuVisible) UpdateCameraButton();
    }

    /// <summary>Lets the small mirror show the child, or why it can't.</summary>
    void UpdateCameraButton()
    {
        if (!cameraItemInUseInBgMenu || cameraButtonGameObject is not null || loadedNoCameraAccessImage) return;
        RawImage mirror = Data.GetCameraButtonRawImage()!;
        if (!IsAsked) mirror.Picture ??= PiirtoResources.LoadWhole(Data.GetCameraButtonPng());
        else if (!Rights!.HasPermission(EPermission.Camera) || Platform.Device.Cameras.List().Count == 0)
        {
            loadedNoCameraAccessImage = true;
            mirror.Picture = PiirtoResources.LoadWhole(Data.GetCameraButtonNoAccessPng());
        }
        else
        {
            cameraButtonGameObject = mirror.GameObject;
            AddToCamera(cameraButtonGameObject);
            Camera.StartWebCamForGO(cameraButtonGameObject, WebCamHandler.FIRST_FRONT_CAMERA_NAME);
        }
    }

    void ResumeCameraForViewfinding()
    {
        if (!pausedCamera) return;
        pausedCamera = false;
        Camera.ResumeWebCamForGO(cameraButtonGameObject!);
    }

    /// <summary>While the child draws, nobody is filmed.</summary>
    void PauseCameraToSavePower()
    {
        if (cameraButtonGameObject is null) return;
        Camera.StopWebCamForGO(cameraButtonGameObject);
        pausedCamera = true;
    }

    /// <summary>Opens the large mirror. False where there is no camera, or nobody was asked yet.</summary>
    bool HandlePrepareCameraCapture()
    {
        if (cameraButtonGameObject is null)
        {
            bgIndicators[cameraBgMenuSheetIndex][cameraBgMenuItemInSheetIndex].ShakeRotation(8, 0.6f);
            if (!IsAsked && Rights != null && isNowProperTimeForCameraAccessRightCheck()) Rights.RequestPermission(EPermission.Camera);
            return false;
        }
        if (shownBackground == CameraBackground) changeInitialBackground(initialDrawingBackgroundColor);
        ShowViewfinder(true);
        Camera.PauseWebCamForGO(cameraButtonGameObject);
        Camera.StartWebCamForGO(webCam, WebCamHandler.FIRST_FRONT_CAMERA_NAME);
        return true;
    }

    void CloseViewfinder()
    {
        ShowViewfinder(false);
        Camera.StopWebCamForGO(webCam);
        Camera.ResumeWebCamForGO(cameraButtonGameObject!);
        bgSelectionDone = false;
    }

    void ShowViewfinder(bool isOn)
    {
        webCam.IsActive = webCamRoundedFrame.IsActive = takePhotoButton.IsActive = isOn;
        cameraSwitcherButton.IsActive = isOn && WebCamHandler.IsCameraSwitchingPossible();
        takePhotoButtonPressed.IsActive = cameraSwitcherButtonPressed.IsActive = false;
        Sheet.IsActive = !isOn;
    }

    bool HandleCameraCaptureInitializer(GameObject touched) => ShowPressed(touched, takePhotoButton, takePhotoButtonPressed);

    bool HandleCameraSwitcherInitializer(GameObject touched) => ShowPressed(touched, cameraSwitcherButton, cameraSwitcherButtonPressed);

    static bool ShowPressed(GameObject touched, GameObject button, GameObject pressed)
    {
        if (!touched.IsWithin(button)) return false;
        pressed.IsActive = true;
        return true;
    }

    bool HandleCameraCaptureFinalizer(GameObject touched)
    {
        if (!touched.IsWithin(takePhotoButton)) return false;
        takePhotoButtonPressed.IsActive = false;
        if (!Camera.isCameraImageStabilized())
        {
            // A camera needs a moment to see anything.
            takePhotoButton.ShakeRotation(8, 0.6f);
            return true;
        }
        PlayAudioClip(audioCameraCapture, pitching: true);
        changeInitialBackground(CameraBackground);
        hasSomethingNew = true;
        CloseViewfinder();
        (currentBgIndex, currentBgIndexMenuSheet) = (cameraBgMenuItemInSheetIndex, cameraBgMenuSheetIndex);
        hideBackgroundMenu();
        return true;
    }

    bool HandleCameraSwitcherFinalizer(GameObject touched)
    {
        if (!touched.IsWithin(cameraSwitcherButton)) return false;
        PlayAudioClip(audioSelectTool, pitching: true);
        cameraSwitcherButtonPressed.IsActive = false;
        Camera.SwitchBetweenFrontAndBackCameras();
        return true;
    }

    /// <summary>A tap beside the large mirror closes it.</summary>
    bool HandleCameraViewFinalizer(GameObject touched)
    {
        if (!webCam.IsActive) return false;
        takePhotoButtonPressed.IsActive = cameraSwitcherButtonPressed.IsActive = false;
        if (IsPaper(touched)) CloseViewfinder();
        return true;
    }

    /// <summary>While a finger is on the small mirror, the paper is one, too. A camera needs a moment before it sees anything.</summary>
    void ShowLiveCamera()
    {
        if (Data.UseToStaticImageForCameraBackgroundPreview() || !Camera.isCameraImageStabilized()) return;
        shownBackground = CameraBackground;
        AddToCamera(rawImage);
        Camera.StartWebCamForGO(rawImage, WebCamHandler.FIRST_FRONT_CAMERA_NAME);
    }

    void HideLiveCamera()
    {
        Camera.StopWebCamForGO(rawImage);
        rawImage.Need<RawImage>().UvRect = RectF.Whole;
    }

    /// <summary>Copies what the camera sees now, as large as the paper.</summary>
    void renderToBackgroundCameraViewFinder()
    {
        RawImage paper = rawImage.Need<RawImage>();
        AddToCamera(rawImage);
        Camera.ResumeWebCamForGO(rawImage);
        Camera.StopWebCamForGO(rawImage);
        Lay(new Sprite { Texture = paper.Picture!, Source = paper.UvRect with { Y = 1 - paper.UvRect.Far }, Size = Vector2.One });
        paper.UvRect = RectF.Whole;
    }

    /// <summary>Registering again changes nothing.</summary>
    static void AddToCamera(GameObject image) => Camera.AddGameObject(
        image, WebCamHandler.GOsTextureType.IsRawImageTexture, null, WebCamHandler.GOsTextureApplyMode.CutMaxWithSameAspectAsClientTexture);
}
