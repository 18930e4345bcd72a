namespace Pao.Tests.Audio;

public class LostSoundsTests
{
    static readonly Clip bell = new(Mixer.Rate, name: "bell"), horn = new(Mixer.Rate, name: "horn");

    /// <param name="play">A name plays that sound, or says it as well with a +. A dot is a frame.</param>
    [Theory]
    [InlineData("bell stop bell stop", "'bell' is cut off as it begins")]
    [InlineData("bell horn bell . horn", "'bell' is cut off as it begins")]
    [InlineData("+bell stop . +bell . stop", "'bell' is cut off as it begins")]
    [InlineData("bell stop", null)] // It may happen.
    [InlineData("bell stop bell stop bell . . stop", null)] // In the end it is heard.
    [InlineData("bell bell . bell bell", null)]
    [InlineData("mute bell stop bell stop", null)]
    [InlineData("bell press stop bell release stop", null)]
    [InlineData("nuli-hello +nuli-thanks", "nuli says 'nuli-thanks' over 'nuli-hello'")]
    [InlineData("nuli-hello . . nuli-thanks", null)]
    [InlineData("nuli-hello +tirra-thanks", null)]
    public void What_nobody_can_hear_is_named(string play, string? expected)
    {
        AudioSource mouth = null!;
        using Stage stage = Stage.Open(scene => mouth = scene.Add<AudioSource>());
        var sounds = new LostSounds();
        foreach (string step in play.Split(' '))
            switch (step)
            {
                case ".": stage.Frame(); break;
                case "press": stage.Press(0, 0); break;
                case "release": stage.Release(); break;
                case "mute": mouth.Mute = true; break;
                case "stop": mouth.Stop(); break;
                case ['+', .. var name]: mouth.PlayOneShot(Find(name)); break;
                default: mouth.Clip = Find(step); mouth.Play(); break;
            }
        if (expected is null) Assert.Empty(sounds.FindFaults());
        else Assert.StartsWith(expected, Assert.Single(sounds.FindFaults()));

        static Clip Find(string name) =>
            name == bell.Name ? bell : name == horn.Name ? horn : Clip.Load($"Shell/Characters/sounds/{name}.ogg");
    }
}
