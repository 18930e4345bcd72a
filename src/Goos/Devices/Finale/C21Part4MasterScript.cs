namespace Pao.Goos;

/// <summary>
/// The castle's last scene. Its gates stand ajar until the great crystal shuts them; once all lamps are lit as well, Grumlo dances, the
/// gates dance with him, and the smallest goo floats off in a soap bubble.
/// </summary>
[Requires(typeof(GrumloScript)), Requires(typeof(AnimationPlayer))]
public sealed class C21Part4MasterScript : Component, ISignals
{
    const string LastDance = "castle_21_grumlo5";
    const float Quick = 12, GrumlosRest = 2, BubblesWay = 16, BubblesTime = 5;

    /// <summary>In an odd number of steps the gates end open.</summary>
    static readonly Animation lastDance = new Animation(LastDance)
        .Rotate("hulk", (0, 0), (0.3f, 9), (0.9f, -9), (1.5f, 9), (2.1f, -9), (2.7f, 9), (3.3f, -9), (3.9f, 0, Ease.OutBack))
        .Move("foot-1", (0, 0, 0), (0.3f, 0, 0.5f), (0.6f, 0, 0), (1.5f, 0, 0.5f), (1.8f, 0, 0), (2.7f, 0, 0.5f), (3, 0, 0))
        .Move("foot-2",
            (0, 0, 0), (0.6f, 0, 0), (0.9f, 0, 0.5f), (1.2f, 0, 0), (2.1f, 0, 0.5f), (2.4f, 0, 0), (3.3f, 0, 0.5f), (3.6f, 0, 0))
        .At(0, nameof(AllLightsLit))
        .At(0, nameof(CloseTheDoors)).At(0.6f, nameof(CloseTheDoors)).At(1.2f, nameof(CloseTheDoors)).At(1.8f, nameof(CloseTheDoors))
        .At(2.4f, nameof(CloseTheDoors)).At(3, nameof(CloseTheDoors)).At(3.6f, nameof(CloseTheDoors))
        .At(4.2f, nameof(FadeGrumloe));

    public required GameObject doorGearControllerLeft, doorGearControllerRight;

    /// <summary>Keeps everybody out while the gates stand ajar.</summary>
    public required GameObject failsafeCollider;

    /// <summary>They begin to glow with the crystal.</summary>
    public GameObject[] buttons = [];

    /// <summary>The steam between the gates.</summary>
    public required GameObject stunArea;

    public required C21EndAnimationScript throne;
    public required GameObject rider, bubble;
    public required Clip crystalSound, danceSound, bubbleSound;

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(Doors, Messages.OverrideActivation);

    GameObject[] Doors => [doorGearControllerLeft, doorGearControllerRight];

    public void Activate() => StartPart4();

    public void StartPart4() => Need<GrumloScript>().PlayMoveAnimation(LastDance);

    public void CrystalInPlace()
    {
        Sound.Play(crystalSound);
        CloseTheDoors();
        EnableButtons();
        failsafeCollider.IsActive = false;
    }

    /// <summary>Or opens them, if they are shut.</summary>
    public void CloseTheDoors() => Doors.Send(Messages.OverrideActivation);

    public void EnableButtons() => buttons.Send(Messages.EnableButton);

    public void StopTheDoors() => Doors.Send(Messages.OverrideDoorStop);

    public void AllLightsLit()
    {
        ChangeGearSpeed(Quick);
        Sound.Play(danceSound);
        throne.AllLightsLit();
    }

    /// <summary>Their gears turn towards each other.</summary>
    public void ChangeGearSpeed(float newSpeed)
    {
        doorGearControllerLeft.Send(Messages.ChangeGearSpeed, newSpeed);
        doorGearControllerRight.Send(Messages.ChangeGearSpeed, -newSpeed);
    }

    public void FadeGrumloe()
    {
        GameObject.Send(Messages.Growl);
        GameObject.Send(Messages.LockDefaultEyes, required: false);
        Sound.Play(bubbleSound);
        rider.Need<AnimationPlayer>().Enabled = false; // he sits still in there
        (bubble.Position, bubble.IsActive) = (rider.Position + new Vector3(0, 0.5f, 0), true);
        rider.SetParent(bubble);
        bubble.MoveBy(new Vector3(0, BubblesWay, 0), BubblesTime, Ease.InSine);
        StartRoutine(WaitForDisable());
    }

    protected override void Awake() => Need<AnimationPlayer>().Add(lastDance);

    IEnumerator<Wait> WaitForDisable()
    {
        StopTheDoors();
        yield return Wait.Seconds(0.1f);
        stunArea.IsActive = false;
        yield return Wait.Seconds(GrumlosRest);
        rider.Send(Messages.FadeOut);
        World.Scenes.Find("Music").Send(Messages.FadeOutGrumloeMusic, required: false);
        Need<GrumloScript>().WalkTo(Position.ToVector2() + new Vector2(0, BubblesWay));
        yield return Wait.Seconds(BubblesTime);
        rider.IsActive = false;
    }
}
