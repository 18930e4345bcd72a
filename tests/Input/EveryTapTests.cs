using Pao.Games.PhotoBooth;
using Pao.Goos;
using Pao.Play;
using Pao.Rooms;
using Pao.Rooms.Props;
using Pao.Shell.Content;
using Pao.Shell.Media;

namespace Pao.Tests;

public sealed class EveryTapTests : IDisposable
{
    /// <summary>A game shows more to drag after some moves.</summary>
    const int Moves = 4, Rounds = 5;

    /// <summary>What else can be dragged in a room or game lies behind them.</summary>
    static readonly (string Scene, string Piece)[] doors =
    [
        ("Hall", "weekday-cabinet"), ("Playground", "toy-box"),
        ("Birthday", "nav-feast"), ("Birthday", "tray"), ("Birthday", "nav-dance"),
    ];

    /// <summary>Seconds until what was thrown is back in its place.</summary>
    const float TimeToRest = 15;

    /// <summary>They leaf on, swim on, sway by themselves or are blown up anew.</summary>
    static readonly string[] lively = ["pinwheel-sails", "croc-book", "boy-book", "rabbit-", "eel-", "picture-", "balloon-"];

    public static TheoryData<string> Rooms => [.. AllScenes.Rooms().Paths];

    /// <summary>The levels of the soft ones hear all touches themselves.</summary>
    public static TheoryData<string> Paths =>
        [.. AllScenes.List().Paths.Where(path => AllScenes.List().Make(path) is HubRoom or GameScene and not LevelScene)];

    /// <summary>Small children tap before they drag. Of those that differ only by a number, one is tapped.</summary>
    [Theory]
    [MemberData(nameof(Paths))]
    public void What_can_be_dragged_answers_a_tap(string path)
    {
        using Stage stage = Open(path);
        var lostSounds = new LostSounds();
        var tapped = new HashSet<string>();
        var silent = new List<string>();
        TapAll();
        foreach ((_, string piece) in doors.Where(door => path.EndsWith($"/{door.Scene}.scena")))
        {
            stage.Tap(World.Scenes.Find(piece)!);
            stage.Wait(4);
            TapAll();
        }
        var child = new PlayingChild(() => stage.Frame());
        for (int round = 0; round < Rounds && World.Scenes.Find<GameKit>() is not null; round++)
        {
            child.Play(Moves);
            TapAll();
        }
        Assert.True(silent.Count == 0, string.Join('\n', silent));
        lostSounds.AssertNone();

        void TapAll()
        {
            foreach (Component part in World.Scenes.FindAll<Component>().Where(part => part is IDragHandler && !IsPushed(part)))
            {
                string kind = part.Name.TrimEnd([.. "-0123456789"]) + part.GetType().Name;
                if (part == null || tapped.Contains(kind) || FindPlace(stage, part.GameObject) is not { } place) continue;
                tapped.Add(kind);
                Witness witness = part.GameObject.Add<Witness>();
                stage.Finger().Tap(place);
                if (witness is { HasAnswer: false } && part != null && part.GameObject.IsActiveInHierarchy) silent.Add($"{part}");
                if (witness != null) witness.DestroyNow();
                stage.Wait(1);
            }
        }
    }

