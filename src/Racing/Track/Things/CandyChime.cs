namespace Pao.Racing;

/// <summary>Candies in a row climb a scale. At its top, and after a pause, it begins anew.</summary>
public sealed class CandyChime : Component
{
    const float Pause = 2.5f;

    public required Clip[] notes;

    int next;
    double last = double.MinValue;

    public void Ring()
    {
        if (Time.Now - last > Pause) next = 0;
        last = Time.Now;
        Sound.Play(notes[next]);
        next = (next + 1) % notes.Length;
    }
}
