namespace Pao.Games.Torch;

/// <summary>What happens in the long bed, from the left to the right of it.</summary>
static class BedActs
{
    public const string Waiting = "waiting", Snores = "snores";

    public const int Spiders = 5;

    /// <summary>Until the last one has fallen asleep, in the middle of the song.</summary>
    const float Dozing = 10;

    static readonly Animation sing = Sing();

    static readonly Animation doze = Doze();

    static readonly Animation sleep = Sleep();

    public static void Teach(Animator bed)
    {
        bed.Parameter(ShowStarsInPogressbar.Singing);
        bed.State(Waiting, MouthsShut(new Animation("empty")
            .Show(Snores, (0, false))).Lasts(1).Loop()).To(sing.Name).When(ShowStarsInPogressbar.Singing).Fade(0.1f);
        bed.State(sing.Name, sing).To(doze.Name).Unless(ShowStarsInPogressbar.Singing).Fade(0.2f);
        bed.State(doze.Name, doze).To(sleep.Name).AtEnd().Fade(0.4f);
        bed.State(sleep.Name, sleep);
    }

    static Animation Sing()
    {
        var song = new Animation("sing").Rotate("", (0, -1.5f), (0.5f, 1.5f), (1, -1.5f));
        for (int i = 1; i <= Spiders; i++)
            song.Rotate($"sleeper-{i}", (0, -9), (0.5f, 9), (1, -9))
                .Scale($"mouth-{i}", Axis.Y, (0, 0.4f), (0.15f + 0.03f * i, 1.4f), (0.45f, 0.4f), (0.65f + 0.03f * i, 1.4f), (1, 0.4f));
        return song.Loop();
    }

    /// <summary>One after the other nods off. The smallest holds out longest.</summary>
    static Animation Doze()
    {
        var dozing = new Animation("doze");
        int[] order = [2, 5, 1, 4, 3];
        for (int place = 0; place < Spiders; place++)
        {
            int spider = order[place];
            float nod = 2 + 1.6f * place;
            var sway = new List<Key<float>>();
            var mouth = new List<Key<float>>();
            for (float t = 0; t < nod - 0.8f; t += 1)
            {
                sway.AddRange([(t, -6), (t + 0.5f, 6)]);
                mouth.AddRange([(t, 0.4f), (t + 0.4f, 1.3f)]);
            }
            dozing.Rotate($"sleeper-{spider}",
                [.. sway, (nod, 0), (nod + 0.5f, 13, Ease.InQuad), (nod + 0.7f, 2), (nod + 1.3f, 15, Ease.InOutSine)])
                .Scale($"mouth-{spider}", Axis.Y, [.. mouth, (nod, 0.3f), (nod + 0.5f, 1.7f), (nod + 1.3f, 0.35f)]);
        }
        return dozing.Lasts(Dozing);
    }

    static Animation Sleep()
    {
        var sleeping = new Animation("sleep").Show(Snores, (0, true)).Sound(0, "snore").Sound(1.8f, "whistle")
            .Scale("quilt", Axis.Y, (0, 1), (1.5f, 1.08f, Ease.InOutSine), (3.6f, 1, Ease.InOutSine));
        for (int i = 1; i <= Spiders; i++)
            sleeping.Rotate($"sleeper-{i}", (0, 15), (1.5f, 11, Ease.InOutSine), (3.6f, 15, Ease.InOutSine))
                .Scale($"mouth-{i}", Axis.Y, (0, 0.35f), (1.5f, 0.9f, Ease.InOutSine), (3.6f, 0.35f, Ease.InOutSine));
        return sleeping.Loop();
    }

    static Animation MouthsShut(Animation animation)
    {
        for (int i = 1; i <= Spiders; i++) animation.Scale($"mouth-{i}", Axis.Y, (0, 0.35f));
        return animation;
    }
}
