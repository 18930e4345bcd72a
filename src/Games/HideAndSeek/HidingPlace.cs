namespace Pao.Games.HideAndSeek;

/// <summary>An opening to look out of. Something of whoever is in there always sticks out elsewhere.</summary>
public sealed class HidingPlace : Component
{
    public required GameObject rest, cover;

    Hider? guest;

    /// <summary>Who misses the head touches what it comes out of, or the feet.</summary>
    public bool IsOf(GameObject touched) => touched.Parent == GameObject || touched == rest || touched == cover;

    protected override void Awake() => rest.IsActive = false;

    protected override void Update()
    {
        Hider? now = GameObject.GetInChildren<Hider>();
        if (now == guest) return;
        guest = now;
        rest.IsActive = now != null;
        if (now == null) return;
        rest.Need<SpriteRenderer>().Color = now.skin;
        rest.ShakeRotation(12, 1.2f);
    }
}
