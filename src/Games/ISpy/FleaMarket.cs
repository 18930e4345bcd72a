namespace Pao.Games.ISpy;

/// <summary>What stands and moves in the flea market. Everybody sells what somebody else is sitting in.</summary>
static class FleaMarket
{
    const int Guests = 18, GuestVoices = 6;

    static Animation Strike => new Animation("strike")
        .Rotate("clock-hands", (0, 0), (1.8f, -720, Ease.InOutCubic))
        .Rotate("clock-pendulum", (0, 0), (0.3f, 24), (0.9f, -24), (1.5f, 20), (1.9f, 0))
        .Squash("", 0.1f, 0.05f).Squash("", 0.7f, 0.05f).Squash("", 1.3f, 0.05f);

    static Animation OpenFridge => new Animation("open")
        .Scale("fridge-door", Axis.X, (0, 1), (0.1f, 1.03f), (0.5f, 0.1f, Ease.OutBack))
        .Move("penguin", Axis.Y, (0.4f, 0), (0.6f, 0.25f), (0.8f, 0))
        .Rotate("penguin", (0.8f, 0), (1, 10), (1.3f, -10), (1.6f, 10), (1.9f, 0));

    /// <summary>The fridge pulls its door to by itself: there is a draught.</summary>
    static Animation CloseFridge => new Animation("close")
        .Rotate("penguin", (0, 0), (0.15f, -16), (0.35f, 0)).Scale("fridge-door", Axis.X, (0, 0.1f), (0.2f, 0.1f), (0.5f, 1, Ease.InQuad))
        .Squash("", 0.5f, 0.03f);

    static Animation Stretch => new Animation("stretch")
        .Move("giraffe-head", Axis.Y, (0, 0), (0.3f, -0.5f), (0.8f, 0.35f, Ease.OutBack), (1.9f, 0.35f), (2.4f, 0))
        .Rotate("giraffe-head", (0.7f, 0), (1, 16), (1.4f, -16), (1.8f, 0));

    static Animation Clap => new Animation("clap")
        .Rotate("octopus-left", (0, 0), (0.2f, -28), (0.35f, 8), (0.5f, -28), (0.65f, 8), (0.8f, -28), (0.95f, 8), (1.3f, 0))
        .Rotate("octopus-right", (0, 0), (0.2f, 28), (0.35f, -8), (0.5f, 28), (0.65f, -8), (0.8f, 28), (0.95f, -8), (1.3f, 0))
        .Squash("octopus-head", 0.2f, 0.08f);

    static Animation Haunt => new Animation("haunt")
        .Move("", (0, 0, 0), (0.35f, 0, 0.7f, Ease.OutBack), (0.9f, -0.5f, 0.9f), (1.5f, 0.5f, 0.9f), (2.2f, 0, 0, Ease.InOutSine))
        .Scale("ghost-mouth", (0, 1), (0.3f, 2.2f), (1.6f, 2.2f), (2, 1)).Scale("ghost-eyes", (0, 1), (0.3f, 1.4f), (1.6f, 1.4f), (2, 1));

    static Animation Nibble => new Animation("nibble")
        .Rotate("portrait-arm", (0, 0), (0.35f, -50), (0.6f, 60, Ease.OutBack), (1.5f, 60), (1.9f, 0))
        .Scale("portrait-head", Axis.Y, (0.7f, 1), (0.8f, 0.92f), (0.9f, 1), (1, 0.92f), (1.1f, 1), (1.2f, 0.92f), (1.3f, 1));

    static Animation Hide => new Animation("hide")
        .Scale("snail-body", Axis.X, (0, 1), (0.25f, 0.45f, Ease.InBack), (1.4f, 0.45f), (1.9f, 1, Ease.OutBack))
        .Rotate("snail-house", (0.25f, 0), (0.4f, 8), (0.55f, -8), (0.7f, 8), (0.85f, -8), (1.1f, 0));

    static Animation Splash => new Animation("splash")
        .Move("tub-pig", Axis.Y, (0, 0), (0.25f, -0.75f, Ease.InQuad), (0.9f, -0.75f), (1.2f, 0.3f, Ease.OutBack), (1.6f, 0))
        .Scale("tub-foam", Axis.Y, (0.2f, 1), (0.4f, 1.7f), (0.9f, 1), (1.15f, 1.8f), (1.6f, 1))
        .Rotate("tub-tub", (0.2f, 0), (0.5f, 2), (0.9f, -2), (1.3f, 0));

    static Animation Trumpet => new Animation("trumpet")
        .Rotate("elephant-trunk", (0, 0), (0.25f, -20), (0.55f, 125, Ease.OutBack), (1.4f, 115), (1.8f, 0))
        .Scale("elephant-trunk", (0.5f, 1), (0.7f, 1.15f), (0.9f, 1), (1.1f, 1.15f), (1.5f, 1)).Squash("", 1.7f, 0.08f);

    static Animation Hatch => new Animation("hatch")
        .Move("pram-chick", Axis.Y, (0, 0), (0.2f, -0.6f), (0.5f, 0.45f, Ease.OutBack), (0.8f, 0), (1.1f, 0.35f), (1.4f, 0))
        .Rotate("pram-wheels", (0.3f, 0), (0.5f, 3), (0.7f, -3), (0.9f, 0)).Squash("pram-body", 0.3f, 0.06f);

