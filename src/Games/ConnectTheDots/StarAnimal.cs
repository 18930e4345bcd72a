namespace Pao.Games.ConnectTheDots;

/// <summary>What was hidden among the stars. It appears, shows what it can do, and climbs down to the hill on a thread.</summary>
public sealed class StarAnimal : Component
{
    /// <summary>Where it stands in the end, and how small that is, seen from here.</summary>
    static readonly Vector3 hill = new(-3.1f, -3.3f, 0);

    const float SizeOnHill = 0.3f, Joke = 3.6f, WayDown = 2.6f;

    public required Prop animal;
    public required LineRenderer thread;
    public required Character friend;

    /// <summary>Says what it is.</summary>
    public required Clip itsName;

    /// <summary>Back among the stars, where nobody sees or touches it.</summary>
    public void Hide()
    {
        StopAllRoutines();
        GameObject.StopTweens();
        (LocalPosition, LocalScale) = (Vector3.Zero, Vector3.One);
        thread.Enabled = false;
        animal.GameObject.IsActive = false;
    }

    public void Appear(float seconds)
    {
        animal.GameObject.IsActive = true;
        foreach (SpriteRenderer part in animal.GameObject.GetAllInChildren<SpriteRenderer>(includeInactive: true))
            StartRoutine(FadeAlphaTo(part, 1, seconds));
    }

    /// <summary>Ends with what it can do; after that it climbs down.</summary>
    public Routine WakeUp()
    {
        friend.Say(itsName);
        friend.Cheer();
        return StartRoutine(Perform());
    }

    static IEnumerator<Wait> FadeAlphaTo(SpriteRenderer renderer, float alpha, float time)
    {
        for (float share = 0; share < 1; share += Time.Delta / time)
        {
            renderer.Color = Color.White with { A = (byte)(255 * alpha * share) };
            yield return Wait.Frame;
        }
        renderer.Color = Color.White with { A = (byte)(255 * alpha) };
    }

    IEnumerator<Wait> Perform()
    {
        yield return Wait.Seconds(0.7f);
        animal.Tap();
        yield return Wait.Seconds(Joke);
        StartRoutine(ClimbDown());
    }

    IEnumerator<Wait> ClimbDown()
    {
        thread.Enabled = true;
        GameObject.ScaleTo(SizeOnHill, WayDown, Ease.InOutSine);
        yield return Wait.For(GameObject.MoveTo(hill, WayDown, Ease.InOutSine, Space.Local));
        thread.Enabled = false;
        GameObject.PunchScale(0.06f, 0.6f);
    }
}
