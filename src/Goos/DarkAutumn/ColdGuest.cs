namespace Pao.Goos.DarkAutumn;

/// <summary>The flower with the cold. She sneezes at whoever is nearest, until she sits by a fire.</summary>
[Requires(typeof(FlameThrowerScript))]
sealed class ColdGuest : Component
{
    const float Sniff = 0.4f;

    public GameObject[] goos = [];
    public required GameObject warm;
    public required Clip song;

    FlameThrowerScript Nose => field ??= Need<FlameThrowerScript>();

    public void BossStart() => CallRepeatedly(nameof(LookRound), 0, Sniff);

    /// <summary>The fire burns.</summary>
    public void Activate()
    {
        CancelCalls();
        Nose.Deactivate();
        GameObject.FindAnywhere("breaths")!.IsActive = false; // it is warm now
        (Nose.calm.IsActive, Nose.sneezing.IsActive, warm.IsActive) = (false, false, true);
        Nose.calm = warm;
        Sound.Play(song);
    }

    void LookRound() => Nose.target = goos.MinBy(goo => Vector3.Distance(goo.Position, Position));
}
