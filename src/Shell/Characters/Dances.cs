namespace Pao.Shell.Characters;

/// <summary>
/// Dancing: a bounce that each of three parts (steps, arms, head) joins or leaves, and three great moves. A beat is half a second.
/// </summary>
static class Dances
{
    const string Speed = "DanceSpeedMultiplier", Move = "DanceMove";

    static readonly Animation bounce = new Animation("bounce")
        .Scale("figure", Axis.Y, (0, 0.95f), (0.25f, 1.03f), (0.5f, 0.95f), (0.75f, 1.03f), (1, 0.95f))
        .Rotate("tail", (0, -20), (0.25f, 20), (0.5f, -20), (0.75f, 20), (1, -20)).Loop();

    static readonly Animation[] parts =
    [
        new Animation("steps")
            .Rotate("leg-near", (0, 0), (0.25f, -34), (0.5f, 0), (1, 0)).Rotate("leg-far", (0, 0), (0.5f, 0), (0.75f, 34), (1, 0))
            .Rotate("torso", (0, 0), (0.25f, -7), (0.5f, 0), (0.75f, 7), (1, 0))
            .Move("figure", Axis.X, (0, 0), (0.25f, 0.12f), (0.5f, 0), (0.75f, -0.12f), (1, 0)).Loop(),
        new Animation("arms")
            .Rotate("arm-near", (0, -60), (0.25f, -120), (0.5f, -60), (0.75f, -20), (1, -60))
            .Rotate("fore-arm-near", (0, -40), (0.25f, 10), (0.5f, -40), (0.75f, -90), (1, -40))
            .Rotate("arm-far", (0, 60), (0.25f, 20), (0.5f, 60), (0.75f, 120), (1, 60))
            .Rotate("fore-arm-far", (0, 40), (0.25f, 90), (0.5f, 40), (0.75f, -10), (1, 40)).Loop(),
        new Animation("nods").Rotate("head", (0, -6), (0.25f, 9), (0.5f, -6), (0.75f, 9), (1, -6)).Loop(),
    ];

    static readonly Animation[] greatMoves =
    [
        // Round and round.
        new Animation("twirl")
            .Scale("figure", Axis.X, (0, 1), (0.25f, -1), (0.5f, 1), (0.75f, -1), (1, 1))
            .Move("figure", Axis.Y, (0, 0), (0.25f, 0.2f), (0.5f, 0), (0.75f, 0.2f), (1, 0))
            .Rotate("arm-near", (0, -95)).Rotate("arm-far", (0, 95)).Rotate("leg-far", (0, 24)).Loop(),
        // The wave runs from hand to hand.
        new Animation("jelly")
            .Rotate("arm-near", (0, -80), (0.25f, -110), (0.5f, -80), (0.75f, -60), (1, -80))
            .Rotate("fore-arm-near", (0, 50), (0.25f, -50), (0.5f, 50), (1, 50))
            .Rotate("torso", (0, -8), (0.5f, 8), (1, -8)).Rotate("head", (0, 12), (0.5f, -12), (1, 12))
            .Rotate("arm-far", (0, 80), (0.25f, 60), (0.5f, 80), (0.75f, 110), (1, 80))
            .Rotate("fore-arm-far", (0, -50), (0.5f, -50), (0.75f, 50), (1, -50))
            .Rotate("leg-near", (0, -14)).Rotate("leg-far", (0, 14)).Loop(),
        // High kicks.
        new Animation("kicks")
            .Rotate("leg-far", (0, 0), (0.25f, 84), (0.5f, 0), (1, 0)).Rotate("leg-near", (0, 0), (0.5f, 0), (0.75f, -84), (1, 0))
            .Rotate("figure", (0, 0), (0.25f, 10), (0.5f, 0), (0.75f, -10), (1, 0))
            .Move("figure", Axis.Y, (0, 0), (0.25f, 0.16f), (0.5f, 0), (0.75f, 0.16f), (1, 0))
            .Rotate("arm-near", (0, -44)).Rotate("fore-arm-near", (0, 104)).Rotate("arm-far", (0, 44)).Rotate("fore-arm-far", (0, -104))
            .Loop(),
    ];

    public static void Teach(Animator animator, Func<Animation, Animation> own)
    {
        AnimatorState dance = animator.State("dance", own(bounce)).SpeedBy(Speed);
        dance.To("rest").Unless("Dancing").Fade(0.2f);
        for (int move = 1; move <= greatMoves.Length; move++)
        {
            dance.To($"dance-{move}").WhenEqual(Move, move).Fade(0.15f);
            AnimatorState great = animator.State($"dance-{move}", own(greatMoves[move - 1])).SpeedBy(Speed);
            great.To("dance").Unless("Dancing").Fade(0.1f);
            great.To("dance").WhenAbove(Move, move).Fade(0.1f);
            great.To("dance").WhenBelow(Move, move).Fade(0.1f);
        }

        for (int i = 0; i < parts.Length; i++)
        {
            string isWanted = Moves.DanceParts[i], name = parts[i].Name;
            animator.Layer(name);
            animator.State($"no {name}").To(name).When("Dancing").When(isWanted).WhenEqual(Move, 0).Fade(0.15f);
            AnimatorState part = animator.State(name, own(parts[i])).SpeedBy(Speed);
            part.To($"no {name}").Unless("Dancing").Fade(0.15f);
            part.To($"no {name}").Unless(isWanted).Fade(0.15f);
            part.To($"no {name}").WhenAbove(Move, 0).Fade(0.15f);
        }
    }
}
