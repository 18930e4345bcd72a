namespace Pao.Racing;

/// <summary>The animals beside the road. Each tells a joke of two beats, and stays as it was left.</summary>
static class Animals
{
    /// <param name="Ribbon">Its colour on its sticker and at the finish.</param>
    /// <param name="Dear">The piece that it looks at while nobody comes by.</param>
    record Animal(CharacterType Type, Color Ribbon, Animation Rest, Animation Joke, Animation After, string? Dear = null);

    static readonly Animal[] all =
    [
        new(CharacterType.Sheep, new(0xEE, 0x9D, 0x98),
            Look("sheep-head", 5),
            new Animation("unravel").Sound(0, "sheep")
                .Rotate("sheep-thread", (0, 0), (0.2f, -20), (0.35f, 10), (0.5f, -24), (0.7f, 0))
                .Scale("sheep-thread", (0.3f, 1), (1.5f, 1.7f), (1.7f, 0))
                .Sound(0.35f, "unravel").Scale("sheep-wool", Axis.X, (0.35f, 1), (1.6f, 0, Ease.InQuad))
                .Show("sheep-wool", (0, true), (1.6f, false))
                .Move("sheep", Axis.Y, (1.6f, 0), (1.75f, 0.35f, Ease.OutQuad), (1.95f, 0, Ease.InQuad))
                .Rotate("sheep-head", (1.6f, 0), (1.9f, 24), (2.6f, 24), (2.9f, 0))
                // It stares, whoever comes by.
                .Sound(1.7f, "oh").At(1.7f, nameof(CharacterEyeController.DisableEyeControl))
                .At(4.2f, nameof(CharacterEyeController.EnableEyeControl))
                .Show("sheep-needles", (0, false), (2.7f, true), (4.2f, false)).Sound(2.7f, "knit")
                .Rotate("sheep-needles", Shake(2.7f, 4.2f, 12))
                .Show("sheep-jumper", (0, false), (2.8f, true)).Scale("sheep-jumper", Axis.Y, (2.8f, 0), (4.1f, 1))
                .Squash("sheep", 4.25f, 0.14f).Sound(4.3f, "sheep-proud"),
            Look("sheep-head", 9).Show("sheep-wool", (0, false)).Show("sheep-thread", (0, false)).Show("sheep-jumper", (0, true))),

        new(CharacterType.Hedgehog, new(0xF6, 0xB8, 0x4B),
            Look("hedgehog-head", 4),
            new Animation("sneeze").Sound(0, "sneeze")
                .Rotate("hedgehog-head", (0, 0), (0.5f, 26, Ease.OutQuad), (0.75f, 30), (0.85f, -22, Ease.OutQuad), (1.3f, 0))
                .Scale("hedgehog-body", Axis.Y, (0, 1), (0.7f, 1.16f), (0.85f, 0.8f), (1.1f, 1.05f), (1.3f, 1))
                .Scale("hedgehog-pins", (0.8f, 1), (1.5f, 3.4f, Ease.OutQuad)).Fade("hedgehog-pins", (0.8f, 1), (1.2f, 1), (1.5f, 0))
                .Sound(0.85f, "pins")
                .Show("hedgehog-buttons", (0, false), (2, true)).Move("hedgehog-buttons", Axis.Y, (2, 5), (2.6f, 0, Ease.InQuad))
                .Sound(2.55f, "buttons")
                .Squash("hedgehog-body", 2.6f, 0.16f).Rotate("hedgehog-head", (2.6f, 0), (2.8f, 20), (3.3f, 20), (3.6f, 0))
                .Sound(3, "pleased"),
            Look("hedgehog-head", 8).Fade("hedgehog-pins", (0, 0)).Show("hedgehog-buttons", (0, true))),

        new(CharacterType.Pig, new(0xB5, 0x60, 0x7A),
            new Animation("bathe").Move("pig-body", Axis.Y, (0, 0), (1, 0.06f), (2, 0)).Loop(),
            new Animation("dive").Sound(0, "pig")
                .Move("pig-body", Axis.Y, (0, 0), (0.3f, 0.5f, Ease.OutQuad), (0.7f, -1.75f, Ease.InQuad), (2, -1.75f),
                    (2.35f, 0.55f, Ease.OutQuad), (2.6f, 0, Ease.InQuad))
                .Sound(0.6f, "splash").Squash("pig-pot", 0.65f, 0.1f).Rotate("pig-pot", Shake(1.1f, 1.9f, 2.5f)).Sound(1.2f, "bubbles")
                .Show("pig-berry", (0, false), (1.5f, true)).Sound(2.05f, "pop").Squash("pig-pot", 2.1f, 0.14f).Sound(2.7f, "pig-proud")
                .Rotate("pig-body", (2.7f, 0), (2.9f, 9), (3.2f, -9), (3.5f, 0)),
            new Animation("berry").Move("pig-body", Axis.Y, (0, 0), (0.7f, 0.1f), (1.4f, 0)).Show("pig-berry", (0, true)).Loop()),

        new(CharacterType.Goose, new(0xA9, 0xD6, 0xC4),
            new Animation("grope").Rotate("goose-neck", (0, 0), (0.8f, 9), (1.6f, 0), (2.4f, -7), (3.2f, 0)).Loop(),
            new Animation("pull").Sound(0, "stretch")
                .Rotate("goose-neck", (0, 0), (0.5f, 34), (0.8f, 40), (0.95f, -6, Ease.OutBack), (1.2f, 0))
                .Scale("goose-neck", Axis.Y, (0, 1), (0.8f, 1.25f), (0.95f, 1))
                .Move("goose-sock", (0.8f, 0, 0), (1.15f, 1.1f, 0.9f, Ease.OutQuad), (1.5f, 0.95f, -1.9f, Ease.InQuad))
                .Rotate("goose-sock", (0.8f, 0), (1.5f, -330)).Sound(0.85f, "pop")
                .Squash("goose-body", 1.5f, 0.1f).Sound(1.7f, "honk").Rotate("goose-neck", (1.65f, 0), (1.8f, -14), (2.1f, 0))
                .Show("goose-sock-face", (0, false), (2.3f, true)).Sound(2.5f, "sock-honk")
                .Rotate("goose-sock", (2.4f, -330), (2.55f, -400), (2.75f, -352), (2.9f, -360), (2.901f, 0))
                .Move("goose-body", Axis.Y, (2.65f, 0), (2.8f, 0.5f, Ease.OutQuad), (3, 0, Ease.InQuad)),
            new Animation("friends").Rotate("goose-neck", (0, 0), (0.8f, -6), (1.6f, 0)).Move("goose-sock", (0, 0.95f, -1.9f))
                .Show("goose-sock-face", (0, true)).Loop()),

        new(CharacterType.Mouse, new(0x6A, 0xA6, 0xC4),
            Look("mouse-head", 5),
            new Animation("greet").Sound(0, "mouse")
                .Rotate("mouse-arm", (0, 0), (0.25f, 40), (1, 40), (1.3f, 60), (2.9f, 60), (3.2f, 0))
                .Move("mouse-hat", (0, 0, 0), (0.25f, 0, 0), (0.5f, 0.25f, 0.6f, Ease.OutBack), (1.1f, 0.25f, 0.6f), (1.4f, 0.1f, -0.85f))
                .Rotate("mouse-hat", (0.25f, 0), (0.5f, -24), (1.1f, -24), (1.4f, 8))
                .Scale("mouse-hat", (1.4f, 1), (1.6f, 0.8f), (1.8f, 0.8f), (1.95f, 0.5f), (2.2f, 0.5f), (2.35f, 0.2f), (2.6f, 0))
                .Sound(1.5f, "munch")
                .Scale("mouse-teeth", Axis.Y, (1.4f, 1), (1.5f, 0.4f), (1.65f, 1), (1.8f, 0.4f), (1.95f, 1), (2.1f, 0.4f), (2.25f, 1))
                .Scale("mouse-body", Axis.X, (1.5f, 1), (2.7f, 1.18f), (3, 1.12f)).Sound(2.9f, "burp").Squash("mouse-head", 2.9f, 0.12f),
            Look("mouse-head", 9).Scale("mouse-hat", (0, 0)).Scale("mouse-body", Axis.X, (0, 1.12f)),
            "mouse-hat"),

        new(CharacterType.Owl, new(0xAE, 0x94, 0xC2),
            new Animation("sleep").Scale("owl-body", Axis.Y, (0, 1), (1.6f, 1.03f), (3.2f, 1))
                .Rotate("owl-head", (0, 0), (1.6f, 4), (3.2f, 0)).Loop(),
            new Animation("turn").Sound(0, "owl")
                .Show("owl-shut", (0, false)).Show("owl-open", (0, true), (0.95f, false))
                .Scale("owl-open", (0, 0.4f), (0.2f, 1.2f), (0.35f, 1))
                .Scale("owl-head", Axis.X, (0.6f, 1), (0.95f, 0.15f, Ease.InQuad), (1.3f, 1, Ease.OutQuad), (1.5f, 0.15f, Ease.InQuad),
                    (1.7f, 1, Ease.OutQuad), (1.9f, 0.15f, Ease.InQuad), (2.1f, 1, Ease.OutBack))
                .Swap("owl-face", "owl-back", 0.95f, 1.5f, 1.9f)
                .Scale("owl-cap", Axis.X, (0.6f, 1), (2.1f, -1)).Sound(0.7f, "creak").Squash("owl", 2.15f, 0.07f).Sound(2.5f, "snore"),
            new Animation("sleep on").Show("owl-shut", (0, false)).Swap("owl-back", "owl-face")
                .Scale("owl-cap", Axis.X, (0, -1))
                .Scale("owl-body", Axis.Y, (0, 1), (1.6f, 1.03f), (3.2f, 1)).Loop()),
    ];

