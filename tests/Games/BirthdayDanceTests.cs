using Pao.Games.Birthday;
using Guest = Pao.Games.Birthday.Character;

namespace Pao.Tests;

public sealed class BirthdayDanceTests : IDisposable
{
    readonly Stage stage = Stage.Open<BirthdayScene>();

    public BirthdayDanceTests()
    {
        Go("dance");
        stage.Wait(3.5f);
    }

    static GameController Party => GameController.Instance!;

    static DancingController Disco => DancingController.Instance!;

    static AudioSource[] Singing => [.. new[] { Disco.turntableLeft, Disco.turntableRight }
        .SelectMany(table => table.soundPadButtons).Select(pad => pad.audioSource).Where(source => source.IsPlaying)];

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Everybody_dances_to_voices_that_join_in_step()
    {
        Assert.Equal(2, Singing.Length);
        Assert.All(Party.allCharacters, guest => Assert.StartsWith("dance", guest.Animator.CurrentState));
        Assert.InRange(Disco.DanceSpeed, 0.9f, 1.1f);
        foreach (Turntable table in (Turntable[])[Disco.turntableLeft, Disco.turntableRight])
            for (int i = 0; i < table.soundPadButtons.Count; i++)
            {
                stage.Wait(0.37f);
                if (!table.IsOn(i)) stage.Tap(table.soundPadButtons[i].face.GameObject);
            }
        stage.Tap(Disco.turntableRight.graphics);
        stage.Wait(0.4f);
        Assert.Equal(6, Singing.Length);
        Assert.All(Singing, voice => Assert.Equal(Singing[0].SamplePosition, voice.SamplePosition));
        Assert.Single(Disco.turntableLeft.soundPadButtons.Concat(Disco.turntableRight.soundPadButtons)
            .SelectMany(pad => pad.tracks).Select(track => track.Frames).Distinct());
    }

    [Fact]
    public void The_strongest_effect_chooses_the_great_move()
    {
        (float Echo, float Flange, float Distortion, float Move)[] cases =
            [(0.2f, 0.2f, 0, 0), (0.3f, 0, 0, 1), (0.5f, 0.5f, 0.1f, 2), (0.5f, 0.5f, 0.9f, 3)];
        foreach ((float echo, float flange, float distortion, float move) in cases)
        {
            (Disco.effectSliders[0].Value, Disco.effectSliders[1].Value, Disco.effectSliders[2].Value) = (echo, flange, distortion);
            Assert.All(Party.allCharacters, guest => Assert.Equal(move, guest.Animator.Get("DanceMove")));
        }
    }

    [Fact]
    public void Winding_up_the_wheel_throws_something_until_it_has_run_down()
    {
        var machine = World.Scenes.Find<EffectMachine>()!;
        Vector2 middle = ScriptedFinger.PlaceOf(machine.wheel.GameObject);
        ScriptedFinger finger = stage.Finger();
        finger.Press(middle + new Vector2(0, 70));
        for (int i = 0; i < 400 && !machine.IsRunning; i++)
            finger.MoveTo(middle + 90 * new Vector2(MathF.Sin(i * 0.12f), MathF.Cos(i * 0.12f)));
        finger.Release();
        Assert.True(machine.IsRunning);
        stage.Wait(1);
        Assert.True(machine._effects[0].Count > 0);
        stage.Wait(5);
        Assert.False(machine.IsRunning);
        Assert.Equal((0, true), (machine.wheel.Value, machine.wheel.CanRotate));
    }

    [Fact]
    public void The_hair_spray_colours_also_hair_that_is_only_put_on()
    {
        Guest guest = Party.Guest;
        ClothingPiece[] wardrobe = [.. World.Scenes.FindAll<Clothing>(includeInactive: true).Select(clothing => clothing.clothingType)];
        wardrobe.First(piece => piece is Hair).ApplyClothing(guest);
        SpriteRenderer worn = guest.Actor.Piece("hat").GetInChildren<SpriteRenderer>()!;
        Sprite? curls = worn.Sprite;
        var machine = World.Scenes.Find<HairMachine>()!;
        machine.StartMachine();
        stage.Wait(2.2f);
        Assert.Contains(worn.Color, machine.hairColors);
        Assert.NotEqual(curls, worn.Sprite);

        wardrobe.First(piece => piece is Hat).ApplyClothing(guest);
        Assert.Equal(Color.White, worn.Color);
    }

    [Fact]
    public void Whoever_leaves_the_disco_in_the_middle_finds_it_as_it_was()
    {
        var machine = World.Scenes.Find<EffectMachine>()!;
        float rate = machine._effects[0].Rate;
        machine.wheel.Value = 3;
        Disco.effectSliders[0].Value = 1;
        Disco.turntableLeft.pitchSlider.Value = 1;
        stage.Wait(2);
        Vector3[] places = [.. Party.currentSet.GameObject.Children.Select(piece => piece.Position)];
        Go("dress-up");
        stage.Wait(3.5f);
        Assert.Empty(Singing);
        Assert.All(Party.allCharacters, guest => Assert.False(guest.Animator.IsSet("Dancing")));
        Go("dance");
        stage.Wait(3.5f);
        Assert.Equal((rate, 0f, 0.5f), (machine._effects[0].Rate, Disco.effectSliders[0].Value, Disco.turntableLeft.pitchSlider.Value));
        Assert.All(Party.currentSet.GameObject.Children.Zip(places),
            piece => Assert.True(Vector3.Distance(piece.First.Position, piece.Second) < 0.01f, piece.First.Name));
    }

    [Fact]
    public void Nothing_changes_the_set_while_it_changes()
    {
        Set here = Party.currentSet;
        Party.ChangeSet(here);
        Assert.False(Party.IsChanging);
        Go("dress-up");
        stage.Wait(0.5f);
        Party.ChangeSet(here);
        stage.Wait(3.5f);
        Assert.Equal(("dress-up", false), (Party.currentSet.Name, here.GameObject.IsActive));
    }

    [Fact]
    public void The_selected_guest_goes_behind_the_curtain_and_comes_back()
    {
        Guest eldur = Party.allCharacters[2];
        Vector3 place = eldur.Position;
        eldur.SelectCharacter();
        Party.currentSet.selecetedCharacterPos = World.Scenes.Find("wheel");
        Party.ChangeSetWithCurtains(Party.currentSet);
        stage.Wait(2);
        Assert.False(Party.navigationUI.IsActive);
        Assert.NotEqual(place, eldur.Position);
        Party.LeaveOffscreenSet();
        stage.Wait(2);
        Assert.True(Party.navigationUI.IsActive);
        Assert.Equal(place, eldur.Position);
    }

    void Go(string set) => stage.Tap(Party.sets.Find(s => s.Name == set)!.navigationButton!);
}
