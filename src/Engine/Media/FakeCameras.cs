namespace Pao.Engine;

/// <summary>
/// A front and a back camera for machines without one: a light bar wanders over red or blue.
/// They keep the world's time, so tests get the same pictures every time.
/// </summary>
public sealed class FakeCameras : ICameras
{
    static readonly CameraDevice front = new("front", "Front camera", IsFront: true);
    static readonly CameraDevice back = new("back", "Back camera", IsFront: false);

    public IReadOnlyList<CameraDevice> List() => [front, back];

    public ICamera Open(CameraDevice device, int width, int height, int rate) =>
        new Camera(device == front ? new Color(200, 60, 50) : new Color(50, 80, 200), width, height, rate);

    sealed class Camera(Color colour, int width, int height, int rate) : ICamera
    {
        long lastFrame = -1;
        bool isPlaying;

        public void Play() => isPlaying = true;

        public void Pause() => isPlaying = false;

        public bool TakeFrame(ref byte[] rgba, out Point size)
        {
            size = new Point(width, height);
            long frame = (long)(Time.UnscaledNow * rate);
            if (!isPlaying || frame == lastFrame) return false;
            lastFrame = frame;
            if (rgba.Length != width * height * 4) rgba = new byte[width * height * 4];
            var pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(rgba.AsSpan());
            pixels.Fill(colour.PackedValue);
            int bar = (int)(frame * 8 % width);
            for (int y = 0; y < height; y++) pixels.Slice(y * width + bar, Math.Min(8, width - bar)).Fill(Color.White.PackedValue);
            return true;
        }

        public void Dispose() => isPlaying = false;
    }
}
