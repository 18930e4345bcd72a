namespace Pao.Engine;

/// <summary>What a scene is put together with. Nothing wakes before the whole scene stands.</summary>
public sealed class SceneBuilder(Scene scene)
{
    public Scene Scene => scene;

    /// <summary>What names no parent stands on this. Null is the scene itself.</summary>
    public GameObject? Ground { get; set; }

    public GameObject Add(string name, GameObject? parent = null) => new(name, parent ?? Ground);

    /// <summary>An object with one component, named after it.</summary>
    public T Add<T>(Action<T>? setUp = null) where T : Component, new() => Add(typeof(T).Name).Add(setUp);

    public T Add<T>(T component, Action<T>? setUp = null) where T : Component => Add(typeof(T).Name).Add(component, setUp);

    /// <summary>Brings in a drawing that lies beside the scene's class, with its middle on the parent's position.</summary>
    /// <param name="palette">Null is <see cref="Artwork.DefaultPalette"/>.</param>
    /// <param name="isSeenLater">Its pictures stay on disk until it is seen, or until <see cref="Artwork.GetReady"/>.</param>
    public Artwork Draw(string file, GameObject? parent = null, string? palette = null, bool isSeenLater = false)
    {
        palette ??= Artwork.DefaultPalette;
        GameObject root = Add(System.IO.Path.GetFileNameWithoutExtension(file), parent);
        return ArtworkBuilder.Build(Drawing.Load(File(file), palette), palette, root, isSeenLater);
    }

    /// <summary>The same on a canvas: each piece is an image there.</summary>
    public Artwork DrawOnCanvas(string file, GameObject parent, string? palette = null)
    {
        palette ??= Artwork.DefaultPalette;
        GameObject root = Add(System.IO.Path.GetFileNameWithoutExtension(file), parent);
        root.Add<RectTransform>().Size = Vector2.Zero;
        return ArtworkBuilder.Build(Drawing.Load(File(file), palette), palette, root);
    }

    /// <summary>One piece of a drawing, to show on a canvas, in particles or by turns: <c>scene.Sprite("icons.svg", "home")</c>.</summary>
    public Sprite Sprite(string file, string piece) => ArtworkBuilder.MakeSprite(Drawing.Load(File(file), Artwork.DefaultPalette), piece);

    /// <summary>
    /// One piece of a drawing as a picture that repeats for ever, for meshes, lines and canvases:
    /// <code>
    /// Sprite sand = scene.Pattern("track.svg", "sand");
    /// road.Add(new MeshRenderer { Mesh = Mesh.Ground(8, 60, sand.Size.X), Texture = sand.Texture });
    /// </code>
    /// Its first shape is as large as the tile, so a fence with gaps begins with something hardly visible. What reaches beyond it comes
    /// in again at the other side.
    /// </summary>
    /// <param name="isSeenLater">It stays on disk until it is first drawn.</param>
    public Sprite Pattern(string file, string piece, bool isSeenLater = false)
    {
        Drawing drawing = Drawing.Load(File(file), Artwork.DefaultPalette);
        (Picture picture, Point size) = drawing.Pattern(piece);
        var texture = new Texture(picture) { Repeats = true, IsSeenFromAfar = true };
        if (Graphics.IsAvailable && isSeenLater) Studio.Paint(() => drawing.PreparePattern(piece));
        else if (Graphics.IsAvailable) texture.GetReady();
        return new Sprite { Name = piece, Texture = texture, Size = size.ToVector2() / Screen.UnitsPerWorldUnit };
    }

    /// <summary>A file that lies beside the scene's class.</summary>
    public string File(string name) => System.IO.Path.Combine(scene.Folder, name);

    /// <summary>A sound from the folder "sounds" beside the scene's class: <c>scene.Sound("pop")</c>.</summary>
    public Clip Sound(string name) => Clip.Load(File($"sounds/{name}.ogg"));

    /// <summary>A long one from the folder "music" there. It begins to play while the rest is still being read.</summary>
    public Clip Music(string name, string folder = "music") =>
        Clip.LoadWhilePlaying(System.IO.File.OpenRead(File($"{folder}/{name}.ogg")), $"{name}.ogg");
}
