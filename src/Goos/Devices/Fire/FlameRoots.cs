namespace Pao.Goos;

/// <summary>Roots that hold something fast. They shrink back from fire, and let go.</summary>
public sealed class FlameRoots : Component
{
    const float Withering = 1;

    public GameObject look = null!;
    public Clip? crackle;

    public bool purged { get; private set; }

    public IEnumerator<Wait> EnteredFire()
    {
        if (purged) yield break;
        purged = true;
        Sound.Play(crackle);
        look.ShakeRotation(8, Withering);
        look.FadeTo(0, Withering, Ease.InQuad);
        yield return Wait.Seconds(Withering);
        look.IsActive = false;
    }

    /// <summary>Somebody tries without fire.</summary>
    public void Resist()
    {
        Sound.Play(crackle);
        look.PunchScale(0.12f, 0.5f);
    }
}
