using FlashCap;

namespace Pao.Engine;

/// <summary>Opens, starts and stops a camera in the background, one after the other, and unpacks its pictures there.</summary>
/// <param name="isMirror">As whoever it looks at expects.</param>
sealed class DesktopCamera(CaptureDeviceDescriptor descriptor, VideoCharacteristics format, bool isMirror) : ICamera
{
    readonly Lock gate = new();
    CaptureDevice? device;
    Task work = Task.CompletedTask;
    byte[] back = [], front = [];
    Point size;
    bool isFresh;

    public void Play() => Do(async () =>
    {
        device ??= await descriptor.OpenAsync(format, picture => Receive(picture.Buffer.ReferImage()));
        await device.StartAsync();
    });

    public void Pause() => Do(async () =>
    {
        if (device != null) await device.StopAsync();
    });

    public void Dispose() => Do(async () =>
    {
        if (device != null) await device.DisposeAsync();
        device = null;
    });

    public bool TakeFrame(ref byte[] rgba, out Point size)
    {
        lock (gate)
        {
            size = this.size;
            if (!isFresh) return false;
            isFresh = false;
            (rgba, front) = (front, rgba);
            return true;
        }
    }

    void Do(Func<Task> step) => work = work.ContinueWith(async _ =>
    {
        try
        {
            await step();
        }
        catch (Exception e)
        {
            Log.Warning($"The camera \"{descriptor.Name}\" cannot be used ({e.Message}).");
        }
    }, TaskScheduler.Default).Unwrap();

    internal void Receive(ArraySegment<byte> file)
    {
        if (!CameraPictures.Unpack(file, ref back, out int width, out int height)) return;
        if (isMirror) CameraPictures.Mirror(back, width);
        lock (gate)
        {
            (back, front) = (front, back);
            size = new Point(width, height);
            isFresh = true;
        }
    }
}
