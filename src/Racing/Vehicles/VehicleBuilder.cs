namespace Pao.Racing;

/// <summary>
/// Makes the vehicles from their rows in <see cref="Rig.All"/> and their drawings. A drawing's middle is the vehicle's middle, and its
/// pieces have these names:
/// <code>
/// body                      all that rides on the wheels; it wobbles as a whole
/// eyes                      in the body; they blink
/// wheel-back, wheel-front   with their pivots on the axles
/// seat-driver, seat-1...    where chicks sit, each standing on its pivot
/// spinning                  turns with the engine
/// loose-..., firm-...       gets lost: see <see cref="VehicleParts"/>
/// trailer-1...              hangs behind: see <see cref="VehicleTrain"/>
/// </code>
/// </summary>
public static class VehicleBuilder
{
    /// <summary>The object layer of all that belongs to vehicles: it meets the road, and nothing of its own kind.</summary>
    public const int Layer = 8;

    /// <summary>What a vehicle wears is painted before its seats, so that it covers nobody's face.</summary>
    public const int Worn = 20;

    const int FirstSeat = 30;

    const float Drag = 0.12f, AngularDrag = 3;

    static readonly Animation shimmer = new Animation("shimmer").Scale("", Axis.Y, (0, 1), (1.1f, 1.025f), (2.2f, 1)).Loop();

    static readonly Animation tremble = new Animation("tremble")
        .Scale("", Axis.Y, (0, 1), (0.08f, 0.8f), (0.22f, 1.16f), (0.38f, 0.9f), (0.56f, 1.07f), (0.76f, 0.97f), (1, 1))
        .Scale("", Axis.X, (0, 1), (0.08f, 1.12f), (0.22f, 0.92f), (0.38f, 1.06f), (0.56f, 0.96f), (0.76f, 1.02f), (1, 1));

    /// <summary>How far the feelers reach beyond wheels and hull.</summary>
    const float Feeler = 0.06f;

    /// <summary>Templates, switched off. Their pictures are read when they are first seen.</summary>
    public static GameObject[] BuildAll(SceneBuilder scene) => [.. Build(scene, new VehicleEffects(scene), new TrickBuilder(scene))];

    static IEnumerable<GameObject> Build(SceneBuilder scene, VehicleEffects effects, TrickBuilder tricks) => Rig.All.Select(rig =>
    {
        GameObject vehicle = Build(scene, rig);
        foreach (VehicleTire tire in vehicle.GetAllInChildren<VehicleTire>(includeInactive: true)) tire.skidEffectPrefab = effects.Skid;
        foreach (EffectOnCollision hit in vehicle.GetAllInChildren<EffectOnCollision>(includeInactive: true))
            hit.collisionEffectPrefab = effects.Dust;
        foreach (DroppablePassengerBehaviour chick in vehicle.GetAllInChildren<DroppablePassengerBehaviour>(includeInactive: true))
            chick.collisionEffectPrefab = effects.Dust;
        var breakable = vehicle.Need<BreakableVehicleController>();
        (breakable.passengerRepairEffect, breakable.tireBreakSound) = (effects.Bubbles, scene.VehicleSound("wheel-off"));
        vehicle.GetInChildren<VehicleJumperBehaviour>(includeInactive: true)!.jumpSound = scene.VehicleSound("jump");
        foreach (BreakableVehiclePartBehaviour part in vehicle.GetAllInChildren<BreakableVehiclePartBehaviour>(includeInactive: true))
            part.myBreakPrefab = effects.Crumbs;
        vehicle.GetInChildren<VehicleFlipperBehaviour>(includeInactive: true)!.flipEffectPrefab = effects.Stars;
        VehicleRepairBehaviour repair = vehicle.GetInChildren<VehicleRepairBehaviour>(includeInactive: true)!;
        (repair.repairEffectPrefab, repair.repairFinishedEffect) = (effects.Repair, effects.Bubbles);
        tricks.Teach(vehicle, effects.Stars);
        return vehicle;
    });

