using Pao.Shell.Bus;

namespace Pao.Tests;

public sealed class EventBusTests : IDisposable
{
    readonly List<string> heard = [];
    readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Listeners_hear_each_post_of_their_own_bus_in_their_order()
    {
        stage.Load(scene => { scene.Add<Labyrinth>(); scene.Add<Snowman>(); });
        Labyrinth.StartListening("Play", First);
        Labyrinth.StartListening("Play", First);
        Labyrinth.StartListening("Play", Second);
        Snowman.TriggerEvent("Play");
        Labyrinth.TriggerEvent("play");
        Assert.Empty(heard);
        Labyrinth.TriggerEvent("Play");
        Assert.Equal(["first", "first", "second"], heard);

        // Who is struck off during a post still hears that one.
        Labyrinth.StopListening("Play", First);
        Labyrinth.TriggerEvent("Play", new() { ["by"] = "Nuli" });
        Assert.Equal(["first Nuli", "second Nuli"], heard[3..]);
        Labyrinth.TriggerEvent("Play");
        Assert.Equal(["first"], heard[5..]);
        Labyrinth.StopListening("Play", First);
        Labyrinth.TriggerEvent("Play");
        Assert.Equal(6, heard.Count);

        void First(Dictionary<string, object>? message)
        {
            heard.Add(message is null ? "first" : $"first {message["by"]}");
            if (message is not null) Labyrinth.StopListening("Play", Second);
        }

        void Second(Dictionary<string, object>? message) => heard.Add(message is null ? "second" : $"second {message["by"]}");
    }

    [Fact]
    public void A_game_that_is_entered_again_is_heard_once()
    {
        for (int visit = 0; visit < 3; visit++)
        {
            stage.Load(scene =>
            {
                scene.Add(new Player
                {
                    sounds = [new("drop", Clip.FromSamples(new float[48000]), 0.5f, 2)],
                    randomPools = [new("giggles", new NamedSound("one", Clip.FromSamples(new float[48000])))],
                });
                scene.Add<Labyrinth>();
            }, $"Assets/Visit{visit}.scena");
            Player player = World.Scenes.Find<Player>()!;
            Labyrinth.TriggerEvent("PlayAudio", new() { ["title"] = "drop" });
            AudioSource drop = player.sounds[0].source!;
            Assert.Equal((true, 0.5f, 2f), (drop.IsPlaying, drop.Volume, drop.Pitch));
            Labyrinth.TriggerEvent("PlayRandomAudio", new() { ["randomPool"] = "giggles" });
            Assert.True(player.randomPools[0].sounds[0].source!.IsPlaying);
            Labyrinth.TriggerEvent("PlayAudio", new() { ["audioClip"] = Clip.FromSamples(new float[4800]) });
            Assert.True(player.Need<AudioSource>().IsPlaying);
        }
        Labyrinth.TriggerEvent("PlayAudio", new() { ["title"] = "unknown" });
        Assert.Contains("unknown", Assert.Single(stage.TakeErrors()));
    }

    [Fact]
    public void Without_a_bus_nothing_is_heard_but_the_log_says_so()
    {
        Snowman.StopListening("Play", _ => { });
        Snowman.TriggerEvent("Play");
        Assert.Contains("Snowman", Assert.Single(stage.TakeErrors()));
    }

    sealed class Labyrinth : EventManager<Labyrinth>;

    sealed class Snowman : EventManager<Snowman>;

    sealed class Player : AudioManager<Labyrinth>;
}
