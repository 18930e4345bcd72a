namespace Pao.Games.Birthday;

/// <summary>
/// How one set of the party is built. Each has a folder of its own, with its drawing and its sounds:
/// <code>
/// sealed class PianoSet : PartySet
/// {
///     protected override string Drawing => "Piano/piano.svg";     // 1920 x 1080; each outer piece flies in by itself, nothing lies loose
///
///     protected override void SetUp(Artwork drawing, Set set, GameController party) =>
///         drawing.Prop("piano", null, Open);
/// }
/// </code>
/// Then it is named in the <see cref="BirthdayScene"/>, whose lantern "nav-piano" leads there.
/// </summary>
public abstract class PartySet
{
    /// <summary>Guests are drawn at 0, lanterns and balloons at 50.</summary>
    protected const int BeforeGuests = 20;

    const float MelodyVolume = 1;

    /// <summary>With its folder. The file's name is the name of the set.</summary>
    protected abstract string Drawing { get; }

    /// <summary>
    /// Whether it lies behind the curtain, with a background of its own. It leads back by <see cref="GameController.LeaveOffscreenSet"/>.
    /// </summary>
    protected virtual bool IsOffscreen => false;

    protected SceneBuilder Scene { get; private set; } = null!;

    string Folder => Path.GetDirectoryName(Drawing)!;

    /// <summary>Says what the pieces do.</summary>
    protected abstract void SetUp(Artwork drawing, Set set, GameController party);

    /// <summary>From the folder "sounds" of the set. "arrive" greets whoever comes in, and "melody" joins the party's beat.</summary>
    protected Clip Sound(string name) => Clip.Load(Scene.File($"{Folder}/sounds/{name}.ogg"));

    protected AudioSource AddSource(GameObject owner, string sound, float volume = 1) =>
        owner.Add(new AudioSource { Clip = Sound(sound), Volume = volume });

    /// <summary>Lets a piece and all that belongs to it cover the guests.</summary>
    protected static void DrawBeforeGuests(GameObject piece, int order = BeforeGuests) => piece.PutAt(order);

    /// <param name="isFirst">The pictures of all others are read when the party has begun.</param>
    internal Set Build(SceneBuilder scene, GameObject parent, GameController party, bool isFirst)
    {
        Scene = scene;
        Artwork drawing = scene.Draw(Drawing, parent, isSeenLater: !isFirst);
        SoundShelf.Fill(scene, drawing.GameObject, $"{Folder}/sounds");
        Set set = drawing.GameObject.Add(new Set { isOffScreenSet = IsOffscreen, changeToSound = Sound("arrive") });
        if (IsOffscreen) drawing.GameObject.LocalPosition = new Vector3(0, -30, 0);
        if (File.Exists(scene.File($"{Folder}/sounds/melody.ogg")))
        {
            set.melody = AddSource(drawing.GameObject, "melody", MelodyVolume);
            set.melody.Loop = true;
        }
        SetUp(drawing, set, party);
        drawing.GameObject.IsActive = false; // nothing in it wakes before its first visit
        return set;
    }
}
