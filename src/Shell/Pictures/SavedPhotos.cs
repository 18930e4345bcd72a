namespace Pao.Shell.Pictures;

/// <summary>Photos of the child, kept in the preferences: a new one under the same key takes the place of the old.</summary>
/// <example><code>
/// SavedPhotos.Save(SavedPhotos.Booth, photo);
/// if (SavedPhotos.Load(SavedPhotos.Booth) is { } face) mirror.Picture = face;
/// </code></example>
public static class SavedPhotos
{
    /// <summary>The one photo of the photo booth.</summary>
    public const string Booth = "cameraTexture";

    /// <summary>The photos of the party: a number follows.</summary>
    public const string Party = "VaravPhoto";

    /// <param name="sizeKey">Photos that belong together may share the place where the size of the last one is noted.</param>
    public static void Save(string key, Picture photo, string? sizeKey = null)
    {
        Preferences.SetString(key, Convert.ToBase64String(Images.ToJpeg(photo)));
        Preferences.SetInt((sizeKey ?? key) + "Width", photo.Width);
        Preferences.SetInt((sizeKey ?? key) + "Height", photo.Height);
    }

    /// <summary>Null when there is none, or when it is damaged.</summary>
    public static Texture? Load(string key)
    {
        string text = Preferences.GetString(key);
        if (text == "") return null;
        byte[] file = new byte[text.Length];
        if (Convert.TryFromBase64String(text, file, out int length) && Images.Decode(file[..length]) is { } photo)
            return new Texture(photo);
        Log.Error($"The photo {key} is damaged.");
        return null;
    }
}
