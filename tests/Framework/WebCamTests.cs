using Mox.Kaprio;
using Mox.Kaprio.Permissions;
using static Mox.Kaprio.WebCamHandler;

namespace Pao.Tests;

public sealed class WebCamTests : IDisposable
{
    const string AnyCamera = FIRST_FRONT_CAMERA_NAME;

    readonly IPlatform usual = Platform.Device;
    readonly ScriptedPlatform platform = new();
    readonly RampCameras cameras = new();
    readonly PictureHost host = new(192, 108);
    readonly Stage stage = new();
    GameObject first = null!, second = null!;

    public WebCamTests()
    {
        Platform.Device = platform;
        platform.Cameras = cameras;
        platform.Answer(Permission.Camera, true);
        Permissions.AWInit();
    }

    static WebCamHandler Handler => WebCamHandler.Instance!;

    public void Dispose()
    {
        stage.Dispose();
        host.Dispose();
        Platform.Device = usual;
    }

    [Fact]
    public void The_camera_runs_only_while_an_object_wants_it()
    {
        Open();
        Assert.Equal((false, false), Wants());
        Handler.StartWebCamForGO(first, AnyCamera);
        Handler.StartWebCamForGO(second, AnyCamera);
        Assert.Equal((true, true), Wants());

        Handler.PauseWebCamForGO(second);
        Assert.Equal((true, false), Wants());
        Handler.PauseWebCamForGO(first);
        Assert.Equal((false, false), Wants());
        Handler.ResumeWebCamForGO(first);
        Assert.Equal((true, false), Wants());

        first.IsActive = false;
        stage.Frame(2);
        Assert.False(cameras.IsRunning);
        first.IsActive = true;
        Assert.Equal((true, false), Wants());
        first.Destroy();
        stage.Frame(3);
        Assert.False(cameras.IsRunning);
        Assert.Equal(AddedGOsRequestedState.IsUnknownGO, Handler.LastRequestedStateOfGameObject(first));

        // Whether the camera runs; and whether the second object gets other pictures than before.
        (bool, bool) Wants()
        {
            stage.Wait(1.2f);
            byte before = Blue();
            stage.Frame(10);
            return (cameras.IsRunning, Blue() != before);
        }

        byte Blue() => second.Need<RawImage>().Picture?.GetPixels()[2] ?? 0;
    }

    [Theory]
    [InlineData(101, 101, true)]
    [InlineData(100, 200, false)]
    public void A_picture_is_settled_after_a_second_of_real_pictures(int width, int height, bool settles)
    {
        cameras.Size = new Point(width, height);
        Open();
        for (int round = 0; round < 2; round++)
        {
            Handler.StartWebCamForGO(first, AnyCamera);
            stage.Wait(0.9f);
            Assert.False(Handler.isCameraImageStabilized());
            stage.Wait(0.3f);
            Assert.Equal(settles, Handler.isCameraImageStabilized());
            Assert.Equal(settles, first.Need<RawImage>().Picture is not null);
            Handler.StopWebCamForGO(first);
            stage.Wait(2);
            Assert.False(Handler.isCameraImageStabilized());
        }
    }

    [Theory]
    [InlineData("front back", true, true)]
    [InlineData("back front", true, true)]
    [InlineData("back", false, false)]
    [InlineData("", false, false)]
    public void The_front_camera_comes_first_and_the_other_one_by_request(string devices, bool startsWithFront, bool canSwitch)
    {
        string[] names = devices.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        cameras.Devices = [.. names.Select(name => new CameraDevice(name, name, IsFront: name == "front"))];
        Open();
        Handler.StartWebCamForGO(first, AnyCamera);
        stage.Frame(3);
        Assert.Equal((startsWithFront, canSwitch), (isFrontFacingCamera(), IsCameraSwitchingPossible()));

        Handler.SwitchBetweenFrontAndBackCameras();
        stage.Frame(3);
        Assert.False(isFrontFacingCamera());
        Assert.Equal(devices == "" ? null : "back", cameras.Running?.Id);
    }

