using Pao.Shell.Characters;

namespace Pao.Shell.Boot;

/// <summary>Nuli runs off with a new world behind him, and a snail that won't let go of his scarf.</summary>
static class ScarfChase
{
    const int Links = 6;

    /// <summary>Half the width of the paper, as far as things run on it, and how long they take from end to end.</summary>
    const float PaperEnd = 11, RoundTime = 2;

    public static void Build(SceneBuilder scene, GameObject parent)
    {
        GameObject stage = LoadingStage.Build(scene, "Scarf chase", parent);
        Artwork paper = scene.Draw("chase.svg", stage);
        GameObject runners = scene.Add("runners", stage);
        string[] followers = ["snail", "scarf-end", .. Enumerable.Range(1, Links).Reverse().Select(Link)];
        foreach (string piece in followers) paper.Piece(piece).SetParent(runners);

        Artwork nuli = Nuli.Draw(scene, runners);
        nuli.LocalPosition = new Vector3(3, -1.06f, 0);
        nuli.LocalScale = new Vector3(0.75f);
        nuli.GameObject.Add<AnimationPlayer>().Add(Nuli.Run);
        runners.Add<AnimationPlayer>().Add(BeDragged());

        LoadingStage.AddScreen<DefaultLoadingScreen>(stage, ComeIn(scene.Sound("patter")), Wait(paper), Leave(scene.Sound("patter-away")));
    }

    /// <summary>He runs into the old room; then the paper catches up with him.</summary>
    static Animation ComeIn(Clip steps) => new Animation("come in")
        .Move("runners", Axis.X, (0, -16), (0.55f, 0, Ease.OutSine))
        .Move("chase", Axis.X, (0, -21.6f), (0.12f, -21.6f), (0.7f, 0, Ease.InOutSine))
        .At(0, nameof(AudioSource.PlayOneShot), steps);

    static Animation Leave(Clip steps) => new Animation("leave")
        .Move("runners", Axis.X, (0, 0), (0.55f, 20.5f, Ease.InQuad))
        .Move("chase", Axis.X, (0, 0), (0.15f, 0), (0.7f, 21.6f, Ease.InOutSine))
        .At(0, nameof(AudioSource.PlayOneShot), steps);

    /// <summary>The meadow runs past below them.</summary>
    static Animation Wait(Artwork paper)
    {
        var pass = new Animation("wait");
        foreach (string plant in (string[])["tuft-1", "tuft-2", "tuft-3", "tuft-4"])
        {
            float toLeft = paper.Piece(plant).LocalPosition.X + PaperEnd, jump = toLeft / (2 * PaperEnd) * RoundTime;
            pass.Move(plant, Axis.X,
                (0, 0), (jump, -toLeft, Ease.Linear), (jump, 2 * PaperEnd - toLeft), (RoundTime, 0, Ease.Linear));
        }
        return pass;
    }

    /// <summary>A wave runs down the scarf, and the snail hops at its end.</summary>
    static Animation BeDragged()
    {
        const float round = 0.51f;
        const int steps = 8;
        var drag = new Animation("be dragged")
            .Rotate("wheel-1", (0, 0), (round, -720, Ease.Linear))
            .Rotate("wheel-2", (0, 0), (round, -720, Ease.Linear))
            .Move("snail", Axis.Y, (0, 0), (0.08f, 0.18f, Ease.OutSine), (0.16f, 0, Ease.InSine), (round, 0))
            .Rotate("snail", (0, 0), (0.08f, 5), (0.16f, 0), (round, 0))
            .Move("eye-1", Axis.Y, (0, 0), (0.12f, 0.1f), (0.25f, -0.05f), (round, 0))
            .Move("eye-2", Axis.Y, (0, 0), (0.17f, 0.1f), (0.3f, -0.05f), (round, 0))
            .Loop();
        for (int link = 0; link < Links; link++)
        {
            var heights = new Key<float>[steps + 1];
            var angles = new Key<float>[steps + 1];
            for (int i = 0; i <= steps; i++)
            {
                float time = round * i / steps, near = Height(link, time), far = Height(link + 1, time);
                heights[i] = (time, near, Ease.Linear);
                angles[i] = (time, MathHelper.ToDegrees(MathF.Atan((near - far) / 1.6f)), Ease.Linear);
            }
            drag.Move(Link(link + 1), Axis.Y, heights).Rotate(Link(link + 1), angles);
        }
        return drag;

        // Both ends are held.
        static float Height(int joint, float time) =>
            0.42f * MathF.Sin(MathF.PI * joint / Links) * MathF.Sin(MathF.Tau * (time / round - joint / 4f));
    }

    static string Link(int number) => $"scarf-{number}";
}
