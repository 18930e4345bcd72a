namespace Pao.Games.GuessTheCharacter;

/// <summary>Eldur looks at two feet and is sure, every time, that it is a dragon.</summary>
public sealed class Guesser : Component
{
    const float TimeToGreet = 1.1f;

    public required GuessTheCharacterController machine;
    public required Pao.Shell.Characters.Character self;
    public required Clip who;
    public required Clip?[] guesses;

    /// <summary>What he sees in the end, by the characters' names.</summary>
    public required Dictionary<string, Clip> names;

    public void Ask() => self.Say(who);

    public void Guess()
    {
        self.PointAt(machine.character.Position);
        self.Say(Chance.Pick(guesses));
    }

    public void Listen()
    {
        self.BeQuiet();
        self.Rest();
        self.Show(Feeling.Surprise, 1.5f);
    }

    /// <summary>The unveiled one speaks first.</summary>
    public void Wonder() => StartRoutine(Recognise());

    IEnumerator<Wait> Recognise()
    {
        self.BeQuiet();
        yield return Wait.Seconds(0.5f);
        machine.ActiveCharacter!.Need<AnimationTrigger>().OnTap();
        yield return Wait.Seconds(TimeToGreet);
        self.Show(Feeling.Joy, 2);
        self.Say(names[machine.CharacterData!.CharacterName]);
    }
}
