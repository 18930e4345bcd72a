using Mox.Kaprio.App;

namespace Pao.Shell.Games;

/// <summary>
/// What all games share, drawn over the game whatever its camera does:
/// <code>
/// kit.OnSeen.Add(game, g => g.Begin());          // once the loading screen has gone
/// kit.hand.Shows(() => new Hint(nextCard));      // a hand shows the next move whenever a child hesitates
/// kit.acorns.Begin(5);                           // progress; then kit.acorns.Add() each time
/// kit.Praise(card.Position);                     // a few stars and a note, higher with each success
/// kit.Finish(kit.again);                         // at the end: a fanfare, and then what may follow: again, next, or both
/// kit.again.OnTap(game, g => g.Begin());
/// </code>
/// </summary>
/// <remarks>The way home is always there, in the upper left corner: leave that free.</remarks>
[Requires(typeof(AudioSource))]
public sealed partial class GameKit : Component
{
    const float ButtonsApart = 2.7f, LowerEdge = -3.6f, Outside = 7, Side = 8.2f, BesideIt = 11;

    const float TimeToBeGlad = 1.8f;

    /// <summary>The notes of the praise. After the last one it begins a little lower again.</summary>
    const int Notes = 6, NotesBack = 3;

    public GuidingHand hand = null!;
    public Acorns acorns = null!;

    /// <summary>Hidden until they are offered. A tap hides them again.</summary>
    public required GameObject again, next;

    /// <summary>It has no end that it could celebrate.</summary>
    public bool isToy;

    /// <summary>For a game that is steered all the time, which no hint can say: plays a moment of it as a child would.</summary>
    public Action<PlayingChild>? ownPlayer;

    /// <summary>The middle of the row of buttons, from the screen's: elsewhere in games where it would cover somebody's face.</summary>
    public Vector2 buttonsAt = new(0, LowerEdge);

    /// <summary>
    /// They stand one above the other at an edge, for games that end with a picture of the whole width or with faces at the lower edge: at
    /// the left one for -1, at the right one for 1.
    /// </summary>
    public int buttonsAtSide;

    public required Camera view;
    public required ParticleSystem stars, confetti;

    GameObject[] offered = [];
    int note;

    AudioSource Audio => field ??= Need<AudioSource>();
    SoundShelf Sounds => field ??= Need<SoundShelf>();

    /// <summary>The loading screen has gone: time to show what the task is.</summary>
    public SceneEvent OnSeen { get; } = new();

    /// <summary>All was celebrated, and nobody has chosen yet what follows.</summary>
    public bool IsOver { get; private set; }

    /// <summary>A button that waits for the child's choice.</summary>
    internal GameObject? Offered => Array.Find(offered, button => button != null && button.IsActiveInHierarchy);

    /// <summary>How often something went well.</summary>
    internal int Successes { get; private set; }

    /// <summary>Something went well, there in the game's world.</summary>
    public void Praise(Vector3 place)
    {
        Successes++;
        stars.Position = OnScreen(place);
        stars.Emit(9);
        Play($"praise-{note + 1}");
        note = note + 1 < Notes ? note + 1 : Notes - NotesBack;
    }

    /// <summary>All is done: a fanfare and a rain of confetti, which leaves everything touchable.</summary>
    public void Celebrate()
    {
        IsOver = true;
        confetti.Play();
        Play("fanfare");
        note = 0;
    }

    /// <summary>Celebrates, and offers what may follow as soon as there has been time to be glad.</summary>
    public void Finish(params GameObject[] buttons)
    {
        Celebrate();
        StartRoutine(OfferLater(buttons));
    }

