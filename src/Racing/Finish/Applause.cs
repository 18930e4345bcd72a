namespace Pao.Racing;

/// <summary>Nuli conducts the rain of candies, a friend cheers, and at the end the chicks dive in.</summary>
public sealed class Applause : Component
{
    const float GreetingTime = 0.6f, DivePause = 0.45f, DiveWidth = 2.4f;
    const int Divers = 3;

    public required Character conductor, friend;
    public required GameKit kit;
    public required Clip greeting;

    /// <summary>Cake for everybody, once there is nothing left to open.</summary>
    public required GameObject feast;

    /// <summary>The egg box's, until the button comes as its open mouth.</summary>
    public required GameObject smile;

    /// <summary>A template.</summary>
    public required GameObject diver;

    /// <summary>All is counted: on to the garage.</summary>
    public void End()
    {
        if (feast.IsActive)
        {
            conductor.Eat();
            friend.Eat();
        }
        else
        {
            conductor.Cheer();
            friend.Clap();
        }
        kit.Finish(kit.again);
        StartRoutine(Dive());
    }

    protected override void Start()
    {
        feast.IsActive = Enum.GetValues<UnlockCategory>().All(category => category.Flags().All(isOpen => isOpen));
        friend.Cheer();
        conductor.Dance();
        CallLater(nameof(Greet), GreetingTime);
    }

    protected override void Update() => smile.IsActive = !kit.again.IsActive;

    IEnumerator<Wait> Dive()
    {
        for (int i = 0; i < Divers; i++)
        {
            GameObject chick = diver.Copy(GameObject);
            (chick.LocalPosition, chick.LocalAngle, chick.IsActive) = (new Vector3((i - 1) * DiveWidth, 0, 0), 180, true);
            chick.Need<PassengerReactionsBehaviour>().PassengerCheer();
            yield return Wait.Seconds(DivePause);
        }
    }

    void Greet() => conductor.Say(greeting);
}
