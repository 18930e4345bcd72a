namespace Pao.Rooms;

/// <summary>
/// A coin that hangs in a room, the sun on one side and the moon on the other. A tap turns it, and the time of day with it.
/// </summary>
public sealed class DayNightSwitch : DayNightToggler
{
    const string Folder = "Rooms/DayNight";

    static readonly Animation day = Sway("day").Swap("coin-moon", "coin-sun", 0)
        .Scale("sun-eyes", Axis.Y, (0, 1), (2.9f, 1), (2.98f, 0.1f), (3.1f, 1)).Loop();

    static readonly Animation night = Sway("night").Swap("coin-sun", "coin-moon", 0)
        .Rotate("moon-cap", (0, 0), (1, -3), (3, 2), (4, 0)).Loop();

    static readonly Animation toDay = Whirl("to day", from: "coin-moon", to: "coin-sun");
    static readonly Animation toNight = Whirl("to night", from: "coin-sun", to: "coin-moon");

    bool isShown;

    Animator Animator => field ??= Need<Animator>();

    /// <summary>Hangs the hub's one switch up in a room.</summary>
    /// <param name="at">Where its rope is fixed, as in the drawing: 1920 x 1080, y down.</param>
    public static DayNightSwitch Hang(SceneBuilder scene, Artwork room, Vector2 at, float scale = 1)
    {
        Artwork drawing = scene.Draw(AppFiles.PathOf(Folder, "switch.svg"), room.GameObject, RoomLook.Palette);
        GameObject hanger = drawing.Piece("hanger");
        drawing.LocalScale = new Vector3(scale);
        drawing.LocalPosition = Screen.FromDrawing(at.X, at.Y) - hanger.LocalPosition * scale;
        drawing.GameObject.Add(new RoomLook { artwork = drawing });

        // Not its rope: a finger that starts a drag above it means the strip.
        drawing.Piece("disc").Add(new DayNightEventManager
        {
            click = Sound("click"),
            switchToDayEffect = Sound("to-day"),
            switchToNightEffect = Sound("to-night"),
        });
        hanger.Add<Animator>(a =>
        {
            a.State(day.Name, day);
            a.State(night.Name, night);
            a.State(toDay.Name, toDay).To(day.Name);
            a.State(toNight.Name, toNight).To(night.Name);
        });
        return hanger.Add<DayNightSwitch>();
    }

    public override void ToggleDayNightState(string time)
    {
        bool isNight = time == DayNightEventManager.Night;
        Animator.Play((isShown ? isNight ? toNight : toDay : isNight ? night : day).Name);
        isShown = true;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        isShown = false;
    }

    static Clip Sound(string name) => Clip.Load(AppFiles.PathOf(Folder, "sounds", $"switch-{name}.ogg"));

    static Animation Sway(string name) => new Animation(name).Rotate("", (0, 0), (1, 1.6f, Ease.OutSine), (3, -1.6f), (4, 0, Ease.InSine));

    /// <summary>Three half turns, slower and slower.</summary>
    static Animation Whirl(string name, string from, string to) => new Animation(name)
        .Scale("coin", Axis.X, (0, 1), (0.09f, 0.03f, Ease.InSine), (0.18f, 1, Ease.OutSine), (0.3f, 0.03f, Ease.InSine),
            (0.42f, 1, Ease.OutSine), (0.58f, 0.03f, Ease.InSine), (0.78f, 1.06f, Ease.OutSine), (0.95f, 1))
        .Swap(from, to, 0.09f, 0.3f, 0.58f)
        .Rotate("", (0, 0), (0.1f, -7), (0.35f, 6), (0.65f, -4), (0.95f, 2), (1.2f, 0));
}
