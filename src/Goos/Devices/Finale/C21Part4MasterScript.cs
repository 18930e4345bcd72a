namespace Pao.Goos;

/// <summary>
/// The castle's last scene. The great crystal makes the doors twitch; once all lamps are lit as well, they dance, and the smallest goo
/// floats off in a soap bubble, Grumlo after it.
/// </summary>
public sealed class C21Part4MasterScript : Component, ISignals
{
    const int Steps = 7;
    const float Beat = 0.6f, Slow = 2, Quick = 12, GrumlosRest = 2, BubblesWay = 16, BubblesTime = 5;

    public CogControllerScript[] doors = [];
    public C21EndAnimationScript throne = null!;
    public GrumloScript grumlo = null!;
    public GameObject rider = null!, bubble = null!;
    public Clip? crystalSound, danceSound, bubbleSound;

    IEnumerable<Signal> ISignals.Signals => doors.Select(door => new Signal(door.GameObject, Messages.OverrideActivation));

    /// <summary>The doors have danced open.</summary>
    public bool IsOver { get; private set; }

    public void CrystalInPlace()
    {
        Sound.Play(crystalSound);
        grumlo.Growl();
        ChangeGearSpeed(Slow);
    }

    public void AllLightsLit() => StartRoutine(Dance());

    IEnumerator<Wait> Dance()
    {
        throne.AllLightsLit();
        ChangeGearSpeed(Quick);
        Sound.Play(danceSound);
        // An odd number: they end open.
        for (int step = 0; step < Steps; step++)
        {
            foreach (CogControllerScript door in doors) door.GameObject.Send(Messages.OverrideActivation);
            yield return Wait.Seconds(Beat);
        }
        IsOver = true;
        yield return Wait.For(FadeGrumloe());
    }

    void ChangeGearSpeed(float speed)
    {
        foreach (CogControllerScript door in doors) door.GameObject.Send(Messages.ChangeGearSpeed, speed);
    }

    IEnumerator<Wait> FadeGrumloe()
    {
        grumlo.Growl();
        Sound.Play(bubbleSound);
        rider.Need<AnimationPlayer>().Enabled = false; // he sits still in there
        (bubble.Position, bubble.IsActive) = (rider.Position + new Vector3(0, 0.5f, 0), true);
        rider.SetParent(bubble);
        bubble.MoveBy(new Vector3(0, BubblesWay, 0), BubblesTime, Ease.InSine);
        yield return Wait.Seconds(GrumlosRest);
        grumlo.WalkTo(grumlo.Position.ToVector2() + new Vector2(0, BubblesWay));
    }
}