    [Fact]
    public void Without_permission_nothing_runs()
    {
        platform.Answer(Permission.Camera, false);
        Open();
        Handler.StartWebCamForGO(first, AnyCamera);
        stage.Frame(5);
        Assert.False(cameras.IsRunning);
        var error = Assert.Throws<InvalidOperationException>(Handler.StartWebCam);
        Assert.Equal("Webcam start is attempted even without permission.", error.Message);

        platform.Answer(Permission.Camera, true);
        stage.Frame(2);
        Assert.True(cameras.IsRunning);
    }

    [Theory]
    [InlineData(GOsTextureApplyMode.CutMaxWithSameAspectAsClientTexture, 400, 400, 0.21875f, 0, 0.78125f, 1)]
    [InlineData(GOsTextureApplyMode.CutMaxWithSameAspectAsClientTexture, 400, 100, 0, 0.27778f, 1, 0.72222f)]
    [InlineData(GOsTextureApplyMode.CutSameSizeAsClientTextureSize, 400, 300, 0.34375f, 0.29167f, 0.65625f, 0.70833f)]
    [InlineData(GOsTextureApplyMode.CutSameSizeAsClientTextureSize, 400, 800, 0, 0, 1, 1)]
    [InlineData(GOsTextureApplyMode.FullWebCamTexture, 400, 400, 0, 0, 1, 1)]
    public void Each_mode_takes_its_part_of_the_picture(
        GOsTextureApplyMode mode, int width, int height, float left, float top, float right, float bottom)
    {
        Open(width, height, mode);
        Picture shown = Show(first);
        Assert.Equal((width, height), (shown.Width, shown.Height));
        AssertPlace(left, top, shown.Pixel(0, 0));
        AssertPlace(right, bottom, shown.Pixel(width - 1, height - 1));
    }

    [Fact]
    public void A_limited_picture_shows_something_else_around_its_area()
    {
        Open();
        GameObject limited = new("limited", first.Parent);
        limited.Add<RectTransform>().SizeDelta = new Vector2(400, 400);
        limited.Add<RawImage>();
        var paper = new Texture(1, 1);
        paper.SetPixels([0, 0, 77, 255]);
        Handler.AddGameObject(limited, GOsTextureType.IsRawImageTexture, null, GOsTextureApplyMode.CutMaxWithSameAspectAsClientTexture,
            GOsTextureRenderMode.AreaLimitedMode, 100, 50, 300, 200, limitedAreaOutsideTexture: paper);

        Picture shown = Show(limited);

        // The area counts from the lower left, pixels from the upper left.
        Color outside = new(0, 0, 77);
        Assert.Equal([outside, outside, outside, outside],
            [shown.Pixel(98, 300), shown.Pixel(302, 300), shown.Pixel(200, 198), shown.Pixel(200, 352)]);
        AssertPlace(0.21875f + 0.5625f * 0.25f, 0.5f, shown.Pixel(100, 200));
        AssertPlace(0.21875f + 0.5625f * 0.75f, 0.875f, shown.Pixel(299, 349));
    }

    [Theory]
    [InlineData(true, 0, false, false, false)]
    [InlineData(true, 0, true, true, true)]
    [InlineData(true, 180, false, true, true)]
    [InlineData(false, 0, true, false, true)]
    [InlineData(false, 180, true, true, false)]
    [InlineData(false, 90, true, false, false)]
    public void Turned_pictures_are_shown_upright(bool isFront, int rotation, bool isUpsideDown, bool flipX, bool flipY)
    {
        cameras.Devices = [new CameraDevice("turned", "turned", isFront, rotation, isUpsideDown)];
        Open();
        Show(first);
        Assert.Equal(new RectF(flipX ? 1 : 0, flipY ? 1 : 0, flipX ? -1 : 1, flipY ? -1 : 1), first.Need<RawImage>().UvRect);
    }

