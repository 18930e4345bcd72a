namespace Pao.Shell.Characters;

/// <summary>What a character does in their own way: each animation replaces the usual one of the same name.</summary>
static class Manners
{
    /// <summary>Goes on whatever else they do: wings, steam, the end of a scarf. It moves pieces that nothing else moves.</summary>
    public const string Always = "always";

    static readonly Dictionary<string, Animation[]> all = new()
    {
        // Curious, and always a little too fast for his scarf.
        ["nuli"] =
        [
            new Animation(Always).Rotate("scarf-end", (0, -4), (0.7f, 5), (1.5f, -3), (2.2f, 4), (3, -4)).Loop(),
            Moves.Walk(0.5f, 0.16f, 40),
        ],

        // The smallest has the largest boots, and stamps in them.
        ["pytt"] =
        [
            Moves.Breathe(1.7f).Rotate("leg-far", (0, 0), (1.1f, 0), (1.22f, 14), (1.3f, 0), (1.42f, 14), (1.5f, 0), (1.7f, 0)),
            Moves.Walk(0.36f, 0.26f, 52, 6),
            .. Moves.Seat(0.74f, 0.34f, 80),
        ],

        // A newt who knows that he is a dragon: chest out, tail high.
        ["eldur"] =
        [
            Moves.Breathe(3.2f).Rotate("torso", (0, 2), (1.6f, 5), (3.2f, 2)),
            Moves.Walk(0.46f, 0.12f, 58, 6),
        ],

        // She flies, dreamily, and never quite straight.
        ["silke"] =
        [
            new Animation(Always)
                .Scale("wing-near", Axis.X, (0, 1), (0.35f, 0.62f), (0.7f, 1), (0.95f, 0.82f), (1.3f, 1))
                .Scale("wing-far", Axis.X, (0, 1), (0.35f, 0.62f), (0.7f, 1), (0.95f, 0.82f), (1.3f, 1))
                .Rotate("wing-near", (0, 0), (0.35f, -9), (0.7f, 0), (1.3f, 0)).Rotate("wing-far", (0, 0), (0.35f, 9), (0.7f, 0), (1.3f, 0))
                .Loop(),
            Moves.Breathe(2.6f).Move("figure", Axis.Y, (0, 0), (0.35f, 0.2f), (1.3f, 0), (1.65f, 0.2f), (2.6f, 0))
                .Scale("shadow", (0, 1), (0.35f, 0.93f), (1.3f, 1), (1.65f, 0.93f), (2.6f, 1))
                .Rotate("leg-near", (0, -5), (1.3f, 5), (2.6f, -5)).Rotate("leg-far", (0, 4), (1.3f, -4), (2.6f, 4)),
            new Animation("walk")
                .Move("figure", Axis.Y, (0, 0.5f), (0.3f, 0.9f), (0.65f, 0.5f), (0.95f, 0.75f), (1.3f, 0.5f)).Scale("shadow", (0, 0.8f))
                .Rotate("figure", (0, -14), (0.65f, -9), (1.3f, -14)).Rotate("head", (0, 9))
                .Rotate("leg-near", (0, -34), (0.65f, -22), (1.3f, -34)).Rotate("leg-far", (0, -24), (0.65f, -36), (1.3f, -24))
                .Rotate("arm-near", (0, -24)).Rotate("arm-far", (0, 50), (0.65f, 62), (1.3f, 50)).Loop(),
            .. Moves.Seat(1.04f, 1, 66),
        ],

        // Under steam: everything in him goes by the clock, and joy boils over.
        ["rassel"] =
        [
            new Animation(Always).Rotate("needle", (0, 0), (0.4f, -22), (0.7f, -8), (1.5f, -60), (1.7f, -48), (2.4f, 0)).Loop(),
            Moves.Breathe(2).Move("tuft", Axis.Y, (0, 0), (1.5f, 0), (1.56f, 0.07f), (1.64f, 0), (1.7f, 0.05f), (1.78f, 0), (2, 0)),
            new Animation("walk")
                .Rotate("leg-near", (0, Moves.Step), (0.28f, -Moves.Step, Ease.Linear), (0.56f, Moves.Step, Ease.Linear))
                .Rotate("leg-far", (0, -Moves.Step), (0.28f, Moves.Step, Ease.Linear), (0.56f, -Moves.Step, Ease.Linear))
                .Rotate("arm-near", (0, -30), (0.28f, 30, Ease.OutBack), (0.56f, -30, Ease.OutBack)).Rotate("fore-arm-near", (0, 70))
                .Rotate("arm-far", (0, 30), (0.28f, -30, Ease.OutBack), (0.56f, 30, Ease.OutBack)).Rotate("fore-arm-far", (0, 56))
                .Rotate("torso", (0, -4), (0.28f, 4, Ease.OutBack), (0.56f, -4, Ease.OutBack))
                .Rotate("head", (0, 4), (0.28f, -4, Ease.OutBack), (0.56f, 4, Ease.OutBack))
                .Rotate("tail", (0, -30), (0.28f, 20), (0.56f, -30)).Loop(),
            new Animation("joy")
                .Move("tuft", Axis.Y, (0, 0), (0.1f, 0.3f), (0.2f, 0), (0.3f, 0.2f), (0.4f, 0))
                .Rotate("tuft", (0, 0), (0.1f, 9), (0.2f, 0), (0.3f, -9), (0.4f, 0))
                .Show("steam", (0, true), (0.3f, false)).Scale("steam", (0, 0.7f), (0.3f, 1.2f))
                .Rotate("nose", (0, 4), (0.2f, -4), (0.4f, 4)).Brows(0.14f).Loop(),
            new Animation("appetite").Rotate("", (0, 5)).Move("tuft", Axis.Y, (0, 0.25f)).Brows(0.16f).Scale("mouth", (0, 1.2f)),
            new Animation("sleep").Rotate("", (0, -9), (1.7f, -12), (3.4f, -9)).Show("steam", (0, false), (1.7f, true), (2.6f, false))
                .Scale("steam", (1.7f, 0.4f), (2.6f, 1)).Move("tuft", Axis.Y, (0, 0), (1.7f, 0.1f), (1.8f, 0), (3.4f, 0)).Loop(),
        ],

        // She strides like a queen, on knees that have their own mind.
        ["tirra"] =
        [
            Moves.Breathe(3).Rotate("neck", (0, 0)).Rotate("head", (0, 0), (0.9f, 5), (1.1f, -3), (2.2f, -3), (2.4f, 0), (3, 0)),
            Moves.Walk(1.1f, 0.2f, 16, 4)
                .Rotate("shin-near", (0, 0), (0.55f, -6), (0.8f, -58), (1.1f, 0))
                .Rotate("shin-far", (0, -6), (0.25f, -58), (0.55f, 0), (1.1f, -6)),
            new Animation("joy").Rotate("nose", (0, 12), (0.15f, 20), (0.3f, 12)).Rotate("", (0, 5), (0.3f, -5), (0.6f, 5)).Brows(0.1f)
                .Rotate("ear-near", (0, -10), (0.3f, 14), (0.6f, -10)).Rotate("tuft", (0, -8), (0.3f, 8), (0.6f, -8)).Loop(),
            new Animation("appetite").Rotate("", (0, 12)).Rotate("nose", (0, 20)).Brows(0.12f),
            .. Moves.Seat(3.05f, 3.05f, 0).Select(seat => seat
                .Rotate("leg-near", (0, -76)).Rotate("shin-near", (0, 162)).Rotate("leg-far", (0, -70)).Rotate("shin-far", (0, 158))),
        ],

        // Large, slow and careful, because of the bird who lives in his hair.
        ["dovre"] =
        [
            new Animation(Always).Move("lodger", Axis.Y, (0, 0), (1, 0), (1.1f, 0.16f), (1.2f, 0), (1.3f, 0.16f), (1.4f, 0), (4, 0))
                .Scale("lodger", Axis.X, (0, 1), (1.08f, 1), (1.1f, -1), (2.8f, -1), (2.82f, 1), (4, 1)).Loop(),
            Moves.Breathe(4.4f),
            Moves.Walk(0.95f, 0.12f, 16, 4),
            .. Moves.Seat(0.34f, 0.1f, 24),
        ],
    };

    public static Animation[] Of(string name) => all.GetValueOrDefault(name, []);
}
