using Pao.Games.Disco;

namespace Pao.Tests;

public sealed class DiscoRigTests : IDisposable
{
    const int Rate = 48000;

    readonly Stage stage = new();
    AudioSource voice = null!;
    MouthAnimator mouth = null!;

    public DiscoRigTests() => stage.Load(scene =>
    {
        GameObject head = scene.Add("head"), lips = scene.Add("lips", head);
        lips.Add<SpriteRenderer>();
        head.GetOrAdd<Animator>().Parameter("Speaking");
        mouth = head.Add(new MouthAnimator { Mouth = lips, divX = 4, divY = 2 });
        voice = head.Need<AudioSource>();
    });

    public void Dispose() => stage.Dispose();

    [Fact]
    public void It_hears_how_loud_and_how_high_a_voice_is()
    {
        stage.Frame(3);
        Assert.Equal((-160, 0), (mouth.DbValue, mouth.PitchValue));
        Assert.False(mouth.Need<Animator>().IsSet("Speaking"));

        voice.Clip = Clip.FromSamples([.. Enumerable.Range(0, Rate).Select(i => 0.5f * MathF.Sin(MathF.Tau * 450 * i / Rate))], 1, Rate);
        voice.Play();
        stage.Wait(0.3f);
        Assert.Equal(450, mouth.PitchValue, 5f);
        Assert.Equal(0.5f / MathF.Sqrt(2), mouth.RmsValue, 0.03f);
        Assert.True(mouth.Need<Animator>().IsSet("Speaking"));
    }

    [Theory]
    [InlineData(0.2f, 1, 0, 0)]
    [InlineData(2.4f, 1, 0.25f, 0)]
    [InlineData(9, 2, 0.75f, 0.5f)]
    [InlineData(1, 0, 0, 0)]
    public void The_mouth_shows_the_column_of_its_frame_and_the_row_of_its_expression(float frame, int expression, float x, float y)
    {
        mouth.MouthAnimation = frame;
        mouth.AnimatedMouthExpressionEvent(expression);
        stage.Frame();
        Assert.Equal(new Vector2(x, y), mouth.Mouth.Need<SpriteRenderer>().OwnMaterial.TextureOffset);
    }
}