    [Fact]
    public void A_sprite_shows_the_camera_at_its_size_on_the_screen_and_gets_its_own_picture_back()
    {
        SpriteRenderer mirror = null!, untouched = null!;
        stage.Load(scene =>
        {
            scene.Add<WebCamHandler>();
            scene.AddCamera();
            mirror = scene.AddCard(Color.White, width: 6, height: 4);
            untouched = scene.AddCard(Color.White);
        });
        Sprite own = mirror.Sprite!, other = untouched.Sprite!;
        foreach (SpriteRenderer card in new[] { mirror, untouched })
            Handler.AddGameObject(card.GameObject, GOsTextureType.IsRendererMaterialMainTexture, null,
                GOsTextureApplyMode.FullWebCamTexture, restoreInitialTextureAfterStop: true);
        Handler.StartWebCamForGO(mirror.GameObject, AnyCamera);
        stage.Wait(1.2f);

        Assert.Equal((600, 400, own.Size), (mirror.Sprite!.Texture.Width, mirror.Sprite.Texture.Height, mirror.Sprite.Size));
        Color right = stage.Shoot().At(960 + 290, 540);
        AssertPlace(590 / 600f, 0.5f, right, tolerance: 6);

        Handler.StopWebCamForGO(mirror.GameObject);
        Handler.StopWebCamForGO(untouched.GameObject);
        Assert.Same(own, mirror.Sprite);
        Assert.Same(other, untouched.Sprite);
    }

    [Fact]
    public void A_photo_can_be_taken_by_resuming_and_stopping_in_one_go()
    {
        Open();
        Show(first);
        Handler.ResumeWebCamForGO(second);
        Handler.StopWebCamForGO(second);
        Texture photo = second.Need<RawImage>().Picture!;
        Assert.Equal(cameras.LastBlue, photo.GetPixels()[2]);
        stage.Frame(20);
        Assert.NotEqual(cameras.LastBlue, photo.GetPixels()[2]);
    }

    [Fact]
    public void The_next_scenes_camera_takes_over_before_the_old_one_goes()
    {
        Open();
        WebCamHandler old = Handler;
        stage.Load(scene => scene.Add<WebCamHandler>(), "Assets/Next.scena", additive: true);
        Assert.NotSame(old, Handler);
        old.GameObject.DestroyNow();
        Assert.True(Handler != null && IsCameraSwitchingPossible());
    }

    void Open(int width = 400, int height = 300, GOsTextureApplyMode mode = GOsTextureApplyMode.FullWebCamTexture)
    {
        stage.Load(scene =>
        {
            scene.Add<WebCamHandler>();
            GameObject screen = scene.AddScreen();
            first = scene.AddRect(screen, "first", new Vector2(width, height)).GameObject;
            second = scene.AddRect(screen, "second", new Vector2(width, height)).GameObject;
            first.Add<RawImage>();
            second.Add<RawImage>();
        });
        Handler.AddGameObject(first, GOsTextureType.IsRawImageTexture, null, mode);
        Handler.AddGameObject(second, GOsTextureType.IsRawImageTexture, null, mode);
    }

    Picture Show(GameObject go)
    {
        Handler.StartWebCamForGO(go, AnyCamera);
        stage.Wait(1.2f);
        return go.Need<RawImage>().Picture!.Take();
    }

    static void AssertPlace(float x, float y, Color pixel, int tolerance = 2)
    {
        Assert.Equal(x * 255, pixel.R, (float)tolerance);
        Assert.Equal(y * 255, pixel.G, (float)tolerance);
    }

    /// <summary>Red grows to the right, green downwards, and blue with each picture.</summary>
    sealed class RampCameras : ICameras
    {
        public Point Size = new(1280, 720);
        public CameraDevice[] Devices = [new("front", "front", IsFront: true), new("back", "back", IsFront: false)];
        public CameraDevice? Running;
        public byte LastBlue;

        public bool IsRunning => Running is not null;

        public IReadOnlyList<CameraDevice> List() => Devices;

        public ICamera Open(CameraDevice device, int width, int height, int rate) => new RampCamera(this, device);
    }

    sealed class RampCamera(RampCameras owner, CameraDevice device) : ICamera
    {
        public void Play() => owner.Running = device;

        public void Pause() => owner.Running = null;

        public void Dispose() => owner.Running = null;

        public bool TakeFrame(ref byte[] rgba, out Point size)
        {
            size = owner.Size;
            if (owner.Running != device || Time.Frame % 6 != 0) return false;
            owner.LastBlue++;
            if (rgba.Length != size.X * size.Y * 4) rgba = new byte[size.X * size.Y * 4];
            for (int i = 0; i < rgba.Length; i += 4)
            {
                rgba[i] = (byte)(i / 4 % size.X * 255 / size.X);
                rgba[i + 1] = (byte)(i / 4 / size.X * 255 / size.Y);
                rgba[i + 2] = owner.LastBlue;
                rgba[i + 3] = 255;
            }
            return true;
        }
    }
}
