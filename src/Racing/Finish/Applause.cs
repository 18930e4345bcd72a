namespace Pao.Racing;

/// <summary>Nuli conducts the rain of candies, a friend cheers.</summary>
public sealed class Applause : Component
{
    const float GreetingTime = 0.6f;

    public Character conductor = null!, friend = null!;
    public GameKit kit = null!;
    public Clip? greeting;

    /// <summary>All is counted: on to the garage.</summary>
    public void End()
    {
        conductor.Cheer();
        friend.Clap();
        kit.Finish(kit.again);
    }

    protected override void Start()
    {
        friend.Cheer();
        conductor.Dance();
        CallLater(nameof(Greet), GreetingTime);
    }

    void Greet() => conductor.Say(greeting);
}
