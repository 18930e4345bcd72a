namespace Pao.Games.UpsideDown;

/// <summary>Gravity is a matter of taste here. Only Silke, who can really fly, stays where she is.</summary>
public sealed class Party : Component
{
    const float Landing = 0.65f, Greetings = 1.6f;

    const float Push = 3, Spin = 400;

    /// <summary>Silke asks at the second turn, and then at every so many.</summary>
    const int Patience = 5;

    public required GameKit kit;
    public required Guest[] guests;
    public required Rigidbody2D[] loose;
    public required Character silke;
    public required Clip up, down, bump, what;

    int turns;

    public void Begin() => StartRoutine(Welcome());

    public void TurnOver()
    {
        turns++;
        foreach (Guest guest in guests) guest.ChangeSides();
        foreach (Rigidbody2D thing in loose)
        {
            thing.GravityScale = -thing.GravityScale;
            thing.WakeUp();
            (thing.Velocity, thing.AngularVelocity) = (new Vector2(Chance.Float(-Push, Push), 0), Chance.Float(-Spin, Spin));
        }
        Sound.Play(loose[0].GravityScale < 0 ? up : down, 0.7f);
        CancelCalls(nameof(Arrive));
        CallLater(nameof(Arrive), Landing);
    }

    public void Arrive()
    {
        Sound.Play(bump, 0.5f);
        if (turns % Patience == 2) silke.Say(what);
        else if (guests[0].isBelow) guests[0].Greet();
    }

    public void RunAgain() => GameFlow.GoTo<JouluRunnerScene>();

    public Hint? NextMove() => kit.again.IsActive && turns > 1 ? new Hint(kit.again) : new Hint(silke.GameObject);

    /// <summary>The first time it happens by itself, for those who would not have thought of it.</summary>
    IEnumerator<Wait> Welcome()
    {
        foreach (Guest guest in guests)
        {
            if (guest.greeting is null) continue;
            guest.Greet();
            yield return Wait.Seconds(Greetings);
        }
        TurnOver();
        yield return Wait.Seconds(Landing);
        kit.Finish(kit.again);
    }
}
