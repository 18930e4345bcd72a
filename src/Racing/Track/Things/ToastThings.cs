/*
 * Makes the templates of the breakfast land: a berry, a toaster, jelly, a backdrop and a bush. The
 * toaster throws bread in two ways. A tap plays toss, which calls Throw itself; the spawner throws
 * on its own timer and then triggers "Spawn", which plays pop.
 */
namespace Pao.Racing;

/// <summary>On the breakfast table: berries that hold their breath, a toaster with too much vigour, and jelly to bounce on.</summary>
static class ToastThings
{
    const string Drawing = "toast-things";

    static readonly Animation breathe = new Animation("breathe").Scale("small", (0, 1), (0.8f, 1.07f), (1.6f, 1)).Loop();

    static readonly Animation squeeze = new Animation("squeeze").Sound(0, "squeak").Squash("small", 0, 0.35f);

    /// <summary>
    /// Both tracks last 0.3 seconds, so toaster and slice shake in step.
    /// </summary>
    static readonly Animation hum = new Animation("hum").Rotate("toaster", (0, -0.6f), (0.15f, 0.6f), (0.3f, -0.6f))
        .Move("slice", Axis.Y, (0, 0), (0.15f, 0.04f), (0.3f, 0)).Loop();

    /// <summary>The slice is gone, and the next one comes up.</summary>
    static readonly Animation pop = Toss("pop"), toss = Toss("toss").At(0.06f, nameof(PeriodicSpawnerBehaviour.Throw));

    static readonly Animation quiver = new Animation("quiver").Scale("jelly", Axis.Y, (0, 1), (0.5f, 1.03f), (1, 1))
        .Scale("jelly", Axis.X, (0, 1), (0.5f, 0.985f), (1, 1)).Loop();

    /// <summary>
    /// Width goes against height, 1.18 wide at 0.6 high and 0.9 wide at 1.25 high, so the jelly
    /// seems to keep its bulk. The swings shrink until both are 1 again.
    /// </summary>
    static readonly Animation boing = new Animation("boing").Sound(0, "boing")
        .Scale("jelly", Axis.Y, (0, 1), (0.1f, 0.6f), (0.28f, 1.25f), (0.46f, 0.85f), (0.64f, 1.1f), (0.82f, 0.96f), (1, 1))
        .Scale("jelly", Axis.X, (0, 1), (0.1f, 1.18f), (0.28f, 0.9f), (0.46f, 1.07f), (0.64f, 0.96f), (0.82f, 1.02f), (1, 1));

    public static LandThings Make(ThingBuilder things)
    {
        // The splat is taken from this land's drawing, not from the common one that Burst uses by
        // default.
        var berry = things.Make(new TouchableBerryBehaviour
        {
            myDestroyEffect = CommonThings.Burst(things, "splat", 7, Drawing),
            burst = things.Sound("splat"),
        }, Drawing, "small", breathe, squeeze);
        berry.AddFeeler(new Vector2(0.6f, 1), 0.5f);

        var toaster = things.Make(new TouchableObjectBehaviour(), Drawing, "middle", hum, toss);
        toaster.AnswersVehicles();
        Animator moves = toaster.Need<Animator>();
        // Added after Make, which has already taught the animator its rest and its act. Once the
        // pop is over, it fades back to "Rest".
        moves.State("Spawn", pop).To("Rest").Fade(0.15f);
        // PeriodicSpawnerBehaviour sets off a trigger of exactly this name after each timed throw.
        moves.FromAnyTo("Spawn").When("Spawn");
        // With forceAmount left at 1, the impulse lies between -3 and 3 sideways and between 0 and
        // 9 upwards. The interval of 2.2 seconds leaves time for the next slice, which is up after
        // 1.2.
        toaster.GameObject.Add(new PeriodicSpawnerBehaviour
        {
            mySpawnPrefab = Wayside.MakeBread(things),
            spawnInterval = 2.2f,
            spawnOffset = new Vector3(0, 1.5f, 0),
            useForce = true,
            forceDirection = new Vector2(3, 9),
        });

        var jelly = things.Make(new TouchableObjectBehaviour(), Drawing, "large", quiver, boing);
        jelly.AddFeeler(new Vector2(3.6f, 1.8f), 1.1f);
        jelly.GameObject.Add<TrampolineBehaviour>();
        return new(berry.GameObject, toaster.GameObject, jelly.GameObject, things.Make(Drawing, "backdrop", PaintOrders.Backdrop),
            Wayside.MakeBush(things));
    }

    /// <summary>
    /// Each call makes a new Animation, so the Throw added to toss doesn't reach pop, where it
    /// would throw a second bread. The slice is hidden at once and rises from -0.5 between 0.8 and
    /// 1.2 seconds.
    /// </summary>
    static Animation Toss(string name) => new Animation(name).Sound(0, "toaster")
        .Move("lever", Axis.Y, (0, -0.3f), (0.08f, 0.1f), (0.2f, 0)).Squash("toaster", 0, 0.16f)
        .Show("slice", (0, false), (0.8f, true)).Move("slice", Axis.Y, (0.8f, -0.5f), (1.2f, 0)).Sound(0.8f, "slice");
}
