namespace Pao.Tools.Sounds;

/// <summary>How loud a kind of sound is made, and how finely it is stored.</summary>
/// <param name="Loudness">In LUFS; of short sounds, in their loudest moment.</param>
record SoundKind(float Loudness, string Quality, bool IsShort = false, bool IsLoop = false)
{
    public static readonly SoundKind
        Effect = new(-20, "3", IsShort: true),
        Background = new(-27, "3", IsShort: true), // what repeats, or goes on while a child does something else
        Music = new(-20, "2", IsLoop: true),
        Layer = new(-26, "2", IsLoop: true), // what lies under or beside others: rain, a jungle, a voice of many
        Voice = new(-18, "2");
}
