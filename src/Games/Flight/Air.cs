namespace Pao.Games.Flight;

/// <summary>What falls, drifts and sparkles in front of the land.</summary>
sealed class Air(SceneBuilder scene, GameObject camera)
{
    static readonly Color dusk = new(44, 52, 104, 0), cloud = new(255, 255, 255, 150);

    public GameObject AddClouds(Artwork places)
    {
        GameObject layer = scene.Add("clouds");
        layer.LocalPosition = new Vector3(0, 0, 1);
        layer.Add<Rigidbody2D>(b => (b.Kind, b.IsSmooth) = (BodyKind.Kinematic, true));
        layer.Add<ScrollingObjectBG>();
        for (int i = 0; i < 26; i++)
        {
            GameObject puff = scene.Add("cloud", layer);
            (puff.LocalPosition, puff.LocalScale) =
                (new Vector3(-6 + 7 * i, 2.2f + i * 0.618f % 1 * 2.6f, 0), new Vector3(1 + i * 0.382f % 1 * 1.4f));
            puff.Add<SpriteRenderer>(r => (r.Sprite, r.Color) = (places.Piece("cloud").Need<SpriteRenderer>().Sprite, cloud));
        }
        return layer;
    }

    /// <summary>Blows towards the bird, as the land does.</summary>
    public void AddSnow(Artwork post)
    {
        GameObject above = scene.Add("snowfall", camera);
        above.LocalPosition = new Vector3(4, 6.5f, 8);
        above.Add<ParticleSystem>(p =>
        {
            p.Sprite = Flake(post);
            p.Rate = 16;
            p.Lifetime = 9;
            p.StartsFull = true;
            p.Speed = (1.2f, 2.2f);
            p.Direction = (215, 240);
            p.Size = (0.07f, 0.2f);
            p.Sway = 1;
            p.Area = new Vector2(26, 1);
            p.Space = Space.Local;
            p.AlphaOverLife = [0.8f, 0.8f, 0.8f, 0];
        });
    }

    /// <summary>Shown once for each light that is taken.</summary>
    public ParticleSystem AddSparks(Artwork post, bool playsByItself = true) => scene.Add("sparks").Add<ParticleSystem>(p =>
    {
        p.Sprite = Flake(post);
        p.Rate = 0;
        p.Burst = 9;
        p.Duration = 1;
        p.Loops = false;
        p.PlaysByItself = playsByItself;
        p.Speed = (2, 4);
        p.Direction = (0, 360);
        p.Drag = 3;
        p.Lifetime = (0.4f, 0.7f);
        p.Size = (0.12f, 0.28f);
        (p.Colors, p.SizeOverLife) = ([new(255, 224, 143), new(255, 247, 230)], [0.5f, 1, 0]);
    });

    public SpriteRenderer AddEyelid(Artwork night)
    {
        GameObject lid = scene.Add("eyelid", camera);
        lid.LocalPosition = new Vector3(0, 0, 1);
        // The sky ends behind the hills, the lid must not.
        lid.LocalScale = new Vector3(1.6f);
        lid.IsActive = false;
        return lid.Add<SpriteRenderer>(r => (r.Sprite, r.Color) = (night.Piece("sky").Need<SpriteRenderer>().Sprite, dusk));
    }

    static Sprite Flake(Artwork post) => post.Piece("snow-puff").Need<SpriteRenderer>().Sprite!;
}
