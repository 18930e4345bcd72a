namespace Pao.Goos.Journey;

/// <summary>Dots from one button to the next. They shine once the way is open.</summary>
public sealed class LevelNumbersLine : Component
{
    const float DotTime = 0.12f;

    static readonly Color dark = new(104, 92, 112);

    public required LevelButton from, to;

    /// <summary>Where it runs, with both ends.</summary>
    public required Vector3[] points;
    public List<GameObject> dots = [];

    public bool isActive => from.IsPassed && to.levelActive;

    public void UpdatePoints()
    {
        foreach (GameObject dot in dots) dot.Need<SpriteRenderer>().Color = isActive ? Color.White : dark;
    }

    /// <summary>The way lights up, dot by dot.</summary>
    public IEnumerator<Wait> AnimateLine()
    {
        foreach (GameObject dot in dots) dot.Need<SpriteRenderer>().Color = dark;
        foreach (GameObject dot in dots)
        {
            OpeningWays.LightUp(dot);
            yield return Wait.Seconds(DotTime);
        }
    }
}
