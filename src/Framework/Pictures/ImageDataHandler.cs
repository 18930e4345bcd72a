namespace Mox.Kaprio;

/// <summary>Takes what is on the screen or on a texture, and keeps it as a file.</summary>
public sealed partial class ImageDataHandler : DebuggableMonoSingleReference<ImageDataHandler>
{
    public enum ImageFormat { Jpg = 1, Png = 2 }

    public enum SavingResult { SUCCESS = 0, UNKNOWN_FAIL = 1, TIMEOUT = 2, NO_ACCESS = 3, INSUFFICIENT_DISKSPACE = 4 }

    /// <summary>All that one save needs.</summary>
    public readonly record struct SaveImageToAppDirStruct(
        GameObject? go, string imageName, ImageFormat pt, int quality, GOsDataSourceType dst, Texture? rt = null, LimitingArea? la = null);

    /// <param name="path">The written file. After a failure there is none, or the picture's name when there was nothing to take.</param>
    public delegate void ImageSavedEvent(string? path, SavingResult result);

    /// <summary>Comes once after each attempt to save.</summary>
    public static event ImageSavedEvent? OnImageSaved;

    public override bool DebugThisClass => true;

    /// <summary>Saves the part of the screen that an object on a canvas covers.</summary>
    public void SaveImageToAppDir(GameObject go, string imageName, ImageFormat pt) =>
        SaveImageToAppDirEx(go, imageName, pt, 75, GOsDataSourceType.IsRectTransform, null, null);

    /// <summary>
    /// Saves into the app's data folder, over an older picture of that name. The file is written while play goes on, or later if the disk
    /// is full.
    /// </summary>
    /// <param name="imageName">Without ending.</param>
    /// <param name="quality">Without effect: photos are always saved at 75.</param>
    /// <param name="rt">For the sources that are textures.</param>
    /// <param name="la">The part of a render texture, or all of it.</param>
    public void SaveImageToAppDirEx(
        GameObject? go, string imageName, ImageFormat pt, int quality, GOsDataSourceType dst, Texture? rt, LimitingArea? la)
    {
        if (Capture(go, dst, rt, la) is not { } picture)
        {
            LogError($"There is nothing to save as {imageName} ({dst}).");
            OnImageSaved.DynamicInvokeWithCatch(imageName, SavingResult.UNKNOWN_FAIL);
            return;
        }
        if (!Enum.IsDefined(pt))
        {
            LogError($"{imageName} could not be saved. ImageDataHandler.saveImageToFile(...): Yet unsupported type!");
            OnImageSaved.DynamicInvokeWithCatch(null, SavingResult.UNKNOWN_FAIL);
            return;
        }
        string file = DataFolder.File(imageName + (pt == ImageFormat.Png ? ".png" : ".jpg"));
        PictureKeeper.Hold(file, () => pt == ImageFormat.Png ? Images.ToPng(picture) : Images.ToJpeg(picture));
        Background.Run(() => saveImageToFile(file), path =>
        {
            // The picture and its file are large.
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
            if (path is null) PictureKeeper.TryAgainLater();
            OnImageSaved.DynamicInvokeWithCatch(path, path is null ? SavingResult.UNKNOWN_FAIL : SavingResult.SUCCESS);
        });
    }

    public void SaveImageToAppDirEx(SaveImageToAppDirStruct what) =>
        SaveImageToAppDirEx(what.go, what.imageName, what.pt, what.quality, what.dst, what.rt, what.la);

    /// <summary>Shows a picture file on the object's raw image.</summary>
    public void LoadImageFile(GameObject? go, string fileName)
    {
        if (go == null) throw new NullReferenceException("GameObject cannot be null.");
        LoadImageFile(fileName, go.Get<RawImage>() ?? throw new NotImplementedException("Only implemented for RawImage component."));
    }

    /// <summary>When the file can't be read, the target stays as it is.</summary>
    public void LoadImageFile(string fileName, RawImage target)
    {
        if (Images.Load(fileName) is { } picture) target.Picture = new Texture(picture);
    }

    public static void CreateDirectoryWrapper(string path) => Directory.CreateDirectory(path);

    public static void WriteAllBytesWrapper(string path, byte[] bytes) => SafeFile.Write(path, bytes);

    public static byte[] ReadAllBytesWrapper(string path) => File.ReadAllBytes(path);

    /// <summary>The path of the new file, or null when there is none.</summary>
    string? saveImageToFile(string path)
    {
        try
        {
            Log("Data path " + DataFolder.Path);
            PictureKeeper.Write(path);
            return path;
        }
        catch (Exception e)
        {
            LogError($"{path} could not be saved. Exception:{e.Message}");
            return null;
        }
    }
}
