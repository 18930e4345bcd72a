using System.Globalization;

namespace Pao.Goos;

/// <summary>Takes what the camera sees, in the sizes that shops want to have.</summary>
public sealed class MultiResoScreenshotScript : Component
{
    public void TakeHiResShot()
    {
        Camera camera = Camera.Main!;
        float aspect = camera.Aspect;
        string now = DateTime.Now.ToString("yyyy-MM-dd_HH-mm-ss", CultureInfo.InvariantCulture);
        foreach ((int width, int height) in resolutions)
        {
            var sheet = new RenderTexture(width, height);
            camera.Aspect = (float)width / height;
            camera.Render(sheet);
            Screenshots.Save($"screen_{width}x{height}_{now}", sheet.Take());
            sheet.Release();
        }
        camera.Aspect = aspect;
    }

    // No scene sets this.
    public (int Width, int Height)[] resolutions = [(960, 640), (1136, 640), (2048, 1536), (1334, 750), (2208, 1242)];
}
