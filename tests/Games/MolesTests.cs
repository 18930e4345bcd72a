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
    public void Each_game_ends_with_a_song_and_the_next_begins_where_it_did()
    {
        WhackAMoleController game = Begin();
        GameKit kit = World.Scenes.Find<GameKit>()!;
        Vector3 meadow = Camera.Main!.Position;
        for (int song = 0; song <= game.end.songs.Length; song++)
        {
            Assert.True(WaitUntil(() => game.end.IsSinging, 60));
            AudioSource source = game.end.Need<AudioSource>();
            Assert.True(source.IsPlaying);
            if (song != 1)
            {
                Assert.True(WaitUntil(() => kit.IsOver, 40));
                Assert.Equal("0", game.end.scoreText.Text);
            }
            else stage.Wait(6);
            stage.Tap(game.playAgainButton);
            stage.Wait(3);
            Assert.Equal(meadow, Camera.Main!.Position);
            Assert.Equal("", game.end.scoreText.Text);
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
