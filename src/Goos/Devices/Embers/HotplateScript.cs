namespace Pao.Goos;

/// <summary>A ring of a stove. It glows for a beat when its turn comes, and puffs off whoever sits on it.</summary>
public sealed class HotplateScript : Component
{
    public float glowTime = 1.7f;

    /// <summary>Pushes everybody away while it is there.</summary>
    public required GameObject heat;

    public required GameObject cold, hot;

    public void Activate()
    {
        Show(true);
        Need<AudioSource>().Play();
        hot.PunchScale(0.08f, 0.5f);
        CallLater(nameof(CoolDown), glowTime);
    }

    protected override void Awake() => Show(false);

    void CoolDown() => Show(false);

    void Show(bool isHot) => (heat.IsActive, hot.IsActive, cold.IsActive) = (isHot, isHot, !isHot);
}
