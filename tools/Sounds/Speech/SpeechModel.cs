using System.Runtime.InteropServices;
using Microsoft.ML.OnnxRuntime;

namespace Pao.Tools.Sounds;

/// <param name="Lengths">Of each token, in frames.</param>
/// <param name="Melody">In Hz, two points a frame, before the asked pitch multiplied it; where it is under <see
/// cref="SpeechModel.Voiceless"/> nothing hums.</param>
record Utterance(float[] Samples, long[] Lengths, float[] Melody);

/// <summary>The neural network that speaks. Its voices are the files beside it.</summary>
static class SpeechModel
{
    public const int Rate = 24000, Frame = 600, PointsPerFrame = 2;

    /// <summary>Each sound is heard so many frames before its time by <see cref="Utterance.Lengths"/>.</summary>
    public const int Early = 3;

    public const float Voiceless = 60;

    /// <summary>A voice has a row of this many numbers for each length of a text.</summary>
    const int StyleSize = 256, LongestText = 509;

    public static string Folder { get; } = Path.Combine(SourceFiles.Root, "tools/Sounds/Speech/model");
    static readonly Lazy<InferenceSession> session = new(() => new InferenceSession(Path.Combine(Folder, "speech.onnx")));

    /// <summary>How a voice sounds in a text of so many tokens. Several voices mix.</summary>
    public static float[] Style(string voices, int tokens)
    {
        string[] names = voices.Split(' ');
        var style = new float[StyleSize];
        foreach (string name in names)
        {
            byte[] voice = File.ReadAllBytes(Path.Combine(Folder, name + ".bin"));
            var row = MemoryMarshal.Cast<byte, float>(voice).Slice(Math.Min(tokens, LongestText) * StyleSize, StyleSize);
            for (int i = 0; i < StyleSize; i++) style[i] += row[i] / names.Length;
        }
        return style;
    }

    /// <param name="tokens">The sounds between two zeros.</param>
    /// <param name="speed">Of each token; below 1 is slower.</param>
    /// <param name="pitch">Multiplies the melody: one number, or one for each of its points.</param>
    public static Utterance Speak(long[] tokens, float[] style, float[] speed, float[] pitch)
    {
        if (tokens.Length > LongestText + 1) throw new FormatException("A line is too long to be said in one breath");
        using var options = new RunOptions();
        using var ids = OrtValue.CreateTensorValueFromMemory(tokens, [1, tokens.Length]);
        using var who = OrtValue.CreateTensorValueFromMemory(style, [1, style.Length]);
        using var pace = OrtValue.CreateTensorValueFromMemory(speed, [speed.Length]);
        using var height = OrtValue.CreateTensorValueFromMemory(pitch, [pitch.Length]);
        using var said =
            session.Value.Run(options, ["tokens", "style", "speed", "pitch"], [ids, who, pace, height], ["audio", "lengths", "melody"]);
        return new Utterance(Values<float>(said[0]), Values<long>(said[1]), Values<float>(said[2]));
    }

    static T[] Values<T>(OrtValue result) where T : unmanaged => result.GetTensorDataAsSpan<T>().ToArray();
}
