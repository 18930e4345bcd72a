using FlashCap;

namespace Pao.Engine;

/// <summary>
/// Real cameras, through FlashCap. A desktop doesn't tell where one looks. The first counts as looking at the user and the others as
/// looking away, so that whoever has two can switch between them.
/// </summary>
sealed class DesktopCameras : ICameras
{
    // Also those that are unplugged by now: opening one is said in the log and otherwise harmless.
    readonly Dictionary<string, CaptureDeviceDescriptor> known = [];
    bool hasComplained;

    public IReadOnlyList<CameraDevice> List() => List(() => new CaptureDevices().EnumerateDescriptors());

    internal IReadOnlyList<CameraDevice> List(Func<IEnumerable<CaptureDeviceDescriptor>> find)
    {
        var devices = new List<CameraDevice>();
        try
        {
            foreach (CaptureDeviceDescriptor camera in find())
            {
                // Windows lists every camera a second time under its old interface.
                if (camera.DeviceType == DeviceTypes.VideoForWindows || camera.Characteristics.Length == 0) continue;
                var device = new CameraDevice($"{camera.Identity}", camera.Name, IsFront: devices.Count == 0);
                known[device.Id] = camera;
                devices.Add(device);
            }
            if (devices.Count == 0) Complain("There is no camera.");
        }
        catch (Exception e)
        {
            Complain($"The cameras cannot be listed ({e.Message}).");
        }
        return devices;
    }

    public ICamera Open(CameraDevice device, int width, int height, int rate)
    {
        var descriptor = known[device.Id];
        return new DesktopCamera(descriptor, Choose(descriptor.Characteristics, width, height, rate), device.IsFront);
    }

    /// <summary>The nearest size first, then enough pictures a second, then what is quick to unpack.</summary>
    internal static VideoCharacteristics Choose(IEnumerable<VideoCharacteristics> offers, int width, int height, int rate) => offers
        .OrderBy(offer => offer.PixelFormat == PixelFormats.Unknown)
        .ThenBy(offer => Math.Abs(offer.Width - width) + Math.Abs(offer.Height - height))
        .ThenBy(offer => Math.Max(0, rate - Rate(offer)))
        .ThenBy(offer => offer.PixelFormat is PixelFormats.JPEG or PixelFormats.PNG)
        .ThenBy(Rate)
        .First();

    static int Rate(VideoCharacteristics offer) =>
        (int)Math.Round((double)offer.FramesPerSecond.Numerator / offer.FramesPerSecond.Denominator);

    void Complain(string text)
    {
        if (!hasComplained) Log.Warning(text);
        hasComplained = true;
    }
}
