namespace Pao.Games.SpringToy;

/// <summary>What is let go sounds: the further it was pulled, the higher, and always in tune with the music.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(Rigidbody2D))]
public sealed class Boing : Component
{
    /// <summary>In semitones: five notes of which any two go together.</summary>
    static readonly int[] scale = [0, 2, 4, 7, 9];

    /// <summary>How much further is one note higher, and what is no more than a tap.</summary>
    const float NoteLength = 0.9f, Nudge = 0.6f;

    const int MostNotes = 9;

    /// <summary>Its first note in the scale.</summary>
    public int lowest;

    public required Clip boing, creak;

    Vector3 taken;

    public void Creak()
    {
        taken = Position;
        Sound.Play(creak, 0.6f);
    }

    public void LetGo()
    {
        float pulled = Vector3.Distance(Position, taken);
        int note = lowest + Math.Min((int)(pulled / NoteLength), MostNotes);
        AudioSource source = Need<AudioSource>();
        source.Clip = boing;
        source.Pitch = MathF.Pow(2, (scale[note % scale.Length] + 12 * (note / scale.Length)) / 12f);
        source.Play();
        if (pulled < Nudge) Jump();
    }

    /// <summary>A tap is answered, too.</summary>
    public void Jump() => Need<Rigidbody2D>().Velocity += new Vector2(Chance.Float(-4, 4), Chance.Float(6, 9));
}
