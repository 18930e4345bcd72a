namespace Pao.Rooms.LivingRoom;

/// <summary>Evening walks of houses and moths.</summary>
static class Outside
{
    public static readonly Animation Stroll = new Animation("stroll")
        .Show("house", (0, true), (14, false), (26, true))
        .Move("", Axis.X, (0, -1.2f), (14, 2.6f, Ease.Linear), (26, 2.6f), (26.01f, -1.2f))
        .Waddle(14);

    public static readonly Animation Greet = new Animation("greet")
        .Sound(0, "house-bell")
        .Move("house-roof", Axis.Y, (0, 0), (0.25f, 0.3f, Ease.OutBack), (0.9f, 0.3f), (1.15f, 0, Ease.InQuad))
        .Rotate("house-roof", (0, 0), (0.25f, 20), (0.5f, 8), (0.7f, 20), (0.9f, 12), (1.15f, 0))
        .Squash("house-wall", 1.15f, 0.12f);

    public static readonly Animation Moth = new Animation("moth")
        .Move("", (0, 0, 0), (0.9f, -0.5f, 0.7f), (2, -1.5f, 0.9f), (3, -2.1f, 0.1f), (3.9f, -1.6f, -0.7f), (4.8f, -0.7f, -0.5f),
            (5.4f, -0.3f, -0.9f), (6.2f, 0.3f, -0.5f), (7, 0, 0))
        .Rotate("", (0, 0), (2, 25), (4, -20), (5.4f, 15), (7, 0));

    static Animation Waddle(this Animation animation, float seconds)
    {
        var steps = new List<Key<float>>();
        var hops = new List<Key<float>>();
        for (float time = 0; time < seconds; time += 0.9f)
        {
            steps.AddRange([(time, 3.5f), (time + 0.45f, -3.5f)]);
            hops.AddRange([(time, 0), (time + 0.22f, 0.05f), (time + 0.45f, 0), (time + 0.67f, 0.05f)]);
        }
        return animation.Rotate("house", [.. steps]).Move("", Axis.Y, [.. hops]);
    }
}
