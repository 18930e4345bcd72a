namespace Pao.Games.Letters;

/// <summary>One plucked note for each stroke, higher and higher, until the letter is done.</summary>
public sealed class StrokeNotes : Component
{
    public const int Count = 5;

    const float Softly = 0.35f;

    public Clip[] notes = [];

    int next;

    /// <summary>A finger has taken hold of the snail.</summary>
    public void PlayStartLetterSFX() => Sound.Play(notes[next], Softly);

    public void PlayCorrectSFX()
    {
        Sound.Play(notes[next]);
        next = Math.Min(next + 1, notes.Length - 1);
    }

    /// <summary>For the next letter.</summary>
    public void Rest() => next = 0;
}
