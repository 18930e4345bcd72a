namespace Pao.Games.ChristmasRace;

public enum SoundType { Moving, Effect, Voice }

/// <param name="IsMotor">It comes out of the motor's mouth.</param>
public sealed record Sound(Clip clip, SoundType Type, bool IsMotor = false);

/// <param name="randomMirroring">Every second one looks the other way.</param>
public record ItemSprite(Sprite sprite, bool randomMirroring = false);

public sealed record RoadItemSprite(Sprite sprite, Sound collisionSound, bool randomMirroring = false) : ItemSprite(sprite, randomMirroring)
{
    /// <summary>What somebody in the way loses in a crash, and where they have it.</summary>
    public (Sprite Sprite, Vector2 Place)? Hat { get; init; }
}

/// <summary>How a button looks, and how under a finger.</summary>
public sealed record UIButton(Sprite normalSprite, Sprite hoverSprite);

/// <param name="tiling">The length of one tile, in world units.</param>
public sealed record EnvironmentTexture(Texture texture, float tiling);

public sealed record GroundMaterial(Color color);

/// <summary>Inactive things. A copy is left where a present was opened, or somebody thrown into the snow.</summary>
public sealed record CollisionEffects(GameObject hitObstaclePrefab, GameObject hitCollectiblePrefab);

/// <summary>What one race looks and sounds like.</summary>
public sealed class GamePackage
{
    public required UIButton playButton, replayButton;
    public required Sprite backgroundCard, finishLine, collectibleAccentEffect;
    public required EnvironmentTexture roadTexture;
    public required GroundMaterial groundMaterial;
    public required CollisionEffects collisionEffects;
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
