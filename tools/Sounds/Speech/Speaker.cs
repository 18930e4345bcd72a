/*
 * Gives each character the settings that steer one speech model and the sox run after it.
 * Speech.Say looks a character up with Named; Speech.Speak then uses voices, pitch, liveliness and
 * pace, and Speech.Finish hands Size and Effects to sox. Because sox's speed multiplies pitch and
 * tempo by Size, Speak divides both by Size beforehand, so a given Pitch and the Pace hold for the
 * finished sound.
 */
namespace Pao.Tools.Sounds;

/// <summary>How somebody sounds.</summary>
/// <param name="Voices">Of the model; several mix.</param>
/// <param name="Pitch">The middle one in Hz; null leaves it to the voice.</param>
/// <param name="Liveliness">How far the pitch moves: 0 is monotone.</param>
/// <param name="Size">Above 1: a smaller throat.</param>
/// <param name="Effects">Of sox.</param>
record Speaker(string Voices, float? Pitch, float Liveliness, float Pace, float Size, string Effects = "")
{
    /// <summary>
    /// Keys must match exactly, case included, and a key written twice silently keeps the later
    /// entry. Voices are parted by single spaces and weigh the same. For morfar the model is asked
    /// for 105 / 0.95 ≈ 110.5 Hz, which sox's speed of 0.95 brings back to 105. A null Pitch skips
    /// that division, so any Size but 1 would shift the voice's own pitch.
    /// </summary>
    static readonly Dictionary<string, Speaker> cast = new()
    {
        ["berättare"] = new("if_sara", null, 1.15f, 0.78f, 1),
        ["morfar"] = new("bm_george im_nicola", 105, 1.3f, 0.78f, 0.95f),
        ["barn"] = new("if_sara af_heart", 300, 1.2f, 0.85f, 1.14f),
        ["robot"] = new("bf_isabella", 190, 0, 0.82f, 1, "flanger 0 2 20 60 0.6"),
        ["nuli"] = new("af_heart if_sara", 285, 1.4f, 0.92f, 1.1f),
        ["tirra"] = new("bf_isabella if_sara", 270, 1.7f, 0.9f, 1.05f),
        ["pytt"] = new("if_sara bf_isabella", 360, 1.3f, 0.85f, 1.22f),
        ["dovre"] = new("im_nicola bm_george", 78, 1, 0.72f, 0.84f),
        ["eldur"] = new("im_nicola am_puck", 200, 1.7f, 0.92f, 1.06f),
        ["rassel"] = new("bm_george", 150, 0.5f, 0.82f, 1, "tremolo 28 40"),
        ["silke"] = new("if_sara hf_alpha", 235, 1.1f, 0.76f, 1, "reverb 30 50 60"),
        ["månen"] = new("if_sara bf_isabella", 215, 1.1f, 0.7f, 0.95f, "reverb 45 50 80"),
        ["valrossen"] = new("bm_george im_nicola", 92, 1.5f, 0.8f, 0.86f),
        ["björnen"] = new("im_nicola bm_george", 125, 1.5f, 0.78f, 0.9f),
        ["älgen"] = new("im_nicola am_puck", 118, 1.6f, 0.82f, 0.92f),
        ["isbjörnen"] = new("bm_george im_nicola", 112, 1.7f, 0.82f, 0.88f),
        ["snögubben"] = new("am_puck im_nicola", 165, 1.6f, 0.84f, 1.1f),
        ["snigeln"] = new("if_sara hf_alpha", 210, 1.3f, 0.5f, 1.08f),
        ["tratten"] = new("bm_george am_puck", 135, 1.5f, 0.78f, 0.95f, "highpass 350 lowpass 3200 reverb 40 50 40"),
        ["masken"] = new("bm_george im_nicola", 190, 1.6f, 0.85f, 1.12f),
        ["granen"] = new("bm_george am_puck", 128, 1.7f, 0.82f, 0.95f),
        ["hönan"] = new("bf_isabella if_sara", 320, 1.7f, 0.88f, 1.18f),
        ["grisen"] = new("am_puck im_nicola", 150, 1.5f, 0.82f, 1.02f),
        ["fåret"] = new("if_sara hf_alpha", 230, 1.3f, 0.8f, 1.02f, "tremolo 8 55"),
        ["ekot"] = new("if_sara af_heart", 330, 1.4f, 0.85f, 1.2f, "highpass 500 lowpass 3500 reverb 60 50 90"),
    };

    /// <summary>
    /// Speech.Say calls this before making any sound, so a misspelt name stops at once instead of
    /// speaking in another voice.
    /// </summary>
    public static Speaker Named(string name) => cast.TryGetValue(name, out var speaker) ? speaker
        : throw new FormatException($"Nobody is called '{name}'. There are {string.Join(", ", cast.Keys)}");
}
