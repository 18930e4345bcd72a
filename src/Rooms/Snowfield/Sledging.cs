namespace Pao.Rooms.Snowfield;

/// <summary>Down the hill, over the jump, and head first into the drift.</summary>
static class Sledging
{
    static readonly string[] rides = ["sledge", "banana", "slipper"], riders = ["hen", "snail", "pig"];

    static readonly Animation wait = new Animation("wait")
        .Rotate("", (0, 0), (0.5f, -4), (1, 0), (1.3f, -4), (1.6f, 0), (3, 0)).Loop();

    static readonly Animation run = new Animation("run")
        .Move("", (0, 0, 0), (0.25f, -0.3f, -0.02f), (0.7f, 1.3f, -0.45f, Ease.InQuad), (0.95f, 2.1f, -1.15f, Ease.Linear),
            (1.2f, 3.1f, -1.6f, Ease.Linear), (1.45f, 4.5f, -1.25f, Ease.Linear), (1.8f, 5.8f, 0.3f, Ease.OutQuad),
            (2.3f, 7.4f, -4.3f, Ease.InQuad))
        .Rotate("", (0, 0), (0.25f, 6), (0.7f, -28), (0.95f, -42), (1.2f, -5), (1.45f, 24), (1.8f, -20), (2.3f, -120));

    /// <summary>Behind the drift they become others.</summary>
    static readonly Animation crash = new Animation("crash")
        .Move("", (0, 7.4f, -4.3f)).Rotate("", (0, -120)).At(1.2f, nameof(RideController.ResetRide)).Lasts(1.3f);

    static readonly Animation arrive = new Animation("arrive")
        .Move("", (0, 0, 4.5f), (0.6f, 0, 0, Ease.InQuad)).Rotate("", (0, 0)).Squash("", 0.6f, 0.3f).Sound(0, "ride-falls")
        .Sound(0.6f, "flump");

    static readonly Animation bury = new Animation("bury").Sound(0, "crash").Squash("", 0, 0.35f)
        .Rotate("", (0, 0), (0.7f, 0), (0.8f, 4), (0.9f, -4), (1, 3), (1.1f, 0));

    public static void Add(SceneBuilder scene, Artwork room)
    {
        GameObject hill = room.Piece("ride-holder"), drift = room.Piece("drift");
        Prop heap = room.Prop("drift", null, bury);
        ParticleSystem dust = SnowDust.Add(scene, room, drift, drift.Position);
        drift.OnTap(dust, d => d.Emit(20));

        hill.Add<Noises>();
        hill.Add<Animator>(a =>
        {
            a.State("Wait", wait).To("Run").When("OnRideActivation");
            a.State("Run", run).To("Crash");
            AnimatorState crashed = a.State("Crash", crash);
            crashed.To("Arrive");
            SceneEvent hit = crashed.Raises(a, StateBehaviour.State.OnEnter);
            hit.Add(heap, h => h.Tap());
            hit.Add(dust, d => d.Emit(30));
            // A child that taps on while they slide doesn't send off the next ones.
            a.State("Arrive", arrive).Does(new SetBoolOnEvent("OnRideActivation", false, StateBehaviour.State.OnExit)).To("Wait");
        });
        var controller =
            hill.Add(new RideController { holder = hill, rides = Templates("ride", rides), riders = Templates("rider", riders) });
        hill.OnTap(controller, r => r.RunRide());

        List<GameObject> Templates(string kind, string[] names) => [.. names.Select(name =>
        {
            GameObject template = room.Piece($"{kind}-{name}");
            template.Add(new PlayRandomSound { audioClips = [scene.Sound($"{kind}-{name}")!] });
            return template;
        })];
    }
}
