using Mox.Kaprio.Analytics;
using Pao.Games.Flight;

namespace Pao.Tests;

public class FlightTests
{
    static GameControl Game => GameControl.instance;

    static Bird Bird => Bird.instance;

    [Fact]
    public void Letters_arrive_one_after_the_other_and_each_flight_begins_anew()
    {
        using Stage stage = OpenInTheAir();
        List<string> events = [];
        void Note(string name, IDictionary<string, object?> data) => events.Add(name);
        Analytics.OnAnalyticsEvent += Note;
        Vector3 start = Bird.Position;
        for (int flight = 0; flight < 2; flight++)
        {
            GameObject letter = Game.kirjekuori;
            Assert.Same(Game.kirjekuoriStartPH, letter.Parent);
            var child = new PlayingChild(() => stage.Frame(), seed: flight + 1);
            Assert.True(child.PlayToTheEnd(), child.Report);
            Assert.Same(Bird.hiiriLeftHand, letter.Parent);
            stage.Wait(9);
            Assert.False(letter.IsActive);
            Assert.Equal($"{Game.scoreCounter}", Game.finalScoreText.Text);

            stage.Tap(Game.btnAgain);
            stage.Wait(1.5f);
            Assert.Equal((start, 0, "0"), (Bird.Position, Game.scoreCounter, Game.scoreText.Text));
        }
        Analytics.OnAnalyticsEvent -= Note;
        Assert.Equal(2, events.Count(name => name == "mg_FlappingPulmuli_Completed"));
        Assert.Equal("mg_FlappingPulmuli_Restart", events[^1]);
    }

    [Fact]
    public void Nothing_lifts_the_bird_before_the_mouse_was_shown_nor_a_hand_that_rests()
    {
        using Stage stage = Stage.Open<FlightScene>();
        stage.Wait(5);
        float height = Bird.Position.Y;
        stage.Press(900, 500);
        stage.Wait(1);
        stage.Release();
        stage.Wait(6);
        Assert.Equal(height, Bird.Position.Y);

        stage.Press(900, 500);
        stage.Wait(2);
        Assert.InRange(Bird.Position.Y, 4.3f, 4.7f);
        Assert.InRange(Camera.Main!.Position.Y, 0.5f, 1.1f);

        stage.Finger(1).Tap(new Vector2(900, 500));
        stage.Wait(1);
        Assert.True(Bird.Position.Y < 4, "He should sink when the newest finger has gone.");
        stage.MoveTo(950, 520, 0.2f);
        stage.Wait(1);
        Assert.True(Bird.Position.Y > 4, "He should rise for whoever steers on.");
    }

    [Fact]
    public void Who_is_passed_on_the_way_to_the_bird_answers()
    {
        using Stage stage = Stage.Open<FlightScene>();
        stage.Wait(2);
        stage.Tap(Game.hiiri.GameObject);
        Assert.True(Game.hiiri.GameObject.IsTweening());
        Assert.True(Game.hiiri.complaint.IsPlaying);
        GameObject mill = World.Scenes.Find("mill")!;
        for (int i = 0; i < 500 && ScriptedFinger.FindPlace(mill, out _) is null; i++) stage.Frame();
        stage.Tap(mill);
        Assert.True(mill.IsTweening());
    }

    [Fact]
    public void Soft_snow_never_ends_a_flight_but_a_sleeper_does_with_the_lights_taken_so_far()
    {
        using Stage stage = OpenInTheAir();
        foreach (GameObject sleeper in Game.generatedObstacles) sleeper.IsActive = false;
        stage.Tap(900, 500);
        stage.Wait(8);
        Assert.False(Bird.isDead);

        GameObject bear = Game.esteList.Find(template => template.Name == "bear")!.Copy(Game.clickableBackground);
        bear.Position = new Vector3(2, bear.Position.Y, 0);
        bear.IsActive = true;
        stage.Wait(3);
        Assert.True(Bird.isDead && Game.gameOver);
        float land = Game.clickableBackground.Position.X;
        stage.Wait(3);
        Assert.Equal(land, Game.clickableBackground.Position.X);
        Assert.Equal($"{Game.scoreCounter}", Game.finalScoreText.Text);
        Assert.True(Game.btnAgain.IsActive);
    }

    [Fact]
    public void Nobody_sleeps_twice_in_a_row()
    {
        using Stage stage = OpenInTheAir();
        for (int seed = 0; seed < 30; seed++)
        {
            Chance.Seed(seed);
            Game.GenerateLevel();
            foreach ((GameObject one, GameObject next) in Game.generatedObstacles.Zip(Game.generatedObstacles.Skip(1)))
                Assert.NotEqual(one.Name, next.Name);
        }
    }

    static Stage OpenInTheAir()
    {
        Stage stage = Stage.Open<FlightScene>();
        stage.Wait(11);
        return stage;
    }
}
