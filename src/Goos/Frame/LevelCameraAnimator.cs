using System.Globalization;

namespace Pao.Goos;

/// <summary>
/// Begins a level as a film: the camera flies from one place to the next, between two bars, and then gives the level to the child.
/// </summary>
[Requires(typeof(Camera))]
public sealed class LevelCameraAnimator : Component
{
    public const string CinemaModeIn = "cinema_mode_in", CinemaModeOut = "cinema_mode_out";

    const string Wait = "Wait_";
    const float Near = 0.05f;

    /// <summary>
    /// X and y are a place of the camera, z is half the height that it sees there. One named "Wait_1200" is a pause of so many
    /// milliseconds.
    /// </summary>
    public required List<GameObject> cameraPositions;

    /// <summary>Half of what it flies in a step of physics, and half the share of the rest by which its view grows.</summary>
    public float cameraSpeed = 0.1f, zoomSpeed = 0.1f;

    /// <summary>Where the film ends.</summary>
    public Vector2 startPos;

    public float startSize = LevelPlan.Height / 2;

    /// <summary>Hidden during the film.</summary>
    public required GameObject[] sideMenu;

    public required AnimationPlayer bars;

    /// <summary>It waits for the film's end.</summary>
    public required GuidingHand hand;

    readonly List<GameObject> hidden = [];
    double waitEnd;
    int currentIndex;
    bool isFlying;

    Camera View => field ??= Need<Camera>();

    public bool animationEnded { get; private set; }

    /// <summary>Everybody can see it now.</summary>
    public void Begin() => isFlying = true;

    protected override void Awake()
    {
        Show(cameraPositions[0].Position);
        hidden.AddRange(sideMenu.Where(part => part.IsActive));
        foreach (GameObject part in hidden) part.IsActive = false;
        hand.Enabled = false;
    }

    protected override void Start() => bars.Play(CinemaModeIn);

    protected override void FixedUpdate()
    {
        if (!isFlying || Time.Now < waitEnd) return;
        if (currentIndex == cameraPositions.Count) End();
        else if (PauseOf(cameraPositions[currentIndex]) is { } seconds) (waitEnd, currentIndex) = (Time.Now + seconds, currentIndex + 1);
        else if (FlyTo(cameraPositions[currentIndex].Position)) currentIndex++;
    }

    /// <returns>Whether it is there.</returns>
    bool FlyTo(Vector3 waypoint)
    {
        Vector2 rest = (waypoint - Position).ToVector2();
        float growth = waypoint.Z - View.OrthographicSize, step = 2 * cameraSpeed;
        if (rest.Length() <= Near && MathF.Abs(growth) <= Near) return true;
        Vector2 place = rest.Length() <= step ? waypoint.ToVector2() : Position.ToVector2() + step * Vector2.Normalize(rest);
        Show(new Vector3(place, View.OrthographicSize + MathF.Min(1, 2 * zoomSpeed) * growth));
        return false;
    }

    void End()
    {
        Show(new Vector3(startPos, startSize));
        foreach (GameObject part in hidden) part.IsActive = true;
        bars.Play(CinemaModeOut);
        hand.Enabled = true;
        animationEnded = true;
        Enabled = false;
    }

    void Show(Vector3 waypoint)
    {
        Position = waypoint with { Z = Position.Z };
        View.OrthographicSize = waypoint.Z;
    }

    static float? PauseOf(GameObject waypoint) => waypoint.Name.StartsWith(Wait, StringComparison.Ordinal)
        ? float.Parse(waypoint.Name.Split('_')[1], CultureInfo.InvariantCulture) / 1000
        : null;
}
