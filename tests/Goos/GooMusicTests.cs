using Mox.Kaprio;
using Pao.Goos;
using Pao.Goos.Journey;
using Pao.Tools.Sounds;

namespace Pao.Tests;

public sealed class GooMusicTests
{
    static MusicControl Music => MusicControl.Instance!;

    [Fact]
    public void A_song_goes_on_from_level_to_level_gives_way_to_another_worlds_and_ends_with_the_game()
    {
        using AppStage app = AppStage.AtHub(new SceneList().Add<MapScene>().Add(LevelScene.All()));
        Preferences.SetFloat(MusicControl.Sounds, 0.5f);
        PAOAppFlowUtils.OpenActivity(new SceneReference(new MapScene().Path));
        app.Settle();
        Assert.Equal(0.5f, Volume(after: 2), 0.01f);
        LevelLoadAnimation.LoadLevel("forest_01");
        Assert.InRange(Volume(after: 0.5f), 0.1f, 0.4f); // the map is still there
        Go("forest_01");
        Clip song = Music.primaryAud.Clip!;
        float heard = Music.primaryAud.Time;
        Assert.Equal("bath-song", song.Name);
        Go("forest_01");
        Go("forest_02");
        Assert.True(Music.primaryAud.Time > heard + 1);
        Assert.Equal(0.5f, Sound.Volume);

        Go("beach_01");
        Assert.True(Music.primaryAud.Clip != song && Music.primaryAud.IsPlaying);
        Assert.Equal(0.5f, Music.primaryAud.Volume, 0.01f);

        app.PressEscape();
        Assert.Equal(0.25f, Volume(after: 2), 0.01f);
        World.Scenes.Find<GUIScript>()!.ReloadLevel(); // while the level rests
        app.Settle();
        Assert.Equal(0.5f, Volume(after: 2), 0.01f);

        LevelLoadAnimation.LoadLevel(LevelLoadAnimation.mainMenu);
        app.Settle();
        app.PressEscape();
        app.Settle();
        Assert.Null(MusicControl.Instance);
        Assert.Equal(1, Sound.Volume);
        Preferences.Delete(MusicControl.Sounds);

        void Go(string level)
        {
            LevelLoadAnimation.LoadLevel(level);
            app.Settle();
            app.Stage.Wait(4);
        }

        float Volume(float after)
        {
            app.Stage.Wait(after);
            return Music.primaryAud.Volume;
        }
    }

    /// <summary>In a window, the app itself comes after the level that it was told to open.</summary>
    [Theory]
    [InlineData("autumn_05"), InlineData("goo_meadow")]
    public void A_song_goes_on_when_another_scene_comes_beside_the_level(string name)
    {
        using var stage = new Stage(LevelScene.All().Add<Pao.Goos.Meadow.GooMeadowScene>());
        World.Scenes.Load(LevelLoadAnimation.PathOf(name));
        stage.Wait(2);
        stage.Load(_ => { }, additive: true);
        stage.Wait(2);
        Assert.True(Music.primaryAud.IsPlaying);
    }

    [Fact]
    public void Near_Grumlo_a_second_voice_sings_in_step_until_he_leaves()
    {
        using var stage = new Stage(LevelScene.All());
        World.Scenes.Load(new LevelScene("castle_13"));
        stage.Wait(3);
        AudioSource grumlo = Music.secondaryAud;
        Assert.Equal(Music.primaryAud.SamplePosition, grumlo.SamplePosition);
        Assert.Equal(Music.primaryAud.Clip!.Frames, grumlo.Clip!.Frames);
        Assert.Equal(0.33f, grumlo.Volume, 0.01f);
        Assert.Equal(grumlo.Volume, Music.primaryAud.Volume);
        World.Scenes.Find<GrumloScript>()!.FadeOutGrumloeMusic();
        stage.Wait(2);
        Assert.Equal(0, grumlo.Volume, 0.01f);
        Assert.Equal(0.5f, Music.primaryAud.Volume, 0.01f);

        World.Scenes.Load(new LevelScene("castle_01"));
        stage.Wait(3);
        Assert.Null(Music.secondaryAud.Clip);
    }

    /// <summary>There a jammed wheel hums, or two pumps do, and Grumlo's voice comes to that.</summary>
    [Theory]
    [InlineData("darkforest_11"), InlineData("castle_15")]
    public void A_level_whose_machines_run_for_ever_is_no_louder_at_rest_than_others(string level)
    {
        using Stage stage = LevelStage.Open(level);
        stage.Wait(8); // until all have said hello
        List<float> left = [], right = [];
        var frame = new float[Mixer.Rate / 60];
        for (int i = 0; i < 300; i++)
        {
            stage.Frame();
            Sound.Mixer.GetOutput(frame, 0);
            left.AddRange(frame);
            Sound.Mixer.GetOutput(frame, 1);
            right.AddRange(frame);
        }
        Assert.InRange(Loudness.Measure([.. left], [.. right], Mixer.Rate, ofLoudestMoment: false), -27, -22.5f);
    }
}
