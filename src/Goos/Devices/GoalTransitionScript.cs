namespace Pao.Goos;

/// <summary>
/// The way to a chase's next screen. The first goo that comes takes all others along, wherever they are, and the door falls shut behind
/// them.
/// </summary>
public sealed class GoalTransitionScript : Component, ISignals
{
    const float GlideTime = 1.6f, Nearby = 5, Apart = 0.35f;

    public GameObject[] goos = [];
    public GameObject door = null!;
    public Vector2 doorway, target;

    /// <summary>The x of the next screen's middle.</summary>
    public float nextPart;

    int goosTransitioned;
    bool hasBeenTriggered;

    IEnumerable<Signal> ISignals.Signals => [new(door, Messages.Activate), new(door, Messages.Deactivate)];

    public void TransitionConfirmation() => goosTransitioned++;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (hasBeenTriggered || !GooKind.IsName(other.GameObject.Name)) return;
        hasBeenTriggered = true;
        StartRoutine(WalkOn());
    }

    IEnumerator<Wait> WalkOn()
    {
        door.Send(Messages.Activate);
        foreach ((int i, GameObject goo) in goos.Index()) goo.Need<MoveToScript>().MoveToConfirm(PlaceFor(i), GameObject);
        Camera.Main!.GameObject.MoveTo(Axis.X, nextPart, GlideTime, Ease.InOutSine);
        yield return Wait.Seconds(GlideTime);
        foreach (GameObject late in goos.Where(goo => goo.Position.X < doorway.X - Nearby))
        {
            late.Position = new Vector3(doorway, late.Position.Z); // nobody sees it any more
            yield return Wait.Seconds(Apart);
        }
        while (goosTransitioned < goos.Length) yield return Wait.Frame;
        door.Send(Messages.Deactivate);
        foreach (GameObject goo in goos) goo.Send(Messages.EnableTouch);
    }

    Vector3 PlaceFor(int goo)
    {
        const float fromMiddle = 1.9f;
        (float sin, float cos) = MathF.SinCos(MathF.Tau * (goo + 0.5f) / goos.Length);
        return new Vector3(target + fromMiddle * new Vector2(cos, sin), 0);
    }
}

public static class GoalTransitionBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="screen">
        /// That it leads to. Marks, for 2: a circle "exit-2", a line "passage-2" for the door, and a circle "landing-2" beyond it.
        /// </param>
        /// <returns>Its door.</returns>
        public GameObject Transition(int screen)
        {
            string exit = $"exit-{screen}", passage = $"passage-{screen}", landing = $"landing-{screen}";
            GameObject door = level.Door(passage), place = level.Scene.Add(exit, level.Things);
            place.Position = new Vector3(level.Plan.Spot(exit), 0);
            level.Area(place);
            var script = place.Add<GoalTransitionScript>(t =>
            {
                (t.door, t.doorway, t.target) = (door, level.Plan.Spot(passage), level.Plan.Spot(landing));
                t.nextPart = (screen - 1) * LevelPlan.Width;
            });
            level.WhenGoosAreThere(goos => script.goos = goos);
            level.Riddle.Extras.Add(passage); // never open to the riddle: they don't go through it, they are taken
            level.Riddle.AddSpot(landing);
            level.Riddle.When(exit, null, (now, _) => now.MoveAll(landing));
            return door;
        }
    }
}
