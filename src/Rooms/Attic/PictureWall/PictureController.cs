using Mox.Kaprio;
using Pao.Shell.Pictures;

namespace Pao.Rooms.Attic;

/// <summary>
/// Hangs up what the child has made: the photo of the booth, the newest drawings, the photos of the party. Where there are too few,
/// the family's own pictures help out.
/// </summary>
public sealed class PictureController : Component
{
    const int PartyPhotoCount = 5;

    /// <summary>More pictures than frames, so that another one comes back than the one that went.</summary>
    const int Spare = 4;

    /// <summary>Pixels along the shorter side that a frame needs.</summary>
    const int Sharpness = 240;

    public List<Picture> pictureList = [];

    /// <summary>The first picture hangs in the first place at first, and so on.</summary>
    public List<PictureHome> pictureHomeList = [];

    public string[] imageSources = [SavedPhotos.Booth, SavedDrawings.Prefix, SavedPhotos.Party];
    public required List<Texture> defaultImages;

    readonly List<Texture> images = [], imagesInUse = [];

    FileInfo[] savedFileNames = [];

    /// <summary>So many of the first images are shown first.</summary>
    int prioritizedImagesCount;

    public IReadOnlyList<Texture> Images => images;

    /// <summary>An image that no frame shows; null when there is none.</summary>
    /// <param name="prio">The child's own first, in their order.</param>
    public Texture? AssignTextureToImage(bool prio)
    {
        Texture? image = prio ? GetAvailablePics(images, 0, prioritizedImagesCount - 1).FirstOrDefault() : null;
        if (image is null && GetAvailablePics(images, 0, images.Count - 1) is { Count: > 0 } free) image = Chance.Pick(free);
        if (image is not null) imagesInUse.Add(image);
        return image;
    }

    /// <summary>Those that no frame shows, from the first to the last index.</summary>
    public List<Texture> GetAvailablePics(List<Texture> sourceList, int startIndex, int endIndex) =>
        [.. sourceList.Take(endIndex + 1).Skip(startIndex).Where(image => !imagesInUse.Contains(image))];

    /// <summary>Others may show it now.</summary>
    public void DeleteTextureFromList(Texture? image)
    {
        if (image is not null) imagesInUse.Remove(image);
    }

    /// <summary>Picks the drawings to hang up, and says how many.</summary>
    public int InitSavedImages() => (savedFileNames = [.. SavedDrawings.List().Take(SavedDrawings.Limit)]).Length;

    /// <summary>One of the picked drawings, in about this size; null when it can't be read.</summary>
    public Texture? ReadToTextureFromImageFileWithIndex(int u, int width, int height) =>
        PictureKeeper.Load(savedFileNames[u].FullName) is { } drawing ? new Texture(drawing.Shrunk(Math.Min(width, height))) : null;

    /// <summary>False when all places are taken.</summary>
    public bool RandomizeNewHome(Picture homelessPicture)
    {
        List<PictureHome> free = pictureHomeList.FindAll(home => home.PictureInPlace is null);
        if (free.Count > 0) homelessPicture.Take(Chance.Pick(free));
        return free.Count > 0;
    }

    protected override void Awake()
    {
        foreach ((PictureHome home, Picture picture) in pictureHomeList.Zip(pictureList)) picture.Take(home);
        Background.Run(AssemblePhotos, HangUp);
    }

    void HangUp((List<Texture> Images, int Prioritized) found)
    {
        if (this == null) return;
        images.AddRange(found.Images);
        prioritizedImagesCount = found.Prioritized;
        // Whoever has made enough pictures sees only those.
        int wanted = images.Count < pictureList.Count ? pictureList.Count + Spare : 0;
        for (int missing = wanted - images.Count; missing > 0 && defaultImages.Count > 0; missing--)
        {
            Texture image = Chance.Pick(defaultImages);
            defaultImages.Remove(image);
            images.Add(image);
        }
        foreach (Picture picture in pictureList) picture.AssignNewTexture(prio: true);
    }

    /// <summary>What there is, and how much of it goes first. Reading it takes a while.</summary>
    (List<Texture> Images, int Prioritized) AssemblePhotos()
    {
        var found = new List<Texture>();
        int prioritized = 0;
        foreach (string source in imageSources)
        {
            if (source == SavedPhotos.Booth) AddPhoto(SavedPhotos.Booth);
            if (source == SavedDrawings.Prefix)
                for (int i = 0, count = InitSavedImages(); i < count; i++)
                    if (ReadToTextureFromImageFileWithIndex(i, Sharpness, Sharpness) is { } drawing)
                        found.Add(drawing);
            if (found.Count > 0) prioritized = found.Count;
            if (source == SavedPhotos.Party)
                for (int i = 0; i < PartyPhotoCount; i++) AddPhoto(SavedPhotos.Party + i);
        }
        return (found, prioritized);

        void AddPhoto(string key)
        {
            if (SavedPhotos.Load(key) is { } photo) found.Add(new Texture(photo.Take().Shrunk(Sharpness)));
        }
    }
}
