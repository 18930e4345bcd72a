namespace Pao.Shell.Characters;

/// <summary>
/// A character who is there for company, and answers taps: the first time politely, then less and less so. Who explains a game or sings in
/// it only moves.
/// </summary>
[Requires(typeof(Character))]
public sealed class Friend : Component
{
    int taps;

    public void Answer()
    {
        Character self = Need<Character>();
        bool aloud = !self.IsExplaining;
        switch (taps++ % 3)
        {
            case 0:
                if (aloud) self.Say(Line.Hello);
                self.Wave();
                break;
            case 1:
                self.Show(Feeling.Silliness, 1.2f, aloud);
                self.Jump();
                break;
            default:
                self.Show(Feeling.Joy, 1.5f, aloud);
                self.Cheer();
                break;
        }
    }
}
