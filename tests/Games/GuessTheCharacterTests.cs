using Mox.Kaprio.Analytics;
using Pao.Games.GuessTheCharacter;

namespace Pao.Tests;

public sealed class GuessTheCharacterTests : IDisposable
{
    readonly Stage stage = Stage.Open<GuessTheCharacterScene>();
    readonly List<string> reported = [], played = [];

    public GuessTheCharacterTests()
    {
        Analytics.OnAnalyticsEvent += Report;
        EventManager.StartListening("PlayAudio", Hear);
        stage.Wait(2);
    }

    static GuessTheCharacterController Machine => World.Scenes.Find<GuessTheCharacterController>()!;

    static CharacterInteraction Sheet => World.Scenes.Find<CharacterInteraction>()!;

    static float Hem => Sheet.hem.LocalPosition.Y;

    public void Dispose()
    {
        Analytics.OnAnalyticsEvent -= Report;
        EventManager.StopListening("PlayAudio", Hear);
        stage.Dispose();
    }

    [Fact]
    public void Who_pulls_at_the_sheet_lifts_it_as_a_tap_does()
    {
        float rest = Hem;
        TapMachine();
        Vector2 cloth = ScriptedFinger.PlaceOf(World.Scenes.Find("cloth")!);
        stage.Drag(cloth, cloth + new Vector2(500, 300));
        stage.Wait(1.2f);
        Assert.Equal(rest + Sheet.moveBy, Hem, 0.001f);
    }

    [Fact]
    public void Two_taps_lift_the_hem_with_a_sound_and_a_voice_and_the_third_unveils()
    {
        float rest = Hem;
        TapMachine();
        string name = Machine.CharacterData!.CharacterName;
        played.Clear();
        TapSheet();
        TapSheet();
        Assert.Equal(["hem-1"], played);
        stage.Wait(1.1f);
        Assert.Equal(rest + Sheet.moveBy, Hem, 0.001f);
        TapSheet();
        Assert.Equal(["hem-1", $"{name}-muffled", "hem-2"], played);
        stage.Wait(1.1f);
        TapSheet();
        Assert.Equal(3, played.Count);
        Assert.True(Sheet.IsAnimating);

        // The machine waits until everybody has had a look, and then clears the stage by itself.
        stage.Tap(World.Scenes.Find("machine")!);
        stage.Wait(2);
        Assert.False(Machine.IsReady);
        stage.Wait(2.5f);
        Assert.True(Machine.IsReady);
        Assert.Equal(rest, Hem);
        Assert.Equal(["GuessTheCharacter_MachineTap", "GuessTheCharacter_Reveal"], reported);
    }

    [Fact]
    public void A_guest_who_is_sent_back_in_the_middle_of_a_lift_leaves_the_sheet_as_it_was_and_never_comes_twice_in_a_row()
    {
        float rest = Hem;
        string? last = null;
        for (int i = 0; i < 12; i++)
        {
            TapMachine();
            Assert.NotEqual(last, Machine.CharacterData!.CharacterName);
            last = Machine.CharacterData.CharacterName;
            Assert.Equal(0, Machine.revealStep);
            TapSheet();
            stage.Wait(0.5f);
            stage.Tap(World.Scenes.Find("machine")!);
            stage.Wait(0.2f);
            TapSheet();
            stage.Wait(1.5f);
            Assert.True(Machine.IsReady);
            Assert.Equal(rest, Hem);
        }
    }

    [Fact]
    public void An_impatient_second_tap_keeps_the_guest()
    {
        stage.Tap(World.Scenes.Find("machine")!);
        stage.Wait(0.4f);
        TapMachine();
        stage.Wait(1);
        Assert.False(Machine.IsReady);
        Assert.True(Sheet.IsInteractable);
    }

    [Fact]
    public void The_box_fills_with_different_guests_and_after_their_song_a_new_evening_begins()
    {
        var kit = World.Scenes.Find<GameKit>()!;
        var audience = World.Scenes.Find<Audience>()!;
        var seen = new HashSet<string>();
        while (!kit.IsOver)
        {
            Assert.Equal(seen.Count, audience.GameObject.Children.Count);
            Unveil();
            seen.Add(Machine.CharacterData!.CharacterName);
        }
        Assert.Equal(4, seen.Count);
        stage.Wait(6);
        Assert.Equal(Machine.characters.Count, audience.GameObject.Children.Count);
        TapMachine();
        Assert.False(kit.IsOver);
        Assert.Empty(audience.GameObject.Children);
    }

    void Unveil()
    {
        TapMachine();
        for (int tap = 0; tap < 3; tap++)
        {
            TapSheet();
            stage.Wait(1.1f);
        }
        stage.Wait(3.2f);
    }

    void TapMachine()
    {
        stage.Tap(World.Scenes.Find("machine")!);
        stage.Wait(2.5f);
    }

    void TapSheet()
    {
        stage.Tap(World.Scenes.Find("cloth")!);
        stage.Frame(2);
    }

    void Report(string name, IDictionary<string, object?> data) => reported.Add(name);

    void Hear(Dictionary<string, object>? message) => played.Add(((Clip)message!["audioClip"]).Name);
}