    /// <summary>A child who likes what it did taps three times.</summary>
    [Theory]
    [MemberData(nameof(Rooms))]
    public void What_was_only_tapped_stands_as_before(string path)
    {
        using Stage stage = Open(path);
        var lostSounds = new LostSounds();
        var unseen = new UnseenParticles(stage);
        Vector3 view = Camera.Main!.Position;
        GameObject[] pieces =
            [.. World.Scenes.FindAll<SpriteRenderer>().Select(piece => piece.GameObject).Where(piece => !IsLively(piece))];
        Standing[] before = Look();
        if (World.Scenes.Find<VistraLatestEpisode>() is { } film) film.PaoTV.Enabled = false; // In front it would cover the room.
        foreach (Component part in World.Scenes.FindAll<Component>()
            .Where(part => part is IPointerClick && part.Get<SceneOpener>() is null))
            for (int i = 0; i < 3; i++)
                if (part != null && FindPlace(stage, part.GameObject) is { } place) stage.Finger().Tap(place);
        Camera.Main!.Position = view;
        stage.Wait(TimeToRest);
        Standing.AssertSame(before, Look());
        lostSounds.AssertNone();
        unseen.AssertNone();

        Standing[] Look() => [.. pieces.Select(piece => new Standing(piece))];

        static bool IsLively(GameObject piece) =>
            piece.Get<Blinking>() is not null || piece.GetInParents<RollingToy>() is not null
            || lively.Any(name => piece.Name.StartsWith(name, StringComparison.Ordinal));
    }

    public void Dispose()
    {
        Resources.Clear();
        Preferences.DeleteAll();
        Calendar.TravelTo(null);
    }

    /// <summary>Strips, maps and trays are only pushed along, as paper is: what lies on them answers.</summary>
    static bool IsPushed(Component part) =>
        part is RoomView or ScrollView or KoristeetController || part.GameObject.Name is "map" or "book" or "line";

    static Stage Open(string path)
    {
        Calendar.TravelTo(new DateTime(2027, 7, 1)); // Snow covers the ladybird.
        Preferences.DeleteAll();
        DayNightEventManager.Reset(); // By night moths fly about.
        Preferences.SetInt("Gears_LevelsUnlocked", 1); // Without it there is no toy on the wall.
        AppAssets.Register(AllScenes.Rooms().Paths);
        var stage = new Stage(AllScenes.List());
        AppStart.Open(path);
        stage.Wait(5);
        return stage;
    }

    /// <summary>Where a finger hits it, once the view has gone there.</summary>
    static Vector2? FindPlace(Stage stage, GameObject thing)
    {
        if (World.Scenes.Find<RoomView>() is { } view)
        {
            view.Enabled = false;
            float end = Math.Max(0, view.reach - view.camera.OrthographicSize * view.camera.Aspect);
            view.camera.Position = view.camera.Position with { X = Math.Clamp(thing.Position.X, -end, end) };
            stage.Frame();
        }
        return ScriptedFinger.FindPlace(thing, out _) is { } place && Screen.Bounds.Contains(place) ? place : null;
    }

    /// <summary>
    /// Hears of a touch after everybody else, and so sees what the touch sets off at once. What lives by itself moves later in a frame.
    /// </summary>
    sealed class Witness : Component, IHearsTouches
    {
        string? pose, acts;
        int sounds;

        public bool HasAnswer { get; private set; }

        static int Sounds => World.Current.Mixer.Started;

        string Acts => string.Join(' ', GameObject.GetAllInChildren<Animator>().Select(animator => animator.CurrentState));

        string Pose => World.Current.Tweens.All.Count + string.Join(' ', GameObject.SelfAndDescendants()
            .Select(o => (o.IsActive, o.LocalPosition, o.LocalScale, o.LocalAngle, o.Get<Rigidbody2D>()?.Velocity)));

        void IHearsTouches.OnTouchStart(Gesture gesture) => Look();

        void IHearsTouches.OnTouchHeld(Gesture gesture) => Compare();

        void IHearsTouches.OnTouchUp(Gesture gesture) => Look();

        void IHearsTouches.OnTap(Gesture gesture) => Compare();

        protected override void Start() => sounds = Sounds;

        /// <summary>By now its animators have heard of it, too.</summary>
        protected override void LateUpdate()
        {
            HasAnswer |= acts is not null && acts != Acts;
            (acts, sounds) = (null, Sounds);
        }

        void Look() => (pose, acts) = (Pose, Acts);

        void Compare()
        {
            HasAnswer |= sounds != Sounds || pose is not null && pose != Pose;
            pose = null;
        }
    }
}
