using Pao.Shell.Characters;

namespace Pao.Tests;

public sealed class CharacterTests
{
    public static TheoryData<string> Everybody => [.. Cast.Names];

    static Stage Meet(string name, out Character character)
    {
        Character? met = null;
        Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            met = scene.Character(name);
        });
        character = met!;
        return stage;
    }

    [Fact]
    public void A_misspelt_name_is_one_error_that_names_everybody()
    {
        using Stage stage = Meet("pyt", out _);
        Assert.Contains("nuli, pytt, eldur", Assert.Single(stage.TakeErrors()));
    }

    /// <summary>A piece, a sound or a movement that somebody lacks is an error in the log, which the stage doesn't let pass.</summary>
    [Theory, MemberData(nameof(Everybody))]
    public void Everybody_can_feel_say_and_do_everything(string name)
    {
        using Stage stage = Meet(name, out Character character);
        Assert.Empty(DrawingCheck.Mistakes(AppFiles.PathOf($"Shell/Characters/{name}.svg")));
        foreach (Feeling feeling in Enum.GetValues<Feeling>())
        {
            character.Show(feeling, aloud: true);
            stage.Wait(0.3f);
            Assert.Single(Shown(character, "eyes"));
            Assert.Single(Shown(character, "mouth"));
        }
        character.Show(Feeling.Calm);
        foreach (Line line in Enum.GetValues<Line>()) character.Say(line);

        Action[] acts =
        [
            character.Wave, character.Clap, character.Cheer, character.Nod, character.ShakeHead, character.Jump, character.Sit,
            character.Sleep, () => character.Eat(), () => character.PointAt(new Vector3(-3, 2, 0)), () => character.WalkTo(1),
            .. Enumerable.Range(0, 4).Select(move => (Action)(() => character.Dance(1.5f, move))),
            .. Enumerable.Range(1, (int)character.Animator.Get("NumOfPoses")).Select(pose => (Action)(() => character.Pose(pose))),
        ];
        foreach (Action act in acts)
        {
            act();
            stage.Wait(0.4f);
        }
        character.Rest();
        stage.Wait(2);
        Assert.Equal("rest", character.Animator.CurrentState);
        Assert.Equal(0, character.Piece("arm-far").LocalAngle, 6f);
    }

    [Fact]
    public void The_mouth_moves_for_as_long_as_the_clip_sounds()
    {
        using Stage stage = Meet("nuli", out Character nuli);
        Clip hum = Clip.FromSamples([.. Enumerable.Range(0, Mixer.Rate).Select(i => 0.3f * MathF.Sin(i * 0.05f))]);
        nuli.Say(hum);
        stage.Wait(0.5f);
        Assert.True(nuli.IsTalking);
        Assert.Equal("mouth-laugh", Assert.Single(Shown(nuli, "mouth")).Name);
        stage.Wait(0.6f);
        Assert.False(nuli.IsTalking);
        Assert.Equal("mouth-smile", Assert.Single(Shown(nuli, "mouth")).Name);
        nuli.Show(Feeling.Joy);
        Assert.Equal(1, Assert.Single(Shown(nuli, "mouth")).LocalScale.Y);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Who_explains_a_game_only_moves_for_a_child_that_taps_and_says_hello_later(bool withGamesVoice)
    {
        using Stage stage = Meet("nuli", out Character nuli);
        AudioSource mouth = nuli.Need<AudioSource>(), game = new GameObject("game").Add<AudioSource>();
        Friend friend = nuli.GameObject.Add<Friend>();
        var rules = new Clip(Mixer.Rate);
        if (withGamesVoice)
        {
            game.PlayOneShot(rules);
            nuli.face.Speak(game);
        }
        else nuli.Say(rules);
        friend.Answer();
        friend.Answer();
        Assert.Equal((!withGamesVoice, withGamesVoice ? null : rules), (mouth.IsPlaying, mouth.Clip));
        for (int taps = 0; taps < 3 && mouth.Clip != nuli.voice["hello"]; taps++)
        {
            stage.Wait(3);
            friend.Answer();
        }
        Assert.Equal(nuli.voice["hello"], mouth.Clip);
    }

    [Fact]
    public void A_walk_arrives_and_a_newer_one_replaces_it()
    {
        using Stage stage = Meet("nuli", out Character nuli);
        Routine first = nuli.WalkTo(9);
        stage.Wait(0.5f);
        Assert.Equal("walk", nuli.Animator.CurrentState);
        Assert.InRange(nuli.Position.X, 0.5f, 3);

        Routine second = nuli.WalkTo(-1);
        stage.Wait(0.3f);
        Assert.True(first.IsDone);
        Assert.False(nuli.LooksRight);
        stage.Wait(3);
        Assert.True(second.IsDone);
        Assert.Equal((-1, "rest"), (nuli.Position.X, nuli.Animator.CurrentState));
    }

    [Fact]
    public void A_passing_feeling_gives_way_to_the_usual_one()
    {
        using Stage stage = Meet("nuli", out Character nuli);
        nuli.Show(Feeling.Sadness);
        nuli.Show(Feeling.Joy, 0.5f);
        stage.Wait(0.4f);
        Assert.Equal(Feeling.Joy, nuli.Feeling);
        stage.Wait(0.2f);
        Assert.Equal(Feeling.Sadness, nuli.Feeling);
    }

    [Fact]
    public void A_copy_lives_by_itself()
    {
        using Stage stage = Meet("dovre", out Character dovre);
        Character twin = dovre.GameObject.Copy().Need<Character>();
        twin.Show(Feeling.Surprise);
        twin.WalkTo(2);
        stage.Wait(0.4f);
        Assert.Equal("eyes-wide", Assert.Single(Shown(twin, "eyes")).Name);
        Assert.Equal("eyes-open", Assert.Single(Shown(dovre, "eyes")).Name);
        Assert.True(twin.Position.X > 0.3f);
        Assert.Equal((0, "rest"), (dovre.Position.X, dovre.Animator.CurrentState));
    }

    [Fact]
    public void The_eyes_follow_a_finger_also_after_a_pirouette()
    {
        using Stage stage = Meet("nuli", out Character nuli);
        GameObject features = nuli.Piece("face");
        stage.Press(1900, 540);
        nuli.facing.LocalScale = nuli.facing.LocalScale with { X = 0 };
        stage.Frame(2);
        nuli.Face(right: true);
        stage.Wait(1);
        float right = features.LocalPosition.X;
        stage.MoveTo(20, 540);
        stage.Wait(1);
        Assert.True(features.LocalPosition.X < right - 0.05f);
    }

    [Theory, MemberData(nameof(Everybody))]
    public void One_hat_fits_all(string name)
    {
        using Stage stage = Meet(name, out Character character);
        var hat = new Sprite { Texture = Texture.White, Size = new Vector2(3, 1), Pivot = new Vector2(0.5f, 0) };
        character.Wear("hat", hat, 1.1f);
        character.DyeHair(Color.Red);
        stage.Frame();
        BoundingBox worn = character.Piece("hat").GetInChildren<SpriteRenderer>()!.Bounds,
            skull = character.Piece("skull").Need<SpriteRenderer>().Bounds;
        Assert.Equal((skull.Max.X - skull.Min.X) * 1.1f, worn.Max.X - worn.Min.X, 0.05f);
        Assert.InRange(worn.Min.Y, skull.Max.Y - 0.6f, skull.Max.Y + 0.6f);
    }

    static IEnumerable<GameObject> Shown(Character character, string group) =>
        character.Piece(group).Children.Where(piece => piece.IsActive);
}
