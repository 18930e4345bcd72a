/*
 * Configures a one-shot burst of star sprites that fly out in random directions, slow down and
 * shrink away.
 */
namespace Pao.Games.Letters;

/// <summary>Small stars in the colours of paint.</summary>
static class Sparks
{
    /// <summary>
    /// Neither starts by itself nor loops, so the caller must play it for every burst.
    /// </summary>
    public static ParticleSystem Build(SceneBuilder scene, string name, GameKit kit) => scene.Add(name).Add(new ParticleSystem
    {
        Sprite = kit.stars.Sprite,
        Colors = [new(255, 224, 143), new(246, 184, 75), new(245, 142, 108), new(169, 214, 196)],
        PlaysByItself = false,
        Loops = false,
        Direction = (0, 360),
        Speed = (0.2f, 1.1f),
        Drag = 1.2f,
        Angle = (0, 360),
        Spin = (-160, 160),
        Lifetime = (0.6f, 1.3f),
        Size = (0.16f, 0.34f),
        SizeOverLife = [0.3f, 1, 0.8f, 0],
        SortingOrder = 9,
    });
}
