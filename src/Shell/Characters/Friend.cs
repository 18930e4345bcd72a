namespace Pao.Shell.Characters;

/// <summary>A character who is there for company, and answers taps: the first time politely, then less and less so.</summary>
[Requires(typeof(Character))]
public sealed class Friend : Component
{
    int taps;

    public void Answer()
    {
        Character self = Need<Character>();
        switch (taps++ % 3)
        {
            case 0:
                if (!self.IsTalking) self.Say(Line.Hello); // They may be explaining something.
                self.Wave();
                break;
            case 1:
                self.Show(Feeling.Silliness, 1.2f, aloud: true);
                self.Jump();
                break;
            default:
                self.Show(Feeling.Joy, 1.5f, aloud: true);
                self.Cheer();
                break;
        }
    }
}
