namespace Pao.Goos.DarkAutumn;

/// <summary>The flower with the cold. She sneezes at whoever is nearest, until she sits by a fire.</summary>
[Requires(typeof(FlameThrowerScript))]
sealed class ColdGuest : Component
{
    const float Sniff = 0.4f;

    public GameObject[] goos = [];
    public required GameObject warm;
    public Clip? song;

    FlameThrowerScript nose = null!;

    public void BossStart() => CallRepeatedly(nameof(LookRound), 0, Sniff);

    /// <summary>The fire burns.</summary>
    public void Activate()
    {
        CancelCalls();
        nose.Deactivate();
        (nose.calm.IsActive, nose.sneezing.IsActive, warm.IsActive) = (false, false, true);
        nose.calm = warm;
        Sound.Play(song);
    }

    protected override void Awake() => nose = Need<FlameThrowerScript>();

    void LookRound() => nose.target = goos.MinBy(goo => Vector3.Distance(goo.Position, Position));
}
