namespace Pao.Rooms.Sandbox;

/// <summary>Two crabs turn a rope, and an elephant is light on its feet.</summary>
static class Skipping
{
    /// <summary>A round takes so long that a jump just before or after the right moment still does.</summary>
    const float Round = 1.7f, Half = Round / 2;

    /// <summary>Up behind the elephant, and down in front of it.</summary>
    static readonly Animation turn = new Animation("turn")
        .Swap("rope-back", "rope", Half)
        .Scale("rope-back", Axis.Y, (0, 1), (Half, -0.92f, Ease.InOutSine))
        .Scale("rope", Axis.Y, (Half, -0.92f), (Round, 1, Ease.InOutSine))
        .Show("rope-low", (0, false), (Round - 0.12f, true), (Round - 0.02f, false))
        .Rotate("crab-1", (0, -8), (Half, 10), (Round, -8)).Rotate("crab-2", (0, 8), (Half, -10), (Round, 8))
        .Move("crab-1", Axis.Y, (0, 0), (Half, 0.12f), (Round, 0)).Move("crab-2", Axis.Y, (0, 0), (Half, 0.12f), (Round, 0))
        .At(Half * 0.6f, nameof(SkipRopeSoundController.PlayRopeWhoosh))
        .At(Round - 0.05f, nameof(SkipRopeSoundController.PlayGroundHitSound))
        .Loop();

    static readonly Animation lies = new Animation("lies").Swap("rope-back", "rope", 0).Show("rope-low", (0, false));

    static readonly Animation wait = new Animation("wait")
        .Scale("", Axis.Y, (0, 1), (1.2f, 1.02f), (2.4f, 1))
        .Rotate("ear-1", (0, 0), (1.2f, 5), (2.4f, 0)).Rotate("ear-2", (0, 0), (1.2f, -5), (2.4f, 0))
        .Loop();

    /// <summary>It flies a little, with such ears.</summary>
    static readonly Animation jump = new Animation("jump")
        .At(0, nameof(SkipRopeController.PlayJumpSound))
        .Scale("", Axis.Y, (0, 1), (0.07f, 0.86f), (0.2f, 1.1f), (0.6f, 1), (0.95f, 0.88f), (1.1f, 1))
        .Move("", Axis.Y, (0, 0), (0.07f, 0), (0.42f, 1.5f, Ease.OutQuad), (0.55f, 1.5f), (0.9f, 0, Ease.InQuad))
        .Rotate("ear-1", (0, 0), (0.15f, -35), (0.3f, 30), (0.45f, -35), (0.6f, 30), (0.75f, -25), (0.95f, 0))
        .Rotate("ear-2", (0, 0), (0.15f, 35), (0.3f, -30), (0.45f, 35), (0.6f, -30), (0.75f, 25), (0.95f, 0))
        .At(0.9f, nameof(SkipRopeController.ResetJump));

    static readonly Animation trip = new Animation("trip")
        .At(0, nameof(SkipRopeController.PlayFallSound))
        .Move("", Axis.Y, (0, 0), (0.2f, 0.45f, Ease.OutQuad), (0.45f, -0.15f, Ease.InQuad))
        .Rotate("", (0, 0), (0.2f, 12), (0.45f, -13), (0.6f, -9))
        .Scale("", Axis.Y, (0.4f, 1), (0.5f, 0.7f), (0.7f, 0.86f))
        .Rotate("ear-1", (0.4f, 0), (0.6f, 40)).Rotate("ear-2", (0.4f, 0), (0.6f, -40))
        .Show("stars", (0, false), (0.5f, true))
        .Rotate("stars", (0.5f, 0), (2.5f, 360))
        .At(0.9f, nameof(SkipRopeController.SetRestart));

    static readonly Animation begin = new Animation("begin")
        .Rotate("", (0, -9), (0.3f, 5, Ease.OutBack), (0.45f, 0))
        .Move("", Axis.Y, (0, -0.15f), (0.2f, 0.4f), (0.4f, 0))
        .At(0.4f, nameof(SkipRopeController.ResetTrip));

    public static void Begin(Artwork room)
    {
        GameObject place = room.Piece("skipping"), jumper = room.Piece("jumper");
        room.Block(place, "rope-low", 1600, 900, 1724, 930).IsTrigger = true;
        place.Add<Animator>(rope =>
        {
            rope.State("Lies", lies).To("Turns").When("Turn");
            rope.State("Turns", turn).To("Lies").When("Stop").Fade(0.1f);
        });
        place.Add(new SkipRopeSoundController { whooshSound = room.Sound("rope-whoosh"), ropeHitGroundSound = room.Sound("rope-ticks") });

        jumper.Add<Animator>(elephant =>
        {
            elephant.State("Waits", wait).To("Jumps").When("Jump").Fade(0.03f);
            elephant.State("Jumps", jump).To("Waits").Fade(0.05f);
            elephant.State("Sits", trip).To("Gets up").When("Begin");
            elephant.State("Gets up", begin).To("Waits").Fade(0.1f);
            elephant.FromAnyTo("Sits").When("Trip").Fade(0.05f);
        });
        var skipper = jumper.Add(new SkipRopeController
        {
            ropeAnimator = place.Need<Animator>(),
            jumpSound = room.Sound("elephant-jumps"),
            fallingSound = room.Sound("elephant-falls"),
        });
        GameObject feet = room.Block(jumper, "feet", 1610, 890, 1714, 934).GameObject;
        feet.Need<BoxCollider2D>().IsTrigger = true;
        feet.Add(new StandColliderController { ropeSkipper = skipper });
        place.OnPress(skipper, s => s.OnTouchStart());
    }
}
