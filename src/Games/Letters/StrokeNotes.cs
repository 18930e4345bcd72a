namespace Pao.Games.Letters;

/// <summary>One plucked note for each stroke, higher and higher, until the letter is done.</summary>
public sealed class StrokeNotes : Component
{
    public const int Count = 5;

    const float Softly = 0.35f;

    public required PathTracer pathTracer;
    public required Clip[] notes;

    int Strokes => pathTracer.Paths.Count(path => path.completed);

    /// <summary>A finger has taken hold of the snail.</summary>
    public void PlayStartLetterSFX() => Sound.Play(NoteOf(Strokes + 1), Softly);

    public void PlayCorrectSFX() => Sound.Play(NoteOf(Strokes));

    /// <param name="stroke">Counts from 1.</param>
    public Clip NoteOf(int stroke) => notes[Math.Min(stroke, notes.Length) - 1];
}
