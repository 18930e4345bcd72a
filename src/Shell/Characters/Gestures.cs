namespace Pao.Shell.Characters;

/// <summary>What arms and head can do whatever the rest of the body is at.</summary>
static class Gestures
{
    const string Free = "free";

    static readonly (string Trigger, Animation Gesture)[] all =
    [
        ("Wave", new Animation("wave")
            .Rotate("arm-near", (0, 0), (0.2f, -84), (1.4f, -84), (1.7f, 0))
            .Rotate("fore-arm-near", (0, 0), (0.2f, -90), (0.38f, -30), (0.56f, -90), (0.74f, -30), (0.92f, -90), (1.1f, -30), (1.28f, -80),
                (1.7f, 0))
            .Rotate("head", (0, 0), (0.25f, 7), (1.3f, 7), (1.6f, 0))),
        ("Clap", new Animation("clap")
            .Rotate("arm-near", (0, 0), (0.15f, 60), (1.3f, 60), (1.5f, 0)).Rotate("arm-far", (0, 0), (0.15f, -65), (1.3f, -65), (1.5f, 0))
            .Beat("fore-arm-near", 52, 8).Beat("fore-arm-far", -54, -10)
            .Rotate("head", (0, 0), (0.2f, 5), (0.5f, -3), (0.8f, 5), (1.1f, -3), (1.4f, 0))),
        ("Yes", new Animation("nod")
            .Rotate("head", (0, 0), (0.14f, -12), (0.3f, 4), (0.46f, -12), (0.62f, 4), (0.8f, 0))),
        ("No", new Animation("shake head")
            .Rotate("head", (0, 0), (0.1f, -4), (0.9f, -4), (1, 0))
            .Move("face", Axis.X, (0, 0), (0.14f, -0.2f), (0.32f, 0.14f), (0.5f, -0.2f), (0.68f, 0.14f), (0.9f, 0))
            .Move("nose", Axis.X, (0, 0), (0.14f, -0.14f), (0.32f, 0.1f), (0.5f, -0.14f), (0.68f, 0.1f), (0.9f, 0))),
        ("Cheer", new Animation("cheer")
            .Move("figure", Axis.Y, (0, 0), (0.1f, 0), (0.28f, 0.8f, Ease.OutQuad), (0.46f, 0, Ease.InQuad), (0.54f, 0),
                (0.72f, 0.8f, Ease.OutQuad), (0.9f, 0, Ease.InQuad), (1.3f, 0))
            .Scale("figure", Axis.Y, (0, 1), (0.1f, 0.88f), (0.2f, 1.06f), (0.46f, 1), (0.52f, 0.88f), (0.64f, 1.06f), (0.9f, 1),
                (0.97f, 0.9f), (1.1f, 1))
            .Rotate("arm-near", (0, 0), (0.12f, 20), (0.28f, -135), (1, -120), (1.3f, 0))
            .Rotate("arm-far", (0, 0), (0.12f, -20), (0.28f, 135), (1, 120), (1.3f, 0))
            .Rotate("leg-near", (0, 0), (0.28f, -24), (0.46f, 0), (0.72f, -24), (0.9f, 0))
            .Rotate("leg-far", (0, 0), (0.28f, 24), (0.46f, 0), (0.72f, 24), (0.9f, 0))),
        ("Eat", new Animation("eat")
            .Rotate("arm-near", (0, 0), (0.35f, 148), (0.6f, 148), (0.9f, 0))
            .Rotate("fore-arm-near", (0, 0), (0.35f, 36), (0.6f, 36), (0.9f, 0))
            .Rotate("head", (0, 0), (0.3f, 4), (0.5f, -5), (0.9f, 0))),
    ];

    /// <summary>Holds the arm still, which <see cref="Character.PointAt"/> aims.</summary>
    static readonly Animation point = new Animation("point").Rotate("arm-far", (0, 0)).Rotate("fore-arm-far", (0, 0))
        .Rotate("head", (0, 4));

    static readonly Animation munch = new Animation("munch")
        .Rotate("head", (0, 0), (0.16f, -4), (0.32f, 0)).Rotate("arm-near", (0, 14)).Rotate("fore-arm-near", (0, 60)).Loop();

    /// <summary>Hands meet five times.</summary>
    static Animation Beat(this Animation animation, string arm, float closed, float open)
    {
        var keys = new List<Key<float>> { (0, 0), (0.15f, open) };
        for (int clap = 0; clap < 5; clap++) keys.AddRange([(0.25f + 0.22f * clap, closed, Ease.InQuad), (0.36f + 0.22f * clap, open)]);
        keys.Add((1.5f, 0));
        return animation.Rotate(arm, [.. keys]);
    }

    /// <summary>The far arm is painted behind the body, where nobody sees what its hand does.</summary>
    public static AnimatorState FarArmInFront(this AnimatorState state) => state
        .OnEnter(static layer => Find(layer, "arm-far").SiblingIndex = int.MaxValue)
        .OnLeave(static layer => Find(layer, "arm-far").SiblingIndex = Find(layer, "body").SiblingIndex);

    static GameObject Find(AnimatorLayer layer, string piece) => layer.Animator.GameObject.FindAnywhere(piece)!;

    public static void Teach(Animator animator, Func<Animation, Animation> own)
    {
        animator.Layer("gestures");
        AnimatorState free = animator.State(Free);
        foreach ((string trigger, Animation gesture) in all)
        {
            AnimatorState made = animator.State(gesture.Name, own(gesture));
            if (trigger == "Clap") made.FarArmInFront();
            if (trigger == "Eat") made.To("munch").AtEnd().When("Eating").Fade(0.1f);
            made.To(Free).Fade(0.2f);
            animator.FromAnyTo(gesture.Name).When(trigger).Fade(0.08f);
        }
        animator.State("munch", own(munch)).To(Free).Unless("Eating").Fade(0.2f);
        animator.State("point", own(point)).FarArmInFront().To(Free).Unless("Pointing").Fade(0.2f);
        free.To("point").When("Pointing").Fade(0.1f);
    }
}
