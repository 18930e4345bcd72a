/*
 * Makes the weather and light effects of the flight, which FlightScene asks for one by one.
 * Snowfall and eyelid are children of the camera and so stay in view, while the clouds are a layer
 * that scrolls by itself. Their sprites are borrowed by name from pieces of the drawings.
 */
namespace Pao.Games.Flight;

/// <summary>What falls, drifts and sparkles in front of the land.</summary>
sealed class Air(SceneBuilder scene, GameObject camera)
{
    /// <summary>
    /// Dusk has an alpha of 0, so the lid is still clear when it is switched on and darkens only as
    /// its alpha is raised.
    /// </summary>
    static readonly Color dusk = new(44, 52, 104, 0), cloud = new(255, 255, 255, 150);

    public GameObject AddClouds(Artwork places)
    {
        GameObject layer = scene.Add("clouds");
        layer.LocalPosition = new Vector3(0, 0, 1);
        // Body and scrolling sit on the layer, so the puffs move as one.
        layer.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, IsSmooth = true });
        layer.Add<ScrollingObjectBG>();
        // Puffs hang 7 apart, from -6 to 169. The fractions scatter height and size without
        // chance, so the sky is the same each time: number 2 is at x 8, at height 2.2 + 0.236 *
        // 2.6 = 2.81, scaled 1 + 0.764 * 1.4 = 2.07.
        for (int i = 0; i < 26; i++)
        {
            GameObject puff = scene.Add("cloud", layer);
            (puff.LocalPosition, puff.LocalScale) =
                (new Vector3(-6 + 7 * i, 2.2f + i * 0.618f % 1 * 2.6f, 0), new Vector3(1 + i * 0.382f % 1 * 1.4f));
            puff.Add(new SpriteRenderer { Sprite = places.Piece("cloud").Need<SpriteRenderer>().Sprite, Color = cloud });
        }
        return layer;
    }

    /// <summary>Blows towards the bird, as the land does.</summary>
    public void AddSnow(Artwork post)
    {
        GameObject above = scene.Add("snowfall", camera);
        above.LocalPosition = new Vector3(4, 6.5f, 8);
        // At 16 a second for 9 seconds, about 144 flakes are in the air at once.
        above.Add(new ParticleSystem
        {
            Sprite = Flake(post),
            Rate = 16,
            Lifetime = 9,
            StartsFull = true,
            Speed = (1.2f, 2.2f),
            Direction = (215, 240),
            Size = (0.07f, 0.2f),
            Sway = 1,
            Area = new Vector2(26, 1),
            Space = Space.Local,
            AlphaOverLife = [0.8f, 0.8f, 0.8f, 0],
        });
    }

    /// <summary>Shown once for each light that is taken.</summary>
    public ParticleSystem AddSparks(Artwork post, bool playsByItself = true) => scene.Add("sparks").Add(new ParticleSystem
    {
        Sprite = Flake(post),
        SingleBurst = 9,
        Duration = 1,
        PlaysByItself = playsByItself,
        Speed = (2, 4),
        Direction = (0, 360),
        Drag = 3,
        Lifetime = (0.4f, 0.7f),
        Size = (0.12f, 0.28f),
        Colors = [new(255, 224, 143), new(255, 247, 230)],
        SizeOverLife = [0.5f, 1, 0],
    });

    public SpriteRenderer AddEyelid(Artwork night)
    {
        GameObject lid = scene.Add("eyelid", camera);
        lid.LocalPosition = new Vector3(0, 0, 1);
        // The sky ends behind the hills, the lid must not.
        lid.LocalScale = new Vector3(1.6f);
        lid.IsActive = false;
        return lid.Add(new SpriteRenderer { Sprite = night.Piece("sky").Need<SpriteRenderer>().Sprite, Color = dusk });
    }

    /// <summary>
    /// FlightScene switches the piece itself off; its sprite can be used all the same.
    /// </summary>
    static Sprite Flake(Artwork post) => post.Piece("snow-puff").Need<SpriteRenderer>().Sprite!;
}
