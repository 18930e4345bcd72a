namespace Pao.Tests;

public sealed class CameraTextureTests : IDisposable
{
    readonly IPlatform usual = Platform.Device;

    public CameraTextureTests() => Platform.Device = new ScriptedPlatform();

    public void Dispose() => Platform.Device = usual;

    [Fact]
    public void Pictures_come_at_the_requested_rate_and_stop_with_a_pause()
    {
        CameraTexture camera = null!;
        using var stage = Stage.Open(scene => camera = scene.Add(new CameraTexture
        {
            RequestedWidth = 64,
            RequestedHeight = 48,
            RequestedRate = 20,
        }));
        camera.Play();
        Assert.Equal(20, CountPictures(stage, camera), 1.0);
        Assert.Equal((64, 48), (camera.Texture!.Width, camera.Texture.Height));
        camera.Pause();
        Assert.Equal(0, CountPictures(stage, camera));
    }

    [Fact]
    public void The_other_camera_takes_over_while_playing()
    {
        CameraTexture camera = null!;
        using var stage = Stage.Open(scene => camera = scene.Add<CameraTexture>());
        camera.Play();
        stage.Frame(3);
        Assert.True(camera.Device!.IsFront && IsRed(camera));
        camera.Device = Platform.Device.Cameras.List().First(device => !device.IsFront);
        stage.Frame(3);
        Assert.True(camera.IsPlaying && !IsRed(camera));
    }

    static bool IsRed(CameraTexture camera)
    {
        var pixels = camera.Texture!.GetPixels();
        return pixels[^4] > pixels[^2];
    }

    static int CountPictures(Stage stage, CameraTexture camera)
    {
        int count = 0;
        for (int i = 0; i < 60; i++)
        {
            stage.Frame();
            if (camera.HasNewFrame) count++;
        }
        return count;
    }
}