    /// <summary>Lets buttons appear side by side, from the nearer edge.</summary>
    public void Offer(params GameObject[] buttons)
    {
        Play("offer");
        offered = buttons;
        foreach ((int i, GameObject button) in buttons.Index())
        {
            button.IsActive = true;
            float seconds = 0.5f + 0.15f * i;
            if (buttonsAtSide != 0)
            {
                float height = buttonsAt.Y + (buttons.Length - 1 - i) * ButtonsApart;
                button.LocalPosition = new Vector3(buttonsAtSide * Side, height, 0);
                button.MoveFrom(Axis.X, buttonsAtSide * BesideIt, seconds, Ease.OutBack, Space.Local);
                continue;
            }
            button.LocalPosition = new Vector3(buttonsAt.X + (i - (buttons.Length - 1) / 2f) * ButtonsApart, buttonsAt.Y, 0);
            button.MoveFrom(Axis.Y, buttonsAt.Y > 0 ? Outside : -Outside, seconds, Ease.OutBack, Space.Local);
        }
    }

    public void HideButtons()
    {
        foreach (GameObject button in (GameObject[])[again, next, .. offered]) button.IsActive = false;
    }

    /// <summary>For a game that celebrates and plays on.</summary>
    public void GoOn() => IsOver = false;

    public void Choose()
    {
        GoOn();
        Play("choose");
        HideButtons();
    }

    /// <summary>Makes drawn pieces a choice of a scene's levels: see <see cref="LevelChoice"/>.</summary>
    /// <param name="first">The level of the first picture. Games that also open without any choice are at level 0 then.</param>
    public void Levels<T>(GameObject[] pictures, int first = 0) where T : GameScene, new()
    {
        LevelChoice choice = ShowLevels<T>(pictures, first);
        foreach (GameObject picture in pictures) picture.ShrinkOnPress().OnTap(choice, (c, p) => c.Choose(p), picture);
    }

    /// <summary>Only pins the acorns and shows where to begin. What a tap does is the game's affair.</summary>
    /// <inheritdoc cref="Levels"/>
    public LevelChoice ShowLevels<T>(GameObject[] pictures, int first = 0) where T : GameScene, new() =>
        GameObject.Add(new LevelChoice
        {
            kit = this,
            scene = new SceneReference(new T().Path),
            pictures = pictures,
            first = first,
        });

    /// <summary>Where something of the game's world is seen, in the kit's own.</summary>
    internal Vector3 OnScreen(Vector3 place) => FromScreen(ScreenPlaceOf(place));

    /// <inheritdoc cref="OnScreen(Vector3)"/>
    internal Vector3 OnScreen(GameObject thing) => FromScreen(ScreenPlaceOf(thing));

    internal Vector2 ScreenPlaceOf(Vector3 place) => SeenBy(Camera.Main!, place);

    internal Vector2 ScreenPlaceOf(GameObject thing) => ScreenAreaOf(thing)?.Center ?? SeenBy(CameraOf(thing), thing.Position);

    /// <summary>
    /// What a finger can touch of it or, failing that, what it shows. A piece stands on its pivot, which may lie at its edge, and what it
    /// draws itself may be a mere cord.
    /// </summary>
    internal static RectF? ScreenAreaOf(GameObject thing)
    {
        Camera camera = CameraOf(thing);
        return thing.Get<ITouchable>()?.ScreenArea(camera) ?? TouchArea.ScreenAreaOf(thing, camera);
    }

    internal static Camera CameraOf(GameObject thing) =>
        thing.GetInParents<Overlay>()?.view ?? thing.GetInParents<Canvas>()?.SeenBy ?? Camera.Main!;

    internal void Play(string sound) => Audio.PlayOneShot(Sounds.Find(sound));

    static Vector2 SeenBy(Camera camera, Vector3 place)
    {
        Vector3 screen = camera.WorldToScreen(place);
        return new Vector2(screen.X, screen.Y);
    }

    Vector3 FromScreen(Vector2 place) => view.ScreenToWorld(place, -view.GameObject.LocalPosition.Z);

    IEnumerator<Wait> AwaitView()
    {
        do yield return Wait.Frame;
        while (AppFlowManager.Instance is { IsLoading: true });
        hand.Wake();
        OnSeen.Invoke();
    }

    IEnumerator<Wait> OfferLater(GameObject[] buttons)
    {
        yield return Wait.Seconds(TimeToBeGlad);
        Offer(buttons);
    }

    protected override void Start() => StartRoutine(AwaitView());
}
