namespace Pao.Games.ChristmasRace;

/// <summary>What flies about when the vehicle meets something. Inactive, to be copied.</summary>
static class Impact
{
    /// <summary>Over the vehicle.</summary>
    const int Order = 97;

    static readonly Color[] paper = [new(222, 91, 71), new(246, 184, 75), new(169, 214, 196), new(255, 247, 230)];

    public static CollisionEffects Build(SceneBuilder scene, GameKit kit) => new(Crash(scene, kit), Unwrapping(scene, kit));

    static GameObject Unwrapping(SceneBuilder scene, GameKit kit)
    {
        GameObject present = Add(scene, "unwrapped", null);
        Throw(present, kit.confetti.Sprite!, 22, (0.2f, 0.42f)).Colors = paper;
        Throw(Add(scene, "joy", present), kit.stars.Sprite!, 7, (0.3f, 0.55f)).Colors = paper;
        return present;
    }

    static GameObject Crash(SceneBuilder scene, GameKit kit)
    {
        GameObject snow = Add(scene, "thrown snow", null);
        Throw(snow, scene.Sprite("things.svg", "flake"), 44, (0.2f, 0.75f)).Speed = (3, 8);
        Throw(Add(scene, "dizzy", snow), kit.stars.Sprite!, 8, (0.35f, 0.6f)).Colors = [paper[1]];
        return snow;
    }

    static GameObject Add(SceneBuilder scene, string name, GameObject? parent)
    {
        GameObject made = scene.Add(name, parent);
        made.IsActive = parent is not null;
        return made;
    }

    static ParticleSystem Throw(GameObject from, Sprite piece, int count, Spread size) => from.Add(new ParticleSystem
    {
        Sprite = piece,
        SortingOrder = Order,
        Size = size,
        SingleBurst = count,
        Speed = (2.5f, 6.5f),
        Direction = (15, 165),
        Gravity = 9,
        Drag = 0.8f,
        Angle = (0, 360),
        Spin = (-300, 300),
        Lifetime = (0.7f, 1.3f),
        SizeOverLife = [0.6f, 1, 1, 0],
        Area = new Vector2(1.6f, 0.8f),
    });
}
