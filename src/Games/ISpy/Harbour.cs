namespace Pao.Games.ISpy;

/// <summary>Whoever wants to leave is stuck, and whoever wants to stay is lifted on board.</summary>
static class Harbour
{
    const int Guests = 16, GuestVoices = 6, Portholes = 3;

    static Animation LightUp => new Animation("light-up")
        .Show("beam", (0.2f, true)).Fade("beam", (0.2f, 0), (0.3f, 1), (0.4f, 0.2f), (0.5f, 1))
        .Scale("beam", Axis.Y, (0.2f, 0.6f), (0.7f, 1))
        .Squash("tower", 0, 0.04f);

    static Animation GoDark => new Animation("go-dark").Fade("beam", (0, 1), (0.25f, 0)).Squash("tower", 0, 0.04f);

    static Animation Blow => new Animation("blow")
        .Scale("whale-spout", Axis.Y, (0, 1), (0.3f, 0.1f), (0.5f, 2, Ease.OutBack), (1.2f, 1.9f), (1.7f, 1))
        .Rotate("", (0, 0), (0.3f, -2), (0.7f, 2.5f), (1.2f, -1), (1.7f, 0));

    static Animation Toot => new Animation("toot")
        .Move("smoke", Axis.Y, (0, 0), (0.8f, 0.5f), (1.5f, 0)).Scale("smoke", (0, 1), (0.2f, 0.6f), (0.8f, 1.7f, Ease.OutBack), (1.5f, 1))
        .Rotate("", (0, 0), (0.4f, 1), (0.9f, -1), (1.5f, 0));

    static Animation Squeeze => new Animation("squeeze")
        .Rotate("stuck-trunk", (0, 0), (0.3f, 40), (0.7f, 95, Ease.OutBack), (1.3f, 90), (1.7f, 0))
        .Scale("stuck-ears", Axis.X, (0, 1), (0.2f, 1.15f), (0.4f, 0.9f), (0.6f, 1.15f), (0.8f, 0.9f), (1.1f, 1))
        .Scale("", (0.5f, 1), (0.7f, 1.06f), (1.2f, 1.06f), (1.4f, 1));

    /// <summary>The fin was only tied on.</summary>
    static Animation Unmask => new Animation("unmask")
        .Rotate("fin", (0, 0), (0.5f, 75, Ease.OutBounce), (1.4f, 75), (1.8f, 0)).Move("", Axis.Y, (0.5f, 0), (0.7f, 0.2f), (0.9f, 0));

    static Animation Spurt => new Animation("spurt")
        .Scale("leak", (0, 1), (0.3f, 2.2f, Ease.OutBack), (1, 2), (1.5f, 1))
        .Rotate("", (0, 0), (0.3f, 5), (0.7f, -5), (1.1f, 3), (1.5f, 0))
        .Move("", Axis.Y, (0, 0), (0.9f, -0.15f), (1.5f, 0));

    static Animation LookAround => new Animation("look-around")
        .Scale("periscope-eye", Axis.X, (0, 1), (0.3f, -1), (0.9f, -1), (1.2f, 1))
        .Move("", Axis.Y, (1.2f, 0), (1.5f, -0.7f), (2.1f, -0.7f), (2.5f, 0));

    static Animation Rock => new Animation("rock").Swing("bed", 14, 2.6f);

    static Animation Swoop => new Animation("swoop")
        .Move("", (0, 0, 0), (0.5f, -1, -0.7f), (1, -0.4f, 0.3f), (1.6f, 0, 0)).Rotate("", (0, 0), (0.5f, 12), (1, -8), (1.6f, 0));

    static Animation Reign => new Animation("reign")
        .Move("crab", (0, 0, 0), (0.25f, 0.5f, 0.1f), (0.5f, 0, 0), (0.75f, -0.4f, 0.1f), (1, 0, 0), (1.2f, 0, 0.4f), (1.4f, 0, 0));

    static Animation Spin => new Animation("spin")
        .Scale("parasol", Axis.X, (0, 1), (0.3f, -1), (0.6f, 1), (0.9f, -1), (1.2f, 1))
        .Move("parasol", Axis.Y, (0, 0), (0.6f, 0.5f), (1.2f, 0));

    static Animation Heave => new Animation("heave")
        .Move("porter-load", Axis.Y, (0, 0), (0.2f, -0.2f), (0.5f, 0.6f, Ease.OutQuad), (0.8f, 0, Ease.InQuad), (0.95f, -0.1f), (1.2f, 0))
        .Squash("", 0.8f, 0.06f);

    public static GameObject Build(SceneBuilder scene, Things things, ISpyController game)
    {
        var harbour = new Place(scene, "harbour");
        harbour.Switch("lighthouse", LightUp, GoDark, "lamp-on", "lamp-off", "foghorn");
        harbour.Act("whale", Blow, "whale");
        harbour.Act("mercat", Moves.Wag("mercat-tail", 16), "cat-yawns");
        harbour.Act("steamer", Toot, "steamer");
        for (int i = 1; i <= Portholes; i++) harbour.Act($"porthole-{i}", Moves.Peep($"passenger-{i}", 0.25f), "porthole");
        harbour.Act("stuck", Squeeze, "elephant");
        harbour.Act("shark", Unmask, "shark");
        harbour.Act("rowing", Spurt, "splash");
        harbour.Act("periscope", LookAround, "periscope");
        harbour.Act("crane", Rock, "crane");
        harbour.Act("gulls", Swoop, "gulls");
        harbour.Act("fisher-fish", Moves.Wag("rod", 9), "reel");
        harbour.Act("castle", Reign, "crab");
        harbour.Act("buried", Moves.Wag("toes", 14), "tickles");
        harbour.Act("sunbather", Spin, "parasol");
        harbour.Act("ice-stall", Moves.Peep("ice-penguin", 0.5f), "ice");
        harbour.Act("porter", Heave, "heave");
        harbour.Act("angler", Moves.Wag("catch", 10), "reel");
        harbour.Act("pirate", Moves.Grow("parrot", 1.4f), "parrot");
        harbour.Act("traveller", Moves.Peep("stowaway", 0.5f), "porthole");
        harbour.Act("bollard", Moves.Grow("bollard-eyes", 1.7f), "tickles");
        harbour.Act("ants", Moves.Peep("cake", 0.2f), "ants");
        harbour.Act("hermit", Moves.Peep("hermit-crab", 0.35f), "crab");
        for (int guest = 1; guest <= Guests; guest++) harbour.Act($"guest-{guest}", Moves.Greet, $"guest-{guest % GuestVoices + 1}");

        harbour.Alone("gulls", Swoop, "gulls");
        harbour.Alone("periscope", LookAround, "porthole");
        harbour.Alone("pirate", Moves.Grow("parrot", 1.2f), "parrot");
        harbour.Alone("whale", Moves.Grow("whale-spout", 1.4f), "splash");

        harbour.Slide("barrels", -1.9f, "rolls");
        harbour.Slide("coils", -1.9f, "slides");
        return harbour.Hide(game, things.Pick("anchor", "shell", "spyglass", "bucket"), things.Pick("bottle", "ice-cream", "ring"));
    }
}
