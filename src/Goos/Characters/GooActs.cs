namespace Pao.Goos;

/// <summary>What a goo's body does by itself, by the names that the game asks for.</summary>
static class GooActs
{
    const string Skin = "Mesh", Eyes = "Eyes";

    public static readonly Animation[] All =
    [
        new Animation("idle").Set<GooSkin>(Skin, nameof(GooSkin.Squash), (0, 0), (0.7f, 0.06f), (1.5f, -0.05f), (2.2f, 0)),
        new Animation("idle_eyes")
            .Set<GooFace>(Eyes, nameof(GooFace.Glance), (0, 0), (0.25f, -1), (1.1f, -1), (1.4f, 1), (2.3f, 1), (2.6f, 0)),
        new Animation("selection")
            .Set<GooSkin>(Skin, nameof(GooSkin.Squash), (0, 0), (0.07f, 0.14f), (0.2f, -0.1f), (0.32f, 0.04f), (0.42f, 0)),
        new Animation("spider").Set<GooSkin>(Skin, nameof(GooSkin.Squash),
            (0, 0), (0.05f, -0.1f), (0.1f, 0.04f), (0.15f, -0.1f), (0.2f, 0.04f), (0.25f, -0.1f), (0.3f, 0.04f),
            (0.35f, -0.08f), (0.45f, 0)),
        Jump("happy_jump"),
        Jump("happy_call").At(0.12f, nameof(GooReactionScript.PlayHopSound)),
        Jump("roll").Rotate(Eyes, (0.12f, 0), (0.62f, -360, Ease.InOutQuad))
            .At(0.3f, nameof(GooReactionScript.FireOut)).At(0.56f, nameof(GooReactionScript.Poof)),
        new Animation("fallAnimation").Set<GooSkin>(Skin, nameof(GooSkin.Size), (0, 1), (0.9f, 0.05f, Ease.InQuad))
            .Set<GooSkin>(Skin, nameof(GooSkin.Squash), (0, 0), (0.2f, -0.2f), (0.9f, -0.1f)),
        new Animation("laugh")
            .Set<GooSkin>(Skin, nameof(GooSkin.Hop),
                (0, 0), (0.09f, 0.14f), (0.18f, 0), (0.27f, 0.12f), (0.36f, 0), (0.45f, 0.09f), (0.54f, 0))
            .Set<GooSkin>(Skin, nameof(GooSkin.Squash),
                (0, 0), (0.09f, -0.06f), (0.18f, 0.09f), (0.27f, -0.06f), (0.36f, 0.08f), (0.45f, -0.04f), (0.54f, 0.05f), (0.65f, 0)),
        new Animation("yawn").Set<GooSkin>(Skin, nameof(GooSkin.Squash), (0, 0), (0.9f, -0.14f), (1.4f, -0.12f), (1.8f, 0.08f), (2.2f, 0)),
        new Animation("sleep").Set<GooSkin>(Skin, nameof(GooSkin.Squash),
            (0, 0.06f), (1.3f, 0.1f, Ease.InOutSine), (2.8f, 0.02f, Ease.InOutSine), (3.2f, 0.06f)).Loop(),
    ];

    static Animation Jump(string name) => new Animation(name)
        .Set<GooSkin>(Skin, nameof(GooSkin.Hop), (0.12f, 0), (0.34f, 0.75f, Ease.OutQuad), (0.56f, 0, Ease.InQuad))
        .Set<GooSkin>(Skin, nameof(GooSkin.Squash),
            (0, 0), (0.12f, 0.16f), (0.2f, -0.12f), (0.5f, -0.06f), (0.6f, 0.18f), (0.75f, -0.05f), (0.85f, 0));
}
