namespace Pao.Games.Letters;

/// <summary>Small stars in the colours of paint.</summary>
static class Sparks
{
    public static ParticleSystem Build(SceneBuilder scene, string name, GameKit kit) => scene.Add(name).Add<ParticleSystem>(p =>
    {
        p.Sprite = kit.stars.Sprite;
        p.Colors = [new(255, 224, 143), new(246, 184, 75), new(245, 142, 108), new(169, 214, 196)];
        (p.PlaysByItself, p.Loops) = (false, false);
        (p.Direction, p.Speed, p.Drag) = ((0, 360), (0.2f, 1.1f), 1.2f);
        (p.Angle, p.Spin) = ((0, 360), (-160, 160));
        (p.Lifetime, p.Size, p.SizeOverLife) = ((0.6f, 1.3f), (0.16f, 0.34f), [0.3f, 1, 0.8f, 0]);
        p.SortingOrder = 9;
    });
}
