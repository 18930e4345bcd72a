using Pao.Games.Moles;

namespace Pao.Tests;

public sealed class MolesTests : IDisposable
{
    readonly Stage stage = Stage.Open<MolesScene>();

    public void Dispose() => stage.Dispose();

    static WhackAMoleIntro Intro => World.Scenes.Find<WhackAMoleIntro>()!;

    static List<Mole> Moles => World.Scenes.Find<WhackAMoleController>()!.GameObject.GetAllInChildren<Mole>();

    [Fact]
    public void The_intro_comes_to_the_rest_that_the_game_waits_for()
    {
        WhackAMoleIntro intro = Intro;
        WhackAMoleController game = intro.wamController;
        Assert.False(game.GameObject.IsActive);
        Assert.True(WaitUntil(() => intro.introAnim.CurrentState == WhackAMoleIntro.Idle, 20));
        stage.Frame(2);
        Assert.True(game.GameObject.IsActive);
        Assert.False(intro.GameObject.IsActive);
    }

    [Fact]
    public void Hits_make_it_faster_and_moles_that_were_left_alone_slower()
    {
        WhackAMoleController game = Begin();
        float slowest = game.maxTimeBetweenMoles, step = game.hardeningBetweenMoles;
        Mole first = Assert.Single(Moles, mole => !mole.IsDown);
        stage.Wait(0.6f);
        stage.Tap(first.GameObject);
        stage.Frame();
        Assert.True(first.IsDown);
        Assert.Equal((1, slowest - step), (game.Hits, game.TimeBetweenMoles));

        Assert.True(WaitUntil(() => game.TimeBetweenMoles > slowest - step, 8));
        Assert.Equal(1, game.Hits);
    }

    [Fact]
    public void All_moles_can_be_up_at_once_and_no_two_have_the_same_face()
    {
        WhackAMoleController game = Begin();
        game.timeMoleStaysUp = 40;
        Assert.True(WaitUntil(() => Moles.TrueForAll(mole => !mole.IsDown), 30));
        Assert.Equal(game.moleSprites.Length, Moles.Select(mole => mole.Need<SpriteRenderer>().Sprite).Distinct().Count());
    }

    [Fact]
    public void Games_end_with_a_song_or_in_the_shop_and_the_next_begins_where_they_did()
    {
        WhackAMoleController game = Begin();
        GameKit kit = World.Scenes.Find<GameKit>()!;
        Vector3 meadow = Camera.Main!.Position;
        WhackAMoleEndOLD shop = game.shop;
        float closed = shop.curtain.Position.Y;
        game.end.songs = game.end.songs[..1];
        for (int round = 0; round < 5; round++)
        {
            AudioSource source = game.end.Need<AudioSource>();
            if (round % 2 == 1)
            {
                Assert.True(WaitUntil(() => game.GameplayRunning && Moles.Exists(mole => !mole.IsDown), 20));
                stage.Wait(0.6f);
                stage.Tap(Moles.First(mole => !mole.IsDown).GameObject);
                Assert.True(WaitUntil(() => kit.IsOver, 70));
                GameObject hat = Assert.Single(shop.rows.SelectMany(row => row.GameObject.Children));
                Assert.Equal("1", shop.scoreText.Text);
                if (round == 1) stage.Tap(hat);
                stage.Wait(1);
                Assert.Equal(round == 1, hat == null);
            }
            else
            {
                Assert.True(WaitUntil(() => game.end.IsSinging, 60));
                Assert.True(source.IsPlaying);
                if (round == 2) stage.Wait(6);
                else Assert.True(WaitUntil(() => kit.IsOver, 40));
                Assert.Equal("0", game.end.scoreText.Text);
            }
            stage.Tap(game.ButtonAtEnd);
            stage.Wait(4.1f);
            Assert.Equal(meadow, Camera.Main!.Position);
            Assert.Equal(("", "", 0), (game.end.scoreText.Text, shop.scoreText.Text, shop.rows.Sum(row => row.GameObject.Children.Count)));
            Assert.Equal(closed, shop.curtain.Position.Y);
            Assert.False(source.IsPlaying);
        }
        Assert.True(WaitUntil(() => game.GameplayRunning, 8));
    }

    WhackAMoleController Begin()
    {
        WhackAMoleIntro intro = Intro;
        stage.Frame(2);
        stage.Tap(intro.skipButton);
        Assert.True(WaitUntil(() => intro.wamController.GameplayRunning, 10));
        stage.Frame();
        return intro.wamController;
    }

    bool WaitUntil(Func<bool> isSo, float seconds)
    {
        for (float waited = 0; waited < seconds && !isSo(); waited += 1 / 60f) stage.Frame();
        return isSo();
    }
}
