namespace Pao.Goos.DarkForest;

/// <summary>Bars the way, and can't bear to be alone. As soon as a friend burns for it, it hops over to sit there for good.</summary>
sealed class LonelyFlame : Component
{
    const int Hops = 4;
    const float Hop = 0.35f;

    public required FlameScript3 flame, friend;

    /// <summary>Over its laughing face.</summary>
    public required GameObject sadFace;

    public Vector3 seat;
    public required Clip giggle;

    protected override void Start() => StartRoutine(WaitForAFriend());

    IEnumerator<Wait> WaitForAFriend()
    {
        yield return Wait.Until(() => friend.isLit);
        sadFace.IsActive = false;
        flame.impediment!.Enabled = false;
        flame.impediment = null;
        Vector3 start = GameObject.Position, way = seat - flame.Position;
        for (int hop = 1; hop <= Hops; hop++)
        {
            Sound.Play(giggle);
            GameObject.Children[0].PunchScale(0.2f, Hop);
            GameObject.MoveTo(start + way * hop / Hops, Hop, Ease.OutQuad);
            yield return Wait.Seconds(Hop);
        }
    }
}
