namespace Pao.Games.ChristmasRace;

public enum SoundType { Moving, Effect, Voice }

/// <param name="IsMotor">It comes out of the motor's mouth.</param>
public sealed record Sound(Clip Clip, SoundType Type, bool IsMotor = false);

/// <param name="RandomMirroring">Every second one looks the other way.</param>
public record ItemSprite(Sprite Sprite, bool RandomMirroring = false);

public sealed record RoadItemSprite(Sprite Sprite, Sound CollisionSound, bool RandomMirroring = false) : ItemSprite(Sprite, RandomMirroring)
{
    /// <summary>What somebody in the way loses in a crash, and where they have it.</summary>
    public (Sprite Sprite, Vector2 Place)? Hat { get; init; }
}

/// <summary>What one race looks and sounds like.</summary>
public sealed class GamePackage
{
    public required Sprite finishLine, collectibleAccentEffect;
    public required RoadItemSprite[] collectibleSprites, obstacleSprites;
    public required ItemSprite[] decorationSprites;
    public required SoundCollection soundCollection;

    /// <summary>Inactive things. One of each is over the road for the whole race.</summary>
    public required GameObject[] weatherEffects;
}

public sealed class SoundCollection
{
    public required Sound forwardMovement, sidewaysMovement, endFanfare;
    public required Sound[] startVoice, endVoice, collisionVoice, collectVoice;
}
