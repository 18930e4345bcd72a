namespace Pao.Shell.Snowman;

/// <summary>
/// A snowman with four places where something can be put on, and all that there is to put on. The game dresses him, and the field of
/// snow shows him as he was left.
/// </summary>
public sealed class SnowmanFigure
{
    public const string Arms = "Arms", Body = "Body", Face = "Face", Accessories = "Accessories";

    /// <summary>Where the ball of snow touches the ground: there he stands, and from there he stretches.</summary>
    const float Feet = -4.75f;

    /// <summary>From the back to the front.</summary>
    public static readonly string[] Slots = [Arms, Body, Face, Accessories];

    /// <summary>
    /// Who he can be; the voice that goes with each face, as a share of his own. What the first one wears is what every snowman has.
    /// </summary>
    public static readonly (string Name, float Voice)[] Roles =
        [("snow", 1), ("pirate", 0.84f), ("cat", 1.28f), ("cook", 0.92f), ("sea", 1.1f), ("robot", 0.78f), ("lucia", 1.18f)];

    static readonly Dictionary<string, string> suffixes =
        new() { [Arms] = "arms", [Body] = "body", [Face] = "face", [Accessories] = "hat" };

    readonly Dictionary<(string Slot, string Role), GameObject> templates = [];

    SnowmanFigure(SceneBuilder scene, Artwork drawing, GameObject place, AudioSource voice)
    {
        Drawing = drawing;
        Place = place;
        Snow = drawing.Piece("figure");
        Voice = voice;
        AttachPoints = scene.Add("attachables", drawing.GameObject);
        GameObject wardrobe = scene.Add("wardrobe", drawing.GameObject);
        wardrobe.IsActive = false;
        foreach (string slot in Slots)
        {
            scene.Add(slot, AttachPoints);
            foreach ((string role, _) in Roles)
            {
                GameObject template = drawing.Piece(NameOf(slot, role));
                template.SetParent(wardrobe);
                templates.Add((slot, role), template);
            }
        }
        foreach ((string role, float pitch) in Roles)
        {
            drawing.Piece($"{role}-face-eyes").Add<Blinking>();
            drawing.Piece($"{role}-face-mouth").Add(new SnowMouth { voice = voice, pitch = pitch });
        }
        drawing.Piece("sea-hat-eyes").Add<Blinking>();
        place.Add<Prop>(p =>
            p.Learn(SnowmanMoves.Breathe, [SnowmanMoves.Hop, SnowmanMoves.Giggle, SnowmanMoves.Sneeze, SnowmanMoves.Dance]));
    }

    public Artwork Drawing { get; }

    /// <summary>Stands on the ground and carries him. Its <see cref="Prop"/> moves him as a whole.</summary>
    public GameObject Place { get; }

    public GameObject Snow { get; }

    /// <summary>Its children are named after the slots.</summary>
    public GameObject AttachPoints { get; }

    public AudioSource Voice { get; }

    public IEnumerable<GameObject> Templates => templates.Values;

    /// <param name="palette">Null is <see cref="Artwork.DefaultPalette"/>.</param>
    public static SnowmanFigure Build(SceneBuilder scene, GameObject? parent = null, string? palette = null)
    {
        GameObject place = scene.Add("built snowman", parent);
        place.LocalPosition = new Vector3(0, Feet, 0);
        string file = AppFiles.PathOf("Shell", "Snowman", "snowman.svg");
        Artwork drawing = scene.Draw(file, place, palette);
        drawing.GameObject.LocalPosition = new Vector3(0, -Feet, 0);
        return new SnowmanFigure(scene, drawing, place, place.Add<AudioSource>());
    }

    public GameObject Template(string slot, string role) => templates[(slot, role)];

    public static string NameOf(string slot, string role) => $"{role}-{suffixes[slot]}";
}
