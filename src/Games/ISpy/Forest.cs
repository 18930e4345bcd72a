namespace Pao.Games.ISpy;

/// <summary>In the forest at night nobody sleeps but the one who has taken the bed along.</summary>
static class Forest
{
    const int Guests = 7, GuestVoices = 6, Sheep = 3;

    static Animation Brush => new Animation("brush")
        .Move("toothbrush", Axis.X, (0, 0), (0.12f, 0.25f), (0.24f, -0.2f), (0.36f, 0.25f), (0.48f, -0.2f), (0.6f, 0.25f), (0.72f, -0.2f),
            (0.9f, 0))
        .Rotate("", (0, 0), (0.4f, 6), (0.9f, -6), (1.4f, 0));

    static Animation Hang => new Animation("hang").Rotate("", (0, 0), (0.3f, 5), (0.7f, -5), (1.1f, 3), (1.5f, 0)).Squash("", 0, 0.08f);

    static Animation Lean => new Animation("lean")
        .Move("tenant-1", Axis.Y, (0, 0), (0.2f, -0.15f), (0.5f, 0.15f, Ease.OutBack), (1.3f, 0.15f), (1.6f, 0))
        .Move("tenant-2", Axis.Y, (0.4f, 0), (0.6f, -0.15f), (0.9f, 0.15f, Ease.OutBack), (1.5f, 0));

    static Animation Depart => new Animation("depart")
        .Move("", (0, 0, 0), (0.2f, -0.2f, 0), (0.9f, 0.5f, 0.05f), (1.5f, 0.5f, 0), (2.3f, 0, 0))
        .Rotate("rider-1", (0.2f, 0), (0.5f, 14), (1, -8), (1.4f, 0)).Rotate("rider-2", (0.25f, 0), (0.55f, 14), (1.05f, -8), (1.45f, 0))
        .Rotate("rider-3", (0.3f, 0), (0.6f, 14), (1.1f, -8), (1.5f, 0));

    static Animation Twinkle => new Animation("twinkle")
        .Fade("elk-bulbs", (0, 1), (0.15f, 0.1f), (0.3f, 1), (0.45f, 0.1f), (0.6f, 1), (0.75f, 0.1f), (0.9f, 1))
        .Rotate("elk-head", (0, 0), (0.3f, 5), (0.7f, -5), (1.1f, 0));

    static Animation Leap => new Animation("leap")
        .Move("", (0, 0, 0), (0.35f, 0.3f, 0.7f, Ease.OutQuad), (0.8f, 0.5f, 0, Ease.InQuad), (1.6f, 0, 0))
        .Rotate("", (0, 0), (0.3f, 18), (0.8f, -12), (1.1f, 0));

    static Animation Fly => new Animation("fly")
        .Move("", (0, 0, 0), (0.6f, 0.8f, 0.5f), (1.3f, -0.7f, 0.2f), (2, 0, 0)).Rotate("", (0, 0), (0.5f, 8), (1.2f, -8), (2, 0));

    static Animation Flare => new Animation("flare")
        .Scale("flames", Axis.Y, (0, 1), (0.15f, 0.7f), (0.4f, 1.5f, Ease.OutBack), (0.9f, 1.3f), (1.4f, 1))
        .Rotate("flames", (0, 0), (0.4f, 5), (0.8f, -5), (1.3f, 0));

    /// <summary>Four feet, and all of them are ticklish.</summary>
    static Animation Wriggle => new Animation("wriggle")
        .Move("tent-feet", Axis.X, (0, 0), (0.15f, 0.12f), (0.3f, -0.12f), (0.45f, 0.12f), (0.6f, -0.12f), (0.8f, 0))
        .Squash("", 0.1f, 0.06f)
        .Squash("", 0.7f, 0.06f);

    static Animation Blink => new Animation("blink")
        .Scale("bush-eyes", Axis.Y, (0, 1), (0.1f, 0.05f), (0.25f, 1), (0.6f, 1), (0.7f, 0.05f), (1.3f, 0.05f), (1.4f, 1.2f), (1.7f, 1))
        .Rotate("", (0.7f, 0), (0.85f, 3), (1, -3), (1.15f, 3), (1.3f, 0));

    public static GameObject Build(SceneBuilder scene, Things things, ISpyController game)
    {
        var forest = new Place(scene, "forest");
        forest.Act("moon", Brush, "brushes");
        forest.Act("bats", Hang, "bats");
        forest.Act("flats", Lean, "neighbours");
        forest.Act("owl", Moves.Peep("owl-bird", 0.5f), "owl");
        forest.Act("bus", Depart, "bus");
        forest.Act("ghost", Moves.Grow("popcorn", 1.35f), "ghost");
        forest.Act("elk", Twinkle, "twinkle");
        for (int i = 1; i <= Sheep; i++) forest.Act($"dream-{i}", Leap, "dream-sheep");
        forest.Act("carpet", Fly, "carpet");
        forest.Act("fire", Flare, "fire");
        forest.Act("story", Moves.Wag("marshmallow", 14), "nibble");
        forest.Act("listener", Moves.Grow("blanket", 1.15f), "gasp");
        forest.Act("trolls", Moves.Prick, "trolls");
        forest.Act("fireflies", Moves.Grow("firefly-swarm", 1.25f), "fireflies");
        forest.Act("tent", Wriggle, "tickles");
        forest.Act("bush", Blink, "whispers");
        forest.Act("hedgehog-bed", Moves.Grow("quilt", 1.12f), "armchair");
        forest.Act("fishing", Moves.Wag("moon-fish", 18), "reel");
        for (int guest = 1; guest <= Guests; guest++) forest.Act($"guest-{guest}", Moves.Greet, $"guest-{guest % GuestVoices + 1}");

        forest.Alone("owl", Moves.Peep("owl-bird", 0.3f), "owl");
        forest.Alone("bush", Blink, "whispers");
        forest.Alone("fire", Flare, "fire");
        forest.Alone("elk", Twinkle, "twinkle");

        forest.Slide("stump", 1.7f, "slides");
        forest.Slide("log", 1.2f, "rolls");
        return forest.Hide(game, things.Pick("lantern", "mushroom", "feather", "cone"), things.Pick("star", "sock", "egg"));
    }
}