    /// <summary>Hedgehogs and balloons. They are back at the next visit.</summary>
    static Animation FlyAway => new Animation("fly-away")
        .Move("balloon-bunch", (0, 0, 0), (0.5f, 0.1f, -0.2f), (1.1f, -0.8f, 2.4f), (1.6f, 0.9f, 3.4f), (2.3f, -1.2f, 10))
        .Rotate("balloon-bunch", (0.5f, 0), (0.9f, 60), (1.3f, -50), (1.8f, 200), (2.3f, 320));

    static Animation Yawn => new Animation("yawn")
        .Scale("cat-lids", Axis.Y, (0, 1), (0.3f, 0, Ease.InQuad), (1.7f, 0), (2, 1))
        .Move("cat-head", Axis.Y, (0, 0), (0.4f, 0.25f, Ease.OutBack), (1.6f, 0.25f), (2, 0))
        .Rotate("cat-head", (0.5f, 0), (0.8f, 8), (1.3f, -8), (1.7f, 0));

    static Animation Knit => new Animation("knit")
        .Scale("sheep-knitting", Axis.Y, (0, 1), (0.3f, 1.1f), (0.4f, 1.06f), (0.7f, 1.2f), (0.8f, 1.15f), (1.1f, 1.3f), (1.8f, 1.3f),
            (2.2f, 1))
        .Rotate("sheep-knitting", (0, 0), (0.15f, 4), (0.3f, -4), (0.45f, 4), (0.6f, -4), (0.75f, 4), (0.9f, -4), (1.1f, 0));

    static Animation Snore => new Animation("snore")
        .Scale("sleeper", (0, 1), (0.8f, 1.12f), (1.6f, 1)).Scale("chair-seat", Axis.Y, (0.6f, 1), (1.4f, 1.1f), (2.3f, 1))
        .Rotate("sleeper", (0, 0), (0.8f, -4), (1.8f, 0));

    static Animation WindUp => new Animation("wind-up").Squash("", 0, 0.06f)
        .Rotate("gramophone-horn", (0, 0), (0.3f, 12), (0.6f, -6), (0.9f, 0));

    static Animation Flatter => new Animation("flatter")
        .Rotate("", (0, 0), (0.2f, 5), (0.5f, -5), (0.8f, 3), (1.1f, 0)).Scale("", (0, 1), (0.3f, 1.08f), (1.1f, 1));

    static Animation Read => new Animation("read")
        .Scale("worm", Axis.Y, (0, 1), (0.2f, 0.2f), (0.7f, 0.2f), (1, 1.5f, Ease.OutBack), (1.5f, 1))
        .Rotate("worm", (0.8f, 0), (1, 12), (1.3f, -10), (1.6f, 0));

    static Animation FlapUp => new Animation("flap-up")
        .Move("", Axis.Y, (0, 0), (0.3f, 0.7f, Ease.OutQuad), (0.5f, 0.6f), (0.7f, 0.75f), (1.2f, 0))
        .Rotate("", (0, 0), (0.3f, 4), (0.7f, -4), (1.2f, 0));

    static Animation March => new Animation("march")
        .Move("", (0, 0, 0), (0.2f, 0.15f, 0.1f), (0.4f, 0.3f, 0), (0.6f, 0.45f, 0.1f), (0.8f, 0.6f, 0), (1.8f, 0, 0));

    static Animation Rise => new Animation("rise")
        .Move("", (0, 0, 0), (0.6f, 0.2f, 0.3f), (1.4f, -0.3f, 0.1f), (2.2f, 0, 0)).Rotate("", (0, 0), (0.5f, 10), (1.2f, -10), (2.2f, 0));

    public static GameObject Build(SceneBuilder scene, Things things, ISpyController game)
    {
        var market = new Place(scene, "flea-market");
        market.Act("clock", Strike, "clock-strikes");
        market.Switch("fridge", OpenFridge, CloseFridge, "fridge-opens", "fridge-shuts", "penguin-hums");
        market.Act("giraffe", Stretch, "giraffe");
        market.Act("octopus", Clap, "gloves-clap");
        market.Act("ghost", Haunt, "ghost");
        market.Act("portrait", Nibble, "nibble");
        market.Act("snail", Hide, "teapot");
        market.Act("tub", Splash, "splash");
        market.Act("elephant", Trumpet, "elephant");
        market.Act("pram", Hatch, "chick");
        market.Once("balloons", FlyAway, "balloons");
        market.Act("cat", Yawn, "cat-yawns");
        market.Act("sheep", Knit, "sheep-knits");
        market.Act("armchair", Snore, "armchair");
        market.Switch("gramophone", WindUp, WindUp, "winds-up", "needle", "gramophone");
        market.Act("mirror", Flatter, "mirror");
        market.Act("books", Read, "bookworm");
        market.Act("pigeons", FlapUp, "pigeons");
        market.Act("duck-parade", March, "ducks");
        market.Act("cactus", Moves.Prick, "cactus");
        market.Act("teacup", Rise, "teacup");
        for (int guest = 1; guest <= Guests; guest++) market.Act($"guest-{guest}", Moves.Greet, $"guest-{guest % GuestVoices + 1}");

        market.Alone("cat", Yawn, "cat-yawns");
        market.Alone("pigeons", FlapUp, "pigeons");
        market.Alone("snail", Hide, "whispers");
        market.Alone("teacup", Rise, "teacup");

        market.Slide("rugs", -1.9f, "slides");
        market.Slide("boxes", 1.6f, "slides");
        market.Slide("line", 0, "cloth", y: 0.9f);
        return market.Hide(game, things.Pick("umbrella", "boot", "key", "trumpet"), things.Pick("candle", "comb", "guitar"));
    }
}
