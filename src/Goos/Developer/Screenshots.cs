/*
 * Save writes a picture as a PNG into the Screenshots folder, which it creates if need be.
 */
namespace Pao.Goos;

/// <summary>Pictures that developers take. They lie in the data folder.</summary>
static class Screenshots
{
    public static void Save(string name, Picture picture)
    {
        string file = Path.Combine(DataFolder.File("Screenshots"), name + ".png");
        // A full disk or a forbidden folder is only logged, so a tour through the levels goes on.
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            SafeFile.Write(file, Images.ToPng(picture));
            Log.Info($"Took screenshot to: {file}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e, $"The picture {file} could not be kept");
        }
    }
}
