using Pao.Shell.Pictures;

namespace Mox.Kaprio.Piirto;

/// <summary>The drawings of before: a child can go on with them.</summary>
public sealed partial class PiirtoMainLogic
{
    /// <summary>So many drawings are kept.</summary>
    public int StoredDrawingCount => SavedDrawings.Limit;

    /// <summary>The child goes on with the drawing that was left in the middle.</summary>
    public bool isUnfinishedTakenUp { get; private set; }

    string Ending => data.SavingDrawingsAsJpg(out _) ? ".jpg" : ".png";

    FileInfo? UnfinishedDrawing => SavedDrawings.Unfinished(data.SavedFilesPrefix(), Ending);

    FileInfo[] FinishedDrawings => SavedDrawings.List(data.SavedFilesPrefix(), Ending);

    /// <summary>Another one needs its place, and may yet give it back.</summary>
    public void SetUnfinishedDrawingAside()
    {
        if (UnfinishedDrawing is { } drawing) Change(drawing, d => d.MoveTo(SafeFile.EarlierOf(d.FullName), overwrite: true));
    }

    /// <summary>What was made of it is kept. The one that was set aside for it waits to be finished again.</summary>
    public void DropUnfinishedDrawing()
    {
        if (UnfinishedDrawing is not { } drawing) return;
        Change(drawing, d => d.Delete());
        var earlier = new FileInfo(SafeFile.EarlierOf(drawing.FullName));
        if (earlier.Exists) Change(earlier, e => e.MoveTo(drawing.FullName));
    }

    /// <summary>First the one that a child has yet to finish, then the newest.</summary>
    FileInfo[] GetSavedPictureFiles() => UnfinishedDrawing is { } first ? [first, .. FinishedDrawings] : FinishedDrawings;

    /// <summary>Shows the newest drawings on the last sheet. They are large, so it reads them beside play.</summary>
    void prepareBackgroundMenus()
    {
        FileInfo[] drawings = GetSavedPictureFiles();
        GameObject[] frames = [.. backgroundMenus[^1].Children.Where(child => child.Name.StartsWith("Kuva", StringComparison.Ordinal))];
        for (int i = 0; i < frames.Length; i++) frames[i].IsActive = i < drawings.Length;
        foreach ((GameObject frame, FileInfo drawing) in frames.Zip(drawings))
            Background.Run(() => Images.Load(drawing.FullName), picture => ShowThumbnail(frame, picture));
    }

    static void ShowThumbnail(GameObject frame, Picture? picture)
    {
        if (frame == null || picture is null) return;
        RawImage image = frame.GetInChildren<RawImage>()!;
        if (image.Picture is not RenderTexture small)
            image.Picture = small = new RenderTexture((int)image.Rect.Size.X, (int)image.Rect.Size.Y);
        small.Blit(new Texture(picture));
    }

    /// <summary>Deletes the oldest drawings, and finds what lies on the sheets.</summary>
    void initBgIndicators()
    {
        foreach (FileInfo old in FinishedDrawings.Skip(StoredDrawingCount))
        {
            Log("Deleting file that exceeds max count " + old.Name);
            Change(old, o => o.Delete());
        }
        data.initBgIndicators();
    }

    void Change(FileInfo drawing, Action<FileInfo> change)
    {
        try
        {
            change(drawing);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            LogWarning($"{drawing.Name} stays as it is: {e.Message}");
        }
    }

    /// <summary>One that can't be read leaves what is there.</summary>
    /// <param name="number">1 is the newest.</param>
    void renderToBackgroundEarlierStoredImage(int number)
    {
        if (GetSavedPictureFiles().ElementAtOrDefault(number - 1) is not { } file || Images.Load(file.FullName) is not { } drawing) return;
        Lay(Sprite.Of(new Texture(drawing)));
        isUnfinishedTakenUp = file.FullName == UnfinishedDrawing?.FullName;
    }
}
