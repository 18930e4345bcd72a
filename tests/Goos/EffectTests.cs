using Pao.Goos;

namespace Pao.Tests;

public class EffectTests
{
    [Fact]
    public void What_is_called_back_while_it_fades_stays_though_the_clock_stands_still()
    {
        AlphaFader fader = null!;
        using Stage stage = Stage.Open(scene =>
        {
            fader = scene.Add<AlphaFader>();
            fader.GameObject.Add<SpriteRenderer>();
        });
        Time.Scale = 0;
        stage.Wait(0.6f);
        Assert.Equal(255, Alpha());
        fader.FadeOut();
        stage.Wait(0.3f);
        Assert.InRange(Alpha(), 60, 200);
        fader.GameObject.IsActive = false;
        fader.GameObject.IsActive = true;
        stage.Wait(0.6f);
        Assert.True(fader.GameObject.IsActive);
        Assert.Equal(255, Alpha());
        fader.FadeOut();
        stage.Wait(0.6f);
        Assert.False(fader.GameObject.IsActive);

        int Alpha() => fader.Need<SpriteRenderer>().Color.A;
    }
}
