using System.IO.Enumeration;

namespace Pao.Goos;

/// <summary>What a scene sounds like.</summary>
/// <param name="sceneName">A * in it stands for anything.</param>
/// <param name="primaryMusicClip">A file.</param>
/// <param name="secondaryMusicClip">Another, as long and as fast, which is heard while Grumlo is near.</param>
/// <param name="echoes">Between stone walls voices do.</param>
public sealed record MusicConfig(string sceneName, string primaryMusicClip, string? secondaryMusicClip = null, bool echoes = false)
{
    static readonly string[] homesOfGrumlo =
        ["beach_chase", "castle_13", "castle_14", "castle_15", "castle_chase", "hybrid_09", "hybrid_chase"];

    static readonly MusicConfig[] sceneMusicConfigurations =
    [
        new("*", Song("Journey", "road-song")),
        new("goo_*", Song("Meadow", "meadow")),
        .. from world in GooWorld.All
           from level in world.Levels
           select new MusicConfig(level.Scene, Song(world.Folder, "bath-song"),
               homesOfGrumlo.Contains(level.Scene) ? Song(world.Folder, "grumlo") : null, world.State == LevelConfigScript.State.Castle),
    ];

    /// <summary>The last one that fits.</summary>
    public static MusicConfig Of(string scene) => sceneMusicConfigurations.Last(
        music => FileSystemName.MatchesSimpleExpression(music.sceneName, scene, ignoreCase: false));

    static string Song(string folder, string name) => Path.Combine("Goos", folder, "songs", name + ".ogg");
}
