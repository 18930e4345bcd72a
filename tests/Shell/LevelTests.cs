/*
 * Checks the choice of levels and the paged intro in small scenes built by code. AddLevels hangs
 * four locked, numbered buttons under a shelf, and State turns them into one line of text, so that
 * a whole screen is compared at once. Progress lives in Preferences, which outlast a stage, so
 * Dispose clears them before the next test case runs.
 */
namespace Pao.Tests;

public sealed class LevelTests : IDisposable
{
    static readonly Sprite locked = Look("locked"), active = Look("active"), completed = Look("completed");

    public void Dispose() => Preferences.DeleteAll();

    static Sprite Look(string name) => new() { Name = name, Texture = Texture.White, Size = Vector2.One };

    static LevelController AddLevels(SceneBuilder scene)
    {
        GameObject shelf = scene.AddScreen();
        for (int i = 0; i < 4; i++)
        {
            GameObject button = scene.AddRect(shelf, "level", new Vector2(100)).GameObject;
            button.Add(new Image { Sprite = locked });
            button.Add(new Button { Interactable = false });
            scene.Add("number", button).Add<Label>();
        }
        return scene.Add(new LevelController
        {
            gameName = "gears",
            parentOfLevelButtons = shelf,
            buttonLockedSpr = locked,
            buttonActiveSpr = active,
            buttonCompletedSpr = completed,
        });
    }

    /// <summary>
    /// Gives for example "1 completed!, 2 locked", with the exclamation mark for a button that can
    /// be pressed. The number is read from the first child, so AddLevels must not put another child
    /// before it.
    /// </summary>
    static string State(LevelController levels) => string.Join(", ", levels.parentOfLevelButtons.Children.Select(button =>
        $"{button.Children[0].Need<Label>().Text} {button.Need<Image>().Sprite!.Name}{(button.Need<Button>().Interactable ? "!" : "")}"));

    [Theory]
    [InlineData(0, "1 active!, 2 locked, 3 locked, 4 locked")]
    [InlineData(2, "1 completed!, 2 completed!, 3 active!, 4 locked")]
    [InlineData(9, "1 completed!, 2 completed!, 3 completed!, 4 completed!")]
    public void Completed_levels_and_the_next_one_can_be_played(int count, string state)
    {
        // Stored before the stage opens, because the buttons are compared right after that. With 2
        // stored, levels 1 and 2 are completed and 3 is active; 9 is more than the four buttons
        // and completes them all.
        Preferences.SetInt("gears_LevelsUnlocked", count);
        LevelController levels = null!;
        using Stage stage = Stage.Open(scene => levels = AddLevels(scene));
        Assert.Equal((state, "gears"), (State(levels), LevelController.GameName));

        levels.ResetProgress();
        Assert.Equal("1 active!, 2 locked, 3 locked, 4 locked", State(levels));
        // The default of -1 tells a stored 0 from a missing key, so the reset has to write the
        // value.
        Assert.Equal(0, Preferences.GetInt("gears_LevelsUnlocked", -1));
    }

    [Fact]
    public void An_intro_is_leafed_through_or_skipped_and_ends_in_the_game()
    {
        IntroOutroBase intro = null!;
        GameObject skip = null!;
        using Stage stage = Stage.Open(scene =>
        {
            skip = scene.Add("skip");
            skip.IsActive = false;
            intro = scene.Add(new IntroOutroBase
            {
                scenes = [scene.Add("hello"), scene.Add("watch"), scene.Add("game")],
                skipButton = skip,
            });
        });
        // Assert.Single fails for two active pages as well as for none, so reading the name also
        // checks that the pages exclude one another.
        string Page() => Assert.Single(intro.scenes, page => page.IsActive).Name;

        stage.Wait(0.9f);
        // Hidden after 0.9 seconds and shown after 1.1: the two checks enclose the moment when the
        // skip button appears.
        Assert.Equal(("hello", false), (Page(), skip.IsActive));
        stage.Wait(0.2f);
        Assert.True(skip.IsActive);
        intro.NextScene();
        Assert.Equal("watch", Page());
        intro.StartGame();
        Assert.Equal("game", Page());
    }

    [Fact]
    public void A_child_that_taps_on_stays_in_the_game()
    {
        IntroOutroBase intro = null!;
        using Stage stage = Stage.Open(scene => intro = scene.Add(new IntroOutroBase { scenes = [scene.Add("hello"), scene.Add("game")] }));
        // Three steps for two pages: the first reaches the game, and the others must neither run
        // past the end nor wrap round to hello.
        for (int i = 0; i < 3; i++) intro.NextScene();
        Assert.Equal([false, true], intro.scenes.Select(page => page.IsActive));
    }
}