    static GameObject Build(SceneBuilder scene, Rig rig)
    {
        GameObject vehicle = scene.Add(rig.Name);
        (vehicle.IsActive, vehicle.Tag, vehicle.Layer) = (false, "Player", Layer);
        Artwork drawing = scene.Draw($"Vehicles/{rig.Name}.svg", vehicle, isSeenLater: true);
        List<(GameObject Seat, int Order)> seats = PutInOrder(drawing);

        var body = vehicle.Add(new Rigidbody2D
        {
            Mass = rig.Mass,
            Drag = Drag,
            AngularDrag = AngularDrag,
            IsSmooth = true,
        });
        vehicle.Add(new BoxCollider2D { Size = rig.Hull, Offset = rig.HullAt });
        vehicle.Add<VehicleLayer>();
        var air = vehicle.Add(new VehicleAirController { airTiltSpeed = rig.Tilt });

        VehicleTire back = AddWheel(vehicle, drawing.Piece("wheel-back"), rig, rig.Back, air),
            front = AddWheel(vehicle, drawing.Piece("wheel-front"), rig, rig.Front, air);
        List<VehicleTire> slices = VehicleTrain.Couple(scene, vehicle, drawing, rig);
        var engine = vehicle.Add(new VehicleEngine
        {
            maxPower = rig.Power,
            effort = rig.Effort,
            acceleration = rig.Acceleration,
            myDrivingWheels = rig.Front.IsDriven ? [back, front, .. slices] : [back],
        });
        // After the engine: its motors must win.
        var brakes = vehicle.Add(new VehicleBrakes { myBrakingWheels = [back, front, .. slices] });
        AddFeelers(vehicle, rig,
            [body, back.Need<Rigidbody2D>(), front.Need<Rigidbody2D>(), .. air.myTrailers, .. slices.Select(s => s.Need<Rigidbody2D>())]);
        AddRepair(vehicle);
        VehicleSounds.Add(scene, vehicle, rig, engine, brakes);
        AddLife(scene, vehicle, drawing, rig, seats);
        Exhaust.Fit(scene, vehicle, drawing.Piece("body"), rig);
        VehicleParts.LoosenAll(scene, vehicle, drawing, rig);

        // The shapes it drives with leave out its ears and its taps.
        foreach (GameObject part in drawing.Piece("body").Children) TouchArea.Ensure(part);
        vehicle.Add<VehicleDragMovementBehaviour>();
        vehicle.Add<VehicleForceCameraFollow>();
        vehicle.Add<VehicleGarageSettings>();
        GameObject seen = scene.Add("camera follows this", vehicle);
        (seen.LocalPosition, seen.LocalScale) = (new Vector3(rig.Middle, 0, 0), new Vector3(rig.StandingSize));
        seen.Add(new CameraFollowTarget { garagePlacementOffset = rig.StandsAside });
        DecorationAttachPoint.AddTo(vehicle, rig.Places);
        return vehicle;
    }

    internal static VehicleTire AddWheel(GameObject host, GameObject piece, Rig rig, Wheel wheel, VehicleAirController air)
    {
        piece.SetParent(host);
        (piece.Layer, piece.LocalPosition) = (Layer, new Vector3(wheel.X, wheel.Y, 0));
        var body = piece.Add(new Rigidbody2D { Mass = wheel.Mass, IsSmooth = true });
        piece.Add(new CircleCollider2D { Radius = wheel.Radius, Material = Ground.Material });
        piece.Add(new EffectOnCollision { useSceneEffect = true });
        piece.Add(new CircleCollider2D { Radius = wheel.Radius + Feeler, IsTrigger = true, Density = 0 });
        var joint = host.Add(new WheelJoint2D
        {
            ConnectedBody = body,
            Anchor = new Vector2(wheel.X, wheel.Y),
            ConnectedAnchor = rig.Axle,
            Frequency = rig.Springs.Frequency,
            Damping = rig.Springs.Damping,
            BreakForce = rig.WheelBreaksAt,
        });
        return piece.Add(new VehicleTire { myWheelJoint = joint, myAirControls = air });
    }

