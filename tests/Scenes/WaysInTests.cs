/*
 * Fails when a game has neither a menu picture nor a door in a room, or when a level listed in
 * GooWorld.All has no scene.
 */
using Pao.Goos;
using Pao.Play;

namespace Pao.Tests;

public sealed class WaysInTests
{
    /// <summary>Whoever forgets the last step would find nothing wrong, and nothing new in the app.</summary>
    [Fact]
    public void Every_game_can_be_opened_and_every_level_of_a_map_played()
    {
        // The games are made in full by ToArray before HasDoor opens its first stage. Scenes that
        // share a folder count as one game.
        IEnumerable<string> games =
            from game in AllScenes.Games().Paths.Select(AllScenes.List().Make).DistinctBy(game => game.Folder).ToArray()
            where !File.Exists(Path.Combine(game.Folder, "menu.svg")) && !HasDoor(game)
            select $"{game.Name} has neither a menu.svg beside its class nor a prop that Opens<{game.GetType().Name}>()";
        IEnumerable<string> levels =
            from world in GooWorld.All
            from level in world.Levels
            where !Level.Exists(level.Scene)
            select $"{level.Scene} stands in GooWorld.All, and has no class in src/Goos/{world.Folder}";
        // The queries run only here, and both are gathered first, so one failure names everything
        // that is missing.
        string[] missing = [.. games, .. levels];
        Assert.True(missing.Length == 0, string.Join('\n', missing));
    }

    /// <summary>
    /// Opens one room after another until a door leads to the game. Each stage is closed before the
    /// next opens.
    /// </summary>
    static bool HasDoor(Scene game) => AllScenes.Rooms().Paths.Any(room =>
    {
        using var stage = new Stage(AllScenes.List());
        World.Scenes.Load(room);
        return Doors.Open.Any(way => way.Scene == game.Path);
    });
}
