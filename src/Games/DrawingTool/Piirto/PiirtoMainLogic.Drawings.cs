using Pao.Shell.Pictures;

namespace Mox.Kaprio.Piirto;

/// <summary>Where the drawing on the paper is kept, and those of before: a child can go on with them.</summary>
public sealed partial class PiirtoMainLogic
{
    /// <summary>So many drawings are kept.</summary>
    public int StoredDrawingCount => SavedDrawings.Limit;

    /// <summary>The file of the drawing on the paper, without ending. Whatever is kept of it on the way overwrites it.</summary>
    public string DrawingName { get; private set; } = "";

    /// <summary>What an earlier visit has left in that file. It has no time while it waits to be written.</summary>
    (byte[] Content, DateTime? Time)? earlierDrawing;

    /// <summary>Those that lie on the last sheet.</summary>
    FileInfo[] shownDrawings = [];

    string Ending => Data.SavingDrawingsAsJpg(out _) ? ".jpg" : ".png";

    FileInfo[] GetSavedPictureFiles() => SavedDrawings.List(Data.SavedFilesPrefix(), Ending);

    /// <summary>From now on the drawing is kept as a finished one, with what its file holds already.</summary>
    public void FinishDrawing()
    {
        string before = PathOf(DrawingName);
        DrawingName = SavedDrawings.NewName(isFinished: true, Data.SavedFilesPrefix());
        ChangeFile(before, () =>
        {
            if (File.Exists(before)) File.Move(before, PathOf(DrawingName));
        });
    }

    /// <summary>
    /// Chooses its file. One that was left in the middle goes on in its own, and on its own paper, so that ink stays above the paint and
    /// the eraser finds what lies under it.
    /// </summary>
    (string Paper, Picture? Drawn) BeginDrawing(string background)
    {
        if (StoredDrawing(background) is { } file && SavedDrawings.IsUnfinished(file) && PictureKeeper.Load(file.FullName) is { } drawn)
        {
            DrawingName = Path.GetFileNameWithoutExtension(file.Name);
            earlierDrawing = (PictureKeeper.Read(file.FullName),
                PictureKeeper.Unwritten.Contains(file.FullName) ? null : file.LastWriteTimeUtc);
            string? paper = drawingBackgrounds.SelectMany(sheet => sheet)
                .FirstOrDefault(one => MarkOf(one) is { } mark && DrawingName.EndsWith(mark, StringComparison.Ordinal));
            return paper is null ? (background, null) : (paper, drawn);
        }
        DrawingName = SavedDrawings.NewName(isFinished: false, Data.SavedFilesPrefix()) + MarkOf(background);
        earlierDrawing = null;
        return (background, null);
    }

    /// <summary>By it the name of an unfinished drawing tells what lies under it; null for what may be another thing later.</summary>
    static string? MarkOf(string background) =>
        background[0] == '&' || background == CameraBackground ? null : "-" + background[(background.LastIndexOf('\\') + 1)..];

    /// <summary>The one on the last sheet that a background's name stands for: number 1 is the newest.</summary>
    FileInfo? StoredDrawing(string background) =>
        background[0] == '&' ? shownDrawings.ElementAtOrDefault(background[1] - '1') : null;

    /// <summary>Takes back what was kept since the child has this paper.</summary>
    void ThrowDrawingAway()
    {
        string path = PathOf(DrawingName);
        switch (earlierDrawing)
        {
            case null:
                ChangeFile(path, () => File.Delete(path));
                break;
            case (var content, { } time):
                ChangeFile(path, () =>
                {
                    SafeFile.Write(path, content);
                    File.SetLastWriteTimeUtc(path, time);
                });
                break;
            case (var content, null):
                PictureKeeper.Hold(path, () => content);
                PictureKeeper.TryAgainLater();
                break;
        }
    }

    string PathOf(string drawing) => DataFolder.File(drawing + Ending);

    void ChangeFile(string path, Action change)
    {
        try
        {
            PictureKeeper.Drop(path, change);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            LogWarning($"{path} stays as it is: {e.Message}");
        }
    }

    /// <summary>Shows the newest drawings on the last sheet. They are large, so it reads them beside play.</summary>
    void prepareBackgroundMenus()
    {
        shownDrawings = GetSavedPictureFiles();
        GameObject[] frames = [.. backgroundMenus[^1].Children.Where(child => child.Name.StartsWith("Kuva", StringComparison.Ordinal))];
        for (int i = 0; i < frames.Length; i++) frames[i].IsActive = i < shownDrawings.Length;
        foreach ((GameObject frame, FileInfo drawing) in frames.Zip(shownDrawings))
        {
            // They often arrive together: six whole ones would stop the frame that takes them to the graphics card.
            int height = (int)frame.GetInChildren<RawImage>()!.Rect.Size.Y;
            Background.Run(() => PictureKeeper.Load(drawing.FullName)?.Shrunk(height), picture => ShowThumbnail(frame, picture));
        }
    }

    static void ShowThumbnail(GameObject frame, Picture? picture)
    {
        if (frame == null || picture is null) return;
        RawImage image = frame.GetInChildren<RawImage>()!;
        if (image.Picture is not RenderTexture small)
            image.Picture = small = new RenderTexture((int)image.Rect.Size.X, (int)image.Rect.Size.Y);
        small.Blit(new Texture(picture));
    }

    /// <summary>Deletes the oldest drawings, and finds what lies on the sheets. One left in the middle is to be found at once.</summary>
    void initBgIndicators()
    {
        BringBackHiddenDrawing();
        FileInfo[] drawings = GetSavedPictureFiles();
        foreach (FileInfo old in drawings.GroupBy(SavedDrawings.IsUnfinished).SelectMany(kind => kind.Skip(StoredDrawingCount)))
        {
            Log("Deleting file that exceeds max count " + old.Name);
            ChangeFile(old.FullName, old.Delete);
        }
        if (drawings.Length > 0 && SavedDrawings.IsUnfinished(drawings[0])) currentBgIndexMenuSheet = backgroundMenus.Count - 1;
        Data.initBgIndicators();
    }

    /// <summary>Versions before this one hid a second unfinished drawing behind the first.</summary>
    void BringBackHiddenDrawing()
    {
        string hidden = SafeFile.EarlierOf(PathOf(Data.SavedFilesPrefix() + "-unfinished"));
        if (File.Exists(hidden))
            ChangeFile(hidden, () => File.Move(hidden, PathOf(SavedDrawings.NewName(isFinished: false, Data.SavedFilesPrefix()))));
    }

    /// <summary>One that can't be read leaves what is there.</summary>
    void renderToBackgroundEarlierStoredImage(string background)
    {
        if (StoredDrawing(background) is { } file && PictureKeeper.Load(file.FullName) is { } drawing) Lay(Sprite.Of(new Texture(drawing)));
    }
}