    /// <summary>The jumping spring below, and the roof above.</summary>
    static void AddFeelers(GameObject vehicle, Rig rig, Rigidbody2D[] bodies)
    {
        float bottom = rig.Back.Y - rig.Back.Radius, top = rig.HullAt.Y + rig.Hull.Y / 2;
        Feel("spring", new Vector2(rig.Hull.X * 0.9f, 0.5f), new Vector2(0, bottom)).Add(new VehicleJumperBehaviour
        {
            myJumpingVehicle = bodies,
            jumpForce = rig.Jump,
            jumpRechargeDelay = rig.JumpPause,
        });
        Feel("roof", new Vector2(rig.Hull.X * 0.7f, 0.3f), new Vector2(0, top + Feeler)).Add<VehicleFlipperBehaviour>();

        GameObject Feel(string name, Vector2 size, Vector2 at)
        {
            var feeler = new GameObject(name, vehicle) { Layer = Layer, LocalPosition = new Vector3(at, 0) };
            feeler.Add(new BoxCollider2D { Size = size, IsTrigger = true, Density = 0 });
            return feeler;
        }
    }

    static void AddRepair(GameObject vehicle)
    {
        var breakable = vehicle.Add<BreakableVehicleController>();
        breakable.myRepairUnit = new GameObject("repair", vehicle).Add(new VehicleRepairBehaviour { myVehicleController = breakable });
    }

    /// <summary>Chicks on the seats, and softness in everything.</summary>
    static void AddLife(SceneBuilder scene, GameObject vehicle, Artwork drawing, Rig rig, List<(GameObject Seat, int Order)> seats)
    {
        GameObject body = drawing.Piece("body");
        body.Add(new Wobble { squash = 0.018f, lean = 0.55f });
        if (drawing.Has("roof")) BlowBubble(vehicle, drawing.Piece("roof"));
        drawing.Piece("eyes").Add<Blinking>();
        if (drawing.Has("spinning"))
            drawing.Piece("spinning").Add(new WhirlsBehaviour { myEngine = vehicle.Need<VehicleEngine>(), share = rig.Spin });
        vehicle.Add<PassengerReactionsController>();
        foreach ((GameObject seat, int order) in seats)
            if (seat.Name == "seat-driver") Chick.AddDriver(scene, seat, order);
            else Chick.AddPassenger(scene, seat, order);
    }

    /// <summary>A dome of soap over the seats.</summary>
    static void BlowBubble(GameObject vehicle, GameObject dome)
    {
        dome.Add<Animator>(a =>
        {
            a.State("Shimmer", shimmer).To("Tremble").When("Hit");
            a.State("Tremble", tremble).To("Shimmer").Fade(0.2f);
        });
        vehicle.Add(new VehicleBubbleBehaviour { effectMinimumForce = 3 });
    }

    /// <summary>Lets all pieces lie over one another as they were painted, and says where among them each seat is.</summary>
    static List<(GameObject Seat, int Order)> PutInOrder(Artwork drawing)
    {
        var seats = new List<(GameObject, int)>();
        int order = 0;
        foreach (GameObject piece in drawing.GameObject.SelfAndDescendants())
        {
            order++;
            if (piece.Name.StartsWith("seat"))
            {
                order = Math.Max(order, FirstSeat);
                seats.Add((piece, order));
            }
            else piece.Get<SpriteRenderer>()?.SortingOrder = order;
        }
        return seats;
    }
}

/// <summary>
/// Lets the parts of vehicles pass through each other. Physics rules end with the scene, so they are set when a vehicle comes.
/// </summary>
sealed class VehicleLayer : Component
{
    protected override void OnEnable() => Physics2D.Layers.Set(VehicleBuilder.Layer, VehicleBuilder.Layer, false);
}
