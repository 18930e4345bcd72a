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
    public List<Texture> defaultImages = [];

    readonly List<Texture> images = [], imagesInUse = [];

    /// <summary>So many of the first images are shown first.</summary>
    int prioritizedImagesCount;

    public IReadOnlyList<Texture> Images => images;

    /// <summary>An image that no frame shows; null when there is none.</summary>
    /// <param name="prio">The child's own first, in their order.</param>
    public Texture? AssignTextureToImage(bool prio)
    {
        Texture? image = prio ? images.Take(prioritizedImagesCount).FirstOrDefault(IsFree) : null;
        if (image is null && images.FindAll(IsFree) is { Count: > 0 } free) image = Chance.Pick(free);
        if (image is not null) imagesInUse.Add(image);
        return image;
    }

    /// <summary>Others may show it now.</summary>
    public void DeleteTextureFromList(Texture? image)
    {
        if (image is not null) imagesInUse.Remove(image);
    }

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
        string[] sources = imageSources;
        Background.Run(() => AssemblePhotos(sources), HangUp);
    }

    void HangUp((List<Texture> Images, int Prioritized) found)
    {
        if (this == null) return;
        images.AddRange(found.Images);
        prioritizedImagesCount = found.Prioritized;
        for (int missing = pictureList.Count + Spare - images.Count; missing > 0 && defaultImages.Count > 0; missing--)
        {
            Texture image = Chance.Pick(defaultImages);
            defaultImages.Remove(image);
            images.Add(image);
        }
        foreach (Picture picture in pictureList) picture.AssignNewTexture(prio: true);
    }

    bool IsFree(Texture image) => !imagesInUse.Contains(image);

    /// <summary>What there is, and how much of it goes first. Reading it takes a while.</summary>
    static (List<Texture> Images, int Prioritized) AssemblePhotos(string[] sources)
    {
        var found = new List<Texture>();
        int prioritized = 0;
        foreach (string source in sources)
        {
            if (source == SavedPhotos.Booth) AddPhoto(SavedPhotos.Booth);
            if (source == SavedDrawings.Prefix)
                foreach (FileInfo drawing in SavedDrawings.List().Take(SavedDrawings.Limit))
                    if (Engine.Images.Load(drawing.FullName) is { } picture)
                        found.Add(new Texture(picture.Shrunk(Sharpness)));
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
