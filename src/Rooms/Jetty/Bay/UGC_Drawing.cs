using Mox.Kaprio;
using Pao.Shell.Pictures;

namespace Pao.Rooms.Jetty;

/// <summary>A sail that shows what a child has drawn, the newest first. A tap hoists the next one.</summary>
[Requires(typeof(RawImage))]
public sealed class UGC_Drawing : Component
{
    /// <summary>Pixels that its height needs on the largest display.</summary>
    const int Sharpness = 300;

    /// <summary>There until something has been drawn.</summary>
    public required GameObject defaultSail;

    public required AudioSource sound;

    FileInfo[] savedFiles = [];
    int selectedIndex;

    public void NextImage()
    {
        if (savedFiles.Length == 0) return;
        selectedIndex = (selectedIndex + 1) % savedFiles.Length;
        Show();
        sound.Play();
    }

    protected override void Start()
    {
        savedFiles = [.. SavedDrawings.List().Take(SavedDrawings.Limit)];
        if (savedFiles.Length > 0) Show();
    }

    /// <summary>The sail turns with the wind. On its back the drawing would be seen as in a mirror.</summary>
    protected override void Update() => LocalScale = new Vector3(MathF.Sign(GameObject.Parent!.LocalScale.X), 1, 1);

    /// <summary>A file that can't be read leaves the sail as it is.</summary>
    void Show()
    {
        int wanted = selectedIndex;
        string path = savedFiles[wanted].FullName;
        Background.Run(() => PictureKeeper.Load(path)?.Shrunk(Sharpness), picture =>
        {
            if (picture is null || this == null || wanted != selectedIndex) return;
            RawImage image = Need<RawImage>();
            image.Picture = new Texture(picture);
            image.Enabled = true;
            image.Rect.Size = image.Rect.Size with { X = image.Rect.Size.Y * Screen.Width / Screen.Height };
            defaultSail.IsActive = false;
        });
    }
}
