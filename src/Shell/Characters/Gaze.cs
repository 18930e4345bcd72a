namespace Pao.Shell.Characters;

/// <summary>Where a character looks: at a thing, else at the finger on the screen, else here and there.</summary>
public sealed class Gaze : Component
{
    /// <summary>How far the features move on the head, and the eyes and nose beyond them. The head seems to turn.</summary>
    const float Turn = 0.07f, Further = 0.05f;

    /// <summary>From here on the eyes are at their limit, in units of the drawing.</summary>
    const float Far = 4;

    GameObject features = null!, eyes = null!, nose = null!;
    Vector3 featuresAt, eyesAt, noseAt, look, glance;
    GameObject? watched;
    Vector3? watchedPlace;
    float untilGlance;

    public bool IsAwake { get; set; } = true;

    /// <summary>Null looks around again.</summary>
    public void Watch(GameObject? thing) => (watched, watchedPlace) = (thing, null);

    public void Watch(Vector3 place) => (watched, watchedPlace) = (null, place);

    protected override void Awake()
    {
        (features, eyes, nose) = (GameObject.FindAnywhere("face")!, GameObject.FindAnywhere("eyes")!, GameObject.FindAnywhere("nose")!);
        (featuresAt, eyesAt, noseAt) = (features.LocalPosition, eyes.LocalPosition, nose.LocalPosition);
    }

    protected override void Update()
    {
        look = Vector3.Lerp(look, Wanted(), 1 - MathF.Exp(-12 * Time.Delta));
        features.LocalPosition = featuresAt + look * Turn;
        eyes.LocalPosition = eyesAt + look * Further;
        nose.LocalPosition = noseAt + look * Further;
    }

    Vector3 Wanted()
    {
        if (!IsAwake) return Vector3.Zero;
        if (watched != null) return Towards(watched.Position);
        if (watchedPlace is { } place) return Towards(place);
        if (Input.Leading is { } touch && Camera.Main is { } camera)
            return Towards(camera.ScreenToWorld(touch.Position, camera.DistanceTo(Position)));
        untilGlance -= Time.Delta;
        if (untilGlance > 0) return glance;
        untilGlance = Chance.Float(1, 4);
        glance = Chance.OneIn(2) ? Vector3.Zero : new Vector3(Chance.Float(-1, 1), Chance.Float(-0.5f, 0.5f), 0);
        return glance;
    }

    Vector3 Towards(Vector3 place)
    {
        // Squeezed to nothing, as in the middle of a pirouette, a head has no way to look.
        if (features.Parent!.FindLocal(place) is not { } there) return look;
        Vector3 way = (there - featuresAt) with { Z = 0 } / Far;
        return way.LengthSquared() > 1 ? Vector3.Normalize(way) : way;
    }
}
