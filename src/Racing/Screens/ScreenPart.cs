namespace Pao.Racing;

/// <summary>
/// Part of a vehicle, or of what stands on the road. Whoever brings it to a screen says so before it wakes: see
/// <see cref="SceneBehaviour.TakeIn"/>.
/// </summary>
public abstract class ScreenPart : Component
{
    /// <summary>Null once it has closed.</summary>
    public SceneBehaviour? screen { get => field == null ? null : field; set; }

    /// <summary>Null on other screens, where vehicles are only looked at.</summary>
    protected GameController? Race => screen?.Get<GameController>();

    /// <summary>Copies it to a place of the screen, unless there is none.</summary>
    protected void ShowEffect(GameObject? template, Vector3 at, GameObject? under = null) =>
        template.ShowEffect(at, under ?? screen?.GameObject, Race?.Atmosphere);
}
