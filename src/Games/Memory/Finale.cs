namespace Pao.Games.Memory;

public sealed class Finale : Component
{
    public GameKit kit = null!;
    public Character[] dancers = [];
    public Character climber = null!;

    public void Begin()
    {
        kit.Finish(kit.again);
        foreach (Character dancer in dancers)
        {
            dancer.Show(Feeling.Joy);
            dancer.Dance();
        }
        climber.Show(Feeling.Joy);
        climber.Sit();
    }
}
