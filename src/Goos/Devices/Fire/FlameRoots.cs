namespace Pao.Goos;

/// <summary>Roots that hold something fast. They shrink back from fire, and let go.</summary>
public sealed class FlameRoots : Component
{
    const float Withering = 1;

    public required GameObject look;

    /// <summary>They grow back, after so long.</summary>
    public bool returnRoots;

    /// <summary>Nobody gets through until they wither.</summary>
    public Collider2D? circleCollider;

    public required Clip crackle;

    public bool purged { get; private set; }

    public SceneEvent OnPurged { get; } = new();

    public IEnumerator<Wait> EnteredFire()
    {
        if (purged) yield break;
        purged = true;
        OnPurged.Invoke();
        if (circleCollider is not null) circleCollider.IsTrigger = true;
        Sound.Play(crackle);
        look.ShakeRotation(8, Withering);
        look.FadeTo(0, Withering, Ease.InQuad);
        yield return Wait.Seconds(Withering);
        look.IsActive = false;
        if (!returnRoots) yield break;
        yield return Wait.Seconds(waitTime);
        ReturnRootsforDoor();
        if (circleCollider is not null) circleCollider.IsTrigger = false;
    }

    public void ReturnRootsforDoor()
    {
        purged = false;
        look.IsActive = true;
        Sound.Play(crackle);
        look.FadeTo(1, Withering);
    }

    /// <summary>Somebody tries without fire.</summary>
    public void Resist()
    {
        if (purged) return;
        Sound.Play(crackle);
        look.PunchScale(0.12f, 0.5f);
    }

    // No scene sets this.
    public float waitTime = 4;
}
