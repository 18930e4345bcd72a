/*
 * Holds the sound tool's speech to measured tokens, lengths and sample counts and to the right
 * stresses, on machines that have the model file.
 */
using Pao.Tools.Sounds;
using Speaker = Pao.Tools.Sounds.Speaker;

namespace Pao.Tests;

public class SpeechTests
{
    /// <summary>What was measured when the voices were chosen by listening: whoever changes a number here must listen again.</summary>
    [SpeechFact]
    public void SpeaksAsItDidWhenPeopleListened()
    {
        var calm = new Speaker("if_sara", Pitch: null, Liveliness: 1, Pace: 0.88f, Size: 1);
        const string unheard = "s'ɛj n'ʉːp, ", phonemes = "vɪl dʉː l'eːka meːd m'ɛj?"; // Säg nup, vill du leka med mig?

        var sounds = Speech.Join(unheard, phonemes);
        var said = Speech.Speak(calm, sounds);

        Assert.Equal("0 61 156 86 52 16 56 156 63 158 58 3 16 64 51 54 16 46 63 158 16 54 156 47 53 43 16 55 47 46 16 55 156 86 52 6 0",
            string.Join(' ', sounds.Select(sound => sound.Token).Prepend(0).Append(0)));
        // Each of the 37 tokens, the 0 at either end included, has one length. They add up to 109,
        // and 109 times 600 is the 65400 samples below.
        Assert.Equal("14 2 2 2 2 2 2 2 2 2 2 3 2 2 2 1 1 2 1 1 1 1 2 3 3 2 1 2 4 2 2 2 4 4 15 11 1", string.Join(' ', said.Lengths));
        Assert.Equal(65400, said.Samples.Length);
        // Say leaves out the unheard beginning, which makes it 21000 samples shorter than Speak.
        Assert.Equal(44400, Speech.Say(calm, unheard, phonemes).Length);
    }

    /// <summary>
    /// Ett is stressed when it is the whole sentence, but not in front of hus.
    /// </summary>
    [SpeechFact]
    public void StressesAWordThatStandsAlone() =>
        Assert.Equal(["'ɛt!", "j'ɑː?", "ɛt h'ʉːs"], Pronunciation.Sentences(Pronunciation.Of("Ett! Jag? Ett hus.")));
}

sealed class SpeechFactAttribute : FactAttribute
{
    /// <summary>
    /// xUnit runs the test when Skip is null and otherwise shows the text as the reason.
    /// </summary>
    public SpeechFactAttribute() => Skip = File.Exists(Path.Combine(SpeechModel.Folder, "speech.onnx")) ? null
        : "The sound tool's speech model is not here.";
}
