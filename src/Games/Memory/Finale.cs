/*
 * Once begun, it finishes the kit with its again button, then sets the dancers dancing and the
 * climber sitting, all joyful.
 */
namespace Pao.Games.Memory;

public sealed class Finale : Component
{
    public required GameKit kit;
    public required Character[] dancers;
    public required Character climber;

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
