namespace Pao.Goos;

/// <summary>Hangs up what fits the level's world.</summary>
public sealed class ShowDecorations : Component
{
    public required GameObject forestDeco, castleDeco;

    protected override void OnEnable()
    {
        castleDeco.IsActive = GameObject.Scene.Name.Contains("castle", StringComparison.Ordinal);
        forestDeco.IsActive = !castleDeco.IsActive;
    }
}

/// <summary>Pops up whenever it is switched on: grows a little too large, and settles. Also while the game's clock stands still.</summary>
public sealed class PopupEffect : Component
{
    const float Begin = 0.5f, Most = 1.1f, Eagerness = 20, Beyond = 0.01f;

    Vector3 baseScale;
    bool effectRunning;

    protected override void OnEnable()
    {
        if (!effectRunning) StartRoutine(Pop());
    }

    protected override void OnDisable()
    {
        if (effectRunning) Rest();
    }

    IEnumerator<Wait> Pop()
    {
        (effectRunning, baseScale) = (true, LocalScale);
        float size = Begin;
        for (float aim = Most + Beyond; size <= Most; size = Nearer(size, aim))
        {
            LocalScale = size * baseScale;
            yield return Wait.Frame;
        }
        for (float aim = 1 - Beyond; size >= 1; size = Nearer(size, aim))
        {
            LocalScale = size * baseScale;
            yield return Wait.Frame;
        }
        Rest();
    }

    void Rest() => (LocalScale, effectRunning) = (baseScale, false);

    static float Nearer(float size, float aim) => MathHelper.Lerp(size, aim, MathF.Min(1, Eagerness * Time.UnscaledDelta));
}