    public static GameObject Make(CharacterType type, ThingBuilder things, CollectibleItemBehaviour candy)
    {
        Animal animal = all[(int)type];
        string name = animal.Type.ToString().ToLowerInvariant();
        GameObject thing = things.Make(new TouchableCharacterBehaviour { isDepletable = true, characterCandyPrefab = candy },
            "animals", name, animal.Rest, animal.Joke, animal.After).GameObject;
        Sprite sticker = things.Scene.Sprite("Race/faces.svg", name);
        thing.Add(new CollectibleCharacterProperties
        {
            myType = type,
            myCharacterIndex = (int)type,
            myFontColor = animal.Ribbon,
            myRibbonSprite = sticker,
            myIconPrefab = MakeIcon(things, sticker),
        });
        GameObject? dear = animal.Dear is { } piece ? thing.FindAnywhere(piece) : null;
        CharacterEyeBehaviour[] eyes = [.. thing.SelfAndDescendants().Where(piece => piece.Name.StartsWith($"{name}-eye"))
            .Select(eye => eye.Add(new CharacterEyeBehaviour { myDefaultTarget = dear }))];
        thing.Add(new CharacterEyeController { myEyes = eyes });
        return thing;
    }

    static GameObject MakeIcon(ThingBuilder things, Sprite sticker)
    {
        GameObject icon = things.Scene.Add(sticker.Name, null);
        icon.IsActive = false;
        icon.Add(new SpriteRenderer { Sprite = sticker });
        icon.LocalScale = new Vector3(0.62f);
        return icon;
    }

    static Animation Look(string head, float degrees) =>
        new Animation("look").Rotate(head, (0, 0), (1.1f, degrees), (2.2f, 0), (3.4f, -degrees), (4.5f, 0)).Loop();

    static Key<float>[] Shake(float from, float to, float degrees)
    {
        const float pace = 0.09f;
        int times = (int)((to - from) / pace);
        return [.. Enumerable.Range(0, times + 1)
            .Select(i => new Key<float>(from + i * pace, i == 0 || i == times ? 0 : i % 2 == 0 ? degrees : -degrees))];
    }
}
