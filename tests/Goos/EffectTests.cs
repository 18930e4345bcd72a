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

    [Fact]
    public void However_often_a_sleeper_is_woken_it_never_topples_over()
    {
        using Stage stage = LevelStage.Open("autumn_02");
        stage.Wait(0.5f);
        Sleeper sleeper = World.Scenes.Find<Sleeper>()!;
        for (int times = 0; times < 12; times++)
        {
            stage.Tap(sleeper.GameObject);
            stage.Wait(3.2f);
            Assert.InRange(MathF.IEEERemainder(sleeper.GameObject.Children[0].LocalAngle, 360), -25.1f, 25.1f);
        }
    }

    /// <summary>Also one that has a long way to roll.</summary>
    [Theory]
    [InlineData("forest_09"), InlineData("autumn_04"), InlineData("castle_15")]
    public void A_stone_lies_with_its_face_upright_at_both_ends_of_its_groove(string level)
    {
        using Stage stage = LevelStage.Open(level);
        stage.Wait(0.5f);
        StoneScript stone = World.Scenes.Find<StoneScript>()!;
        Vector3 start = stone.Position;
        for (float way = 0; !stone.HasArrived; way += 0.02f)
        {
            stone.Position = Vector3.Lerp(start, new Vector3(stone.end, start.Z), MathF.Min(way, 1));
            stage.Frame();
        }
        Assert.InRange(MathF.IEEERemainder(stone.look.LocalAngle, 360), -15, 15);
    }
}
