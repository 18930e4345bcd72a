using static Pao.Tests.Audio.Hearing;

namespace Pao.Tests.Audio;

public sealed class MicrophoneTests : IDisposable
{
    readonly ScriptedPlatform device = new() { Speech = Tone(440, 1, 44100) };
    readonly IPlatform before = Platform.Device;
    readonly Stage stage = Stage.Open(_ => { });
    readonly Microphone microphone;

    public MicrophoneTests()
    {
        Platform.Device = device;
        microphone = new GameObject("ear").Add<Microphone>();
    }

    [Fact]
    public void It_records_until_the_clip_is_full()
    {
        Clip clip = microphone.Record(2)!;
        stage.Wait(1);
        Assert.Equal((true, 44100), (microphone.IsRecording, microphone.SamplePosition));
        Assert.Equal((440, 0), (Pitch(clip, 0), Pitch(clip, 1)));
        stage.Wait(1.5f);
        Assert.Equal((false, clip.Frames, 440), (microphone.IsRecording, microphone.SamplePosition, Pitch(clip, 1)));
    }

    [Fact]
    public void It_listens_round_and_round_until_its_object_is_off()
    {
        Clip clip = microphone.Record(1, loops: true)!;
        stage.Wait(2.5f);
        Assert.Equal((true, 22050, 440), (microphone.IsRecording, microphone.SamplePosition, Pitch(clip, 0)));
        Assert.True(device.KeepAwake, "Who speaks touches nothing.");
        microphone.GameObject.IsActive = false;
        Assert.False(microphone.IsRecording || device.KeepAwake);
        device.Speech = null;
        microphone.GameObject.IsActive = true;
        Assert.Null(microphone.Record(1));
    }

    [Theory]
    [InlineData(16000)]
    [InlineData(48000)]
    public void A_microphone_can_be_named_and_gives_as_many_samples_as_are_wanted(int rate)
    {
        device.MicrophoneName = "on the desk";
        Assert.Null(microphone.Record(1, device: "in the lid"));
        Clip clip = microphone.Record(2, rate: rate, device: "on the desk")!;
        stage.Wait(1);
        Assert.Equal((rate, 440), (clip.Rate, Pitch(clip, 0)));
        Assert.Equal(rate, microphone.SamplePosition, 2.0);
    }

    public void Dispose()
    {
        stage.Dispose();
        Platform.Device = before;
    }

    /// <summary>Of the second that begins there, in whole tens.</summary>
    static int Pitch(Clip clip, int second)
    {
        var samples = new float[clip.Rate];
        clip.Read(second * clip.Rate, samples);
        return (int)Math.Round(samples.Pitch() * clip.Rate / Mixer.Rate / 10) * 10;
    }
}
